// Action creators whose type texts are given in full.
import {createAction} from '@reduxjs/toolkit';

/** The three actions of a call to the service: `request` starts its worker, which puts an answer. */
export const asyncAction = <Request, Success = unknown, Failure = unknown>(
  request: string,
  success: string,
  failure: string,
) => ({
  request: createAction<Request>(request),
  success: createAction<Success>(success),
  failure: createAction<Failure>(failure),
});
