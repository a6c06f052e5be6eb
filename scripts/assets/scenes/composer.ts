// The pictures of the post composer, by their file.
import {dot, emoji, palette} from '../compose';
import type {Scene} from '../scene';

/**
 * Turns an emoji name and a colour into a scene with a disc that fills the square and the emoji on
 * top, one point above the middle.
 */
const source = (name: string, color: string): Scene => ({
  width: 48,
  height: 48,
  draw: dot(24, 24, 24, color) + emoji(name, {x: 24, y: 23, size: 30}),
});

/**
 * The three differ only in emoji and colour.
 */
export const scenes: Record<string, Scene> = {
  'icons/composer/camera.webp': source('camera', palette.blush),
  'icons/composer/photo.webp': source('framed-picture', palette.sky),
  'icons/composer/video.webp': source('clapper-board', palette.cream),
};
