/*
 * Runs the review workers inside a real store from `initializeStore`, with the functions that read
 * ratings, reviews and photos replaced by mocks. A test sets what the mocks answer, dispatches a
 * request that carries mock callbacks, and compares the calls those callbacks received. Where an
 * answer comes through a promise, the test first awaits `settle`. The mocks and the store are
 * renewed before each test, so no run or queued answer reaches the next one.
 */
import {fetchRatings, fetchReviewImagePage, fetchReviewPage} from '@/api/reviews/requests';
import {anAnswer, aPage, aRefusal, deferred, someCallbacks} from '@/testing/builders';
import {initializeStore} from '..';
import {getDataFilterReviews, getListImageReview, getProductRatingReview} from './actions';

jest.mock('@/api/reviews/requests', () => ({
  fetchRatings: jest.fn(),
  fetchReviewPage: jest.fn(),
  fetchReviewImagePage: jest.fn(),
}));

const ratings = fetchRatings as jest.Mock;
const reviews = fetchReviewPage as jest.Mock;
const images = fetchReviewImagePage as jest.Mock;
/**
 * A timer fires only after the promise steps already due have run, so a worker fed by resolved
 * mocks has finished by then.
 */
const settle = () => new Promise(resolve => setTimeout(resolve));
const page = {productId: 7, offset: 0, limit: 2};

let store: ReturnType<typeof initializeStore>;
beforeEach(() => {
  jest.resetAllMocks();
  store = initializeStore();
});

// The limit is 2, so two photos leave `isLast` false and one photo makes it true.
it.each([
  ['a full page', anAnswer(aPage(2)), [[aPage(2), false]], []],
  ['the last page', anAnswer(aPage(1)), [[aPage(1), true]], []],
  ['a refusal', aRefusal('Không được'), [], [[aRefusal('Không được')]]],
  ['a success without a list', anAnswer(null), [], [[expect.any(Error)]]],
])('tells of %s of photos', async (_, answer, successes, errors) => {
  images.mockResolvedValue(answer);
  const callbacks = someCallbacks();
  store.dispatch(getListImageReview.request({...page, ...callbacks}));
  await settle();
  expect(callbacks.callbackSuccess.mock.calls).toEqual(successes);
  expect(callbacks.callbackError.mock.calls).toEqual(errors);
});

it.each([
  ['only the latest request for photos', getListImageReview, images, 0],
  ['every request for filtered reviews', getDataFilterReviews, reviews, 1],
])('answers %s', async (_, {request}, read, answersToFirst) => {
  const slow = deferred<unknown>();
  // Only the first read gets the slow promise. It resolves after the second request was
  // dispatched, so the first run is overtaken while it still waits.
  read.mockReturnValueOnce(slow.promise).mockResolvedValue(anAnswer([]));
  const [first, second] = [someCallbacks(), someCallbacks()];
  store.dispatch(request({...page, ...first}));
  store.dispatch(request({...page, ...second}));
  slow.resolve(anAnswer([]));
  await settle();
  expect(first.callbackSuccess).toHaveBeenCalledTimes(answersToFirst);
  expect(second.callbackSuccess).toHaveBeenCalledTimes(1);
});

it('asks for no filtered reviews without a product', () => {
  const callbacks = someCallbacks();
  store.dispatch(getDataFilterReviews.request({...page, productId: 0, ...callbacks}));
  // No `settle` is needed, since the worker refuses before it waits for anything. `[[]]` means one
  // call without arguments.
  expect(callbacks.callbackError.mock.calls).toEqual([[]]);
  expect(reviews).not.toHaveBeenCalled();
});

// The reviews and photos arrive in both cases; an empty summary alone turns the whole result into
// an error.
it.each([
  ['all three answers', {average: 4}, [[{average: 4}, aPage(2), aPage(1)]], []],
  ['an empty summary as an error', {}, [], [[]]],
])('hands over %s', async (_, summary, successes, errors) => {
  ratings.mockResolvedValue(anAnswer(summary));
  reviews.mockResolvedValue(anAnswer(aPage(2)));
  images.mockResolvedValue(anAnswer(aPage(1)));
  const callbacks = someCallbacks();
  store.dispatch(getProductRatingReview.request({productId: 7, limitReviews: 2, ...callbacks}));
  await settle();
  expect(callbacks.callbackSuccess.mock.calls).toEqual(successes);
  expect(callbacks.callbackError.mock.calls).toEqual(errors);
});
