/*
 * Sends two exchanges whose POSTs each fail after the wallet has grown, and checks that a coupon
 * counts only for the offer it came from.
 */
import {anAnswer} from '@/testing/builders';
import {request} from '../request';
import {postCouponExchange} from './communityRequests';

jest.mock('../request');

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('takes no coupon of another offer for the one whose answer was lost', async () => {
  const wallet = [{id: 1, saleCouponId: 5}];
  jest.mocked(request).mockImplementation(async (_address, method) => {
    if (method !== 'POST') return anAnswer([...wallet]);
    // Offer 5 gains nothing new here, and its coupon 1 was owned before.
    wallet.push({id: wallet.length + 1, saleCouponId: 7});
    throw new Error('Bad Gateway');
  });
  const sending = [5, '7'].map(saleCouponId =>
    postCouponExchange({saleCouponId}).then(
      ({data}) => data?.id,
      () => 'failed',
    ),
  );
  await jest.advanceTimersByTimeAsync(20_000);
  expect(await Promise.all(sending)).toEqual(['failed', 2]);
});
