// One attempt at an exercise: it gathers the answers, and hands them in once.
import {useEffect, useRef, useState} from 'react';
import {AppState} from 'react-native';
import {useDispatch} from 'react-redux';
import {logUserInfo} from '@/analytics/events';
import type {ExerciseAnswer, ExerciseLogRecord, ExerciseRecord} from '@/api/exercises/records';
import {listOf} from '@/api/records';
import {practiceTraits} from '@/components/course/coursePractice/rules';
import {
  judgeAnew,
  NO_ANSWER,
  type RecordedAnswer,
} from '@/components/course/exercises/questions/answers';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {EXERCISE_TYPE} from '@/config/constants/practices';
import {isLogin, showLogin} from '@/navigation/guards';
import type {ExerciseProps} from '@/navigation/params/exercises';
import {host} from '@/platform/navigation';
import {forThisUser} from '@/session/owner';
import {holdUnsent, keepUnsent, replaceUnsent, seeUnsent, takeUnsent} from '@/session/unsent';
import {submitPlacementTest, submitTest} from '@/store/exercises/actions';
import {setCompletePractice} from '@/store/practice/actions';
import {tellSubmitFailed} from '../tellSubmitFailed';

/** The key is the id of the question, or its page when it has none. */
type KeptAnswer = RecordedAnswer & {key: number | string};

/** `spent` is the working time of all sittings so far, in milliseconds. */
type KeptAttempt = {spent: number; answers: KeptAnswer[]};

const SHAPE: Record<keyof KeptAttempt, unknown> = {spent: 0, answers: [NO_ANSWER]};

const SECOND = 1000;
const MINUTE = 60 * SECOND;

const toSeconds = (milliseconds: number) => Math.round(milliseconds / SECOND);

/** The milliseconds that a test may take. Other exercises have no end. */
const timeLimitOf = ({type, timeLimit}: ExerciseRecord) =>
  type === EXERCISE_TYPE.test ? (timeLimit ?? 0) * MINUTE : 0;

export function useAttempt(props: ExerciseProps, exercise: ExerciseRecord) {
  const questions = listOf(exercise.items);
  const {courseId, lessonId = 0, unitId = 0, courseStatus, onSubmitCallback} = props;
  const exerciseId = Number(props.exerciseId);
  const exerciseType = Number(props.exerciseType);
  const practiceId = Number(props.practiceId) || undefined;
  const dispatch = useDispatch();

  /** An attempt that was left, or that the service has not taken, is where the next one begins. */
  const form = `attempt at ${exerciseId}`;
  const keyOf = (index: number) => questions[index]?.id ?? `page ${index}`;
  const [{startedAt, minutesLeft, earlier, answers}] = useState(() => {
    const kept = seeUnsent<Partial<KeptAttempt>>(form, SHAPE);
    const spent = kept?.spent ?? 0;
    const timeLimit = timeLimitOf(exercise);
    const earlier = new Map(listOf(kept?.answers).map(answer => [answer.key, answer]));
    for (const [index, question] of questions.entries()) {
      judgeAnew(earlier.get(keyOf(index)), question);
    }
    return {
      // As if there had been no time between the sittings.
      startedAt: Date.now() - spent,
      // A clock that has run out still has to strike.
      minutesLeft: timeLimit && Math.max(timeLimit - spent, SECOND) / MINUTE,
      earlier,
      answers: new Map(earlier),
    };
  });
  const handedInAt = useRef<number>(undefined);
  const timeSpent = () => (handedInAt.current ?? Date.now()) - startedAt;
  /** Also what was answered in the same exercise over this screen, and not here. */
  function allAnswers() {
    for (const answer of listOf(seeUnsent<Partial<KeptAttempt>>(form, SHAPE)?.answers)) {
      if (!answers.has(answer.key)) answers.set(answer.key, answer);
    }
    return answers;
  }
  const soFar = (): KeptAttempt => ({spent: timeSpent(), answers: [...allAnswers().values()]});
  const keep = () => replaceUnsent(form, soFar());
  const release = useRef(() => {});

  // A logout closes the screen too, and then nothing may be kept.
  const [run] = useState(forThisUser);
  const keepTime = useLatestCallback(() => {
    run(async () => {
      // Another screen may have handed in what waited.
      if (handedInAt.current === undefined && seeUnsent(form)) keep();
    });
  });
  useEffect(() => {
    // The time of a test runs from its first showing, with or without an answer.
    if (minutesLeft > 0 && !seeUnsent(form)) keepUnsent(form, {spent: 0, answers: []});
    const changes = AppState.addEventListener('change', keepTime);
    // The same test may open over this one, and goes on with its time.
    const unsubscribe = host.onScreenDisappeared(keepTime);
    return () => {
      changes.remove();
      unsubscribe();
      keepTime();
    };
  }, [form, minutesLeft, keepTime]);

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

  function answersInOrder() {
    const answered = allAnswers();
    return questions.map((_question, index) => answered.get(keyOf(index)));
  }

  function send() {
    const given = answersInOrder();
    const detail = given.flatMap((recorded, index): ExerciseAnswer[] => {
      if (!recorded?.answer) return [];
      const id = questions[index]?.id ?? 0;
      return [{id, submit: recorded.answer, voiceResponse: recorded.voiceResponse}];
    });
    takeUnsent(form);
    if (detail.length === 0) return;
    release.current = holdUnsent(form, soFar());

    const startTime = toSeconds(startedAt);
    const runtime = toSeconds(timeSpent());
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
    /** None without a time limit. */
    minutesLeft,
    initialAnswerOf: (index: number) => earlier.get(keyOf(index)),
    record(index: number, answer: RecordedAnswer) {
      const key = keyOf(index);
      answers.set(key, {...answer, key});
      if (handedInAt.current === undefined) keep();
    },
    isComplete: () => answersInOrder().every(recorded => recorded?.answer),
    /**
     * Returns false when it has been handed in before, and when she has to sign in first. The outcome
     * comes after the screen's end.
     */
    handIn(): boolean {
      if (handedInAt.current !== undefined) return false;
      if (!isLogin() && answersInOrder().some(recorded => recorded?.answer)) {
        showLogin();
        return false;
      }
      handedInAt.current = Date.now();
      // A timed test waits from its first showing on, until it is handed in: maybe on another screen.
      if (!minutesLeft || seeUnsent(form)) send();
      return true;
    },
  };
}
