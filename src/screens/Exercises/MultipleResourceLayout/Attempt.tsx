import {memo, useState} from 'react';
import type {ExerciseRecord} from '@/api/exercises/records';
import {listOf} from '@/api/records';
import {playVerdictSound} from '@/components/course/exercises/playVerdictSound';
import {QuestionPager} from '@/components/course/exercises/QuestionPager';
import type {RecordedAnswer} from '@/components/course/exercises/questions/answers';
import {Resource, type ResourceProps} from '@/components/course/exercises/questions/Resource';
import {whenScored} from '@/components/course/speech/whenScored';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';
import {closeModal} from '@/components/modals/closeModal';
import {EVENT} from '@/config/constants/events';
import {pushModal} from '@/navigation';
import type {ExerciseProps} from '@/navigation/params/exercises';
import {Screens} from '@/navigation/Screens';
import {Services} from '@/session/services';
import {Footer} from '../TestClock/Footer';
import {useAttempt} from './useAttempt';

type AttemptProps = ExerciseProps & {exercise: ExerciseRecord; onClose: () => void};

/** The questions of a loaded exercise. The working time runs from their first showing. */
export function Attempt({exercise, onClose, ...props}: AttemptProps) {
  const questions = listOf(exercise.items);
  const attempt = useAttempt(props, exercise);
  const [activeTab, setActiveTab] = useState(0);
  const isLast = (index: number) => index >= questions.length - 1;

  function changeTab(index: number) {
    if (index === activeTab) return;
    Services.EventEmitter.emit(EVENT.courseExerciseChange, index);
    setActiveTab(index);
  }

  const handleSubmitTest = async () => {
    if ((await whenScored()) && attempt.handIn()) onClose();
  };
  async function onTimeOut() {
    await whenScored();
    // Without a sign-in her answers wait until she opens the test again.
    attempt.handIn();
    // The time may run out under the open dialog.
    closeModal(Screens.ModalSubmitTest);
    onClose();
  }

  const askToSubmit = () =>
    pushModal(Screens.ModalSubmitTest, {onSubmitTest: handleSubmitTest}).catch(() => {});
  const finish = () => (attempt.isComplete() ? handleSubmitTest() : askToSubmit());

  const onNext = useLatestCallback((index: number) =>
    isLast(index) ? askToSubmit() : changeTab(index + 1),
  );
  const onOver = useLatestCallback((index: number) =>
    isLast(index) ? finish() : changeTab(index + 1),
  );
  const onAnswer = useLatestCallback(attempt.record);
  // The score of what she has said may come when she is on another page.
  const onVerdict = useLatestCallback((index: number, isRight: boolean) => {
    if (index === activeTab) playVerdictSound(isRight);
  });

  return (
    <QuestionPager
      count={questions.length}
      activeTab={activeTab}
      changeTab={changeTab}
      action={{label: 'Nộp bài', onPress: finish}}
      renderPage={index => (
        <Page
          index={index}
          question={questions[index]}
          initialAnswer={attempt.initialAnswerOf(index)}
          exerciseId={Number(props.exerciseId)}
          exerciseName={exercise.name ?? ''}
          exerciseType={exercise.type}
          courseId={props.courseId}
          onAnswer={onAnswer}
          onVerdict={onVerdict}
          onNext={onNext}
          onOver={onOver}
        />
      )}
    >
      <Footer minutesLeft={attempt.minutesLeft} onTimeOut={onTimeOut} />
    </QuestionPager>
  );
}

type PageProps = Omit<ResourceProps, 'onAnswer'> & {
  index: number;
  onAnswer: (index: number, answer: RecordedAnswer) => void;
  onVerdict: (index: number, isRight: boolean) => void;
  onNext: (index: number) => void;
  onOver: (index: number) => void;
};

/** Its props never change, so turning to another page doesn't draw it again. */
const Page = memo(function Page({index, onAnswer, onVerdict, onNext, onOver, ...props}: PageProps) {
  return (
    <Resource
      {...props}
      onAnswer={answer => onAnswer(index, answer)}
      onPressNext={() => onNext(index)}
      answerDidShow={isRight => onVerdict(index, isRight)}
      explanationDidShow={() => onOver(index)}
    />
  );
});
