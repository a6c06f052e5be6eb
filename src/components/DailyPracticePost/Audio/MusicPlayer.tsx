/*
 * Draws a bar with a play button and the progress of the current track. It keeps no playback state
 * of its own: both halves read the one track player through the usePlayback hooks. A press goes to
 * the parent's togglePlayer, while a seek goes from TrackSlider straight to the player.
 */
import {LinearGradient} from 'expo-linear-gradient';
import {StyleSheet, Text, View} from 'react-native';
import {FontIcon} from '@/components/elements/FontIcon';
import {PressableScale} from '@/components/elements/PressableScale';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {Colors, Constants, Typography} from '@/theme';
import {TrackSlider} from './TrackSlider';
import {TrackTime} from './TrackTime';
import {usePlaybackState, useProgress} from './usePlayback';

/** A bar for the foot of a screen that shows and steers the track that plays. */
export const MusicPlayer = ({togglePlayer}: {togglePlayer: () => void}) => (
  <View style={styles.bar}>
    <ControlButton onPress={togglePlayer} />
    <TrackPlayerProgressBar />
  </View>
);

/**
 * While buffering, the spinner replaces the icon but the button can still be pressed, and its
 * label is the one for play, since only 'playing' counts as playing.
 */
function ControlButton({onPress}: {onPress: () => void}) {
  const state = usePlaybackState();
  const isPlaying = state === 'playing';
  return (
    <PressableScale
      aria-label={isPlaying ? 'Tạm dừng' : 'Phát'}
      activeScale={0.8}
      onPress={onPress}
    >
      <LinearGradient colors={['#45B9E8', '#009FE0']} style={styles.button}>
        {state === 'buffering' ? (
          <ProgressBar color={Colors.white500} />
        ) : (
          <FontIcon name={isPlaying ? 'ic-pause' : 'ic-play'} color={Colors.white500} />
        )}
      </LinearGradient>
    </PressableScale>
  );
}

/**
 * Holds the polled progress apart from the button, so a new position redraws this half alone. The
 * text says paused for every state but 'playing', buffering included.
 */
function TrackPlayerProgressBar() {
  const isPlaying = usePlaybackState() === 'playing';
  const {position, duration} = useProgress();
  return (
    <View style={styles.progress}>
      <TrackSlider position={position} duration={duration} remainingColor={Colors.ink100} />
      <View style={styles.line}>
        <Text style={styles.text}>{isPlaying ? 'Đang phát' : 'Tạm dừng'}</Text>
        <TrackTime position={position} duration={duration} style={styles.text} />
      </View>
    </View>
  );
}

/**
 * The progress column adds just the part of Constants.backZone that goes beyond the bar's own
 * padding of 16: a zone of 24 gives 8, and one of 10 gives 0.
 */
const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 72,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 20,
    paddingHorizontal: 16,
    backgroundColor: Colors.white500,
  },
  button: {width: 48, height: 48, alignItems: 'center', justifyContent: 'center', borderRadius: 24},
  progress: {flex: 1, gap: 12, paddingTop: 12, paddingRight: Math.max(0, Constants.backZone - 16)},
  line: {flexDirection: 'row', justifyContent: 'space-between'},
  text: {...Typography['12r'], color: Colors.ink400},
});
