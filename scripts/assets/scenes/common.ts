// The pictures of the shell, the sign-in and the feed, by their file.
import {dot, emoji, fade, ground, heart, icon, mark, palette} from '../compose';
import {empty, onGround, recolour, type Scene, symbol} from '../scene';

/**
 * Composes SVG markup into scenes and exports them by the path they are written to. Small helpers
 * return either a whole scene or a piece of markup, and the record at the end joins them.
 * pictures.ts wraps each drawing in an SVG document of its own, so an id such as `r` or `l` has to
 * be unique only within one picture. Within a drawing, later markup covers earlier markup, so the
 * order of the pieces is the order of depth. The moons and the board are computed once, when the
 * module loads, and then placed into a single picture each.
 */
const {pink, rose, blush, cream, sky, white, ink, grey} = palette;

/**
 * The shoulders run from x 14 to x 82, symmetric about the middle at 48, and run down to the lower
 * edge so that no gap shows there. The blush fills the square to its corners; nothing here rounds
 * it. Two entries below share this scene.
 */
const avatar: Scene = {
  width: 96,
  height: 96,
  draw: `<rect width="96" height="96" fill="${blush}"/>${dot(48, 38, 17, rose)}
    <path d="M14,96C14,72,30,62,48,62S82,72,82,96Z" fill="${rose}"/>`,
};

/**
 * The notch in the lower edge peaks at x 18.25, half of the width, so a new width needs a new path
 * as well. At the default scale the width of 109.5 pixels is rounded to 110. The three colours can
 * share the gradient id `r` because each ribbon is a separate picture.
 */
const ribbon = (from: string, to: string): Scene => ({
  width: 36.5,
  height: 50,
  draw: `<defs>${fade('r', from, to)}</defs>
    <path d="M4,0H32.5A4,4,0,0,1,36.5,4V47.6A1.6,1.6,0,0,1,34.2,49L18.25,41.5,2.3,49A1.6,1.6,0,0,1,0,47.6V4A4,4,0,0,1,4,0Z" fill="url(#r)"/>`,
});

/**
 * Both states draw the same emoji at the same place and size, so swapping the pictures moves
 * nothing. The inactive one first loses its colour, then each channel is squeezed into a light
 * range: 0 becomes 0.42 and 1 becomes 0.97. Blue starts at 0.44 instead, which leaves a slightly
 * cool grey.
 */
const face = (name: string, {isActive}: {isActive: boolean}): Scene => ({
  width: 48,
  height: 48,
  draw: isActive
    ? emoji(name, {x: 24, y: 24, size: 46})
    : `<defs><filter id="grey"><feColorMatrix type="saturate" values="0"/><feComponentTransfer>
        <feFuncR type="linear" slope=".55" intercept=".42"/><feFuncG type="linear" slope=".55" intercept=".42"/>
        <feFuncB type="linear" slope=".55" intercept=".44"/></feComponentTransfer></filter></defs>
        <g filter="url(#grey)">${emoji(name, {x: 24, y: 24, size: 46})}</g>`,
});

/**
 * All measures follow from the size, so the proportions hold at any of them. For 96 the corner
 * radius is 24.96, and the mark is 74.88 large with its y at 48.96, a little below the middle.
 */
const logo = (size: number): Scene => ({
  width: size,
  height: size,
  draw: `<defs>${fade('l', '#FF7BA3', pink)}</defs>
    <rect width="${size}" height="${size}" rx="${size * 0.26}" fill="url(#l)"/>
    ${mark(white, pink, {x: size / 2, y: size * 0.51, size: size * 0.78})}`,
});

/**
 * The extra markup lies between the ground and the figure, so a heart that reaches the figure is
 * covered by it.
 */
const stage = (who: string, color: string, extra: string): Scene => ({
  width: 150,
  height: 150,
  draw: ground(150, 150, color) + extra + emoji(who, {x: 75, y: 78, size: 116}, recolour),
});

/**
 * Every name yields two entries, which flatMap flattens into one list of pairs for
 * Object.fromEntries. For example, `home` gives `tabs/Icons/home.png` with the grey `house` and
 * `tabs/Icons/selected_home.png` with the pink `house-fill`. An icon added here therefore needs a
 * `-fill` variant of the same name.
 */
const tabIcons = Object.fromEntries(
  Object.entries({
    home: 'house',
    ecommerce: 'storefront',
    class: 'graduation-cap',
    bell: 'bell',
    user: 'user',
  }).flatMap(([name, source]) => [
    [`tabs/Icons/${name}.png`, symbol(source, grey)],
    [`tabs/Icons/selected_${name}.png`, symbol(`${source}-fill`, pink)],
  ]),
);

