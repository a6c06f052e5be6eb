// The pictures of points and rewards, by their file.
import {dot, emoji, fade, palette} from '../compose';
import {onGround, recolour, type Scene, symbol} from '../scene';

/**
 * Draws coins, coupons, fireworks and badges as scenes for pictures.ts. Some pieces are shared
 * strings that refer to gradients by id, and they work only in a picture that also defines that
 * id. This gradient, for one, has to stand in the `defs` of each picture that fills with
 * `url(#gold)`. The functions return whole scenes and put their own definitions in.
 */
const GOLD = fade('gold', '#FFE9A3', '#F9C23C');

/**
 * The emoji is given the full 36 points, which makes 108 pixels at the default scale.
 */
const small = (name: string): Scene => ({
  width: 36,
  height: 36,
  draw: emoji(name, {x: 18, y: 18, size: 36}),
});

/**
 * The wedges meet at 125, 48, which is also the centre of the `glow` gradient in the points
 * background, so turning them leaves the light centred. The gradient is transparent from 56 points
 * outwards, so the far ends of the 88-point wedges do not show. Move the centre in both places
 * together.
 */
const rays = Array.from(
  {length: 12},
  (_, index) =>
    `<path d="M125,48L116,-40H134Z" fill="url(#glow)" transform="rotate(${index * 30} 125 48)"/>`,
).join('');

/** A ticket with two notches and a perforation behind its stub. */
function ticket(paper: string, edge: string): Scene {
  // The corners and the notches use opposite sweep flags, so the corners bulge outwards and the
  // notches cut inwards. Each notch spans x 89 to 101, with its middle at 95, where the
  // perforation runs.
  const outline =
    'M10,2H89a6,6 0 0 0 12,0H356a8,8 0 0 1 8,8V74a8,8 0 0 1-8,8H101a6,6 0 0 0-12,0H10a8,8 0 0 1-8-8V10a8,8 0 0 1 8-8Z';
  // The same outline is drawn twice: first as a faint blurred shadow one point lower, then as the
  // paper. The outline ends at y 82, which leaves room for the shadow within the 85 points. The
  // dashes run from 12 to 74 and stop short of both notches.
  return {
    width: 366,
    height: 85,
    draw: `<filter id="soft"><feGaussianBlur stdDeviation="1"/></filter>
      <path d="${outline}" transform="translate(0 1)" opacity=".16" filter="url(#soft)"/>
      <path d="${outline}" fill="${paper}" stroke="${edge}"/>
      <path d="M95,12V74" stroke="${edge}" stroke-width="1.5" stroke-dasharray="4 4"/>`,
  };
}

const SPARKS = [palette.pink, '#F9C23C', '#81D4FA'];

/** Bursts of light on a warm ground; each is given as its centre and its radius. */
function fireworks(height: number, bursts: [number, number, number][], front = ''): Scene {
  // Every burst is drawn around its own origin and moved into place, so a centre near the edge is
  // simply cut off by the picture.
  const burst = ([x, y, radius]: [number, number, number], index: number) =>
    Array.from({length: 12}, (_, ray) => {
      // Rays alternate between two neighbouring colours, and the burst's index shifts the pair.
      // Burst 2 takes blue and then, as 3 wraps to 0, pink.
      const colour = SPARKS[(index + (ray % 2)) % SPARKS.length] ?? '';
      // A radius of 20 draws a stroke from 7 to 16 and a spark at 20. The group's turn carries
      // both.
      return `<g transform="translate(${x} ${y}) rotate(${ray * 30})" opacity=".7">
        <path d="M0,${radius * 0.35}V${radius * 0.8}" stroke="${colour}" stroke-width="2" stroke-linecap="round"/>
        ${dot(0, radius, 1.6, colour)}</g>`;
    }).join('');
  // `front` comes last and so covers the bursts. At a scale of 2, a height of 100 becomes 716 by
  // 200 pixels.
  return {
    width: 358,
    height,
    scale: 2,
    draw: `<defs>${fade('warm', '#FFFDF7', '#FFEFC7')}</defs>
      <rect width="358" height="${height}" fill="url(#warm)"/>${bursts.map(burst).join('')}${front}`,
  };
}

