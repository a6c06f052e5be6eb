// Pages through the recent winners of prizes.
import {select} from 'redux-saga/effects';
import {fetchGiftRecipients} from '@/api/loyalty/requests';
import {listOf} from '@/api/records';
import type {RootState} from '../reducer';
import {callService} from '../serviceCall';
import {on, type Workers} from '../workers';
import {getLoyaltyListUser} from './actions';

/**
 * The offset is the number of recipients in the store at the time of the request: with 20 loaded,
 * the service is asked from 20 on.
 */
function* getLoyaltyListUserData({payload}: ReturnType<typeof getLoyaltyListUser.request>) {
  const offset: number = yield select(
    (state: RootState) => state.loyaltyListUser.loyaltyListUser.length,
  );
  // `isLoadMore` travels on with the answer, because the reducer sees only the success action and
  // decides by it whether to append or to replace.
  yield* callService(() => fetchGiftRecipients(offset), {
    success: data =>
      getLoyaltyListUser.success({
        data: listOf(data),
        isLoadMore: payload.isLoadMore,
      }),
    failure: getLoyaltyListUser.failure,
  });
}

export const loyaltyWorkers = {
  watchGetLoyaltyListUser: on(getLoyaltyListUser.request, getLoyaltyListUserData),
} satisfies Workers;