/**
 * Only the horizontal positions scale with the width; the heights are fixed offsets from `top`.
 * With a top of 730 the outline starts at 764 on the left and ends at 752 on the right, then
 * closes along `bottom`, which should be the height of the picture so that no strip stays open
 * below.
 */
const backHill = (width: number, top: number, bottom: number) =>
  `<path d="M0,${top + 34}C${width * 0.22},${top - 16},${width * 0.4},${top + 8},${width * 0.58},${top + 30}S${width * 0.88},${top + 10},${width},${top + 22}V${bottom}H0Z" fill="#FFD0DF"/>`;
/**
 * For the same `top` this outline starts 36 points lower than the back hill on the left and ends
 * 30 points lower on the right, so both can be given one value and the back hill still shows
 * above. Scenes with a figure put it between the two calls, which hides its lower part behind this
 * hill.
 */
const frontHill = (width: number, top: number, bottom: number) =>
  `<path d="M0,${top + 70}C${width * 0.3},${top + 26},${width * 0.55},${top + 66},${width * 0.74},${top + 60}S${width * 0.95},${top + 48},${width},${top + 52}V${bottom}H0Z" fill="#FFBBD0"/>`;

/** Nine moons on their way across the sky, one for each month. */
const moons = Array.from({length: 9}, (_, month) => {
  // The angle runs from 0.08 to 0.92 of a half turn, so the first and last moons stay a little
  // above the ends of the arc. Month 4 falls on exactly a quarter turn.
  const angle = Math.PI * (0.08 + (month / 8) * 0.84);
  // The cosine is subtracted so that the months run from left to right: about 22.6 for month 0,
  // 195 for month 4 and 367.4 for month 8. The 195 is half of the 390 points of the picture that
  // uses them.
  const x = 195 - Math.cos(angle) * 178;
  // SVG counts y downwards, so subtracting the sine lifts the middle of the arc: month 4 is at 80,
  // the first and last at about 178.
  const y = 210 - Math.sin(angle) * 130;
  // The radius grows from 5 to 17, so the moons swell as they wax.
  const radius = 5 + month * 1.5;
  // How far the covering disc has moved, as a share of the moon's diameter: nothing for month 0,
  // and 11 for month 4, whose radius is 11.
  const shade = radius * 2 * (month / 8);
  // A disc in the colour of the sky covers part of the moon and slides left month by month,
  // leaving a growing light part on the right. The extra 2 points give month 0 a thin crescent
  // instead of hiding it. Month 8 has no cover and is full. The clip keeps the cover within its
  // own moon, and the month in the id keeps the nine clips apart in their shared picture. The
  // cover must have the same fill as the background of `ninemoonbg`, or it would show.
  return `<clipPath id="m${month}"><circle cx="${x}" cy="${y}" r="${radius}"/></clipPath>
    ${dot(x, y, radius, '#FFE9C7')}
    <g clip-path="url(#m${month})">${month < 8 ? dot(x - 2 - shade, y, radius, '#FFF8F0') : ''}</g>`;
}).join('');

/** A board of four by four fruits, some still to be placed. */
const sudoku = ['red-apple', 'tangerine', 'grapes', 'banana'];
/**
 * The numbers are positions in `sudoku`, row by row. They form a solved board: each fruit occurs
 * once in every row, column and block of two by two. Keep that when changing them, as the filled
 * cells are read from here.
 */
const board = [0, 1, 2, 3, 2, 3, 0, 1, 1, 0, 3, 2, 3, 2, 1, 0]
  .map((fruit, cell) => {
    // The middle of the cell, from its column and row. Cell 6 is in column 2 of row 1, so it lies
    // at 206, 134. Tiles of 64 in steps of 72 leave gaps of 8, and a margin of 30 on all sides of
    // the 340 points.
    const [x, y] = [62 + (cell % 4) * 72, 62 + Math.floor(cell / 4) * 72];
    // These are positions on the board, not fruits: cell 2 stays open although the list names
    // grapes for it.
    const isOpen = [2, 5, 8, 11, 15].includes(cell);
    // An open cell keeps its tile in another colour and leaves out the emoji. The fallback to an
    // empty name only satisfies the type, since the board holds no number above 3.
    return `<rect x="${x - 32}" y="${y - 32}" width="64" height="64" rx="14" fill="${isOpen ? blush : white}"/>
      ${isOpen ? '' : emoji(sudoku[fruit] ?? '', {x, y, size: 44})}`;
  })
  .join('');

