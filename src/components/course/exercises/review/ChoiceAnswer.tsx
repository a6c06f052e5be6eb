import {Text, View} from 'react-native';
import type {ExerciseQuestion} from '@/api/exercises/records';
import {listOf} from '@/api/records';
import {RESOURCE_TYPE} from '@/config/constants/practices';
import {theme} from '@/theme';
import {MultiChoiceImage} from '../MultiChoiceImage';
import {choiceStyles, letterOf} from '../MultiChoiceText';
import {indexOfRightChoice} from '../questions/answers';

type ChoiceAnswerProps = {question: ExerciseQuestion; submit?: string | null};

/** The choices of a question, with the learner's and the right one framed. */
export function ChoiceAnswer({question, submit}: ChoiceAnswerProps) {
  const choices = listOf(question.formatSolution?.choices).map(String);
  const answerChoice = submit == null ? -1 : choices.indexOf(String(submit));
  const indexResult = indexOfRightChoice(question);

  if (question.type === RESOURCE_TYPE.multiChoiceImage) {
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
