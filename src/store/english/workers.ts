// Loads the statistics of an English course for the screen that asks.
import {fetchEnglishProgress} from '@/api/english/requests';
import {callService} from '../serviceCall';
import {on, type Workers} from '../workers';
import * as actions from './actions';

/**
 * The request is wrapped in a function, so it isn't sent until callService calls it.
 */
const getStatistic = (action: ReturnType<typeof actions.getEnglishPracticeStatistic>) =>
  callService(() => fetchEnglishProgress(action.courseId), {
    onlyLatest: true,
    // An accepted answer may hold no progress; {} spares the screen a null check. A missing
    // callback is passed over.
    callbackSuccess: progress => action.callbackSuccess?.(progress ?? {}),
    callbackError: action.callbackError,
    success: actions.getEnglishPracticeStatisticSuccess,
    failure: actions.getEnglishPracticeStatisticError,
  });

export const englishWorkers = {
  watchGetEnglishPracticeStatistic: on(actions.GET_ENGLISH_PRACTICE_STATISTIC, getStatistic),
} satisfies Workers;
