import type {StyleProp, ViewStyle} from 'react-native';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {LoadFailed} from '@/components/placeholders/LoadFailed';

type UnreadProps = {
  read: {isReading: boolean; reload: () => void};
  style?: StyleProp<ViewStyle>;
};

/** Stands in place of what `useRead` has not brought yet. */
export const Unread = ({read: {isReading, reload}, style}: UnreadProps) =>
  isReading ? <ProgressBar style={style} /> : <LoadFailed onRetry={reload} style={style} />;
