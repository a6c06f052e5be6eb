import {useEffect, useRef, useState} from 'react';
import {useDispatch} from 'react-redux';
import type {ExerciseQuestion} from '@/api/exercises/records';
import {listOf} from '@/api/records';
import {playVerdictSound} from '@/components/course/exercises/playVerdictSound';
import {
  judgeAnew,
  NO_ANSWER,
  type RecordedAnswer,
} from '@/components/course/exercises/questions/answers';
import {Resource} from '@/components/course/exercises/questions/Resource';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';
import {LoadFailed} from '@/components/placeholders/LoadFailed';
import {EXERCISE_TYPE} from '@/config/constants/practices';
import {isLogin} from '@/navigation/guards';
import {replaceUnsent, seeUnsent, takeUnsent, withdrawUnsent} from '@/session/unsent';
import type {AppDispatch} from '@/store';
import {askWorker} from '@/store/askWorker';
import {submitPracticeAction} from '@/store/courses/actions';
import {submitTest} from '@/store/exercises/actions';
import {tellSubmitFailed} from '../tellSubmitFailed';
import {useExercise} from '../useExercise';
import type {ExercisePageProps} from './pageProps';

/** The page that asks the first question of a practice's exercise. */
export function Exercise(props: ExercisePageProps) {
  const load = useExercise(props.practice.content?.exerciseId, props.active);
  if (load.isLoading) return <ProgressBar size={30} />;
  if (load.hasFailed) return <LoadFailed onRetry={load.retry} />;
  return <LoadedExercise {...props} question={listOf(load.data?.items)[0]} />;
}

type LoadedExerciseProps = ExercisePageProps & {question?: ExerciseQuestion};

function LoadedExercise(props: LoadedExerciseProps) {
  const {practice, question, courseId, onPressNext, handIns} = props;
  const dispatch = useDispatch<AppDispatch>();
  const exerciseId = practice.content?.exerciseId ?? undefined;
  const [timeStart] = useState(Date.now);
  /** An answer that was not checked and counted yet waits for her. */
  const form = `answer to ${exerciseId}`;
  const [earlier] = useState(() => {
    const kept = seeUnsent<RecordedAnswer>(form, NO_ANSWER);
    judgeAnew(kept, question);
    return kept;
  });
  const recorded = useRef(earlier ?? NO_ANSWER);
  /** Only the first answer that is checked goes on waiting until a check counts. */
  const checked = useRef<RecordedAnswer>(undefined);

  /** Every verdict is the mark of this page's practice, whichever page is in view by then. */
  function sendMark(isRight: boolean) {
    checked.current ??= recorded.current;
    if (practice.id && isLogin()) {
      const verdict = {practiceId: practice.id, mark: isRight ? 100 : 0};
      askWorker(callbacks =>
        dispatch(submitPracticeAction.request({...verdict, ...callbacks})),
      ).then(() => withdrawUnsent(form, answer => answer === checked.current), tellSubmitFailed);
    }
  }

  /** A question is checked only once, so this is sent only once. */
  function submitResult() {
    const submit = recorded.current.answer;
    if (!question?.id || !submit) return;
    const startTime = Math.round(timeStart / 1000);
    const runtime = Math.round((Date.now() - timeStart) / 1000);
    dispatch(submitTest(exerciseId, startTime, runtime, [{id: question.id, submit}]));
  }

  const handIn = useLatestCallback(() => {
    if (checked.current || !recorded.current.answer || !isLogin()) return;
    sendMark(recorded.current.correct);
    submitResult();
  });
  useEffect(() => {
    handIns.add(handIn);
    return () => void handIns.delete(handIn);
  }, [handIns, handIn]);

  return (
    <Resource
      question={question}
      exerciseId={exerciseId}
      exerciseName={practice.name ?? ''}
      exerciseType={EXERCISE_TYPE.exercise}
      courseId={courseId}
      initialAnswer={earlier}
      onAnswer={answer => {
        recorded.current = answer;
        if (!checked.current) replaceUnsent(form, answer);
      }}
      onPressNext={onPressNext}
      answerDidShow={isRight => {
        sendMark(isRight);
        // The score of what she has said may come when she is on another page.
        if (props.active) playVerdictSound(isRight);
      }}
      explanationDidShow={() => {
        takeUnsent(form);
        submitResult();
        onPressNext();
      }}
    />
  );
}
