// The pictures of the trial flow and the sudoku, by their file. The chick is Piko, who guides through it.
import {backdrop, dot, emoji, heart, icon, palette} from '../compose';
import {onGround, recolour, type Scene, symbol} from '../scene';

/**
 * x and y are the middle of the chick, not its corner: at 44 with a size of 84, as in
 * img_tooltip_content, it reaches from 2 to 86 and so ends just before the bubble that starts at
 * 88.
 */
const piko = (x: number, y: number, size: number) => emoji('front-facing-baby-chick', {x, y, size});
/**
 * Placed by its middle like piko, so the two can be moved against each other with the same kind of
 * numbers.
 */
const doctor = (x: number, y: number, size: number) =>
  emoji('woman-health-worker-light', {x, y, size});

/** The drawing at the top of a dialog. */
const wide = (color: string, objects: string) => onGround(257, 165, color, objects);

/** The hills along the lower edge of a dialog. */
const hills = (far: string, near: string): Scene => ({
  width: 336,
  height: 90,
  scale: 2,
  draw: `<path d="M0,34Q90,6,180,30T336,22V90H0Z" fill="${far}"/><path d="M0,56Q110,80,210,56T336,60V90H0Z" fill="${near}"/>`,
});

/**
 * The disc fills the square from edge to edge. The object is not centred here: the caller places
 * it in the badge's own coordinates, so a badge of 25 needs an icon at 12.5. Whoever changes the
 * size has to move the object too.
 */
const badge = (size: number, color: string, object: string): Scene => ({
  width: size,
  height: size,
  draw: dot(size / 2, size / 2, size / 2, color) + object,
});

/**
 * The keys are bare names, which the export below turns into paths. Within a picture the strings
 * are painted in order, so the ground comes first and piko mostly last, in front of the others. In
 * img_tooltip_content the tail of the bubble starts at 99, one above the lower edge at 100, so
 * that the two white shapes overlap and no seam shows; its tip is at 117, within the height of
 * 120.
 */
const pictures: Record<string, Scene> = {
  img_variant: {
    width: 390,
    height: 844,
    scale: 1.5,
    draw:
      backdrop(390, 844, '#FFF4F7', '#FFDDE8') +
      dot(370, 250, 90, palette.white, 0.45) +
      dot(10, 560, 110, palette.white, 0.35) +
      heart(palette.white, {x: 362, y: 470, size: 34, turn: 15}) +
      heart(palette.white, {x: 350, y: 590, size: 22, turn: -12}),
  },
  imageModal: hills('#FFF7E8', '#FFEDD0'),
  imageModalDone: hills('#F0FAFF', palette.sky),
  img_tooltip_content: {
    width: 320,
    height: 120,
    draw: `<rect x="88" y="4" width="230" height="96" rx="18" fill="#fff"/><path d="M148,99h28l-16,18Z" fill="#fff"/>${piko(44, 62, 84)}`,
  },
  img_hand: {
    width: 80,
    height: 94,
    draw: emoji('backhand-index-pointing-up-light', {x: 40, y: 47, size: 88}),
  },
  welcome: wide(
    palette.blush,
    emoji('pregnant-woman-light', {x: 100, y: 84, size: 128}, recolour) +
      piko(182, 112, 68) +
      emoji('sparkles', {x: 188, y: 46, size: 36}),
  ),
  gift: onGround(
    160,
    126,
    palette.cream,
    emoji('wrapped-gift', {x: 64, y: 62, size: 84}) + piko(122, 86, 50),
  ),
  profile_sent: wide(
    palette.sky,
    emoji('clipboard', {x: 112, y: 82, size: 116, turn: -6}) +
      emoji('check-mark-button', {x: 152, y: 42, size: 36, turn: 8}) +
      piko(188, 112, 62),
  ),
  game_passed: wide(
    palette.cream,
    emoji('trophy', {x: 128, y: 82, size: 112}) +
      emoji('party-popper', {x: 50, y: 96, size: 52}) +
      piko(202, 112, 58),
  ),
  result: onGround(
    120,
    120,
    palette.sky,
    doctor(54, 58, 88) + emoji('clipboard', {x: 94, y: 86, size: 40, turn: 10}),
  ),
  doctor: wide(
    palette.sky,
    doctor(104, 86, 124) + emoji('speech-balloon', {x: 186, y: 52, size: 58}) + piko(190, 118, 52),
  ),
  introduction: {
    width: 390,
    height: 254,
    scale: 2,
    draw:
      backdrop(390, 254, palette.sky, palette.blush) +
      dot(312, 140, 84, palette.white, 0.6) +
      doctor(310, 134, 140) +
      piko(250, 212, 52),
  },
  video_mark: badge(
    25,
    '#00000099',
    icon('play-fill', palette.white, {x: 12.5, y: 12.5, size: 13}),
  ),
  practice_row: badge(22, palette.blush, icon('star-fill', palette.pink, {x: 11, y: 11, size: 13})),
  footer_arrow: symbol('caret-down-bold', palette.pink, 15),
  sudoku_badge: badge(40, palette.sky, icon('grid-nine-fill', '#009FE0', {x: 20, y: 20, size: 24})),
  sudoku_marker: symbol('bookmark-simple-fill', '#FFC400', 20),
};

/**
 * Puts folder and ending around each name, so gift becomes imgs/survey/gift.webp. A key above must
 * therefore hold neither, or the path would have it twice.
 */
export const scenes = Object.fromEntries(
  Object.entries(pictures).map(([name, scene]) => [`imgs/survey/${name}.webp`, scene]),
);
