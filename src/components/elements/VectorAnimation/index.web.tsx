/*
 * Plays a vector animation in a browser with a player that is loaded on demand. Without frames it
 * loops; with frames it stands still at the last one, and each later change of frames plays that
 * range once.
 */
import type {AnimationItem} from 'lottie-web';
import {useEffect, useEffectEvent, useRef} from 'react';
import {View} from 'react-native';
import type {VectorAnimationProps} from './types';

export function VectorAnimation({source, frames, style}: VectorAnimationProps) {
  const frame = useRef<View>(null);
  const shown = useRef<AnimationItem>(undefined);

  // It reads the frames of the latest render, which may have changed while the player was loading,
  // without making them a dependency of the effect.
  const start = useEffectEvent((animation: AnimationItem) => {
    if (frames) animation.goToAndStop(frames[1], true);
    shown.current = animation;
  });

  // As a boolean it stays the same from one range to the next, so new frames don't rebuild the
  // player.
  const isLooping = !frames;
  useEffect(() => {
    let isShown = true;
    let stop = () => {};
    // The light player: it can't run the expressions that an animation file may hold.
    const play = ({default: player}: typeof import('lottie-web/build/player/lottie_light')) => {
      // The view may be gone by the time the player arrives.
      if (!isShown) return;
      const animation = player.loadAnimation({
        container: frame.current as unknown as Element,
        animationData: source,
        loop: isLooping,
        autoplay: isLooping,
      });
      if (matchMedia('(prefers-reduced-motion: reduce)').matches) animation.setSpeed(0.4);
      start(animation);
      stop = () => animation.destroy();
    };
    // Over a weak connection the player may not arrive; its place stays empty then.
    import('lottie-web/build/player/lottie_light').then(play, () => {});
    return () => {
      isShown = false;
      stop();
    };
  }, [source, isLooping]);

  // At mount no player is there yet, so nothing plays. A change from [0, 30] to [30, 60] plays 30
  // to 60 at once. The array is compared by identity, so an equal but new one plays again.
  useEffect(() => {
    if (frames) shown.current?.playSegments([...frames], true);
  }, [frames]);

  return <View ref={frame} aria-hidden style={style} />;
}
