import {useRef} from 'react';
import {type LayoutChangeEvent, StyleSheet, TextInput} from 'react-native';
import {Colors, Typography, theme} from '@/theme';
import {withStraightApostrophes} from './answers';
import {ButtonNextResource} from './ButtonNextResource';
import {MultiChoiceExplanation} from './MultiChoiceExplanation';
import {QuestionPage} from './QuestionPage';
import {type QuestionProps, useResourceComponent} from './useResourceComponent';

const PLACEHOLDER = 'Nhập đáp án tại đây...';
const ROOM_BELOW = 24;

/** An answer to be written. It can still be changed after the check. */
export function ResourceTextInput(props: QuestionProps) {
  const {question, exerciseType, onAnswer, onPressNext} = props;
  const solution = question.formatSolution;
  const page = useResourceComponent({
    ...props,
    onAnswer: given => onAnswer?.({...given, answer: withStraightApostrophes(given.answer)}),
  });
  const input = useRef<TextInput>(null);
  const inputEnd = useRef(0);

  /** The keyboard makes the page lower. */
  function keepInputInView({nativeEvent: {layout}}: LayoutChangeEvent) {
    if (!input.current?.isFocused()) return;
    page.scrollViewRef.current?.scrollTo({y: Math.max(0, inputEnd.current - layout.height)});
  }

  return (
    <QuestionPage
      question={question}
      scrollViewRef={page.scrollViewRef}
      onLayout={keepInputInView}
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
        ref={input}
        multiline
        // The keyboard must not spell the answer for the learner.
        autoCorrect={false}
        aria-label={PLACEHOLDER}
        placeholder={PLACEHOLDER}
        placeholderTextColor={theme.SECONDARY_TEXT_COLOR}
        value={page.answer.answer}
        onChangeText={text => page.setAnswer(text)}
        onLayout={({nativeEvent: {layout}}) => {
          inputEnd.current = layout.y + layout.height + ROOM_BELOW;
        }}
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
    marginBottom: ROOM_BELOW,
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
