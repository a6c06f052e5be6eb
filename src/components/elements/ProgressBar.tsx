import {memo} from 'react';
import {ActivityIndicator, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Colors} from '@/theme';

type ProgressBarProps = {
  loading?: boolean;
  color?: string;
  size?: number | 'small';
  style?: StyleProp<ViewStyle>;
};

/** The loading spinner, centred in all the room that its parent gives. */
export const ProgressBar = memo(function ProgressBar({
  loading = true,
  color = Colors.ink400,
  size = 24,
  style,
}: ProgressBarProps) {
  return (
    <View style={[styles.container, style]}>
      {loading ? (
        <ActivityIndicator aria-label="Đang tải" color={color} size={size} style={styles.spinner} />
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  container: {width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center'},
  spinner: {backgroundColor: 'transparent'},
});
