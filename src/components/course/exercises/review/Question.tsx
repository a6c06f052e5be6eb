import {memo} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import type {ExerciseAnswer, ExerciseQuestion} from '@/api/exercises/records';
import {listOf} from '@/api/records';
import {RESOURCE_TYPE} from '@/config/constants/practices';
import {Colors, Typography} from '@/theme';
import {VoiceAnalizer} from '../../speech/VoiceAnalizer';
import {isRightAnswer} from '../questions/answers';
import {MultiChoiceExplanation} from '../questions/MultiChoiceExplanation';
import {WordList} from '../WordList';
import {ChoiceAnswer} from './ChoiceAnswer';
import {QuestionMetadata} from './QuestionMetadata';

const WORDS_IN_A_LINE = 4;

type QuestionProps = {
  question: ExerciseQuestion;
  /** The place of the page in the review. */
  index: number;
  /** A question that was left out has none. */
  userAnswer?: ExerciseAnswer;
};

/** One question of a finished attempt: the learner's answer beside the solution. */
export const Question = memo(function Question(props: QuestionProps) {
  const {id, context, problem} = props.question;
  return (
    <ScrollView
      key={id}
      bounces={false}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.content}
    >
      <QuestionMetadata context={context} problem={problem ?? ''} index={props.index} />
      <Answer {...props} />
    </ScrollView>
  );
});

function Answer({question, userAnswer}: QuestionProps) {
  const solution = question.formatSolution;
  const submit = userAnswer?.submit;
  const explanation = (
    <MultiChoiceExplanation isRightAnswer={isRightAnswer(question, submit)} solution={solution} />
  );
  switch (question.type) {
    case RESOURCE_TYPE.multiChoice:
    case RESOURCE_TYPE.multiChoiceImage:
      return (
        <>
          <ChoiceAnswer question={question} submit={submit} />
          {explanation}
        </>
      );
    case RESOURCE_TYPE.sortWord:
      return (
        <>
          <SortingWord words={listOf(solution?.words)} submit={submit} />
          {explanation}
        </>
      );
    case RESOURCE_TYPE.speaking:
      return <VoiceAnalizer textScore={userAnswer?.voiceResponse?.response?.textScore} />;
    case RESOURCE_TYPE.writing:
      return (
        <>
          <WrittenText title="Câu của bạn" text={submit} />
          {/* Without an explanation the box below names the answer. */}
          {listOf(solution?.explanation).some(Boolean) && (
            <WrittenText title="Đáp án" text={solution?.answer} />
          )}
          {explanation}
        </>
      );
    default:
      return null;
  }
}

const SortingWord = ({words, submit}: {words: readonly string[]; submit?: string | null}) => (
  <WordList
    words={words}
    log={submit}
    lines={Math.round(words.length / WORDS_IN_A_LINE)}
    disabled
  />
);

const WrittenText = ({title, text}: {title: string; text?: string | null}) =>
  text ? (
    <View style={styles.written}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.text}>{text}</Text>
    </View>
  ) : null;

const styles = StyleSheet.create({
  content: {paddingBottom: 16},
  written: {marginHorizontal: 16, marginBottom: 16},
  title: {...Typography['14b'], color: Colors.ink900},
  text: {...Typography['16r'], color: Colors.ink900},
});
