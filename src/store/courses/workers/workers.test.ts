/*
 * Runs the real course and exercise workers, reducer and root saga against a service whose calls
 * stay open until a test answers them. A test dispatches an action, settles the held calls by
 * their index in any order it likes, and then checks the addresses sent, the callbacks, the action
 * types and the state. Indexes count the calls of one store in the order they were sent, so a
 * request more or less shifts those after it. Each test makes its own store through start, which
 * also points the mocked client functions at that store's list.
 */
import {configureStore, type UnknownAction} from '@reduxjs/toolkit';
import {waitFor} from '@testing-library/react';
import createSagaMiddleware from 'redux-saga';
import {get, post} from '@/api/client';
import {API_BASE} from '@/api/config';
import {request} from '@/api/request';
import {EVENT} from '@/config/constants/events';
import {Services} from '@/session/services';
import {someCallbacks} from '@/testing/builders';
import {logoutSuccess} from '../../app/actions';
import {askWorker, notesAsks} from '../../askWorker';
import {getExerciseQuestions, submitTest} from '../../exercises/actions';
import {exerciseWorkers} from '../../exercises/workers';
import {rootReducer} from '../../reducer';
import {root} from '../../root';
import * as actions from '../actions';
import {getCourseCategoryProduct} from '../catalogue';
import {getCourseLessonData} from '../getCourseLessonData';
import {courseWorkers} from '.';

// Both modules become automatic mocks here. They get their behaviour in start, so a store must
// exist before anything is sent.
jest.mock('@/api/request');
jest.mock('@/api/client');

/**
 * One request that has been sent and is still held. The test ends it through resolve or reject.
 */
type Call = {
  path: string;
  body: unknown;
  resolve(answer: unknown): void;
  reject(error?: unknown): void;
};

/**
 * A timer fires after the waiting promise callbacks have run, so the workers have dealt with an
 * answer by then. Under fake timers this stays pending until the clock is moved on.
 */
const settle = () => new Promise(resolve => setTimeout(resolve));

/** A store with the real workers, before a service that answers when it is told to. */
function start() {
  const calls: Call[] = [];
  // Records the call at once and leaves the promise open, which lets a test see a request before
  // it is answered.
  const hold = (address: string, body: unknown) =>
    new Promise<never>((resolve, reject) => {
      calls.push({
        path: address.replace(API_BASE, ''),
        body,
        resolve: resolve as Call['resolve'],
        reject,
      });
    });
  // The three functions have different parameters. The method is dropped here, and a get is stored
  // with an undefined body.
  jest.mocked(request).mockImplementation((address, _method, body) => hold(address, body));
  jest.mocked(post).mockImplementation(hold);
  jest.mocked(get).mockImplementation(address => hold(address, undefined));

  const types: string[] = [];
  const sagas = createSagaMiddleware();
  const store = configureStore({
    reducer: (state: Parameters<typeof rootReducer>[0], action: UnknownAction) => {
      // Noted in the reducer, which is reached by the actions of the workers as well as by those
      // of the test.
      types.push(action.type);
      return rootReducer(state, action);
    },
    // The checks are off because the actions carry callbacks, which can't be serialized. notesAsks
    // stands before the saga middleware and so meets each action first.
    middleware: getDefault =>
      getDefault({serializableCheck: false, immutableCheck: false}).concat(notesAsks, sagas),
  });
  sagas.run(root, {...courseWorkers, ...exerciseWorkers});
  // Drops what was noted while the store and the workers started. The array is emptied in place,
  // since the reducer keeps writing to this same one.
  types.length = 0;

  const reply = (index: number, answer: unknown) => {
    // An index that has not been sent yet is passed over silently. The test then fails at a later
    // expectation, not here.
    calls[index]?.resolve(answer);
    return settle();
  };
  return {
    ...store,
    calls,
    types,
    paths: () => calls.map(({path}) => path),
    // The service answers with a status: 1 accepts and 0 refuses. A refusal is still an answer,
    // unlike cut, which rejects the promise as a broken line would.
    accept: (index: number, data?: unknown) => reply(index, {status: 1, data}),
    refuse: (index: number) => reply(index, {status: 0}),
    cut(index: number) {
      calls[index]?.reject();
      return settle();
    },
  };
}

