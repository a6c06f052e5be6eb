import LottieView, {type AnimationObject} from 'lottie-react-native';
import {useEffect, useRef} from 'react';
import type {VectorAnimationProps} from './types';

/** Plays a JSON vector animation from its start, over and over, or some of its frames once. */
export function VectorAnimation({source, frames, style}: VectorAnimationProps) {
  const animation = useRef<LottieView>(null);
  const isFirst = useRef(true);
  useEffect(() => {
    if (frames) animation.current?.play(isFirst.current ? frames[1] : frames[0], frames[1]);
    isFirst.current = false;
  }, [frames]);
  return (
    <LottieView
      ref={animation}
      source={source as unknown as AnimationObject}
      autoPlay={!frames}
      loop={!frames}
      style={style}
    />
  );
}
