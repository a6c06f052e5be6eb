// The pictures of the English practices, by their file.
import {dot, emoji, palette} from '../compose';
import {onGround, type Scene, symbol} from '../scene';

/**
 * Supplies star, result and card scenes for rendering by path. The colours here feed the confetti,
 * which is built once on loading and used in the card edge.
 */
const CONFETTI = [palette.rose, '#FFD180', '#81D4FA'];

/**
 * Index 5 gives x 142, y 13, radius 3 and the blue. The remainder stays within the three colours,
 * which is why the cast holds.
 */
const confetti = Array.from({length: 13}, (_, index) =>
  dot(12 + index * 26, 10 + ((index * 7) % 16), 2 + (index % 2), CONFETTI[index % 3] as string),
).join('');

/**
 * The card edge paints confetti first, so the two waves cover whatever hangs into them.
 */
export const scenes: Record<string, Scene> = {
  'imgs/english/star_full.webp': symbol('star-fill', '#FFB300', 40),
  'imgs/english/star_empty.webp': symbol('star-fill', '#DDE3E6', 40),
  'imgs/english/completed.webp': onGround(
    150,
    120,
    palette.cream,
    emoji('trophy', {x: 78, y: 62, size: 88}) + emoji('sparkles', {x: 28, y: 40, size: 32}),
  ),
  'imgs/english/end_challenge.webp': onGround(
    150,
    120,
    palette.sky,
    emoji('chequered-flag', {x: 84, y: 56, size: 76, turn: 8}) +
      emoji('books', {x: 44, y: 84, size: 48}),
  ),
  'imgs/english/card_edge.webp': {
    width: 335,
    height: 48,
    draw: `${confetti}<path d="M0,30Q60,18 130,32T335,24V48H0Z" fill="${palette.sky}"/>
      <path d="M0,42Q90,28 180,40T335,36V48H0Z" fill="#B6ECFE"/>`,
  },
};
