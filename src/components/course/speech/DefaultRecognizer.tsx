import {type Ref, useEffect, useEffectEvent, useImperativeHandle} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import type {SpeechScore, SpeechScoreResult} from '@/platform/voiceRecognizer/types';
import {Colors, Typography, theme} from '@/theme';
import {scale} from '@/utils/scaling';
import {AnimatedRecording} from '../exercises/AnimatedRecording';
import {MicrophoneIcon} from './MicrophoneIcon';
import {useVoiceRecognizer} from './useVoiceRecognizer';

const ORANGE = theme.ORANGE_TEXT_COLOR;

export type RecognizerHandle = {
  cancelRecognizing(): void;
  /** True while it records or waits for the score. */
  isRecognizing(): boolean;
  isScoring(): boolean;
  /** Ends the recording, which is then scored. */
  stopRecognizing(): void;
};

export type RecognizerProps = {
  ref?: Ref<RecognizerHandle>;
  sentenceToScore?: string | null;
  onSpeechRecognized?: (result: SpeechScoreResult) => void;
  /** 1 is a round button, and 2 a pill with a label. */
  typeRecord?: number;
  disabled?: boolean;
  /** The pill then invites to record again. */
  isHaveAnswer?: boolean;
  /** A press then records nothing until this function has called `start`. */
  synchronizeCallbackBeforeStart?: (start: () => void) => void;
};

/** The button that starts and stops a recording. Screens use it through `Recognizer`. */
export function DefaultRecognizer({
  ref,
  sentenceToScore,
  onSpeechRecognized,
  typeRecord = 1,
  disabled,
  isHaveAnswer,
  synchronizeCallbackBeforeStart = start => start(),
}: RecognizerProps) {
  const {state, audioFile, response, start, stop, cancel} = useVoiceRecognizer(
    sentenceToScore ?? '',
  );
  useImperativeHandle(ref, () => ({
    cancelRecognizing: cancel,
    isRecognizing: () => state !== 'NONE',
    isScoring: () => state === 'RECOGNIZING',
    stopRecognizing: stop,
  }));

  const deliver = useEffectEvent((score: SpeechScore) =>
    onSpeechRecognized?.({filePath: audioFile ?? '', response: score}),
  );
  useEffect(() => {
    if (response) deliver(response);
  }, [response]);

  const isRecording = state === 'RECORDING';
  const isScoring = state === 'RECOGNIZING';
  // The second tap of a double tap would end a recording that has only begun.
  const press = usePressDebounce(() =>
    isRecording ? stop() : synchronizeCallbackBeforeStart(start),
  );
  const button = {
    disabled,
    'aria-busy': isScoring,
    onPress: () => press(),
  };

  if (typeRecord === 1) {
    return (
      <Touchable
        {...button}
        aria-label={isRecording ? 'Dừng ghi âm' : 'Ghi âm'}
        style={styles.round}
      >
        {isRecording && <AnimatedRecording />}
        {isScoring && <ProgressBar size={40} color={Colors.white500} />}
        {state === 'NONE' && <MicrophoneIcon size={36} color={Colors.white500} />}
      </Touchable>
    );
  }
  if (typeRecord !== 2) return null;

  const invitation = isHaveAnswer ? 'Bấm để thu lại' : 'Bấm để luyện nói';
  const label = isRecording ? 'Hoàn thành' : invitation;
  return (
    <View style={styles.row}>
      <Touchable {...button} aria-label={label} style={styles.pill}>
        <View style={styles.icon}>
          {isRecording && <AnimatedRecording scaleAnimatedView={0.5} itemStyles={styles.bar} />}
          {isScoring && <ProgressBar color={ORANGE} />}
          {state === 'NONE' && <MicrophoneIcon size={20} color={ORANGE} />}
        </View>
        <Text style={styles.label}>{label}</Text>
      </Touchable>
    </View>
  );
}

const centred = {alignItems: 'center', justifyContent: 'center'} as const;

const styles = StyleSheet.create({
  round: {
    ...centred,
    width: 80,
    height: 80,
    borderRadius: 40,
    backgroundColor: theme.PRIMARY_COLOR,
  },
  row: {width: '100%', alignItems: 'center'},
  pill: {
    ...centred,
    flexDirection: 'row',
    gap: 8,
    width: 200,
    // On a narrow phone the clock of a test needs the room beside it.
    maxWidth: scale(200),
    height: 46,
    borderWidth: 1,
    borderRadius: 23,
    borderColor: ORANGE,
    backgroundColor: Colors.white500,
  },
  icon: {...centred, width: 24, height: 24},
  bar: {width: 2, backgroundColor: ORANGE},
  label: {...Typography['14b'], color: ORANGE},
});
