import type {PracticeDetailRecord} from '@/api/practice/records';
import {postPracticeComplete, postWatchingTime} from '@/api/practice/requests';
import {claimPoints, keepClaim, releaseClaim} from '@/components/loyalty/claimPoints';
import {EVENT} from '@/config/constants/events';
import {goBack} from '@/navigation/goBack';
import {showToast} from '@/navigation/modals';
import {showWhenFree} from '@/navigation/showWhenFree';
import {logEvent} from '@/platform/analytics';
import {Services} from '@/session/services';
import type {RootState} from '@/store/reducer';
import {anAnswer, aRefusal, deferred} from '@/testing/builders';
import {renderScreenHook} from '@/testing/renderScreen';
import {useCompletion} from './useCompletion';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/platform/analytics');
jest.mock('@/api/practice/requests');
jest.mock('@/components/loyalty/claimPoints');
jest.mock('@/navigation/goBack');
jest.mock('@/navigation/modals');
jest.mock('@/navigation/showWhenFree');

const complete = jest.mocked(postPracticeComplete);
const marks = () => complete.mock.calls.map(([, mark]) => mark);
const settle = () => new Promise(resolve => setTimeout(resolve));

/** A video of 100 seconds, of which `watch` plays some more. */
function visit(
  fields: PracticeDetailRecord = {},
  onSubmitCallback = jest.fn(),
  watched: RootState['courses']['watched'] = {},
  inAll = 0,
) {
  let duration = 0;
  const clock = {readAll: () => ({duration: inAll, videoDuration: 100})};
  const video = {
    current: {
      getPlayableParams: () => ({duration, videoDuration: 100, lastPosition: 80}),
      resetPlayableTimer() {
        duration = 0;
      },
      pauseVideo() {},
    },
  };
  const practice = {
    id: 502,
    type: 5,
    courseStatus: 2,
    content: {postId: 9},
    practicable: {data: {courseId: 31, unitId: 4}},
    ...fields,
  };
  const {result} = renderScreenHook(
    () => useCompletion({practice, video, clock, componentId: 'detail', onSubmitCallback}),
    {state: {courses: {watched}}},
  );
  const watch = (seconds: number) => {
    duration += seconds;
    inAll += seconds;
  };
  return {...result.current, video, watch, onSubmitCallback};
}

beforeEach(() => {
  jest.resetAllMocks();
  complete.mockResolvedValue(anAnswer({passed: true}));
  jest.mocked(postWatchingTime).mockResolvedValue(anAnswer(null));
});

it('counts all that was watched, although a part of it was reported before', async () => {
  const {watch, getReward, leave, onSubmitCallback} = visit();
  watch(60);
  getReward();
  expect(marks()).toEqual([]);
  expect(postWatchingTime).toHaveBeenCalledWith({
    duration: 60,
    lastPosition: 80,
    videoDuration: 100,
    courseId: 31,
    unitId: 4,
    postId: 9,
    practiceId: 502,
  });
  watch(40);
  await leave();
  expect(marks()).toEqual([100]);
  expect(onSubmitCallback).toHaveBeenCalledWith(100, true);
});

it('sends one completion, however impatient the user is', async () => {
  const answer = deferred<Awaited<ReturnType<typeof postPracticeComplete>>>();
  complete.mockReturnValue(answer.promise);
  const {watch, getReward, leave} = visit();
  watch(75);
  getReward();
  getReward();
  const leaving = [leave(), leave()];
  answer.resolve(anAnswer({passed: true}));
  await Promise.all(leaving);
  expect(marks()).toEqual([75]);
  expect(goBack).toHaveBeenCalledTimes(1);
  expect(claimPoints).toHaveBeenCalledTimes(1);
});

it('tells the analytics of each second once, also after earlier visits and a failure', async () => {
  complete.mockRejectedValueOnce(undefined);
  const {watch, getReward, leave} = visit({}, undefined, {}, 7);
  watch(15);
  getReward();
  watch(6);
  await leave();
  watch(4);
  await leave();
  const told = jest.mocked(logEvent).mock.calls.map(([, traits]) => traits?.duration);
  expect(told).toEqual(['15', '6', '4']);
  expect(marks()).toEqual([28, 32]);
});

