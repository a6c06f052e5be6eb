import type {ReactNode, Ref} from 'react';
import type {Presence} from '../state/presence';
import type {Moving} from '../state/tree';
import type {ScreenOptions} from '../types';

/**
 * slide: 0 is in place, 1 is off to the right by the layer's whole width.
 * fade: the layer's opacity.
 */
export type Effect = 'slide' | 'fade';
export type Motion = {from: number; to: number; duration: number};

/** A layer that fills its parent, stands above its earlier siblings, and moves in and out. */
export type LayerProps = {
  presence: Presence;
  effect: Effect;
  /** The motion that is running; a layer without one is at rest in its place. */
  motion?: Motion;
  onMoved: () => void;
  handle?: Ref<LayerHandle>;
  children: ReactNode;
};
export type LayerHandle = {
  /** Puts the layer where the finger is; the next motion starts from there. */
  drag: (position: number) => void;
};

const SLIDE: Record<'in' | 'out', Motion> = {
  in: {from: 1, to: 0, duration: 280},
  out: {from: 0, to: 1, duration: 220},
};
export const slideFor = (moving?: Moving) =>
  moving === 'in' || moving === 'out' ? SLIDE[moving] : undefined;

const FADE: Record<'in' | 'out', Motion> = {
  in: {from: 0, to: 1, duration: 200},
  out: {from: 1, to: 0, duration: 200},
};
export function fadeFor(moving: Moving | undefined, {animations}: ScreenOptions) {
  if (moving === 'in') return animations?.showModal?.alpha ?? FADE.in;
  if (moving === 'out') return animations?.dismissModal?.alpha ?? FADE.out;
  return undefined;
}
