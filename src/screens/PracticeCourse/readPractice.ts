import type {PracticeDetailRecord, PracticeRatings} from '@/api/practice/records';
import type {Id} from '@/api/records';
import type {AppDispatch} from '@/store';
import {getPracticeContent} from '@/store/courses/actions';
import {inTurn} from '@/store/courses/inTurn';

type Found = {practice?: PracticeDetailRecord | null; ratings?: PracticeRatings | null};

/** Finds nothing when the service says that there is none, and fails when it says nothing. */
export const readPractice = (dispatch: AppDispatch, practiceId?: Id) =>
  new Promise<Found>((resolve, reject) => {
    const request = getPracticeContent.request({
      practiceId,
      callbackSuccess: (practice, _suggestions, ratings) =>
        practice && !Array.isArray(practice) ? resolve({practice, ratings}) : reject(),
      callbackError: () => resolve({}),
      callbackNoAnswer: reject,
    });
    dispatch(inTurn(request));
  });
