// A picture of the application: its size in points and what is on it; and the kinds that recur.
import {dot, emoji, ground, icon, palette} from './compose';

export type Scene = {
  width: number;
  height: number;
  /** Pixels for each point; 3 serves the sharpest phones. */
  scale?: number;
  quality?: number;
  draw: string;
};

export const recolour = {recolour: true};

/** One object on a soft ground, with a few sparks around it. */
export function onGround(width: number, height: number, color: string, object: string): Scene {
  const sparks =
    dot(width * 0.1, height * 0.2, 2, palette.rose) +
    dot(width * 0.92, height * 0.12, 3, '#FFD180') +
    dot(width * 0.95, height * 0.76, 2, '#81D4FA');
  return {width, height, draw: ground(width, height, color) + sparks + object};
}

export const empty = (name: string, color: string) =>
  onGround(87, 80, color, emoji(name, {x: 43.5, y: 40, size: 56}, recolour));

export const symbol = (name: string, color: string, size = 24): Scene => ({
  width: size,
  height: size,
  draw: icon(name, color, {x: size / 2, y: size / 2, size}),
});
