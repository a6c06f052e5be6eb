// Users who are in a lecture now, passing by one after the other over its picture.
import {LinearGradient} from 'expo-linear-gradient';
import {useEffect, useState} from 'react';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import type {UserWatchingItem} from '@/api/courses/records';
import {usePageInView} from '@/components/hooks/usePageInView';
import {restsOutOfView} from '@/platform/restsOutOfView';
import {generateRandom} from '@/utils/timing';
import {AnimatedItem} from './AnimatedItem';

type UserInLectureAnimatedProps = {data?: UserWatchingItem[]; style?: StyleProp<ViewStyle>};

const SHADE = ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.2)', 'rgba(0, 0, 0, 0.4)'] as const;
const nextDelay = () => generateRandom(800, 2500, 50);

export function UserInLectureAnimated({data = [], style}: UserInLectureAnimatedProps) {
  if (data.length === 0) return null;
  return (
    <LinearGradient colors={SHADE} style={[styles.strip, style]}>
      <Passers data={data} />
    </LinearGradient>
  );
}

function Passers({data}: {data: UserWatchingItem[]}) {
  // A new list waits for the next step to begin.
  const [{list, step}, setState] = useState({list: data, step: 0});
  if (list !== data) setState({list: data, step: -1});

  const isInView = usePageInView();
  useEffect(() => {
    if (!isInView) return;
    let timer: ReturnType<typeof setTimeout>;
    const schedule = () => {
      timer = setTimeout(() => {
        setState(state => ({...state, step: state.step + 1}));
        schedule();
      }, nextDelay());
    };
    schedule();
    return () => clearTimeout(timer);
  }, [isInView]);

  return shownAt(step, data.length).map(({index, isCurrent}) => {
    const user = data[index];
    return user && <AnimatedItem key={index} user={user} isCurrent={isCurrent} />;
  });
}

/** The one whose turn it is, after the one before her, who is leaving. */
function shownAt(step: number, count: number) {
  if (step < 0) return [];
  const current = {index: step % count, isCurrent: true};
  const isAlone = step === 0 || count === 1;
  return isAlone ? [current] : [{index: (step - 1) % count, isCurrent: false}, current];
}

const styles = StyleSheet.create({
  strip: {
    width: '100%',
    height: 60,
    overflow: 'hidden',
    pointerEvents: 'none',
    ...restsOutOfView,
  },
});
