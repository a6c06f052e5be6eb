// What each drawing of `IconAssets` is made of: an icon of the Phosphor set ("-fill" solid, "-bold"
// for thicker strokes), or shapes with colours of their own.
export type Shape = {icon: string; scale?: number; color?: string} | {path: string; color?: string};
/**
 * Shapes are listed from back to front: in blue_tick the white dot stands before the seal, and in
 * iconVeMaLo the disc before the heart. Paths are written in the units of the same grid that box
 * is measured in.
 */
type VectorIcon = {
  shapes: Shape[];
  /** The part of the 256 grid that fills the drawn size; all of it by default. */
  box?: [x: number, y: number, width: number, height: number];
};

/**
 * Colours for shapes that must keep a fixed one. A shape without a color, such as those made by
 * plain and close, names none here.
 */
const BLUE = '#0198E0';
const GREEN = '#00C853';
const PINK = '#FE5588';
const YELLOW = '#FFAB00';
const WHITE = '#FFFFFF';

/**
 * Without a box the whole grid is drawn, so the icon keeps the margin that its set gives it. With
 * the box of close, 224 of the 256 units fill the same space, and the icon comes out about 1.14
 * times as large.
 */
const plain = (icon: string): VectorIcon => ({shapes: [{icon}]});
/** For drawings shown at 11 to 16 points, where the usual margin would leave too little. */
const close = (icon: string): VectorIcon => ({shapes: [{icon}], box: [16, 16, 224, 224]});

/**
 * A circle around 128,128 with a radius of 112, so it reaches from 16 to 240. That is exactly the
 * box of 16, 16, 224, 224, with which ellipse and iconVeMaLo fill their space to the edge. A
 * change of the radius needs a change of those boxes.
 */
const disc = 'M128,16A112,112,0,1,0,240,128,112,112,0,0,0,128,16Z';
/**
 * A smaller circle around the same middle, from 56 to 200. It lies under the solid seal of
 * blue_tick and shows white through the tick that is cut out of it; it has to stay smaller than
 * the seal, or it would show around the edge.
 */
const dot = 'M128,56a72,72,0,1,0,72,72A72,72,0,0,0,128,56Z';

/**
 * Several names share a drawing, such as ecom and shop, so one can be changed without the other.
 * Boxes of their own: ic_back shows 192 units, which enlarges the caret by a third, and its middle
 * is at 124 instead of 128, which moves the caret slightly to the right. The box of three_dots
 * fits its circles exactly: they are 48 wide and start at 0, 80 and 160, so the last ends at 208.
 * In iconVeMaLo the scale of 0.66 makes the heart's grid about 169 units, less than the disc's
 * 224.
 */
export const vectorIcons: Record<string, VectorIcon> = {
  home: plain('house'),
  home_filled: plain('house-fill'),
  ecom: plain('storefront'),
  ecom_filled: plain('storefront-fill'),
  study: plain('graduation-cap'),
  study_filled: plain('graduation-cap-fill'),
  notify: plain('bell'),
  notify_filled: plain('bell-fill'),
  user: plain('user'),
  user_filled: plain('user-fill'),

  ic_back: {shapes: [{icon: 'caret-left-bold'}], box: [28, 32, 192, 192]},
  arrow_left: plain('arrow-left'),
  arrow_right: plain('arrow-right'),
  arrow_up: close('arrow-up-bold'),
  chev_down: plain('caret-down'),
  search: close('magnifying-glass'),
  search2: plain('magnifying-glass'),
  cart: plain('shopping-cart'),
  orders: plain('receipt'),

  heart3: {shapes: [{icon: 'heart-fill', color: PINK}]},
  heart4: plain('heart'),
  cmt: plain('chat-circle'),
  reply: plain('chat-circle-text'),
  share2: plain('share-fat'),
  camera: plain('camera'),
  send: plain('paper-plane-tilt'),
  image: {shapes: [{icon: 'image-fill', color: '#45BD62'}]},
  editor: plain('pencil-simple-line'),
  camera2: plain('camera-plus'),
  tag: plain('hash'),
  blue_check: {shapes: [{icon: 'check-circle-fill', color: BLUE}], box: [16, 16, 224, 224]},
  blue_tick: {
    shapes: [
      {path: dot, color: WHITE},
      {icon: 'seal-check-fill', color: BLUE},
    ],
  },
  green_tick: {shapes: [{icon: 'seal-check-fill', color: GREEN}], box: [16, 16, 224, 224]},
  play: {
    shapes: [
      {path: disc, color: '#00000080'},
      {
        path: 'M180,121.1a8,8,0,0,1,0,13.8l-72,43.4a8,8,0,0,1-12-6.9V84.6a8,8,0,0,1,12-6.9Z',
        color: WHITE,
      },
    ],
  },
  shop2: plain('storefront-fill'),

  next: plain('skip-forward-fill'),
  prev: plain('skip-back-fill'),
  replay: plain('arrow-counter-clockwise-bold'),
  fullscreen: plain('corners-out-bold'),

  flash: {shapes: [{icon: 'lightning-fill', color: YELLOW}], box: [16, 16, 224, 224]},
  freeship: {shapes: [{icon: 'truck-fill', color: '#00BFA5'}]},
  vc: {shapes: [{icon: 'ticket-fill', color: PINK}]},
  gif: close('gift-fill'),
  plus: close('plus-bold'),
  minus: close('minus-bold'),
  check: close('check-bold'),
  three_dots: {
    shapes: [
      {
        path: 'M24,0A24,24,0,1,1,0,24,24,24,0,0,1,24,0ZM104,0A24,24,0,1,1,80,24,24,24,0,0,1,104,0ZM184,0a24,24,0,1,1-24,24A24,24,0,0,1,184,0Z',
      },
    ],
    box: [0, 0, 208, 48],
  },
  del: plain('trash'),
  time: close('clock-bold'),
  shop: plain('storefront'),

  lock3: plain('lock-simple-fill'),
  ellipse: {shapes: [{path: disc}], box: [16, 16, 224, 224]},
  star_filled: {shapes: [{icon: 'star-fill', color: YELLOW}]},
  chat: close('chat-centered-dots-fill'),
  iconVeMaLo: {
    shapes: [
      {path: disc, color: PINK},
      {icon: 'heart-fill', scale: 0.66, color: WHITE},
    ],
    box: [16, 16, 224, 224],
  },

  phone_call: plain('phone-call'),
  icon_zalo: plain('chat-circle-dots'),

  aeropress: plain('coffee-bean'),
  coldbrew: plain('pint-glass'),
  espresso: plain('coffee'),
  mokapot: plain('cooking-pot'),
  pour_over: plain('funnel'),
  book: plain('book'),
  book2: plain('book-open'),
  lock: plain('lock'),
  lock2: plain('lock-simple'),
  IconLightBulb: plain('lightbulb'),
  checked: plain('check-square-fill'),
  uncheck: plain('square'),
  heart: plain('heart'),
  heart2: plain('heart-straight'),
  heart5: plain('heart-straight-fill'),
  heart_filled: plain('heart-fill'),
  share: plain('share-network'),
  share3: plain('export'),
  comment: plain('chat-teardrop'),
  comment2: plain('chat-teardrop-text'),
  message: plain('chats-circle'),
  play2: plain('play-circle'),
  speaker: plain('speaker-high-fill'),
  bird: plain('bird'),
  link: plain('link'),
  pin: plain('push-pin-fill'),
};
