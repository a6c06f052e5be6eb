// The pictures of the study tab, of courses and of their offers, by their file.
import {dot, emoji, fade, ground, icon, palette} from '../compose';
import {recolour, type Scene, symbol} from '../scene';

/**
 * Makes scenes for course pictures, most of them an emoji or an icon over a ground that a helper
 * supplies. The helpers fix the layers and leave the content to the exported record, which
 * pictures.ts reads and renders. Confetti is computed once on loading and passed as content like
 * any other markup.
 */
const {pink, rose, blush, cream, sky, white} = palette;

/**
 * The content comes after the rectangle and so lies on top of it. It must not define an id `f` of
 * its own, as that would clash with the gradient. A scale cannot be passed in; callers that need
 * one spread the result and add it.
 */
const filled = (
  width: number,
  height: number,
  from: string,
  to: string,
  content: string,
): Scene => ({
  width,
  height,
  draw: `<defs>${fade('f', from, to)}</defs><rect width="${width}" height="${height}" fill="url(#f)"/>${content}`,
});

/**
 * The ground takes the full square and the emoji is centred on it at 34 points.
 */
const tile = (name: string, color: string): Scene => ({
  width: 48,
  height: 48,
  draw: ground(48, 48, color) + emoji(name, {x: 24, y: 24, size: 34}),
});

/**
 * Plain arithmetic instead of chance, so each run draws the same picture. Index 3 gives x 56, y
 * 65, a radius of 1.5 and rose. Because 37 and 56 share no factor, the 22 heights all differ,
 * between 10 and 65. Size and colour both follow the remainder by 3, so each colour has one size.
 */
const confetti = Array.from({length: 22}, (_, index) =>
  dot(
    8 + index * 16,
    10 + ((index * 37) % 56),
    1.5 + (index % 3),
    [rose, '#FFD180', '#81D4FA'][index % 3] ?? rose,
    0.7,
  ),
).join('');

/**
 * At a scale of 2 the statistic header is 750 by 368 pixels, while `upgradePremium.jpg` keeps the
 * default 3 and is 1056 by 594.
 */
export const scenes: Record<string, Scene> = {
  'imgs/lessonEnglish/img_course_statistic_header.webp': {
    ...filled(
      375,
      184,
      '#FFF4F7',
      blush,
      dot(350, 10, 70, white, 0.55) +
        dot(20, 190, 56, white, 0.45) +
        dot(250, 166, 4, rose, 0.6) +
        dot(190, 22, 3, '#FFD180') +
        emoji('sparkles', {x: 290, y: 76, size: 22, opacity: 0.8}) +
        emoji('open-book', {x: 346, y: 164, size: 40, turn: -10, opacity: 0.55}),
    ),
    scale: 2,
  },
  'imgs/upgradePremium.jpg': filled(
    352,
    198,
    '#FF8FB2',
    pink,
    dot(310, 24, 96, white, 0.12) +
      dot(36, 198, 76, white, 0.1) +
      dot(176, 99, 62, white, 0.3) +
      emoji('locked-with-key', {x: 176, y: 99, size: 88}) +
      emoji('trophy', {x: 60, y: 108, size: 72, turn: -8}) +
      emoji('books', {x: 292, y: 120, size: 68}) +
      emoji('graduation-cap', {x: 282, y: 78, size: 48, turn: -12}) +
      emoji('sparkles', {x: 106, y: 40, size: 30}),
  ),
  'imgs/practice/img_story_post.webp': filled(
    156,
    125,
    cream,
    '#FFD9A8',
    emoji('open-book', {x: 78, y: 56, size: 76}),
  ),
  'imgs/course/img_exercise_thumbnail.webp': filled(
    110,
    110,
    sky,
    '#BFD6FB',
    emoji('books', {x: 55, y: 56, size: 68}),
  ),
  'imgs/course/img_exercise.webp': tile('memo', sky),
  'imgs/course/img_test.webp': tile('stopwatch', cream),
  'imgs/course/img_customer_service.webp': filled(
    56,
    56,
    white,
    blush,
    emoji('woman-office-worker-light', {x: 25, y: 34, size: 44}, recolour) +
      icon('chat-circle-dots-fill', pink, {x: 42, y: 17, size: 17}),
  ),
  'icons/course/ic_lock.webp': symbol('lock-simple-fill', white, 18),
  'icons/course/ic_crown.webp': symbol('crown-fill', '#C98A00', 16),
  'icons/course/ic_pin.webp': symbol('push-pin-fill', '#78909C', 20),
  'icons/course/ic_video.webp': symbol('play-fill', '#EB5757', 16),
  'icons/course/ic_exercise.webp': symbol('pencil-simple-fill', '#2D9CDB', 16),
  'icons/course/ic_test.webp': symbol('timer-fill', '#E0A800', 16),
  'icons/course/ic_practice.webp': symbol('puzzle-piece-fill', '#A865DB', 16),
  'icons/course/dailyPractice/img_course_coupon.webp': {
    ...filled(343, 72, white, blush, confetti),
    scale: 2,
  },
};
