/*
 * Draws a round button with a microphone, or with an animation while recording is true. It keeps
 * no state: a press calls handlePress, and the look changes when the owner passes another value.
 */
import {StyleSheet} from 'react-native';
import {AnimatedRecording} from '@/components/course/exercises/AnimatedRecording';
import {MicrophoneIcon} from '@/components/course/speech/MicrophoneIcon';
import {TapArea} from '@/components/elements/TapArea';
import {Colors, theme} from '@/theme';

/**
 * Leaving out disable keeps the button pressable.
 */
type RecordingProps = {handlePress: () => void; recording: boolean; disable?: boolean};

/** Looks like the record button, for the coach marks. It records nothing. */
export const Recording = ({handlePress, recording, disable}: RecordingProps) => (
  <TapArea
    aria-label="Thử thu âm"
    aria-pressed={recording}
    disabled={disable}
    onPress={handlePress}
    style={styles.button}
  >
    {recording ? <AnimatedRecording /> : <MicrophoneIcon size={36} color={Colors.white500} />}
  </TapArea>
);

/**
 * The radius is half of the side, 40 of 80, which makes the square a circle.
 */
const styles = StyleSheet.create({
  button: {
    width: 80,
    height: 80,
    borderRadius: 40,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: theme.PRIMARY_COLOR,
  },
});
