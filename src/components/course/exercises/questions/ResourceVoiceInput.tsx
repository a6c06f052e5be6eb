import {StyleSheet, Text, View} from 'react-native';
import type {SpeechScoreResult} from '@/platform/voiceRecognizer/types';
import {Typography, theme} from '@/theme';
import {Icon, IconAssets} from '@/theme/IconAssets';
import {FooterVoiceInput} from '../../speech/FooterVoiceInput';
import {Recognizer} from '../../speech/Recognizer';
import {isPassed} from '../../speech/scores';
import {VoiceAnalizer} from '../../speech/VoiceAnalizer';
import {PageFoot} from './ButtonNextResource';
import {QuestionPage} from './QuestionPage';
import {type QuestionProps, useResourceComponent} from './useResourceComponent';

/** A sentence to be read aloud. */
export function ResourceVoiceInput(props: QuestionProps) {
  const {question, onPressNext, answerDidShow} = props;
  const solution = question.formatSolution;
  const page = useResourceComponent(props);
  const textScore = page.answer.voiceResponse?.response.textScore;

  function onSpeechRecognized(result: SpeechScoreResult) {
    page.setAnswer(result.response.textScore?.text ?? '', result);
    if (!page.isExercise) return;
    page.setAnswerHasShow(true);
    answerDidShow?.(isPassed(result.response.textScore));
  }

  return (
    <QuestionPage
      question={question}
      scrollViewRef={page.scrollViewRef}
      footer={
        <PageFoot>
          {page.answerHasShow ? (
            <FooterVoiceInput
              onPressTryAgain={() => page.setAnswerHasShow(false)}
              onPressNext={onPressNext}
            />
          ) : (
            <Recognizer
              typeRecord={2}
              sentenceToScore={solution?.answer}
              onSpeechRecognized={onSpeechRecognized}
            />
          )}
        </PageFoot>
      }
    >
      {textScore?.text ? (
        <View style={styles.recorded}>
          <Icon source={IconAssets.check} width={18} height={18} fill={theme.PRIMARY_COLOR} />
          <Text style={styles.recordedText}>Đã ghi âm</Text>
        </View>
      ) : null}
      {page.answerHasShow && (
        <VoiceAnalizer
          textScore={textScore}
          mouthShapeImage={solution?.mouthShapeImage}
          mouthShapeVideo={solution?.mouthShapeVideo}
        />
      )}
    </QuestionPage>
  );
}

const styles = StyleSheet.create({
  recorded: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 6},
  recordedText: {...Typography['14m'], color: theme.PRIMARY_COLOR},
});
