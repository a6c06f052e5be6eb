import {StyleSheet, Text, View} from 'react-native';
import {Colors, Typography} from '@/theme';
import {RIGHT_COLOR, WRONG_COLOR} from '../choices';
import {WordList} from '../WordList';
import {normalised} from './answers';
import {ButtonNextResource} from './ButtonNextResource';
import {CommentsResource} from './CommentsResource';
import {MultiChoiceExplanation} from './MultiChoiceExplanation';
import {QuestionPage} from './QuestionPage';
import {type QuestionProps, useResourceComponent} from './useResourceComponent';

/** Words to be put in order. After the check the line shows the right sentence. */
export function SortingWords(props: QuestionProps) {
  const {question, exerciseType, initialAnswer, onPressNext} = props;
  const solution = question.formatSolution;
  const page = useResourceComponent(props);
  return (
    <QuestionPage
      question={question}
      scrollViewRef={page.scrollViewRef}
      footer={
        <ButtonNextResource
          exerciseType={exerciseType}
          isAnswered={page.isAnswered}
          onPressCheck={() => page.showAnswer({isOver: !solution?.answer})}
          onPressNext={onPressNext}
        />
      }
    >
      <WordList
        words={solution?.words}
        initialSentence={initialAnswer?.answer}
        log={page.answerHasShow ? solution?.answer : undefined}
        disabled={page.answerHasShow}
        updateAnswer={page.setAnswer}
      />
      {page.answerHasShow && (
        <>
          <TextExplanation question={solution?.answer} userAnswer={page.answer.answer} />
          <MultiChoiceExplanation isRightAnswer={page.answer.correct} solution={solution} />
          <CommentsResource {...props} />
        </>
      )}
    </QuestionPage>
  );
}

type TextExplanationProps = {
  /** The right sentence. */
  question?: string | null;
  userAnswer: string;
};

/** The learner's sentence, each word coloured by whether it stands in its place. */
function TextExplanation({question, userAnswer}: TextExplanationProps) {
  if (!question) return null;
  const rightWords = normalised(question).split(' ');
  const ownWords = userAnswer ? normalised(userAnswer).split(' ') : [];
  return (
    <View style={styles.comparison}>
      <Text style={styles.title}>Câu của bạn</Text>
      <Text style={styles.sentence}>
        {ownWords.map((word, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a word is its place in the sentence
          <Text key={place} style={{color: word === rightWords[place] ? RIGHT_COLOR : WRONG_COLOR}}>
            {word}{' '}
          </Text>
        ))}
      </Text>
      <Text style={styles.title}>Đáp án</Text>
      <Text style={styles.sentence}>{question}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  comparison: {marginHorizontal: 16},
  title: {...Typography['14b'], color: Colors.ink900},
  sentence: {...Typography['16r'], marginBottom: 16, color: Colors.ink900},
});
