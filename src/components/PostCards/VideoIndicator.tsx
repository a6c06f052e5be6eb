import {memo} from 'react';
import {type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {Icon, IconAssets} from '@/theme/IconAssets';

type VideoIndicatorProps = {size?: number; style?: StyleProp<ViewStyle>};

/** Marks the picture that it lies on as one of a video. Taps reach what is below. */
export const VideoIndicator = memo(function VideoIndicator({
  size = 56,
  style,
}: VideoIndicatorProps) {
  return <Icon source={IconAssets.play} width={size} height={size} style={[styles.box, style]} />;
});

const styles = StyleSheet.create({
  box: {
    ...StyleSheet.absoluteFill,
    zIndex: 99,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
