/*
 * Drives the practice workers through a real store in which just the request function and the
 * navigation module are mocked. A case queues its answers, dispatches an action, lets the pending
 * promises run, and then checks the addresses asked and the callbacks called. Mocks and store are
 * renewed before each test, since answers left in the queue would be handed to the next one.
 */
import {request} from '@/api/request';
import {anAnswer, aRefusal, deferred} from '@/testing/builders';
import {initializeStore} from '..';
import * as actions from './actions';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/api/request', () => ({request: jest.fn()}));

const service = jest.mocked(request);
/**
 * A timeout fires after the promise callbacks already queued, so workers with ready answers are
 * done by then.
 */
const settle = () => new Promise(resolve => setTimeout(resolve));
const paths = () => service.mock.calls.map(([address]) => address.replace(/^.*\/api\//, ''));
const [onSuccess, onError] = [jest.fn(), jest.fn()];

let store: ReturnType<typeof initializeStore>;
beforeEach(() => {
  for (const mock of [service, onSuccess, onError]) mock.mockReset();
  store = initializeStore();
});

it('sends every completion with its mark in the query', async () => {
  // The call without a mark is expected to send 100, and a mark of 0 to stay 0. The null data
  // reaches the screen as {}.
  service.mockResolvedValueOnce(anAnswer(null)).mockResolvedValueOnce({status: 0});
  store.dispatch(actions.setCompletePractice(5, onSuccess, onError));
  store.dispatch(actions.setCompletePractice(5, onSuccess, onError, 0));
  await settle();
  expect(paths()).toEqual(['practices/5/complete?mark=100', 'practices/5/complete?mark=0']);
  expect(onSuccess.mock.calls).toEqual([[{}, 100]]);
  expect(onError.mock.calls).toEqual([['status = 0']]);
});

it('answers only the latest week', async () => {
  const slow = deferred();
  service.mockReturnValueOnce(slow.promise).mockResolvedValueOnce(anAnswer({progress: []}));
  for (const week of [5, 6]) {
    store.dispatch(actions.getPregnancyPracticeStatistic(31, week, onSuccess));
  }
  // Week 5 is answered here, after week 6 was asked for, so its answer must be dropped.
  slow.resolve(anAnswer({}));
  await settle();
  expect(onSuccess.mock.calls).toEqual([[{progress: []}]]);
});

it('asks nothing without a practice', () => {
  // The worker refuses within the dispatch itself, so no wait is needed.
  store.dispatch(actions.getPracticeExerciseContent(0, onSuccess, onError));
  expect(onError).toHaveBeenCalledWith(new Error('practiceId not found'));
  expect(paths()).toEqual([]);
});

it("hands over the assistant's course, and keeps its pregnancy", async () => {
  service.mockResolvedValue(anAnswer({course: {id: 31}, status: 2, pregnancyInfo: {week: 20}}));
  store.dispatch(actions.getAssistantCommunity(onSuccess));
  await settle();
  expect(onSuccess.mock.calls[0][0]).toMatchObject({id: 31, status: 2, type: 2});
  expect(store.getState().userAssistant.pregnant.week).toBe(20);
});

it('tells of a refused folder, and of a lesson that could not be had', async () => {
  service.mockResolvedValueOnce(aRefusal('Không có')).mockRejectedValueOnce('Bad Gateway');
  store.dispatch(actions.getCourseFolderActions.request({folderId: 3, callbackError: onError}));
  store.dispatch(actions.getPracticeLesson(5, onSuccess));
  await settle();
  expect(paths()).toEqual(['courseFolders/3', 'practices/5/getPost']);
  // A refused folder calls back with no argument, a failed lesson with an explicit undefined.
  expect([onError.mock.calls, onSuccess.mock.calls]).toEqual([[[]], [[undefined]]]);
});