/**
 * Keys are paths below `assets/`, and their ending decides between PNG and WebP. A scene without a
 * scale is written at 3 pixels for each point; large backgrounds set less, so `ninemoonbg` at 2
 * becomes 780 by 1688. Entries that spread a helper must put `scale` after the spread, or a scale
 * within it would win: `logo(120)` at 4 gives a splash of 480 pixels, and `logo(48)` at 1 a
 * favicon of 48.
 */
export const scenes: Record<string, Scene> = {
  ...tabIcons,
  'icons/ic_chevronback.png': symbol('caret-left', ink),
  'icons/profile/setting.png': symbol('gear-six', '#6B778C'),
  'icons/ic_checked.webp': symbol('check-bold', white),

  'imgs/empty/empty-user.webp': empty('woman-light', blush),
  'imgs/empty/empty-picture.webp': empty('framed-picture', sky),
  'imgs/empty/empty-comment.webp': onGround(
    87,
    80,
    '#FFC9DA',
    emoji('speech-balloon', {x: 43.5, y: 42, size: 58}) + heart(pink, {x: 43.5, y: 39, size: 22}),
  ),
  'imgs/empty/empty-product.webp': onGround(
    87,
    112,
    cream,
    emoji('package', {x: 43, y: 72, size: 62}) +
      emoji('baby-bottle', {x: 56, y: 34, size: 38, turn: 8}) +
      emoji('lotion-bottle', {x: 27, y: 38, size: 30, turn: -10}),
  ),
  'imgs/empty/empty_cart.webp': onGround(
    177,
    130,
    blush,
    emoji('teddy-bear', {x: 84, y: 48, size: 50, turn: -8}) +
      emoji('baby-bottle', {x: 112, y: 42, size: 40, turn: 12}) +
      emoji('shopping-cart', {x: 92, y: 76, size: 96}),
  ),
  'imgs/empty/empty_coupon.webp': empty('admission-tickets', cream),
  'imgs/empty/empty-course.webp': onGround(
    180,
    150,
    sky,
    emoji('books', {x: 90, y: 92, size: 92}) +
      emoji('graduation-cap', {x: 76, y: 42, size: 62, turn: -12}) +
      emoji('sparkles', {x: 140, y: 42, size: 30}),
  ),
  'imgs/empty/empty-post.webp': empty('memo', blush),

  'icons/app/ic_default_user.webp': avatar,
  'icons/log_in/ic_apple.webp': symbol('apple-logo-fill', white, 48),
  'icons/log_in/ic_facebook.webp': {
    width: 48,
    height: 48,
    draw: `<circle cx="24" cy="24" r="24" fill="#1877F2"/>
      <path d="M33.3,30.9l1-6.9H27.7V19.5c0-1.9.9-3.7,3.9-3.7h3V9.9S31.900,9.400,29.300,9.400c-5.400,0-9,3.300-9,9.300V24H14.200v6.900h6.100V47.700a24.300,24.300,0,0,0,7.400,0V30.900Z" fill="#FFF"/>`,
  },
  'icons/log_in/ic_white_google.webp': symbol('google-logo-bold', white, 48),

  'icons/assistant/avatar_assistant.webp': {
    width: 58,
    height: 58,
    draw: `<clipPath id="a"><circle cx="29" cy="29" r="29"/></clipPath>
      <g clip-path="url(#a)"><rect width="58" height="58" fill="#FFC9DA"/>
      ${emoji('woman-health-worker-light', {x: 29, y: 33, size: 52})}</g>`,
  },
  'icons/assistant/img_box_assistant_text.webp': {
    width: 280,
    height: 88,
    draw: `<path d="M22,2H262A16,16,0,0,1,278,18V70A16,16,0,0,1,262,86H22A16,16,0,0,1,6,70V40L1,30,6,24V18A16,16,0,0,1,22,2Z" fill="#FFF5F8" stroke="#FFC9DA" stroke-width="1.5"/>`,
  },
  'icons/assistant/imgBack_alert.webp': {
    width: 311,
    height: 132,
    draw: `${backHill(311, 36, 132)}
      ${emoji('woman-feeding-baby-light', {x: 156, y: 66, size: 112}, recolour)}${frontHill(311, 48, 132)}
      ${emoji('cherry-blossom', {x: 46, y: 98, size: 30})}${emoji('tulip', {x: 268, y: 94, size: 42})}
      ${heart(pink, {x: 92, y: 34, size: 20, turn: -14})}${heart(rose, {x: 226, y: 26, size: 26, turn: 12})}`,
  },
  'icons/assistant/item_day.webp': {
    width: 78,
    height: 54,
    draw: `<rect x="1" width="76" height="47" rx="12" fill="${white}"/><path d="M32,46L39,53,46,46Z" fill="${white}"/>
      ${heart(blush, {x: 67, y: 36, size: 14, turn: -12})}`,
  },

  'imgs/ecommerce/ic_happy_active.webp': face('smiling-face-with-smiling-eyes', {isActive: true}),
  'imgs/ecommerce/ic_happy_inactive.webp': face('smiling-face-with-smiling-eyes', {
    isActive: false,
  }),
  'imgs/ecommerce/ic_unhappy_active.webp': face('frowning-face', {isActive: true}),
  'imgs/ecommerce/ic_unhappy_inactive.webp': face('frowning-face', {isActive: false}),
  'imgs/ecommerce/review_success.webp': onGround(
    150,
    120,
    cream,
    emoji('wrapped-gift', {x: 75, y: 64, size: 72}, recolour) +
      emoji('star', {x: 112, y: 34, size: 28}) +
      heart(pink, {x: 38, y: 36, size: 22, turn: -14}),
  ),

  'icons/shopping/type_ic_sale/red.webp': ribbon('#FF6B6B', '#E53935'),
  'icons/shopping/type_ic_sale/yellow.webp': ribbon('#FFC046', '#FB8C00'),
  'icons/shopping/type_ic_sale/blue.webp': ribbon('#4FC3F7', '#0288D1'),

  'imgs/logo.png': logo(96),
  'imgs/logo2.png': logo(50),
  'imgs/vml_ic.png': logo(32),
  'imgs/book.png': {width: 32, height: 32, draw: emoji('open-book', {x: 16, y: 16, size: 31})},
  'imgs/heart.png': symbol('heart-fill', white, 36),
  'imgs/cmt.png': symbol('chat-circle-dots-fill', white, 36),
  'imgs/link.png': symbol('link-bold', white, 36),
  'imgs/share.png': symbol('share-fat-fill', white, 36),
  'imgs/ninemoonbg.png': {
    width: 390,
    height: 844,
    scale: 2,
    draw: `<rect width="390" height="844" fill="#FFF8F0"/>${moons}
      ${backHill(390, 730, 844)}${frontHill(390, 730, 844)}`,
  },
  'imgs/image-placeholder.webp': {
    width: 240,
    height: 180,
    scale: 2,
    draw: `<rect width="240" height="180" fill="#F5F0F2"/>${icon('image', '#D9C9D0', {x: 120, y: 90, size: 64})}`,
  },

  'imgs/login/img_login_background_v3_smallb.webp': {
    width: 390,
    height: 536,
    scale: 2.5,
    draw: `<defs>${fade('s', '#FFDCE7', '#FFF5EC')}</defs><rect width="390" height="536" fill="url(#s)"/>
      ${dot(304, 108, 46, '#FFE9C7')}${dot(304, 108, 62, '#FFE9C7', 0.4)}
      ${emoji('cloud', {x: 82, y: 120, size: 92, opacity: 0.9})}${emoji('cloud', {x: 330, y: 190, size: 64, opacity: 0.85})}
      ${backHill(390, 370, 536)}
      ${emoji('woman-feeding-baby-light', {x: 195, y: 334, size: 232}, recolour)}${frontHill(390, 364, 536)}
      ${heart(pink, {x: 92, y: 236, size: 30, turn: -14})}${heart(rose, {x: 306, y: 262, size: 38, turn: 14})}${heart(rose, {x: 200, y: 158, size: 24})}
      ${emoji('teddy-bear', {x: 66, y: 446, size: 84, turn: -6})}${emoji('baby-bottle', {x: 330, y: 452, size: 66, turn: 8})}`,
  },
  'imgs/login/avatar_user_default.webp': avatar,
  'imgs/onboarding/img_onboarding_pregnant.webp': stage(
    'pregnant-woman-light',
    blush,
    heart(rose, {x: 122, y: 36, size: 24, turn: 12}) +
      heart(pink, {x: 28, y: 52, size: 16, turn: -12}),
  ),
  'imgs/onboarding/img_onboarding_have_child.webp': stage(
    'woman-feeding-baby-light',
    sky,
    heart(rose, {x: 126, y: 32, size: 20, turn: 12}),
  ),
  'imgs/onboarding/img_lock_course.webp': onGround(
    96,
    96,
    cream,
    emoji('locked', {x: 48, y: 47, size: 64}),
  ),
  'imgs/onboarding/img_activate_courses_success.webp': onGround(
    160,
    130,
    blush,
    emoji('party-popper', {x: 80, y: 64, size: 92}),
  ),

  'icons/ic_tag_topic.webp': symbol('hash-bold', pink, 19),
  'icons/practice/IconMobileVideo.webp': {
    width: 48,
    height: 48,
    draw: ground(48, 48, blush) + emoji('clapper-board', {x: 24, y: 23.5, size: 32}, recolour),
  },
  'icons/practice/IconMother.webp': {
    width: 48,
    height: 48,
    draw: ground(48, 48, sky) + emoji('breast-feeding-light', {x: 24, y: 24, size: 37}, recolour),
  },
  'imgs/practice/sudokuThumbnail.webp': {
    width: 340,
    height: 340,
    scale: 2,
    draw: `<rect width="340" height="340" fill="#FFC9DA"/>${board}`,
  },
  'icons/englishPractice/icon_fullstar.webp': symbol('star-fill', '#FFB300', 16),
  'icons/englishPractice/icon_emptystar.webp': symbol('star-fill', '#DDE3E6', 16),
  'imgs/feed/wave.webp': {
    width: 390,
    height: 150,
    draw: `<defs>${fade('w', '#FFD3E0', '#FFEAF1')}</defs>
      <path d="M0,0H390V104C330,140,270,150,200,128S70,96,0,132Z" fill="url(#w)" opacity=".6"/>
      <path d="M0,0H390V84C326,122,262,128,196,108S66,78,0,112Z" fill="url(#w)"/>`,
  },
  // Behind and in front of the unborn child, who floats on the right.
  'imgs/feed/norelo_feed_bg2.webp': {
    width: 414,
    height: 276,
    draw: `<defs>${fade('n', '#FFF5F1', '#FFE0E9')}</defs><rect width="414" height="276" fill="url(#n)"/>
      ${dot(320, 146, 128, '#FFD3E0', 0.35)}${dot(320, 146, 104, '#FFC2D4', 0.35)}${dot(320, 146, 80, white, 0.5)}`,
  },
  'imgs/feed/norelo_feed_bg.webp': {
    width: 414,
    height: 276,
    draw: `<path d="M0,236C90,206,170,226,250,238S370,232,414,214V276H0Z" fill="#FFD0DF" opacity=".7"/>
      <path d="M0,254C110,232,210,250,290,252S390,244,414,238V276H0Z" fill="#FFBBD0" opacity=".6"/>
      ${heart(rose, {x: 236, y: 40, size: 18, turn: -14, opacity: 0.7})}${heart(pink, {x: 394, y: 52, size: 14, turn: 14, opacity: 0.6})}
      ${emoji('sparkles', {x: 246, y: 196, size: 22, opacity: 0.8})}${emoji('cherry-blossom', {x: 394, y: 208, size: 22, opacity: 0.9})}`,
  },
  // The words lie on the right of what a reminder shows.
  'imgs/feed/review_bg.webp': {
    width: 375,
    height: 90,
    draw: `<defs>${fade('b', '#FFF5F1', '#FFDCE7')}</defs><rect width="375" height="90" fill="url(#b)"/>
      ${dot(18, 84, 46, white, 0.5)}${dot(352, 8, 52, white, 0.4)}${dot(300, 96, 34, '#FFC2D4', 0.35)}
      ${heart(rose, {x: 352, y: 68, size: 16, turn: 14, opacity: 0.5})}`,
  },

  'app/icon.png': {
    width: 1024,
    height: 1024,
    scale: 1,
    draw: `<defs>${fade('l', '#FF7BA3', pink)}</defs><rect width="1024" height="1024" fill="url(#l)"/>
      ${mark(white, pink, {x: 512, y: 524, size: 800})}`,
  },
  'app/adaptive-icon.png': {
    width: 1024,
    height: 1024,
    scale: 1,
    draw: mark(white, pink, {x: 512, y: 520, size: 560}),
  },
  'app/splash.png': {...logo(120), scale: 4},
  'app/favicon.png': {...logo(48), scale: 1},
  'app/ic_launcher.png': {...logo(64), scale: 3},
  'app/ic_notification.png': {...symbol('heart-fill', white, 24), scale: 4},
};
