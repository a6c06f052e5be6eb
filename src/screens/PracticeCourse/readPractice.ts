/*
 * Reads a practice and its ratings with one request, and turns the request's three callbacks into
 * a single promise.
 */
import type {PracticeDetailRecord, PracticeRatings} from '@/api/practice/records';
import type {Id} from '@/api/records';
import type {AppDispatch} from '@/store';
import {askWorker} from '@/store/askWorker';
import {getPracticeContent} from '@/store/courses/actions';

/**
 * Both fields are left out when there is no such practice, so callers test practice before they
 * use it.
 */
type Found = {practice?: PracticeDetailRecord | null; ratings?: PracticeRatings | null};

/** Finds nothing when the service says that there is none, and fails when it says nothing. */
export const readPractice = (dispatch: AppDispatch, practiceId?: Id) =>
  askWorker<Found>(({callbackSuccess, callbackError}) =>
    dispatch(
      getPracticeContent.request({
        practiceId,
        // An array or an empty value in place of the practice counts as a failure, so a fulfilled
        // result holds either a practice object or nothing.
        callbackSuccess: (practice, _suggestions, ratings) =>
          practice && !Array.isArray(practice)
            ? callbackSuccess({practice, ratings})
            : callbackError(),
        // Fulfils on purpose: an error reported by the service is taken as an answer, and only
        // callbackNoAnswer leads to a failure.
        callbackError: () => callbackSuccess({}),
        callbackNoAnswer: callbackError,
      }),
    ),
  );
