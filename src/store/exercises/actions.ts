// Action creators of taking an exercise or a test.
import type {ApiResponse} from '@/api';
import type {ExerciseAnswer, ExerciseLogRecord, ExerciseRecord} from '@/api/exercises/records';
import type {Id} from '@/api/records';
import {asyncAction} from '../actions';
import type {Callbacks, OnError, OnSuccess} from '../serviceCall';

export const GET_EXERCISE_QUESTIONS = 'EXERCISES/GET_EXERCISE_QUESTIONS';
export const GET_RESULT_TEST_QUESTIONS = 'EXERCISES/GET_RESULT_TEST_QUESTIONS';
export const SUBMIT_EXERCISE = 'EXERCISES/SUBMIT_EXERCISE';
export const SUBMIT_EXERCISE_SUCCESS = 'EXERCISES/SUBMIT_EXERCISE_SUCCESS';
export const SUBMIT_EXERCISE_ERROR = 'EXERCISES/SUBMIT_EXERCISE_ERROR';
export const SUBMIT_PLACEMENT_TEST = 'EXERCISES/SUBMIT_PLACEMENT_TEST';
export const SUBMIT_PLACEMENT_TEST_SUCCESS = 'EXERCISES/SUBMIT_PLACEMENT_TEST_SUCCESS';
export const SUBMIT_PLACEMENT_TEST_ERROR = 'EXERCISES/SUBMIT_PLACEMENT_TEST_ERROR';

/** Takes the whole answer whatever its status. `isLost` says that none came. */
export type OnAnswer<Data> = (answer: ApiResponse<Data | null> & {isLost?: boolean}) => void;

export const getExerciseQuestions = (id: Id | undefined, callback: OnAnswer<ExerciseRecord>) => ({
  type: GET_EXERCISE_QUESTIONS,
  payload: {id, callback},
});

export const getResultTestQuestions = (
  logId: Id | undefined,
  successCallback: OnAnswer<{exercise?: ExerciseRecord | null}>,
) => ({type: GET_RESULT_TEST_QUESTIONS, payload: {logId, successCallback}});

export type Attempt = {
  exerciseId: Id | undefined;
  /** Unix seconds. */
  startTime: number;
  /** The seconds spent on it, without pauses. */
  runtime: number;
  answers: ExerciseAnswer[];
};

/** An accepted attempt whose answer has no data is reported as 0. */
export const submitTest = (
  exerciseId: Attempt['exerciseId'],
  startTime: number,
  runtime: number,
  answers: ExerciseAnswer[],
  callbackSuccess?: OnSuccess<ExerciseLogRecord | 0>,
  callbackError?: OnError,
) => ({
  type: SUBMIT_EXERCISE,
  payload: {exerciseId, startTime, runtime, answers, callbackSuccess, callbackError},
});

export const submitPlacementTest = asyncAction<Attempt & {courseId?: Id} & Callbacks>(
  SUBMIT_PLACEMENT_TEST,
  SUBMIT_PLACEMENT_TEST_SUCCESS,
  SUBMIT_PLACEMENT_TEST_ERROR,
);
