// One attempt at an exercise: it gathers the answers, and hands them in once.
import {useRef, useState} from 'react';
import {useDispatch} from 'react-redux';
import {logUserInfo} from '@/analytics/events';
import type {ExerciseAnswer, ExerciseLogRecord, ExerciseQuestion} from '@/api/exercises/records';
import {practiceTraits} from '@/components/course/coursePractice/rules';
import {
  judgeAnew,
  NO_ANSWER,
  type RecordedAnswer,
} from '@/components/course/exercises/questions/answers';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {EXERCISE_TYPE} from '@/config/constants/practices';
import {isLogin, showLogin} from '@/navigation/guards';
import type {ExerciseProps} from '@/navigation/params/exercises';
import {holdUnsent, replaceUnsent, seeUnsent, takeUnsent} from '@/session/unsent';
import {submitPlacementTest, submitTest} from '@/store/exercises/actions';
import {setCompletePractice} from '@/store/practice/actions';
import {tellSubmitFailed} from '../tellSubmitFailed';

/** The key is the id of the question, or its page when it has none. */
type KeptAnswer = RecordedAnswer & {key: number | string};

const toSeconds = (milliseconds: number) => Math.round(milliseconds / 1000);

export function useAttempt(props: ExerciseProps, questions: ExerciseQuestion[]) {
  const {courseId, lessonId = 0, unitId = 0, courseStatus, onSubmitCallback} = props;
  const exerciseId = Number(props.exerciseId);
  const exerciseType = Number(props.exerciseType);
  const practiceId = Number(props.practiceId) || undefined;
  const dispatch = useDispatch();

  /** An attempt that was left, or that the service has not taken, is where the next one begins. */
  const form = `attempt at ${exerciseId}`;
  const keyOf = (index: number) => questions[index]?.id ?? `page ${index}`;
  const [{startedAt, earlier, answers}] = useState(() => {
    const kept = seeUnsent<KeptAnswer[]>(form, [NO_ANSWER]) ?? [];
    const earlier = new Map(kept.map(answer => [answer.key, answer]));
    for (const [index, question] of questions.entries()) {
      judgeAnew(earlier.get(keyOf(index)), question);
    }
    return {startedAt: Date.now(), earlier, answers: new Map(earlier)};
  });
  const keep = () => replaceUnsent(form, [...answers.values()]);
  const isHandedIn = useRef(false);
  const release = useRef(() => {});

  const onTaken: NonNullable<typeof onSubmitCallback> = (...outcome) => {
    release.current();
    onSubmitCallback?.(...outcome);
  };

  function completePractice(mark: number) {
    const onCompleted = ({passed}: {passed?: boolean | null}) => {
      logUserInfo(FIREBASE_LOG_EVENT.practiceSubmit, {
        ...practiceTraits(practiceId, courseId, courseStatus),
        percent_complete: String(mark),
      });
      onTaken(mark, passed);
    };
    dispatch(setCompletePractice(practiceId, onCompleted, callbackError, mark));
  }

  function reportLog({id, passed}: ExerciseLogRecord) {
    logUserInfo(FIREBASE_LOG_EVENT.testSubmit, {
      test_id: String(exerciseId),
      test_type: String(exerciseType),
      course_id: String(courseId ?? 0),
      lesson_id: String(lessonId),
      unit_id: String(unitId),
      log_id: String(id ?? 0),
    });
    onTaken(id ?? 0, passed);
  }

  function callbackError() {
    release.current();
    keep();
    tellSubmitFailed();
  }

  function send() {
    const given = questions.map((_question, index) => answers.get(keyOf(index)));
    const detail = given.flatMap((recorded, index): ExerciseAnswer[] => {
      if (!recorded?.answer) return [];
      const id = questions[index]?.id ?? 0;
      return [{id, submit: recorded.answer, voiceResponse: recorded.voiceResponse}];
    });
    takeUnsent(form);
    if (detail.length === 0) return;
    if (!isLogin()) {
      // They wait until she has signed in and opens the exercise again.
      keep();
      return showLogin();
    }
    release.current = holdUnsent(form, [...answers.values()]);

    const startTime = toSeconds(startedAt);
    const runtime = toSeconds(Date.now() - startedAt);
    if (exerciseType === EXERCISE_TYPE.placement) {
      const attempt = {courseId: Number(courseId), exerciseId, startTime, runtime, answers: detail};
      const callbackSuccess = (placement: unknown) => onTaken(placement);
      dispatch(submitPlacementTest.request({...attempt, callbackSuccess, callbackError}));
      return;
    }
    const right = given.filter(recorded => recorded?.correct).length;
    const totalMark = Math.round((right * 100) / questions.length);
    const onStored = (log: ExerciseLogRecord | 0) =>
      practiceId ? completePractice(totalMark) : reportLog(log || {});
    dispatch(submitTest(exerciseId, startTime, runtime, detail, onStored, callbackError));
  }

  return {
    initialAnswerOf: (index: number) => earlier.get(keyOf(index)),
    record(index: number, answer: RecordedAnswer) {
      const key = keyOf(index);
      answers.set(key, {...answer, key});
      if (!isHandedIn.current) keep();
    },
    /** Returns false when it has been handed in before. The outcome comes after the screen's end. */
    handIn(): boolean {
      if (isHandedIn.current) return false;
      isHandedIn.current = true;
      send();
      return true;
    },
  };
}
