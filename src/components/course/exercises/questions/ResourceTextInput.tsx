import {StyleSheet, TextInput} from 'react-native';
import {Colors, Typography, theme} from '@/theme';
import {withStraightApostrophes} from './answers';
import {ButtonNextResource} from './ButtonNextResource';
import {MultiChoiceExplanation} from './MultiChoiceExplanation';
import {QuestionPage} from './QuestionPage';
import {type QuestionProps, useResourceComponent} from './useResourceComponent';

const PLACEHOLDER = 'Nhập đáp án tại đây...';

/** An answer to be written. It can still be changed after the check. */
export function ResourceTextInput(props: QuestionProps) {
  const {question, exerciseType, onAnswer, onPressNext} = props;
  const solution = question.formatSolution;
  const page = useResourceComponent({
    ...props,
    onAnswer: given => onAnswer?.({...given, answer: withStraightApostrophes(given.answer)}),
  });

  return (
    <QuestionPage
      question={question}
      scrollViewRef={page.scrollViewRef}
      footer={
        <ButtonNextResource
          exerciseType={exerciseType}
          isAnswered={page.isAnswered}
          onPressCheck={() => page.showAnswer({isOver: !solution?.explanation})}
          onPressNext={onPressNext}
        />
      }
    >
      <TextInput
        multiline
        // An iPhone follows the last line only in a field that can't scroll by itself.
        scrollEnabled={false}
        // The keyboard must not spell the answer for the learner.
        autoCorrect={false}
        aria-label={PLACEHOLDER}
        placeholder={PLACEHOLDER}
        placeholderTextColor={theme.SECONDARY_TEXT_COLOR}
        value={page.answer.answer}
        onChangeText={text => page.setAnswer(text)}
        style={styles.input}
      />
      {page.answerHasShow && (
        <MultiChoiceExplanation isRightAnswer={page.answer.correct} solution={solution} />
      )}
    </QuestionPage>
  );
}

const styles = StyleSheet.create({
  input: {
    ...Typography['16r'],
    marginHorizontal: 16,
    marginBottom: 24,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: theme.BACKGROUND_COLOR,
    textAlign: 'center',
    textAlignVertical: 'bottom',
    color: Colors.ink900,
    outlineColor: theme.PRIMARY_COLOR,
  },
});
