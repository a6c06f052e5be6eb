import {useState} from 'react';
import {listOf} from '@/api/records';
import {RESOURCE_TYPE} from '@/config/constants/practices';
import {MultiChoiceImage} from '../MultiChoiceImage';
import {MultiChoiceText} from '../MultiChoiceText';
import {indexOfRightChoice} from './answers';
import {ButtonNextResource} from './ButtonNextResource';
import {CommentsResource} from './CommentsResource';
import {MultiChoiceExplanation} from './MultiChoiceExplanation';
import {QuestionPage} from './QuestionPage';
import {type QuestionProps, useResourceComponent} from './useResourceComponent';

/** A choice of texts or pictures. The first tap shows the solution and is final, in tests too. */
export function ResourceMultiChoice(props: QuestionProps) {
  const {question, exerciseType, initialAnswer, onPressNext} = props;
  const solution = question.formatSolution;
  const choices = listOf(solution?.choices).map(String);
  const [indexChoice, setIndexChoice] = useState(
    initialAnswer ? choices.indexOf(initialAnswer.answer) : -1,
  );
  const page = useResourceComponent(props, {isShownAtFirst: indexChoice >= 0});

  function onSelectAnswer(index: number) {
    page.setAnswer(choices[index] ?? '');
    setIndexChoice(index);
    page.setAnswerHasShow(true);
  }

  const Choices =
    question.type === RESOURCE_TYPE.multiChoiceImage ? MultiChoiceImage : MultiChoiceText;
  const isOver = Boolean(solution?.choices && solution.answer);
  return (
    <QuestionPage
      question={question}
      scrollViewRef={page.scrollViewRef}
      footer={
        <ButtonNextResource
          exerciseType={exerciseType}
          isAnswered={page.isAnswered}
          onPressCheck={() => page.showAnswer({isOver})}
          onPressNext={onPressNext}
        />
      }
    >
      <Choices
        choices={choices}
        indexChoice={indexChoice}
        indexRightAnswer={indexOfRightChoice(question)}
        answerHasShow={page.answerHasShow}
        onSelectAnswer={onSelectAnswer}
      />
      {page.answerHasShow && (
        <>
          <MultiChoiceExplanation isRightAnswer={page.answer.correct} solution={solution} />
          <CommentsResource {...props} />
        </>
      )}
    </QuestionPage>
  );
}
