// The pictures of posts and topics, by their file.
import {emoji} from '../compose';
import type {Scene} from '../scene';

export const scenes: Record<string, Scene> = {
  'imgs/review/crown.webp': {
    width: 82,
    height: 63,
    draw: `<g transform="rotate(-24 41 30)">${emoji('crown', {x: 41, y: 28, size: 46})}</g>`,
  },
};
