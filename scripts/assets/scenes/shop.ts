// The pictures of the shop's cards and lists, by their file.
import {dot, emoji, fade, icon, palette} from '../compose';
import type {Scene} from '../scene';

/**
 * The disc of radius 15 touches the edges of the 30 square, and the icon of 20 leaves 5 around it.
 * The disc has to come first, or it would cover the icon.
 */
const promise = (name: string): Scene => ({
  width: 30,
  height: 30,
  draw: dot(15, 15, 15, palette.blush) + icon(name, palette.pink, {x: 15, y: 15, size: 20}),
});

/**
 * In image_sale the lower edge is notched from 49 up to 41; the seal, 28 high around 21, ends at
 * 35 and stays clear of the notch.
 */
export const scenes: Record<string, Scene> = {
  'imgs/ecommerce/ic_guarantee.webp': promise('shield-check-fill'),
  'imgs/ecommerce/ic_refund.webp': promise('hand-coins-fill'),
  'imgs/ecommerce/ic_sales.webp': {
    width: 24,
    height: 24,
    draw: emoji('fire', {x: 12, y: 12, size: 24}),
  },
  'imgs/ecommerce/image_sale.webp': {
    width: 36,
    height: 50,
    draw: `<defs>${fade('s', '#FF7A59', '#FF1400')}</defs>
      <path d="M4,0H32A4,4,0,0,1,36,4V49L18,41,0,49V4A4,4,0,0,1,4,0Z" fill="url(#s)"/>
      ${icon('seal-percent-fill', palette.white, {x: 18, y: 21, size: 28})}`,
  },
};
