// The pictures of the daily practices and their dialogs, by their file.
import {dot, emoji, fade, palette} from '../compose';
import {onGround, type Scene} from '../scene';

const {rose, blush, cream, sky, white} = palette;

/**
 * The emoji takes 0.66 of the side and sits in the middle: 79.2 on the usual 120, and 31.68 on the
 * 48 of img_ask_experts.
 */
const centred = (name: string, color: string, side = 120) =>
  onGround(side, side, color, emoji(name, {x: side / 2, y: side / 2, size: side * 0.66}));

/**
 * The line starts and ends at height y. Q bends it up in the left half and T mirrors that into a
 * dip in the right, each reaching half way to its control point: wave(30) has its crest at 16 and
 * its trough at 44. 336 and 90 must match the size of the picture that uses it.
 */
const wave = (y: number, color: string) =>
  `<path d="M0 ${y} Q84 ${y - 28} 168 ${y} T336 ${y} V90 H0Z" fill="${color}"/>`;

/**
 * SVG paints in the order of the joined strings, so later ones cover earlier ones: the wave at 58
 * lies over the one at 30.
 */
export const scenes: Record<string, Scene> = {
  'imgs/practice/img_confirm_complete.webp': centred('clipboard', sky),
  'imgs/practice/img_modal_warning.webp': centred('warning', cream),
  'imgs/practice/img_level_up_fail.webp': centred('pensive-face', sky),
  'imgs/practice/img_ask_experts.webp': centred('woman-health-worker-light', blush, 48),
  'imgs/practice/img_statistics.webp': {
    width: 32,
    height: 32,
    draw: emoji('bar-chart', {x: 16, y: 16, size: 32}),
  },
  'icons/practice/ic_locked.webp': {
    width: 32,
    height: 32,
    draw: emoji('locked', {x: 16, y: 16, size: 28}),
  },
  'imgs/practice/img_background_modal_warning.webp': {
    width: 336,
    height: 90,
    scale: 2,
    draw: wave(30, '#FFF6F9') + wave(58, '#FFEBF2'),
  },
  // The modal writes its words into the upper third, and its buttons over the lower edge.
  'imgs/practice/imgPracticeSuccessAd.webp': {
    width: 327,
    height: 436,
    scale: 2,
    draw:
      `<defs>${fade('f', '#FFF4F7', '#FFC2D4')}</defs><rect width="327" height="436" fill="url(#f)"/>` +
      dot(163, 256, 108, white, 0.55) +
      dot(30, 330, 5, rose, 0.5) +
      dot(300, 160, 4, '#FFD180') +
      emoji('pregnant-woman-light', {x: 163, y: 256, size: 186}) +
      emoji('musical-notes', {x: 54, y: 200, size: 46, turn: -10}) +
      emoji('open-book', {x: 274, y: 300, size: 54, turn: 8}) +
      emoji('two-hearts', {x: 266, y: 198, size: 40}),
  },
};