describe('the inventory', () => {
  it('counts only the latest of two loads, and puts the pinned course first', async () => {
    const store = start();
    const replaced = jest.fn();
    store.dispatch(actions.getUserCourses(replaced, replaced));
    store.dispatch(actions.refreshUserCourses());
    // The older load is answered first, while the refresh is still open. Its course 1 must not
    // show up, and the loading flags must stay on for the refresh.
    await store.accept(0, {courses: [{id: 1}]});
    expect(store.getState().courses).toMatchObject({
      isLoading: true,
      isRefresh: true,
      inventory: [],
    });

    // Course 3 is pinned but missing from the list of courses, so it has to be added in front: 3,
    // then 2.
    await store.accept(1, {courses: [{id: 2}], stickyCourse: {id: 3}});
    expect(replaced).not.toHaveBeenCalled();
    expect(store.getState().courses).toMatchObject({
      isLoading: false,
      isRefresh: false,
      inventory: [{id: 3}, {id: 2}],
      stickyCourse: {id: 3},
    });
  });

  it('is unknown when the service never told it, and then stays known', async () => {
    const store = start();
    store.dispatch(actions.getUserCourses());
    await store.cut(0);
    expect(store.getState().courses.isInventoryKnown).toBe(false);
    store.dispatch(actions.getUserCourses());
    // An empty list is an answer too, and makes the inventory known. The broken reread that
    // follows must not undo that.
    await store.accept(1, {courses: []});
    store.dispatch(actions.rereadUserCourses());
    await store.cut(2);
    expect(store.getState().courses.isInventoryKnown).toBe(true);
  });

  it('stays as it was when a load fails', async () => {
    const store = start();
    // Fills the inventory without a request, so the refresh is call 0.
    store.dispatch(actions.getUserCoursesSuccess({courses: [{id: 1}]}));
    store.dispatch(actions.refreshUserCourses());
    await store.cut(0);
    expect(store.getState().courses).toMatchObject({isRefresh: false, inventory: [{id: 1}]});
  });

  it('forgets the history at a logout, and drops the answer for the user who has gone', async () => {
    const store = start();
    const initial = store.getState().courses;
    // Changes the state before the logout, so the comparison with the initial state also proves
    // that the history was cleared.
    store.dispatch(actions.updateCoursePlayHistory(9, 901, 902, 10, 'Bath'));
    store.dispatch(actions.getUserCourses());
    store.dispatch(logoutSuccess());
    // The load was sent before the logout and is answered after it. Course 1 would show in the
    // state if the answer were still used.
    await store.accept(0, {courses: [{id: 1}]});
    expect(store.getState().courses).toEqual(initial);
  });

  it('is on its way again before the sender of a trial hears of its success', async () => {
    const store = start();
    let pathsThen: string[] = [];
    const callbackSuccess = () => {
      // Takes the paths at the moment of the callback. Reading them after the test's wait could
      // not tell whether the reload left before or after the sender was told. The reload itself is
      // left unanswered, so the callback doesn't wait for it.
      pathsThen = store.paths();
    };
    store.dispatch(
      actions.requestCourseTrial.request({
        courseId: 41,
        name: 'An',
        ecInternalSource: 'banner',
        callbackSuccess,
      }),
    );
    await store.accept(0, {});
    expect(store.calls[0]?.body).toEqual({name: 'An', ec_internal_source: 'banner'});
    expect(pathsThen).toEqual(['courses/41/requestTrial', 'courses/inventoryV3']);
  });
});

// Each row pairs a name with a set of actions. An id of 0 is a number but counts as no course, so
// the error callback and the failure action must come without a call.
it.each([
  ['showcase', actions.getListUnitCourse],
  ['trial', actions.requestCourseTrial],
  ['day', actions.getCoursePractices],
  ['experts', actions.getCourseExperts],
])('sends nothing for the %s of course 0', (_name, {request, failure}) => {
  const store = start();
  const callbacks = someCallbacks();
  store.dispatch(request({courseId: 0, ...callbacks}));
  expect(callbacks.callbackError).toHaveBeenCalledWith(new Error('courseId not found'));
  expect(store.types).toContain(failure.type);
  expect(store.calls).toEqual([]);
});

