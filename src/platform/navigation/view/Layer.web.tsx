// The layer in which a browser shows a screen, a stack or a modal; `LayerProps` says what it does.
import {
  type CSSProperties,
  type MouseEvent,
  type RefObject,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
} from 'react';
import {useIsSecondTap} from './doubleTap';
import type {Effect, LayerProps, Motion} from './motion';

const fill: CSSProperties = {
  position: 'absolute',
  inset: 0,
  display: 'flex',
  flexDirection: 'column',
  overflow: 'clip',
  outline: 'none',
  zIndex: 0,
};
/**
 * Keeps its layout and its scroll position, and costs neither layout nor paint. It also lies below its
 * siblings: an earlier one that is shown again has to get the touches.
 */
const covered: CSSProperties = {contentVisibility: 'hidden', zIndex: -1};
/** Takes the touches that are not meant for the layer below it. */
const shield: CSSProperties = {position: 'absolute', inset: 0, zIndex: 1};
/** Seen only while the layer is beside its place. */
const edge = '0 0 24px rgba(23, 43, 77, 0.16)';

const frame = (effect: Effect, position: number): Keyframe =>
  effect === 'fade' ? {opacity: position} : {transform: `translateX(${position * 100}%)`};

function positionOf(element: HTMLElement, effect: Effect): number {
  const style = getComputedStyle(element);
  if (effect === 'fade') return Number(style.opacity);
  return new DOMMatrixReadOnly(style.transform).m41 / (element.offsetWidth || 1);
}

const wantsNoMotion = () => window.matchMedia('(prefers-reduced-motion: reduce)').matches;

/** The browser's compositor runs the motion, so it stays smooth while a screen is being built. */
function useMotion(
  element: RefObject<HTMLElement | null>,
  {effect, motion, onMoved}: Pick<LayerProps, 'effect' | 'motion' | 'onMoved'>,
) {
  const stoppedAt = useRef<number>(undefined);
  const arrive = useEffectEvent(onMoved);

  const run = useEffectEvent((target: HTMLElement, {from, to, duration}: Motion) => {
    const start = stoppedAt.current ?? from;
    target.style.transform = '';
    return target.animate([frame(effect, start), frame(effect, to)], {
      duration,
      easing: effect === 'slide' ? 'cubic-bezier(0.2, 0.8, 0.2, 1)' : 'ease-out',
      fill: 'forwards',
    });
  });

  useLayoutEffect(() => {
    const target = element.current;
    if (!target || !motion) {
      stoppedAt.current = undefined;
      return;
    }
    if (!target.animate || wantsNoMotion()) return arrive();
    const animation = run(target, motion);
    animation.onfinish = () => arrive();
    return () => {
      stoppedAt.current = positionOf(target, effect);
      animation.cancel();
    };
  }, [element, motion, effect]);

  return (position: number) => {
    stoppedAt.current = position;
    if (element.current) element.current.style.transform = `translateX(${position * 100}%)`;
  };
}

/** What a screen reader says when the focus comes into the layer: without a name, all that is in it. */
const nameOf = (layer: HTMLElement) =>
  layer.querySelector('h1, h2, [role=heading]')?.textContent || document.title;

/** The focus goes into the layer when it comes to the front, and back to where it was before. */
function useFocus(element: RefObject<HTMLElement | null>, isInFront: boolean) {
  const last = useRef<Element>(null);
  useLayoutEffect(() => {
    const target = element.current;
    if (!isInFront || !target) return;
    return () => {
      const focused = document.activeElement;
      if (focused === target || !target.contains(focused)) return;
      last.current = focused;
      if (focused instanceof HTMLElement) focused.blur();
    };
  }, [element, isInFront]);

  useEffect(() => {
    const target = element.current;
    if (!isInFront || !target || target.contains(document.activeElement)) return;
    target.ariaLabel = nameOf(target);
    const next = last.current?.isConnected ? last.current : target;
    if (next instanceof HTMLElement) next.focus({preventScroll: true});
  }, [element, isInFront]);
}

/**
 * Keeps the keyboard out of a layer that stays in view behind another. It restyles all that is in the
 * layer, so it waits until the motion is over; most layers are covered by then and need nothing more.
 */
function useInert(element: RefObject<HTMLElement | null>, isBehind: boolean) {
  useEffect(() => {
    const target = element.current;
    if (!isBehind || !target) return;
    const timer = setTimeout(() => {
      target.inert = true;
    }, 400);
    return () => {
      clearTimeout(timer);
      target.inert = false;
    };
  }, [element, isBehind]);
}

export function Layer({presence, effect, motion, onMoved, handle, children}: LayerProps) {
  const element = useRef<HTMLElement>(null);
  const isSecondTap = useIsSecondTap(presence);
  const drag = useMotion(element, {effect, motion, onMoved});
  useFocus(element, presence === 'active' && !motion);
  useInert(element, presence === 'behind');
  useImperativeHandle(handle, () => ({drag}));

  function dropSecondTap(event: MouseEvent) {
    const isByKeyboard = event.detail === 0;
    const tap = {time: event.timeStamp, x: event.clientX, y: event.clientY};
    if (isByKeyboard || !isSecondTap(tap)) return;
    event.preventDefault();
    event.stopPropagation();
  }

  return (
    <section
      ref={element}
      style={{
        ...fill,
        ...(presence === 'hidden' && covered),
        boxShadow: effect === 'slide' ? edge : undefined,
      }}
      aria-hidden={presence !== 'active' || undefined}
      tabIndex={-1}
      onClickCapture={dropSecondTap}
    >
      {children}
      {presence === 'behind' && <div style={shield} />}
    </section>
  );
}

export {Fragment as LayerGroup} from 'react';
