/*
 * Runs a real store against mocked family requests to check how a parent's pregnancy and children
 * are kept. Actions go in through dispatch, and the outcome is read from the state, the analytics
 * mock or the query cache. A new store with two children and a pregnancy in week 9 is set up
 * before each test, and the expected values build on that seed. Where workers or reads are
 * involved, a test has to wait, because they go on after the dispatch.
 */
import {waitFor} from '@testing-library/react';
import type {ApiResponse} from '@/api';
import type {BabyInfo} from '@/api/family/records';
import * as requests from '@/api/family/requests';
import {COURSE_TYPE} from '@/config/constants/courses';
import {setUserProperties} from '@/platform/analytics';
import {queryClient} from '@/session/queryCache';
import {Storage} from '@/session/Storage';
import {anAnswer, deferred} from '@/testing/builders';
import {sleep} from '@/utils/timing';
import {initializeStore} from '..';
import * as family from './actions';
import {getInfoPregnant} from './reads';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/platform/analytics', () => ({setUserProperties: jest.fn(async () => {})}));
jest.mock('@/api/family/requests');

const service = jest.mocked(requests);
/**
 * The birthdate is a plain number, and the larger one is the younger child.
 */
const child = (id: number, birthdate: number) => ({id, info: {birthdate}});

let store: ReturnType<typeof initializeStore>;
const ids = () => store.getState().userAssistant.children.map(({id}) => id);

beforeEach(() => {
  jest.clearAllMocks();
  store = initializeStore();
  // Given oldest first on purpose, so that the sorting shows.
  const children = [child(1, 100), child(2, 200)];
  store.dispatch(
    family.updateUserAssistant({children, pregnant: {week: 9, dueDate: '01-01-2030'}}),
  );
});
// The query cache is shared by the whole module, unlike the store, so a feed course would leak
// into the next test.
afterEach(() => queryClient.clear());

it('keeps the children youngest first, and takes in no absent record', () => {
  expect(ids()).toEqual([2, 1]);
  // Child 1 moves from 100 to 300 and child 3 is new with 250, while child 2 keeps its 200: the
  // order is 1, 3, 2.
  store.dispatch(family.editInfoBabySuccess({children: [child(1, 300), child(3, 250)]}));
  store.dispatch(family.editInfoBabySuccess({children: [undefined]}));
  expect(ids()).toEqual([1, 3, 2]);
});

it('tells analytics of the family only when there is news', () => {
  // An empty answer is no news, so it adds no entry to the calls below.
  store.dispatch(family.getDailyPracticePregnancySuccess({}));
  // Nothing comes back, yet week 9 from the seed remains, which is why '1' is reported.
  store.dispatch(family.setPregnancyDueDate.success(undefined));
  // Child 2 is still there, so has_baby stays '1'.
  store.dispatch(family.removeChildSuccess({babyId: 1}));
  // An answer that isn't a list counts as no children and gives the final '0'.
  store.dispatch(family.getListChildSuccess({children: {} as never}));
  expect(jest.mocked(setUserProperties).mock.calls.flat()).toEqual([
    {is_pregnant: '1'},
    {has_baby: '1'},
    {has_baby: '0'},
  ]);
});

it("stores the user's own pregnancy, but not that of another week", async () => {
  // The first answer is for the week that is asked for by id, the second is accepted but has no
  // data.
  service.fetchPregnancy.mockResolvedValueOnce(anAnswer({week: 30})).mockResolvedValue({status: 1});
  await store.dispatch(getInfoPregnant(undefined, undefined, 31));
  expect(store.getState().userAssistant.pregnant.week).toBe(9);
  // Without an id the missing data is stored as an empty record, which replaces week 9.
  await store.dispatch(getInfoPregnant());
  expect(store.getState().userAssistant.pregnant).toEqual({});
});

it("keeps her baby beside another week that she picks, and a guest's slow answer", async () => {
  // Held back by hand, so that the guest's answer can arrive after hers.
  const ofGuest = deferred<ApiResponse<BabyInfo>>();
  service.fetchBaby
    .mockReturnValueOnce(ofGuest.promise)
    .mockResolvedValueOnce(anAnswer({birthday: 300}))
    .mockResolvedValueOnce(anAnswer({week: 2}));
  // The mocked answers are handed out in the order of the calls: the guest's, her own, then the
  // picked week.
  store.dispatch(family.getInfoBaby());
  // The token changes while the guest's request is under way, which makes its answer belong to
  // someone who has gone.
  Storage.accessToken = 'hers';
  store.dispatch(family.getInfoBaby());
  store.dispatch(family.getInfoBaby(1012));
  const baby = () => store.getState().newBornAssistant.data;
  await waitFor(() => expect(baby()).toEqual({birthday: 300}));
  ofGuest.resolve(anAnswer({}));
  // Gives the late answer a turn to do harm before the state is checked again.
  await sleep(0);
  expect(baby()).toEqual({birthday: 300});
});

it.each([
  [COURSE_TYPE.earlyChildhood, true],
  [COURSE_TYPE.pregnancyPractice, false],
])(
  'reads again what a new child changes, with course type %d on the feed',
  async (type, isStale) => {
    // Puts a course on the feed, since a refresh goes by the type of the course that is shown
    // there.
    queryClient.setQueryData(['feed', 'course'], {course: {type}});
    service.sendNewChild.mockResolvedValue(anAnswer(child(3, 300)));
    service.fetchChildren.mockResolvedValue(anAnswer([child(1, 100), child(3, 300)]));
    service.fetchBaby.mockResolvedValue(anAnswer({birthday: 300, assistance: {id: 1011}}));
    service.fetchNewbornKnowledge.mockResolvedValue(anAnswer([{id: 7}]));
    store.dispatch(family.createNewChild.request({birthday: '01-01-2026', gender: 1}));

    // The baby is stored after its knowledge has been read, so this wait covers that read too.
    await waitFor(() => expect(store.getState().newBornAssistant.data.birthday).toBe(300));
    expect(ids()).toEqual([3, 1]);
    // The id comes from the assistance of the baby just read, not from the new child.
    expect(service.fetchNewbornKnowledge).toHaveBeenCalledWith(1011);
    // Only a course for early childhood depends on the children, so the other type stays fresh.
    expect(queryClient.getQueryState(['feed', 'course'])?.isInvalidated).toBe(isStale);
  },
);

it.each([
  [
    'an edit',
    (callbackError: () => void) =>
      family.editInfoBaby(1, {birthday: '01-01-2026'}, undefined, callbackError),
  ],
  [
    'a new child',
    (callbackError: () => void) =>
      family.createNewChild.request({birthday: '01-01-2026', gender: 1, callbackError}),
  ],
])('keeps %s although the reads after it are cut off', async (_case, save) => {
  service.sendChildEdit.mockResolvedValue(anAnswer(child(1, 300)));
  service.sendNewChild.mockResolvedValue(anAnswer(child(1, 300)));
  // A rejection stands for a connection that breaks after the record has been stored.
  service.fetchChildren.mockRejectedValue(undefined);
  service.fetchBaby.mockRejectedValue(undefined);
  const onError = jest.fn();
  store.dispatch(save(onError));
  await waitFor(() => expect(service.fetchBaby).toHaveBeenCalled());
  // The service's record gives child 1 the birthdate 300, which puts it before child 2 with 200.
  expect(ids()).toEqual([1, 2]);
  // The save itself succeeded, so a failed refresh must not reach the form as an error.
  expect(onError).not.toHaveBeenCalled();
});
