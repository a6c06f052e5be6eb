// What all kinds of questions have in common: the answer, and whether the solution is shown.
import {useEffect, useRef, useState} from 'react';
import type {ScrollView} from 'react-native';
import type {ExerciseQuestion} from '@/api/exercises/records';
import type {Id} from '@/api/records';
import {EXERCISE_TYPE} from '@/config/constants/practices';
import type {SpeechScoreResult} from '@/platform/voiceRecognizer/types';
import {isRightAnswer, NO_ANSWER, type RecordedAnswer} from './answers';

/** The solution needs a moment to be laid out before the page can scroll to it. */
const SCROLL_DELAY = 100;

/** A question only tells what has happened. Its screen turns pages, plays sounds and submits. */
export type QuestionProps = {
  question: ExerciseQuestion;
  exerciseId?: Id | null;
  exerciseName?: string;
  /** A code of EXERCISE_TYPE. Only the questions of an exercise are checked on their page. */
  exerciseType?: number | null;
  /** For the box of questions and answers. */
  courseId?: Id;
  /** What the learner had answered before. */
  initialAnswer?: RecordedAnswer;
  onAnswer?: (answer: RecordedAnswer) => void;
  onPressNext?: () => void;
  /** The answer has been checked. */
  answerDidShow?: (isRight: boolean) => void;
  /** The question has nothing more to show. */
  explanationDidShow?: () => void;
};

export function useResourceComponent(props: QuestionProps, {isShownAtFirst = false} = {}) {
  const {question, exerciseType, initialAnswer = NO_ANSWER, onAnswer} = props;
  const [answer, keepAnswer] = useState(initialAnswer);
  const [answerHasShow, setAnswerHasShow] = useState(isShownAtFirst);
  const scrollViewRef = useRef<ScrollView>(null);

  useEffect(() => {
    if (!answerHasShow) return;
    const timer = setTimeout(() => scrollViewRef.current?.scrollToEnd(), SCROLL_DELAY);
    return () => clearTimeout(timer);
  }, [answerHasShow]);

  return {
    answer,
    isAnswered: answer.answer.trim() !== '',
    answerHasShow,
    setAnswerHasShow,
    scrollViewRef,
    isExercise: exerciseType === EXERCISE_TYPE.exercise,

    setAnswer(text: string, voiceResponse?: SpeechScoreResult) {
      const correct = isRightAnswer(question, text, voiceResponse);
      const recorded = {answer: text, correct, voiceResponse};
      keepAnswer(recorded);
      onAnswer?.(recorded);
    },

    /** Checks the answer. A question that `isOver` then lets its screen go on. */
    showAnswer({isOver}: {isOver: boolean}) {
      setAnswerHasShow(true);
      props.answerDidShow?.(answer.correct);
      if (isOver) props.explanationDidShow?.();
    },
  };
}
