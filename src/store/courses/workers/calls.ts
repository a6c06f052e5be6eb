// How the workers of courses call the service: a run that was replaced tells nobody.
import type {UnknownAction} from '@reduxjs/toolkit';
import {put} from 'redux-saga/effects';
import type {ApiResponse} from '@/api';
import {request} from '@/api/request';
import {callService, type OnError, type Outcomes, type Send} from '../../serviceCall';

export const callCourses = <Data>(send: Send<Data>, outcomes: Outcomes<Data | undefined>) =>
  callService(send, {...outcomes, onlyLatest: true});

export const read = <Data>(address: string) => request<ApiResponse<Data> | undefined>(address);

/** The answer with other data: a part of what came, or what stands in for nothing. */
export const withData = async <Data, Result>(
  asked: Promise<ApiResponse<Data> | undefined>,
  change: (data: Data | undefined) => Result,
): Promise<ApiResponse<Result> | undefined> => {
  const answer = await asked;
  return answer?.status === 1
    ? {...answer, data: change(answer.data)}
    : (answer as ApiResponse<never> | undefined);
};

/** Reads that leave together. Only a broken line fails them; a refusal just brings no data. */
export const readTogether = async <Data>(
  addresses: (string | undefined)[],
  gather: (...data: never[]) => Data,
): Promise<ApiResponse<Data>> => {
  const answers = await Promise.all(
    addresses.map(address => (address ? read(address) : undefined)),
  );
  return {status: 1, data: gather(...answers.map(answer => answer?.data as never))};
};

/** The result actions of an operation, which carry no data. */
export const resultsOf = ([, success, failure]: readonly [string, string, string]) => ({
  success: () => ({type: success}),
  failure: () => ({type: failure}),
});

/** Ends a run that names no course, before anything is sent. */
export function* refuseWithoutCourse(
  failure: (reason: unknown) => UnknownAction,
  callbackError?: OnError,
) {
  const error = new Error('courseId not found');
  callbackError?.(error);
  yield put(failure(error));
}

/** For a success action that carries the whole answer instead of its data. */
export const withAnswer = async (asked: Promise<ApiResponse | undefined>) => {
  const answer = await asked;
  return answer?.status === 1 ? {status: 1, data: answer} : answer;
};
