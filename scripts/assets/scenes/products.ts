// The pictures of the product page, by their file.
import {fade, palette} from '../compose';
import {type Scene, symbol} from '../scene';

const {pink, rose, blush} = palette;

export const scenes: Record<string, Scene> = {
  'imgs/products/policy_shield.webp': symbol('shield-check-fill', pink, 16),
  'imgs/products/policy_delivery.webp': symbol('truck-fill', pink, 16),
  'imgs/products/policy_return.webp': symbol('arrows-clockwise-bold', pink, 16),
  // A ticket, with a notch in each side.
  'imgs/products/img_new_coupon.webp': {
    width: 216,
    height: 80,
    draw: `<defs>${fade('t', '#FFF8FA', blush)}</defs>
      <path fill="url(#t)" stroke="${rose}" d="M8.5,.5H207.5A8,8,0,0,1,215.5,8.5V33A7,7,0,0,0,215.5,47V71.5
        A8,8,0,0,1,207.5,79.5H8.5A8,8,0,0,1,.5,71.5V47A7,7,0,0,0,.5,33V8.5A8,8,0,0,1,8.5,.5Z"/>`,
  },
};