it('sends one of two quick pins, and says no when the line breaks', async () => {
  const store = start();
  const callback = jest.fn();
  store.dispatch(actions.pinCourseAction.request({courseId: 9, callback}));
  store.dispatch(actions.pinCourseAction.request({courseId: 13, callback}));
  await store.cut(0);
  // The match also compares the length of the list, so the pin of course 13 must not have been
  // sent. The callback is told false once, for course 9.
  expect(store.calls).toMatchObject([{path: 'courses/setStickyCourse', body: {courseId: 9}}]);
  expect(callback.mock.calls).toEqual([[false]]);
});

it('answers each of two requests for a video', async () => {
  const store = start();
  const [first, second] = [someCallbacks(), someCallbacks()];
  store.dispatch(actions.getCourseLessonVideo.request({vemaloCourseId: 900, postId: 1, ...first}));
  store.dispatch(actions.getCourseLessonVideo.request({vemaloCourseId: 900, postId: 2, ...second}));
  // The second request is answered before the first. Each must still reach its own callbacks,
  // which would fail if a newer request replaced an older one.
  await store.refuse(1);
  await store.accept(0, {cdn: 'film'});
  expect(store.paths()[0]).toBe('users/courses/900/posts/1/play');
  expect(first.callbackSuccess).toHaveBeenCalledWith({cdn: 'film'});
  expect(second.callbackError).toHaveBeenCalledWith('status = 0');
});

it('tells the cards of a lesson only of a completion that was accepted', async () => {
  const store = start();
  const tick = jest.fn();
  Services.EventEmitter.on(EVENT.updateStatusNormal, tick);
  store.dispatch(actions.submitLessonComplete.request({lessonId: 7}));
  // Lesson 7 is refused and lesson 8 accepted, so the event may carry 8 alone.
  await store.refuse(0);
  store.dispatch(actions.submitLessonComplete.request({lessonId: 8}));
  await store.accept(1);
  expect(tick.mock.calls).toEqual([[8]]);
});

it('reads from each lesson whether its completion was taken when there is no answer', async () => {
  const store = start();
  const callbacks = [7, 8].map(lessonId => {
    const ofLesson = someCallbacks();
    store.dispatch(actions.submitLessonComplete.request({lessonId, ...ofLesson}));
    return ofLesson;
  });
  // A broken line leaves open whether the service stored the completion. The worker therefore
  // reads the lesson afterwards, and those reads become calls 2 and 3.
  await Promise.all([store.cut(0), store.cut(1)]);
  await waitFor(() => expect(store.paths().slice(2)).toEqual(['lessons/7', 'lessons/8']));
  await store.accept(2, {isCompleted: false});
  await store.accept(3, {isCompleted: true});
  // Lesson 7 turns out not to be completed and gets no success. Lesson 8 is completed and gets
  // one, although its own request had no answer.
  expect(callbacks.map(({callbackSuccess}) => callbackSuccess.mock.calls.length)).toEqual([0, 1]);
});

