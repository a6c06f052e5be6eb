/*
 * Runs `reviewOnce` against scripted ratings, with fake timers to get through the pauses between
 * its looks.
 */
import {anAnswer, aRefusal} from '@/testing/builders';
import {reviewOnce} from './once';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it.each([
  ['no longer offered', [true, false], {status: 1}],
  ['still offered', [true, true], 'failed'],
  ['never offered', [false, false], 'failed'],
])('without an answer, when the form is %s', async (_name, offers, result) => {
  // The first reading takes the first offer and later ones keep the last. With [true, false] the
  // form is offered before the write and gone after it, which tells that the review was stored.
  const fetchRatings = async () =>
    anAnswer({isShowBoxReview: offers.length > 1 ? offers.shift() : offers[0]});
  const sending = reviewOnce(() => Promise.reject(), fetchRatings).catch(() => 'failed');
  await jest.advanceTimersByTimeAsync(20_000);
  expect(await sending).toEqual(result);
});

it('sends a review also when the ratings are refused', async () => {
  const stored = anAnswer({number: 2});
  expect(
    await reviewOnce(
      async () => stored,
      async () => aRefusal(),
    ),
  ).toBe(stored);
});
