// The pictures of children and pregnancy, by their file.
import {dot, emoji, palette} from '../compose';
import {recolour, type Scene} from '../scene';

/**
 * Turns an emoji name and a colour into a round portrait: a disc that fills the 58-point square
 * with the emoji centred on it. The exported record holds one for each family state.
 */
const portrait = (name: string, color: string): Scene => ({
  width: 58,
  height: 58,
  draw: dot(29, 29, 29, color) + emoji(name, {x: 29, y: 29, size: 42}, recolour),
});

export const scenes: Record<string, Scene> = {
  'icons/family/pregnancy.webp': portrait('pregnant-woman-light', palette.blush),
  'icons/family/newborn.webp': portrait('baby-light', palette.cream),
  'icons/family/boy.webp': portrait('boy-light', palette.sky),
  'icons/family/girl.webp': portrait('girl-light', palette.blush),
};