/**
 * The points background defines `glow` for its rays and mirrors the second popper about the
 * middle, so x 46 appears at 204.
 */
export const scenes: Record<string, Scene> = {
  'imgs/loyalty/coin.webp': small('coin'),
  'imgs/loyalty/menu_coupons.webp': small('admission-tickets'),
  'imgs/loyalty/menu_history.webp': small('spiral-calendar'),
  'imgs/loyalty/menu_ranking.webp': small('trophy'),
  'imgs/loyalty/menu_guide.webp': small('light-bulb'),
  'imgs/loyalty/wallet.webp': symbol('wallet', palette.ink),
  'imgs/loyalty/rank.webp': symbol('crown-simple-fill', '#F2994A', 16),
  'imgs/loyalty/question.webp': symbol('question-fill', '#2F9BE0', 16),
  'imgs/loyalty/article.webp': symbol('lightbulb-fill', '#F0A818', 16),
  'imgs/loyalty/confide.webp': symbol('heart-fill', palette.pink, 16),
  'imgs/loyalty/img_new_coupon.webp': ticket(palette.white, '#F8BBD0'),
  'imgs/loyalty/img_expired_coupon.webp': ticket('#F2F2F2', '#CFD8DC'),
  'imgs/loyalty/firework.webp': fireworks(
    429,
    [
      [28, 26, 34],
      [250, 14, 24],
      [62, 112, 18],
      [300, 110, 22],
      [26, 320, 36],
      [330, 300, 28],
      [318, 400, 36],
      [52, 408, 20],
    ],
    emoji('party-popper', {x: 179, y: 110, size: 44}),
  ),
  'imgs/loyalty/firework_low.webp': fireworks(100, [
    [22, 20, 30],
    [48, 92, 20],
    [262, 4, 20],
    [336, 88, 30],
  ]),
  'imgs/loyalty/too_few_points.webp': onGround(
    143,
    115,
    palette.cream,
    emoji('purse', {x: 64, y: 62, size: 78}, recolour) +
      emoji('star', {x: 110, y: 34, size: 34, turn: 14}),
  ),
  'imgs/loyalty/star.webp': small('star'),
  'imgs/loyalty/document.webp': small('clipboard'),
  'imgs/loyalty/gift.webp': small('wrapped-gift'),
  'imgs/loyalty/points_background.webp': {
    width: 250,
    height: 132,
    draw: `<defs><radialGradient id="glow" gradientUnits="userSpaceOnUse" cx="125" cy="48" r="56">
      <stop offset=".4" stop-color="#FFE082"/><stop offset="1" stop-color="#FFE082" stop-opacity="0"/></radialGradient></defs>
      ${rays}${emoji('party-popper', {x: 46, y: 52, size: 46})}
      <g transform="translate(250 0) scale(-1 1)">${emoji('party-popper', {x: 46, y: 52, size: 46})}</g>
      ${dot(14, 22, 3, palette.rose)}${dot(80, 10, 2.5, '#81D4FA')}${dot(172, 9, 3, palette.rose)}
      ${dot(238, 24, 2.5, '#81D4FA')}${dot(10, 92, 2, '#FFD180')}${dot(242, 96, 3, '#FFD180')}`,
  },
  'imgs/loyalty/points_badge.webp': {
    width: 58,
    height: 58,
    draw: `<defs>${GOLD}</defs>${dot(29, 29, 29, '#F0A818')}${dot(29, 29, 25, 'url(#gold)')}
      <circle cx="29" cy="29" r="21.5" fill="none" stroke="#FFF6D6" stroke-width="1.2"/>`,
  },
  'imgs/loyalty/total_plate.webp': {
    width: 185,
    height: 43,
    draw: `<defs>${GOLD}</defs><path d="M0,10H24V41H0L9,25.5ZM185,10H161V41H185L176,25.5Z" fill="#F0A818"/>
      <rect x="14" y="4" width="157" height="34" rx="6" fill="url(#gold)"/>`,
  },
  'imgs/loyalty/reminder.webp': onGround(
    120,
    120,
    palette.blush,
    emoji('open-book', {x: 56, y: 68, size: 78}, recolour) +
      emoji('alarm-clock', {x: 88, y: 36, size: 42, turn: 12}),
  ),
};