describe('reads that leave together', () => {
  // Runs after a failed test too, so fake timers can't leak into the tests that follow.
  afterEach(() => {
    jest.useRealTimers();
  });

  it('hands on refusals of the days as nulls', async () => {
    const store = start();
    const callbacks = someCallbacks();
    store.dispatch(
      actions.getCoursePracticeInfo.request({courseId: 31, queryParam: {week: 2}, ...callbacks}),
    );
    // Even with both parts refused, the read as a whole succeeds, and the sender gets two nulls
    // instead of an error.
    await store.refuse(0);
    await store.refuse(1);
    expect(store.paths()).toEqual([
      'courses/31/scrollbarItems',
      'courses/31/practiceDailyV2?week=2',
    ]);
    expect(callbacks.callbackSuccess).toHaveBeenCalledWith(null, null);
  });

  it.each(['refuse', 'cut'] as const)(
    'shows a practice whose ratings or suggestions can not be read (%s)',
    async fail => {
      // Each ask sends three calls: the practice, the suggestions and the ratings. The rounds
      // below therefore use 0 to 2, 3 to 5 and 6 to 8.
      const store = start();
      const callbacks = someCallbacks();
      const ask = () =>
        store.dispatch(actions.getPracticeContent.request({practiceId: 5, ...callbacks}));
      ask();
      // The practice is answered last, so the suggestions have to be kept until it arrives.
      await Promise.all([
        store[fail](2),
        store.accept(1, {practices: []}),
        store.accept(0, {id: 5}),
      ]);
      expect(callbacks.callbackSuccess).toHaveBeenCalledWith({id: 5}, {practices: []}, undefined);
      ask();
      await Promise.all([store[fail](4), store.accept(5, {}), store.accept(3, {id: 5})]);
      expect(callbacks.callbackSuccess).toHaveBeenLastCalledWith({id: 5}, undefined, {});
      ask();
      // Now the practice itself is lost. The other two are accepted, yet the sender hears an error
      // and no third success.
      await Promise.all([store.cut(6), store.accept(7, {}), store.accept(8, {})]);
      expect(callbacks.callbackSuccess).toHaveBeenCalledTimes(2);
      expect(callbacks.callbackError).toHaveBeenCalledTimes(1);
    },
  );

  it('shows a practice with all that came before it, and waits for the rest a moment', async () => {
    jest.useFakeTimers();
    const store = start();
    const callbacks = someCallbacks();
    const ask = () =>
      store.dispatch(actions.getPracticeContent.request({practiceId: 5, ...callbacks}));
    ask();
    await jest.advanceTimersByTimeAsync(10_000);
    // Not awaited, because the timer inside settle is a fake one and fires only when the clock is
    // advanced below.
    store.accept(1, {practices: []});
    store.accept(2, {isShowBoxReview: 1});
    await jest.advanceTimersByTimeAsync(10_000);
    // The practice comes after 20 seconds and the other parts after 10. All are beyond 5 seconds
    // from the request, but the limit starts with the practice, so nothing is dropped.
    store.accept(0, {id: 5});
    await jest.advanceTimersByTimeAsync(0);
    expect(callbacks.callbackSuccess.mock.calls).toEqual([
      [{id: 5}, {practices: []}, {isShowBoxReview: 1}],
    ]);
    ask();
    store.accept(3, {id: 5});
    // This time the other two are left open. Once 5000 ms have passed since the practice, it opens
    // with undefined in their places.
    await jest.advanceTimersByTimeAsync(5000);
    expect(callbacks.callbackSuccess).toHaveBeenLastCalledWith({id: 5}, undefined, undefined);
  });

  it('asks for the leaders of a test only, and fails without them', async () => {
    const store = start();
    const {callbackSuccess, callbackError} = someCallbacks();
    store.dispatch(actions.getCourseExerciseResult(3, 40, 1, callbackSuccess, callbackError));
    await store.accept(0, {id: 40});
    // With 1 as the third argument the log alone is read and the leaders are an empty object. With
    // 2 the leaderboard is read as well, and losing it fails the request although the log was
    // accepted.
    store.dispatch(actions.getCourseExerciseResult(3, 41, 2, callbackSuccess, callbackError));
    await Promise.all([store.accept(1, {id: 41}), store.cut(2)]);
    expect(store.paths()).toEqual([
      'exerciseUserLogs/40',
      'exerciseUserLogs/41',
      'exercises/3/leaderboard?limit=5',
    ]);
    expect(callbackSuccess.mock.calls).toEqual([
      [{exerciseLogData: {id: 40}, leaderBoardData: {}}],
    ]);
    expect(callbackError).toHaveBeenCalledTimes(1);
  });
});

