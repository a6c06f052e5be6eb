import {useEffect, useImperativeHandle, useRef} from 'react';
import {AppState} from 'react-native';
import {useAppEvent} from '@/components/hooks/useAppEvent';
import {EVENT} from '@/config/constants/events';
import {DefaultRecognizer, type RecognizerHandle, type RecognizerProps} from './DefaultRecognizer';
import {askToRecord} from './useSpeakingScreen';

export type {RecognizerHandle, RecognizerProps};

/** The record button. It gives up its recording when the learner turns the page or leaves. */
export function Recognizer({ref, ...props}: RecognizerProps) {
  const button = useRef<RecognizerHandle>(null);
  useImperativeHandle(ref, () => ({
    cancelRecognizing: () => button.current?.cancelRecognizing(),
    isRecognizing: () => button.current?.isRecognizing() ?? false,
    isScoring: () => button.current?.isScoring() ?? false,
    stopRecognizing: () => button.current?.stopRecognizing(),
  }));

  useEffect(askToRecord, []);
  useAppEvent(EVENT.courseExerciseChange, () => {
    // What she has said by then counts.
    if (!button.current?.isScoring()) button.current?.cancelRecognizing();
  });
  useEffect(() => {
    const appStates = AppState.addEventListener('change', state => {
      // On Android the question for the microphone also sends the application to the background.
      const isRecording = button.current?.isRecognizing() && !button.current.isScoring();
      if (state === 'background' && isRecording) button.current?.cancelRecognizing();
    });
    return () => appStates.remove();
  }, []);

  return <DefaultRecognizer {...props} ref={button} />;
}
