// The pictures of exercises and tests, by their file.
import {backdrop, dot, emoji, palette} from '../compose';
import {onGround, recolour, type Scene} from '../scene';

/**
 * Draws the pictures around exercises and tests, from single emojis to medals and festive
 * backgrounds. Helpers return markup for confetti, rays and medals, which the exported record
 * stacks from back to front; `figure` returns a whole scene.
 */
const {blush, cream, sky, white, pink, rose} = palette;
const GOLD = '#FFC53D';
const DEEP_GOLD = '#F2A114';
const RED = '#FF3D43';

/**
 * Positions are spread over the given size by remainders, so the pattern repeats exactly from run
 * to run.
 */
const confetti = (width: number, height: number) =>
  Array.from({length: 26}, (_, index) => {
    // Both 101 and 89 are prime and exceed the 26 pieces, so no two share an x or a y. At 375 by
    // 239, index 1 lands at about 360, 164.
    const [x, y] = [((index * 97) % 101) * (width / 101), ((index * 61) % 89) * (height / 89)];
    const color = [white, rose, GOLD, '#81D4FA'][index % 4];
    // Each piece turns about its own corner at x, y; without that point it would swing around the
    // origin of the picture.
    return `<rect x="${x}" y="${y}" width="7" height="3.5" rx="1" fill="${color}" transform="rotate(${index * 47} ${x} ${y})"/>`;
  }).join('');

/**
 * Each wedge spans about 15 degrees and the steps are 30, so light and gaps are nearly equal. With
 * y at the lower edge, as in the overview background, only the upper rays show.
 */
const rays = (x: number, y: number) =>
  Array.from(
    {length: 12},
    (_, index) =>
      `<path d="M0,0L-40,-300H40Z" fill="${white}" opacity=".25" transform="translate(${x} ${y}) rotate(${index * 30})"/>`,
  ).join('');

/** A medal whose middle takes the user's picture. */
const medal = (x: number, y: number, radius: number) =>
  Array.from({length: 16}, (_, index) => {
    // Sixteen equal steps around the full circle; index 4 is a quarter turn and lies straight
    // below the middle.
    const angle = (index / 16) * 2 * Math.PI;
    // Beads of radius 7 sit about 13 points apart for a radius of 29, so they overlap into a
    // scalloped rim. They reach 11 points beyond the radius: 29 around x 41 spans 1 to 81 in a
    // picture 82 wide.
    return dot(x + Math.cos(angle) * (radius + 4), y + Math.sin(angle) * (radius + 4), 7, GOLD);
  }).join('') +
  dot(x, y, radius + 5, DEEP_GOLD) +
  dot(x, y, radius + 2, white);

/**
 * The emoji follows the height alone, so 120 gives 86.4 and a wider ground leaves it unchanged.
 */
const figure = (name: string, color: string, width = 150, height = 120) =>
  onGround(width, height, color, emoji(name, {x: width / 2, y: height / 2, size: height * 0.72}));

/**
 * The champion's ribbons precede the medal and hang behind it; the ranking badge paints its banner
 * afterwards, across the medal.
 */
export const scenes: Record<string, Scene> = {
  'imgs/lessonEnglish/img_modal_submit.webp': figure('memo', sky),
  'imgs/lessonEnglish/img_modal_stop_test.webp': figure('hourglass-not-done', cream),
  'imgs/app/course_activate_success.webp': figure('party-popper', blush, 155, 108),
  'imgs/course/orderSuccess.webp': onGround(
    257,
    157,
    blush,
    emoji('package', {x: 116, y: 84, size: 108}) +
      emoji('check-mark-button', {x: 172, y: 46, size: 44, turn: 10}),
  ),
  // The header writes its texts into the left part.
  'imgs/lessonEnglish/img_bg_header.webp': {
    width: 375,
    height: 184,
    scale: 2,
    draw:
      backdrop(375, 184, '#FFF7EA', '#FFE3EC') +
      dot(312, 118, 76, white, 0.6) +
      emoji('woman-student-light', {x: 308, y: 122, size: 124}, recolour) +
      emoji('sparkles', {x: 252, y: 48, size: 28}) +
      dot(352, 30, 4, rose),
  },
  'imgs/lessonEnglish/img_champion.webp': {
    width: 82,
    height: 122,
    draw: `<path d="M20,66L10,116,26,108,36,121,44,72Z" fill="${RED}"/>
      <path d="M62,66L72,116,56,108,46,121,38,72Z" fill="${pink}"/>${medal(41, 41, 29)}`,
  },
  'imgs/lessonEnglish/img_overview_background.webp': {
    width: 375,
    height: 239,
    draw: backdrop(375, 239, '#FFC2D4', '#FFE9C7') + rays(187, 239) + confetti(375, 239),
  },
  'imgs/lessonEnglish/img_congratulation_badge.webp': {
    width: 130,
    height: 93,
    draw:
      emoji('trophy', {x: 65, y: 54, size: 72}) +
      emoji('sparkles', {x: 16, y: 62, size: 26}) +
      emoji('star', {x: 114, y: 58, size: 22, turn: 14}),
  },
  'imgs/lessonEnglish/img_ranking_background.webp': {
    width: 375,
    height: 239,
    draw: backdrop(375, 239, '#FFD98A', '#FFB8C9') + rays(187, 90) + confetti(375, 239),
  },
  'imgs/lessonEnglish/img_ranking_badge.webp': {
    width: 120,
    height: 93,
    draw: `${medal(60, 38, 27)}<path d="M8,74H112L105,83,112,92H8L15,83Z" fill="#C9252B"/>
      <rect x="24" y="70" width="72" height="20" rx="3" fill="${RED}"/>`,
  },
};