it('sends each mark that somebody waits for, and tells of it', async () => {
  const store = start();
  // Turns the callbacks of one mark into a text, for a refusal too, so that Promise.all below can
  // collect the three results without rejecting.
  const mark = (practiceId: number) =>
    askWorker(callbacks =>
      store.dispatch(actions.submitPracticeAction.request({practiceId, mark: 100, ...callbacks})),
    ).then(
      () => `${practiceId} stored`,
      () => `${practiceId} failed`,
    );
  const marks = [mark(1), mark(2), mark(3)];
  await store.refuse(0);
  await store.accept(1);
  await store.accept(2);
  expect(store.paths()).toEqual([1, 2, 3].map(id => `practices/${id}/complete`));
  expect(await Promise.all(marks)).toEqual(['1 failed', '2 stored', '3 stored']);
});

describe('the catalogue', () => {
  // Rows numbered from 0. Every page made here starts with the same ids, which the test of the
  // failed refresh relies on.
  const page = (length: number) => Array.from({length}, (_, productId) => ({productId}));
  const ask = (kind?: 'isRefresh' | 'isLoadMore') =>
    getCourseCategoryProduct.request({
      isRefresh: kind === 'isRefresh',
      isLoadMore: kind === 'isLoadMore',
    });

  it('goes on after a full page, and ends with a short one', async () => {
    const store = start();
    store.dispatch(ask());
    await store.accept(0, page(100));
    // 100 rows fill the limit of 100, so there may be more. The next 37 fall short of it, which
    // ends the list at offset 100 + 37 = 137.
    expect(store.getState().courseCategoryProduct.noMoreData).toBe(false);
    store.dispatch(ask('isLoadMore'));
    await store.accept(1, page(37));
    expect(store.paths()[1]).toBe('v1/courses/categoryProducts?offset=100&limit=100');
    expect(store.getState().courseCategoryProduct).toMatchObject({offset: 137, noMoreData: true});
  });

  it('offers no course that she has begun meanwhile', () => {
    const store = start();
    const rows = [1, 2].map(courseId => ({courseId, courseStatus: 0}));
    store.dispatch(getCourseCategoryProduct.success({data: rows, isLoadMore: false}));
    // Course 2 is begun after the catalogue was loaded. Its row has to follow the inventory, from
    // status 0 to 1, without another request.
    store.dispatch(actions.getUserCoursesSuccess({courses: [{id: 2, status: 1}]}));
    const {courseCategoryProducts} = store.getState().courseCategoryProduct;
    expect(courseCategoryProducts.map(row => row.courseStatus)).toEqual([0, 1]);
  });

  it('does not list its first page twice after a failed refresh', async () => {
    const store = start();
    store.dispatch(ask());
    await store.accept(0, page(100));
    store.dispatch(ask('isRefresh'));
    await store.cut(1);
    store.dispatch(ask('isLoadMore'));
    await store.accept(2, page(100));
    // The rows of the last answer are the same as those of the first. A length of 200 would mean
    // that they had been appended to the old list.
    expect(store.getState().courseCategoryProduct.courseCategoryProducts).toHaveLength(100);
  });
});

describe('exercises', () => {
  it('reports each attempt, accepted or refused', async () => {
    const store = start();
    const {callbackSuccess, callbackError} = someCallbacks();
    // Both attempts are open at the same time. One is refused and one accepted, and neither may
    // take the place of the other.
    for (const id of [1, 2])
      store.dispatch(
        submitTest(id, 1000, 42, [{id: 5, submit: 'a'}], callbackSuccess, callbackError),
      );
    await store.refuse(0);
    await store.accept(1);
    expect(store.calls[0]?.body).toEqual({
      exerciseId: 1,
      timeStart: 1000,
      timeTaken: 42,
      detail: [{id: 5, submit: 'a'}],
    });
    expect(callbackError.mock.calls).toEqual([['status = 0']]);
    expect(callbackSuccess.mock.calls).toEqual([[0]]);
    // Only the last two types are compared, since the dispatched attempts themselves come before
    // them.
    expect(store.types.slice(-2)).toEqual([
      'EXERCISES/SUBMIT_EXERCISE_ERROR',
      'EXERCISES/SUBMIT_EXERCISE_SUCCESS',
    ]);
  });

  it('answers only the latest reader of questions, also when the line breaks', async () => {
    const store = start();
    const [first, second] = [jest.fn(), jest.fn()];
    store.dispatch(getExerciseQuestions(1, first));
    store.dispatch(getExerciseQuestions(2, second));
    await store.accept(0, {});
    await store.cut(1);
    expect(first).not.toHaveBeenCalled();
    // The reader gets an answer even when none came: a status of 0 as in a refusal, with isLost to
    // tell the two apart.
    expect(second).toHaveBeenCalledWith({status: 0, isLost: true});
  });
});

