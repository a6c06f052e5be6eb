/*
 * Counts whole seconds of playing time under the control of a parent that holds its handle. The
 * truth lies in the `clock` ref: the seconds kept so far and, while running, the moment of the
 * last start. Elapsed time is worked out from `Date.now()`, so a late tick loses nothing; the
 * interval merely copies the result into `shown`.
 */
import {type Ref, useEffect, useImperativeHandle, useRef, useState} from 'react';
import {StyleSheet, Text} from 'react-native';
import {Colors, Typography} from '@/theme';
import {twoDigits} from '@/utils/timing';

export type TimerHandle = {
  start: () => void;
  /** Like `stop`, it gives the elapsed seconds. */
  pause: () => number;
  resume: () => void;
  stop: () => number;
  /** Goes back to the `elapsed` prop. */
  reset: () => void;
  setElapsed: (seconds: number) => void;
  getElapsed: () => number;
};

const TICK = 100;

/**
 * Hours do not wrap at 24: 90,061 gives 25:01:01.
 */
export const formatTime = (seconds: number) =>
  [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60]
    .map(twoDigits)
    .join(':');

/** A stopwatch for the playing time. No screen shows it at present. */
export function Timer({elapsed = 0, ref}: {elapsed?: number; ref?: Ref<TimerHandle>}) {
  const [shown, setShown] = useState(elapsed);
  const [state, setState] = useState<'disabled' | 'running' | 'held'>('disabled');
  const clock = useRef<Clock>({kept: elapsed});

  useEffect(() => {
    if (state !== 'running') return;
    const ticker = setInterval(() => setShown(secondsOf(clock.current)), TICK);
    return () => clearInterval(ticker);
  }, [state]);

  useImperativeHandle(ref, () => {
    const getElapsed = () => secondsOf(clock.current);
    // Replaces the clock as a whole, so the stretch since `since` must already be in `kept`;
    // `getElapsed` sees to that for `run` and `hold`. Part of a second is dropped: a pause after
    // 2.9 seconds keeps 2.
    function set(kept: number, next: typeof state) {
      clock.current = {kept, since: next === 'running' ? Date.now() : undefined};
      setShown(kept);
      setState(next);
      return kept;
    }
    const run = () => set(getElapsed(), 'running');
    const hold = () => set(getElapsed(), 'held');
    return {
      start: run,
      resume: run,
      pause: hold,
      stop: hold,
      reset: () => set(elapsed, 'disabled'),
      // Keeps the present state, which is current because the handle, having no dependency list,
      // is rebuilt on every render.
      setElapsed: seconds => set(seconds, state),
      getElapsed,
    };
  });

  return (
    <Text role="timer" style={[styles.time, state === 'disabled' && styles.disabled]}>
      {formatTime(shown)}
    </Text>
  );
}

/** The seconds from before the last pause, and the moment since which it runs. */
type Clock = {kept: number; since?: number};

/**
 * Without `since` the default is the present moment, so nothing is added and the clock rests at
 * `kept`.
 */
const secondsOf = ({kept, since = Date.now()}: Clock) =>
  kept + Math.floor((Date.now() - since) / 1000);

const styles = StyleSheet.create({
  time: {...Typography['16m'], color: Colors.ink900, fontVariant: ['tabular-nums']},
  disabled: {color: Colors.ink300},
});
