// What lies over a video while its controls are shown: a header, the centre button, the control bar.
import {StyleSheet, Text, View} from 'react-native';
import {Button} from '@/components/elements/Button';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Typography} from '@/theme';
import {ControlButton, VideoSlider, type VideoSliderProps} from './VideoSlider';

/**
 * Whatever is not named here goes on to the slider unchanged.
 */
type VideoControlsProps = VideoSliderProps & {
  /**
   * Without it a margin takes the button's place, so that the title does not touch the edge.
   */
  onPressBack?: () => void;
  title?: string;
  /**
   * Comes before `couldReload`: while both are set, the centre shows the progress mark and offers
   * no reload.
   */
  isLoading: boolean;
  /** After an error or the end. */
  couldReload: boolean;
  /**
   * Serves both faces of the centre button, play and pause, so the handler has to look at the
   * state itself.
   */
  onPressPlay: () => void;
  /** Takes the seconds from which the video plays again. */
  onPressReload: (from: number) => void;
};

/** A tap beside the buttons reaches what lies below. */
export function VideoControls({
  onPressBack,
  title,
  isLoading,
  couldReload,
  onPressPlay,
  onPressReload,
  ...slider
}: VideoControlsProps) {
  const {paused, currentTime, duration} = slider;
  // The last second counts as the end, because a video may stop just short of its length: at 99.8
  // of 100 a reload starts from 0, at 40 it goes on from 40. While the length is 0 nothing has
  // ended; without that check, position 0 would pass as the end.
  const hasEnded = duration > 0 && currentTime > duration - 1;
  const pressPlay = usePressDebounce(onPressPlay);
  const pressReload = usePressDebounce(onPressReload);
  // The centre shows one of three things: progress, reload, or play and pause.
  return (
    <View pointerEvents="box-none" style={styles.layer}>
      <View pointerEvents="box-none" style={styles.header}>
        {onPressBack ? (
          <Button
            icon="ic-chevron-left"
            iconSize={20}
            iconColor="#FFFFFF"
            iconStyle={styles.backCircle}
            onPress={onPressBack}
            style={styles.back}
          />
        ) : (
          <View style={styles.margin} />
        )}
        {title ? (
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
        ) : null}
      </View>
      <View style={styles.centre}>
        {isLoading ? (
          <ProgressBar color="#FFFFFF" />
        ) : couldReload ? (
          <ControlButton
            icon="reload"
            label="Phát lại"
            onPress={() => pressReload(hasEnded ? 0 : currentTime)}
          />
        ) : (
          <ControlButton
            icon={paused ? 'play' : 'pause'}
            label={paused ? 'Phát' : 'Tạm dừng'}
            onPress={pressPlay}
          />
        )}
      </View>
      {couldReload ? <View style={styles.noSlider} /> : <VideoSlider {...slider} />}
    </View>
  );
}

/**
 * The layer spreads its three parts over the height, so the centre button moves if an outer part
 * changes size. The gap of 58 equals the slider it replaces, a seek bar of 10 and a row of 48.
 */
const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'space-between',
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  header: {height: 48, flexDirection: 'row', alignItems: 'center'},
  back: {width: 48, height: 48},
  backCircle: {
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: 'rgba(23, 43, 77, 0.55)',
  },
  margin: {width: 16},
  title: {...Typography['16r'], flex: 1, marginRight: 16, color: '#FFFFFF'},
  centre: {
    width: 48,
    height: 48,
    borderRadius: 24,
    alignSelf: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  noSlider: {height: 58},
});
