import {Text, View} from 'react-native';
import type {ExerciseQuestion} from '@/api/exercises/records';
import {listOf} from '@/api/records';
import {RESOURCE_TYPE} from '@/config/constants/practices';
import {theme} from '@/theme';
import {MultiChoiceImage} from '../MultiChoiceImage';
import {choiceStyles, letterOf} from '../MultiChoiceText';

type ChoiceAnswerProps = {question: ExerciseQuestion; submit?: string | null};

/** The choices of a question, with the learner's and the right one framed. */
export function ChoiceAnswer({question: {type, formatSolution}, submit}: ChoiceAnswerProps) {
  const choices = listOf(formatSolution?.choices).map(String);
  const indexOf = (text?: string | null) => (text == null ? -1 : choices.indexOf(String(text)));
  const answerChoice = indexOf(submit);
  const indexResult = indexOf(formatSolution?.answer);

  if (type === RESOURCE_TYPE.multiChoiceImage) {
    return (
      <MultiChoiceImage
        choices={choices}
        indexChoice={answerChoice}
        indexRightAnswer={indexResult}
        answerHasShow
      />
    );
  }

  function frameOf(index: number) {
    if (index === indexResult) return index === answerChoice ? 'green' : 'red';
    return index === answerChoice ? theme.PRIMARY_COLOR : theme.BACKGROUND_COLOR;
  }

  return (
    <View role="radiogroup" style={[choiceStyles.list, {paddingTop: 0}]}>
      {choices.map((choice, index) => (
        <View
          key={letterOf(index)}
          accessible
          role="radio"
          aria-checked={index === answerChoice}
          aria-disabled
          style={[choiceStyles.item, {borderColor: frameOf(index)}]}
        >
          <Text style={choiceStyles.answer}>
            <Text style={choiceStyles.letter}>{letterOf(index)}</Text> {choice}
          </Text>
        </View>
      ))}
    </View>
  );
}
