import {useRef} from 'react';
import type {SharedValue} from 'react-native-reanimated';
import {useTimer} from '@/components/hooks/useTimer';
import {SeekBar} from '@/components/video/SeekBar';
import {convertLabelTimePlayer} from '@/utils/timing';
import {duration, progress} from './position';

const COLORS = {
  played: '#2196F3',
  remaining: 'rgba(0, 0, 0, .4)',
  buffered: 'rgba(255, 255, 255, .4)',
  bubble: 'rgba(0, 0, 0, .4)',
};
const REACH = {top: 10, bottom: 12};

/** What is as good as over, or as good as loaded, shows as whole. */
export function percentageOf(time = 0, total = 0) {
  const percentage = total > 0 ? (time / total) * 100 : 0;
  return percentage > 98 ? 100 : percentage;
}

/** Seconds before the end. Played on from the very end, a video begins anew in a browser. */
const LAST_PLACE = 0.1;

type ProgressBarProps = {
  thumbScale: SharedValue<number>;
  onStart: () => void;
  onSeek: (seconds: number) => void;
  onEnd: () => void;
};

export function ProgressBar({thumbScale, onStart, onSeek, onEnd}: ProgressBarProps) {
  const {currentTime, playableDuration, seekableDuration} = progress.use() ?? {};
  const length = duration.use() ?? 0;
  const target = useRef<number>(undefined);
  const timer = useTimer();

  function seek() {
    timer.stop();
    const lastPlace = Math.max(0, length - LAST_PLACE);
    if (target.current !== undefined) onSeek(Math.min(target.current, lastPlace));
    target.current = undefined;
  }

  return (
    <SeekBar
      value={percentageOf(currentTime, seekableDuration)}
      buffered={percentageOf(playableDuration, seekableDuration)}
      maximum={100}
      describe={percentage => convertLabelTimePlayer((percentage / 100) * length)}
      colors={COLORS}
      reach={REACH}
      thumbScale={thumbScale}
      onStart={onStart}
      onChange={percentage => {
        const now = progress.get();
        target.current = (percentage / 100) * length;
        if (now) progress.set({...now, currentTime: target.current});
        timer.start(seek, 100);
      }}
      onEnd={() => {
        seek();
        onEnd();
      }}
    />
  );
}
