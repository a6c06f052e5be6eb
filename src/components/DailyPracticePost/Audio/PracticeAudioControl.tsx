/*
 * Draws the buttons, slider and times that steer the current track. State and progress come from
 * the shared player through the usePlayback hooks. Steps and seeks go directly to that player, but
 * play and pause go through the parent, which may first have to queue its tracks again. The
 * track's length is passed up as soon as it is known.
 */
import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {FontIcon} from '@/components/elements/FontIcon';
import {Touchable} from '@/components/elements/Touchable';
import {trackPlayer} from '@/platform/audio';
import {Colors, Typography} from '@/theme';
import {TrackSlider} from './TrackSlider';
import {TrackTime} from './TrackTime';
import {usePlaybackState, useProgress} from './usePlayback';

type PracticeAudioControlProps = {
  togglePlayer: () => void;
  /**
   * Pass a stable function: a new one makes the effect report the same length again.
   */
  onDurationChange: (seconds: number) => void;
};

/**
 * In seconds. The labels of both step buttons name this number too, so they have to change with
 * it.
 */
const STEP = 15;

/**
 * Asks the player for its position at the moment of the press, because the one on screen is polled
 * and cut to whole seconds. At 40.6 a step forward seeks to 55.6, and not to 55.
 */
const step = (seconds: number) => trackPlayer.seekTo(trackPlayer.progress().position + seconds);

/** The bar across the lower edge of a music practice's picture. */
export function PracticeAudioControl({togglePlayer, onDurationChange}: PracticeAudioControlProps) {
  const isPlaying = usePlaybackState() === 'playing';
  const {position, duration} = useProgress();
  useEffect(() => {
    // A duration of 0 means that no length is known yet, so it is not reported.
    if (duration > 0) onDurationChange(duration);
  }, [duration, onDurationChange]);

  return (
    <View style={styles.bar}>
      <Touchable aria-label="Lùi 15 giây" onPress={() => step(-STEP)} style={styles.button}>
        <FontIcon name="ic-chevrons-left" color={Colors.white500} />
      </Touchable>
      <Touchable
        aria-label={isPlaying ? 'Tạm dừng' : 'Phát'}
        onPress={togglePlayer}
        style={styles.button}
      >
        <FontIcon name={isPlaying ? 'ic-pause' : 'ic-play'} color={Colors.white500} />
      </Touchable>
      <Touchable aria-label="Tới 15 giây" onPress={() => step(STEP)} style={styles.button}>
        <FontIcon name="ic-chevrons-right" color={Colors.white500} />
      </Touchable>
      <View style={styles.slider}>
        <TrackSlider position={position} duration={duration} remainingColor={Colors.white300} />
      </View>
      <TrackTime position={position} duration={duration} style={styles.time} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 4,
    paddingRight: 12,
    backgroundColor: 'rgba(0, 0, 0, 0.55)',
  },
  button: {width: 42, height: 48, alignItems: 'center', justifyContent: 'center'},
  slider: {flex: 1, marginHorizontal: 14},
  time: {...Typography['12m'], color: Colors.white500},
});
