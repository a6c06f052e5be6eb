// The pictures of the cart, the checkout and orders, by their file.
import {dot, emoji, fade, icon, palette} from '../compose';
import {onGround, recolour, type Scene, symbol} from '../scene';

/**
 * Builds the scenes that pictures.ts looks up by path and renders. The small helpers return
 * finished scenes, and the exported record joins them with scenes written out in place. Markup
 * that comes later in a drawing covers what comes before it, so in an outcome the white disc must
 * precede the coloured one.
 */
const {pink, blush, cream, white} = palette;

/**
 * The emoji gets the middle of the square and its full side: a size of 28 gives x and y of 14, and
 * 84 pixels at the default scale of 3.
 */
const thing = (name: string, size: number): Scene => ({
  width: size,
  height: size,
  draw: emoji(name, {x: size / 2, y: size / 2, size}),
});

/** Shopping bags with a mark that tells how the order went. */
const outcome = (groundColor: string, markColor: string, mark: string) =>
  onGround(
    150,
    120,
    groundColor,
    emoji('shopping-bags', {x: 72, y: 60, size: 84}, recolour) +
      dot(112, 88, 20, white) +
      dot(112, 88, 17, markColor) +
      icon(mark, white, {x: 112, y: 88, size: 20}),
  );

/**
 * Each key is a path below `assets/`, and its ending picks the encoder, here WebP throughout.
 */
export const scenes: Record<string, Scene> = {
  'imgs/cart/location.webp': symbol('map-pin-fill', pink),
  'imgs/cart/bill.webp': symbol('receipt-fill', pink),
  'imgs/cart/unusable.webp': symbol('warning-circle-fill', '#FFAB00', 16),
  'imgs/cart/cash.webp': thing('dollar-banknote', 28),
  'imgs/cart/transfer.webp': thing('bank', 28),
  'imgs/cart/support_call.webp': onGround(
    48,
    48,
    blush,
    icon('headset-fill', pink, {x: 24, y: 24, size: 28}),
  ),
  'imgs/cart/stock_badge.webp': {
    width: 44,
    height: 18,
    draw: `<defs>${fade('b', '#FF6B6B', '#E53935')}</defs>
      <path d="M0,0H36A8,8,0,0,1,44,8V18H8A8,8,0,0,1,0,10Z" fill="url(#b)"/>`,
  },
  'imgs/cart/order_success.webp': outcome(blush, '#36B37E', 'check-bold'),
  'imgs/cart/order_failure.webp': outcome(cream, '#F44336', 'x-bold'),
};