it('completes again on leaving when the service refused it', async () => {
  complete.mockResolvedValueOnce(aRefusal());
  const {watch, getReward, leave} = visit();
  watch(75);
  getReward();
  await settle();
  await leave();
  expect(marks()).toEqual([75, 75]);
});

it('counts what was played of a film that broke off, and has no player any more', async () => {
  const {video, watch, leave} = visit();
  watch(25);
  Object.assign(video, {current: null});
  await leave();
  expect(marks()).toEqual([25]);
});

it('leaves without a word when it was completed on another screen meanwhile', async () => {
  const {watch, leave} = visit();
  watch(11);
  Services.EventEmitter.emit(EVENT.completeDailyPractice, 501, 100);
  Services.EventEmitter.emit(EVENT.completeDailyPractice, 502, 100);
  await leave();
  expect(marks()).toEqual([]);
  expect(goBack).toHaveBeenCalledTimes(1);
});

it('counts how long a text was read on the visits before', async () => {
  const {leave} = visit({type: 3}, undefined, {'practice 502': {duration: 30, videoDuration: 0}});
  await leave();
  expect(marks()).toEqual([100]);
});

const timesCalled = () =>
  [goBack, showToast, claimPoints].map(call => jest.mocked(call).mock.calls.length);

it('leaves after a refusal, and claims no points for it', async () => {
  const {leave, onSubmitCallback} = visit();
  complete.mockResolvedValueOnce(aRefusal());
  await leave();
  expect(timesCalled()).toEqual([1, 1, 0]);
  expect(releaseClaim).toHaveBeenCalledWith({practiceId: 502}, {isRefused: true});
  expect(onSubmitCallback).not.toHaveBeenCalled();
});

it('keeps the claim while it sends, and lets it go after a failure', async () => {
  const answer = deferred<Awaited<ReturnType<typeof postPracticeComplete>>>();
  complete.mockReturnValue(answer.promise);
  const {leave} = visit();
  const leaving = leave();
  await settle();
  expect(keepClaim).toHaveBeenCalledWith({practiceId: 502});
  expect(releaseClaim).not.toHaveBeenCalled();
  answer.reject();
  await leaving;
  expect(releaseClaim).toHaveBeenCalledWith({practiceId: 502}, {isRefused: false});
});

it('stays for the first failure only, and then leaves before the answer', async () => {
  const answer = deferred<Awaited<ReturnType<typeof postPracticeComplete>>>();
  complete.mockRejectedValueOnce(undefined).mockReturnValueOnce(answer.promise);
  const {leave} = visit();
  await leave();
  expect(timesCalled()).toEqual([0, 1, 0]);
  const leaving = leave();
  await settle();
  expect(timesCalled()).toEqual([1, 1, 0]);
  answer.resolve(anAnswer({passed: true}));
  await leaving;
  expect(timesCalled()).toEqual([1, 1, 1]);
});

it('lets her out when she presses again, and takes the answer that comes later', async () => {
  const answer = deferred<Awaited<ReturnType<typeof postPracticeComplete>>>();
  complete.mockReturnValue(answer.promise);
  const {leave} = visit();
  const leaving = leave();
  await settle();
  expect(timesCalled()).toEqual([0, 0, 0]);
  await leave();
  expect(timesCalled()).toEqual([1, 0, 0]);
  answer.resolve(anAnswer({passed: true}));
  await leaving;
  expect(timesCalled()).toEqual([1, 0, 1]);
});

it.each([
  [{courseStatus: 3}, 1],
  [{courseStatus: 2}, 0],
  [{courseStatus: 3, practicable: {data: {courseId: 41}}}, 0],
])('advertises to %j %i times a day', (fields, times) => {
  const {advertise} = visit(fields);
  advertise();
  advertise();
  expect(showWhenFree).toHaveBeenCalledTimes(times);
});