describe('reads that no screen asks for', () => {
  // Shared by all tests in this group and not reset between them, which is why they check its last
  // call.
  const heard = jest.fn();
  const told = {callbackSuccess: heard};

  it.each([
    ['course/9/sale', actions.getCoursePremiumSale(9, heard)],
    ['feeds/courseV2?week=3', actions.getFeedCourse.request({params: {week: 3}, callback: heard})],
    ['course/9/unit?postId=4', actions.getDataCourseUnits(9, 4, heard)],
    ['course/9/unit/2/lesson', actions.getDataCourseLesson(9, 2, heard)],
    [
      'posts/4/comments?offset=0&limit=10',
      actions.getPostLessonComments({postId: 4, callback: heard}),
    ],
    [
      'clubs/5/posts?offset=0&limit=20&getAll=1',
      actions.getCoursePostInGroupTopic(5, 0, 20, undefined, heard),
    ],
    ['lessons/7/exerciseStats', actions.getLessonExerciseStatistic(7, heard)],
    ['units/2/exerciseStats', actions.getUnitExerciseStatistic(2, heard)],
    [
      'v1/practices/6/recommendPractices',
      actions.getSuggestPracticesProgress.request({practiceId: 6, ...told}),
    ],
    [
      'practices/6/recommendPractices',
      actions.getPracticesInSameLesson.request({practiceId: 6, ...told}),
    ],
    [
      'shops/list-course?offset=0&limit=5',
      actions.getSuggestCourseProducts.request({offset: 0, limit: 5, ...told}),
    ],
  ])('hands on the data of %s', async (path, action) => {
    const store = start();
    store.dispatch(action);
    // The path doubles as the data, so each row expects a value of its own and a call left over
    // from an earlier row can't satisfy it. It is wrapped in an array because some workers hand
    // their data on as a list.
    await store.accept(0, [path]);
    expect(store.paths()).toEqual([path]);
    expect(heard).toHaveBeenLastCalledWith([path]);
    expect(store.types.at(-1)).toMatch(/SUCCESS$/);
  });

  it('joins the chart and the statistics of a course', async () => {
    const store = start();
    store.dispatch(actions.getCourseExerciseStatistic(9, heard));
    // A refused chart becomes an empty object, and the statistics are handed on all the same.
    await store.refuse(0);
    await store.accept(1, {done: 2});
    expect(store.paths()).toEqual([
      'courseWatchingVideoTimes?courseId=9',
      'courses/9/exerciseStats',
    ]);
    expect(heard).toHaveBeenLastCalledWith({chartData: {}, statisticData: {done: 2}});
  });

  it('reports the whole seconds of a video that has played', () => {
    const store = start();
    // A time of 0 must send nothing: the single call expected below belongs to 12.8 seconds, cut
    // down to 12.
    store.dispatch(actions.updateVideoPlayTime({videoId: 3, time: 0}));
    store.dispatch(actions.updateVideoPlayTime({videoId: 3, time: 12.8}));
    expect(store.calls).toMatchObject([
      {path: 'users/courses/logTime', body: {videoId: 3, duaration: 12}},
    ]);
  });

  it('reads all lessons of a course without a worker', async () => {
    const store = start();
    store.dispatch(getCourseLessonData(9, heard));
    // Accepted without data, which the callback must receive as an empty list. The types are
    // compared in full, so no further action may pass through the store.
    await store.accept(0);
    expect(store.paths()).toEqual(['users/courses/9/lessons']);
    expect(heard).toHaveBeenLastCalledWith([]);
    expect(store.types).toEqual(['LOADING_COURSE_LESSON', 'GET_COURSE_LESSON_DATA_SUCCESS']);
  });
});
