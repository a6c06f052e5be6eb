import {useEffect, useReducer} from 'react';
import {Text, type TextProps} from 'react-native';
import {onReturn} from '@/platform/returns';
import {type Moment, refreshPeriod, timeAgoText} from '@/utils/timeAgo';

type Props = Omit<TextProps, 'children'> & {
  /** Unix time in seconds. */
  date: Moment;
  /** Keeps the text current while it is shown. */
  live?: boolean;
  hasSuffix?: boolean;
  /** Bounds, in seconds, of the time between two refreshes. */
  minPeriod?: number;
  maxPeriod?: number;
  now?: () => number;
};

/** How long ago something happened: "5 phút trước". Shows nothing for a date that is none. */
export function TimeAgo({
  date,
  live = true,
  hasSuffix = true,
  minPeriod = 30,
  maxPeriod = Number.POSITIVE_INFINITY,
  now = Date.now,
  ...textProps
}: Props) {
  const [, refresh] = useReducer((count: number) => count + 1, 0);

  useEffect(() => {
    if (!live) return;
    let timer: ReturnType<typeof setTimeout>;
    const schedule = () => {
      const period = refreshPeriod(date, now(), {minPeriod, maxPeriod});
      if (period <= 0) return;
      timer = setTimeout(() => {
        refresh();
        schedule();
      }, period);
    };
    schedule();
    // The timer stands still while the phone sleeps.
    const stopWaiting = onReturn(() => refresh());
    return () => {
      clearTimeout(timer);
      stopWaiting();
    };
  }, [date, live, minPeriod, maxPeriod, now]);

  const text = timeAgoText(date, now(), {hasSuffix});
  return text === undefined ? null : <Text {...textProps}>{text}</Text>;
}
