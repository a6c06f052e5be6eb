import type {ComponentProps} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {type SharedValue, useAnimatedStyle} from 'react-native-reanimated';
import {Touchable} from '@/components/elements/Touchable';
import {VectorAnimation} from '@/components/elements/VectorAnimation';
import {Animations} from '@/theme/animations';
import {Icon, IconAssets} from '@/theme/IconAssets';
import {NextButton, PrevButton} from './JumpButtons';
import {TimeText} from './TimeText';

type ControlsProps = {
  visibility: SharedValue<number>;
  footerStyle: ComponentProps<typeof Animated.View>['style'];
  isPlaying: boolean;
  hasEnded: boolean;
  /** The keyboard reaches the controls also while they are hidden. */
  onFocus: () => void;
  onPressPlay: () => void;
  onPressReplay: () => void;
  onPressFullscreen?: () => void;
  onSeek: (seconds: number) => void;
};

const TO_PAUSED = [0, 15] as const;
const TO_PLAYING = [30, 50] as const;

export function Controls({
  visibility,
  footerStyle,
  isPlaying,
  hasEnded,
  onFocus,
  onPressPlay,
  onPressReplay,
  onPressFullscreen,
  onSeek,
}: ControlsProps) {
  const layer = useAnimatedStyle(() => ({
    opacity: visibility.value,
    zIndex: visibility.value === 0 ? 0 : 1,
  }));

  return (
    <Animated.View onFocus={onFocus} style={[styles.layer, layer]}>
      <View style={styles.row}>
        {hasEnded ? null : <PrevButton onSeek={onSeek} />}
        {hasEnded ? (
          <Touchable aria-label="Phát lại" onPress={onPressReplay} style={styles.circle}>
            <Icon source={IconAssets.replay} width={40} height={40} fill="#FFFFFF" />
          </Touchable>
        ) : (
          <Touchable
            aria-label={isPlaying ? 'Tạm dừng' : 'Phát'}
            onPress={onPressPlay}
            style={styles.circle}
          >
            <VectorAnimation
              source={Animations.PLAY_PAUSE}
              frames={isPlaying ? TO_PLAYING : TO_PAUSED}
              style={styles.playPause}
            />
          </Touchable>
        )}
        {hasEnded ? null : <NextButton onSeek={onSeek} />}
      </View>
      <Animated.View style={[styles.footer, footerStyle]}>
        <TimeText />
        {onPressFullscreen && (
          <Touchable aria-label="Toàn màn hình" hitSlop={10} onPress={onPressFullscreen}>
            <Icon source={IconAssets.fullscreen} width={20} height={20} fill="#FFFFFF" />
          </Touchable>
        )}
      </Animated.View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  row: {
    width: '65%',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
  },
  circle: {
    width: 60,
    height: 60,
    borderRadius: 30,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  playPause: {width: 50, height: 50},
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 12,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
});
