/*
 * Checks what becomes of posts that were still on their way when the application closed. Posts are
 * handed in while the mocked `sendPost` answers, fails or hangs; then a fresh store is restored
 * and `takeUpWaiting` deals with what was kept. A post shows up in the feed as failed or created,
 * goes back to its form, or vanishes. The mocked `findPost` has a say in this: undefined means
 * that the service doesn't have the post, null that it can't tell.
 */
import {waitFor} from '@testing-library/react';
import type {UploadMediaAsset} from '@/api/composer/records';
import {findPost, sendPost} from '@/api/composer/requests';
import {uploadVideoAsset} from '@/api/uploadDriver';
import {writeBlob} from '@/platform/files/blobs';
import {userLeft} from '@/session/owner';
import {countUnsent, keepUnsent, takeUnsent} from '@/session/unsent';
import {anAnswer, aPost, aRefusal} from '@/testing/builders';
import {closeApp} from '@/testing/closeApp';
import {initializeStore} from '..';
import {logoutSuccess} from '../app/actions';
import {restore} from '../persistence';
import {createFakeUploadingPost, uploadPost} from './actions';
import {uploadStatusOf} from './status';
import {countWaiting, takeUpWaiting} from './waiting';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/navigation/modals');
jest.mock('@/navigation/push', () => ({NotificationServices: {localNotif: jest.fn()}}));
jest.mock('@/api/composer/requests');
jest.mock('@/api/uploadDriver');

const FORM = 'form';
const assetOf = (uri: string) => ({uri, width: 3, height: 2});
/**
 * Only `kept` gets a blob in `beforeEach`, so `dropped` plays a file that is gone by the next
 * start.
 */
const [kept, dropped] = ['memory:/kept', 'memory:/dropped'].map(assetOf) as [
  UploadMediaAsset,
  UploadMediaAsset,
];
const never = () => new Promise<never>(() => {});

let store: ReturnType<typeof initializeStore>;
const entries = () => store.getState().uploadingPosts.data;
const states = () => entries().map(({id}) => uploadStatusOf(id).uploadState);

/** The device closes the application, and she opens it again. */
async function startAgain(begin = () => {}) {
  store.dispatch(logoutSuccess());
  closeApp();
  store = initializeStore();
  await restore(store, store.getState());
  // Comes after restoring and before taking up, so that a test can put something under way which
  // the kept posts then meet.
  begin();
  takeUpWaiting(store);
}

type Sending = {assets?: UploadMediaAsset[]; kind?: string; desc?: string; isQuestion?: boolean};

/** A post of the editor goes back to its form when it is refused, a question whenever it fails. */
function handIn({assets = [], kind = 'photo', desc = 'Chào', isQuestion}: Sending = {}) {
  // Plays a form with its own callback, which keeps the words when it hears false. The other posts
  // have no callback and rely on `written`.
  const keep = (isSent: boolean) => isSent || keepUnsent(FORM, desc);
  const written = {form: FORM, content: desc};
  const options = isQuestion ? {form: FORM, written} : {written};
  store.dispatch(uploadPost({desc}, assets, kind, isQuestion ? keep : undefined, options));
}

beforeEach(() => {
  writeBlob(kept.uri, new Blob(['photo']));
  userLeft();
  store = initializeStore();
  // Resetting also drops queued answers, which clearing would leave. By default a post hangs
  // unanswered and the service doesn't have it.
  jest.mocked(sendPost).mockReset().mockImplementation(never);
  jest.mocked(findPost).mockReset().mockResolvedValue(undefined);
});

const lost = () => Promise.reject(new Error('Network Error'));

/** The same as a press on "Tải lên thất bại. Bấm để thử lại!". */
function tryAgain(index = 0) {
  const {id, postUpload, assets, assetType, written} = entries()[index] ?? fail('No such post');
  // The id puts the retry in the place of the failed entry. It has no callback, so the way back to
  // the form is `written` alone.
  store.dispatch(uploadPost(postUpload, assets, assetType, undefined, {written}, id));
}

it('offers what was on its way at one start, and gives the rest back to its form at the next', async () => {
  handIn({desc: 'một', assets: [kept]});
  handIn({desc: 'hai'});
  handIn({desc: 'ba'});
  store.dispatch(uploadPost({title: 'ảnh của con'}, [kept], 'photo'));
  await startAgain();
  await waitFor(() => expect(states()).toEqual(Array(4).fill('onFailure')));
  expect(entries()).toMatchObject([
    {postUpload: {title: 'ảnh của con'}, assets: [kept]},
    {postUpload: {desc: 'ba'}, assets: []},
    {postUpload: {desc: 'hai'}, assets: []},
    {postUpload: {desc: 'một'}, assets: [kept], written: {form: FORM}},
  ]);
  // The first retry is answered and every later send loses its line, so "ba" succeeds while "hai"
  // and "bốn" fail.
  jest.mocked(sendPost).mockResolvedValueOnce(anAnswer(aPost())).mockImplementation(lost);
  tryAgain(1);
  await waitFor(() => expect(states()[1]).toBe('onSuccess'));
  tryAgain(2);
  await waitFor(() => expect(states()[2]).toBe('onFailure'));
  handIn({desc: 'bốn'});

  await startAgain();
  await waitFor(() => expect(states()).toEqual(['onFailure']));
  expect(entries()).toMatchObject([{postUpload: {desc: 'bốn'}}]);
  // "một" was not retried and "hai" failed again; both have had their start in the feed and are
  // back in the form. "bốn" is at its first start and still offered. Sorting makes the order of
  // taking irrelevant.
  expect([takeUnsent(FORM), takeUnsent(FORM), countUnsent(FORM)].sort()).toEqual([0, 'hai', 'một']);
});

// The numbers are the posts expected in the feed and in the form. A failed question went to its
// form before the application closed, so its 1 also shows that the start doesn't give it back a
// second time.
it.each<[string, Sending, () => Promise<ReturnType<typeof anAnswer<never>>>, number, number]>([
  ['a post whose line broke in the feed', {}, lost, 1, 0],
  ['a refused post in its form', {}, async () => aRefusal(), 0, 1],
  ['a question that failed in its form', {isQuestion: true}, lost, 0, 1],
  ['a question on its way in the feed', {isQuestion: true}, never, 1, 0],
  ['a post without its film in its form', {assets: [dropped], kind: 'video'}, never, 0, 1],
  ['a post without one of its photos in its form', {assets: [kept, dropped]}, never, 0, 1],
  [
    'nothing of a question whose only photo is gone',
    {assets: [dropped], desc: '', isQuestion: true},
    never,
    0,
    0,
  ],
])('the next start has %s', async (_what, sending, answer, inFeed, inForm) => {
  jest.mocked(sendPost).mockImplementation(answer);
  jest.mocked(uploadVideoAsset).mockImplementation(never);
  handIn(sending);
  // Some rows settle and others hang for good, so a short pause stands in for waiting on a common
  // state.
  await new Promise(resolve => setTimeout(resolve, 20));
  await startAgain();
  await waitFor(() => expect(states()).toEqual(Array(inFeed).fill('onFailure')));
  expect([countWaiting(), countUnsent(FORM)]).toEqual([0, inForm]);
});

it.each<[string, Sending, null | undefined, string[], number]>([
  ['offers a post again while the service cannot tell', {}, null, ['onFailure'], 0],
  [
    'gives a question back that is only a photo',
    {assets: [kept], desc: '', isQuestion: true},
    undefined,
    [],
    1,
  ],
])('the second start %s', async (_what, sending, found, inFeed, inForm) => {
  handIn(sending);
  await startAgain();
  await waitFor(() => expect(states()).toEqual(['onFailure']));
  // The first start got undefined from `findPost`; from here the row decides. Null keeps the post
  // in the feed, undefined gives it back.
  jest.mocked(findPost).mockResolvedValue(found);
  await startAgain();
  await new Promise(resolve => setTimeout(resolve, 20));
  expect([states(), countUnsent(FORM)]).toEqual([inFeed, inForm]);
});

it('sends nothing again that the service has, whenever it can tell', async () => {
  handIn({desc: 'một'});
  handIn({desc: 'hai'});
  jest
    .mocked(findPost)
    .mockImplementation(async ({desc}) => (desc === 'một' ? aPost() : undefined));
  await startAgain();
  await waitFor(() => expect(states()).toEqual(['onFailure', 'onSuccess']));

  // `createdAt` is in seconds and the status in milliseconds, hence 8 here and 8000 below.
  const post = aPost({createdAt: 8});
  jest.mocked(findPost).mockResolvedValue(post);
  jest.mocked(sendPost).mockClear();
  store.dispatch(uploadPost({desc: 'hai'}, [], 'photo', undefined, {}, entries()[0]?.id));
  await waitFor(() => expect(states()).toEqual(['onSuccess', 'onSuccess']));
  expect(sendPost).not.toHaveBeenCalled();
  // The feed goes on showing it, unless its list was read since then.
  expect(uploadStatusOf(entries()[0]?.id ?? 0)).toMatchObject({post, at: 8000});
  await startAgain();
  expect(entries()).toEqual([]);
});

it('gives a question back to its form that is refused after a new start', async () => {
  handIn({isQuestion: true});
  await startAgain();
  await waitFor(() => expect(states()).toEqual(['onFailure']));
  jest.mocked(sendPost).mockResolvedValue(aRefusal());
  tryAgain();
  await waitFor(() => expect(entries()).toEqual([]));
  await startAgain();
  expect([entries(), takeUnsent(FORM)]).toEqual([[], 'Chào']);
});

it('sends no post of the version before without its photos', async () => {
  const written = {form: FORM, content: 'một'};
  const post = {postUpload: {desc: 'một'}, assets: [dropped], assetType: 'photo', written};
  // Post 7 has a photo that is gone, so it returns to its form; 8 names no photos and is offered
  // in the feed.
  keepUnsent('posts on their way', {id: 7, ...post});
  keepUnsent('posts on their way', {id: 8, ...post, assets: [], assetType: 'unknown'});
  await startAgain();
  await waitFor(() => expect(states()).toEqual(['onFailure']));
  expect([entries()[0]?.id, countUnsent(FORM)]).toEqual([8, 1]);
});

it('leaves a film alone that is uploaded again already', async () => {
  handIn({assets: [kept], kind: 'video'});
  await waitFor(() => expect(entries()).toHaveLength(1));
  const id = entries()[0]?.id ?? 0;
  // A background placeholder with the same id is there before the kept post is taken up. It must
  // stay in preparation rather than fail, and it gains the `written` that this action leaves out.
  await startAgain(() =>
    store.dispatch(createFakeUploadingPost(id, 'background', {desc: 'Chào'}, [kept], 'video')),
  );
  await new Promise(resolve => setTimeout(resolve, 20));
  expect(states()).toEqual(['onPrepare']);
  expect(entries()).toMatchObject([{uploadType: 'background', written: {form: FORM}}]);
});

it('does without what has another shape', () => {
  // In turn: no post, an id that is no number, a `desc` that is no text, and no object at all.
  // They are cleared away too, so none is left waiting.
  const strange = [{id: 7}, {id: 'x', postUpload: {}}, {id: 8, postUpload: {desc: {}}}, 'text'];
  for (const content of strange) keepUnsent('posts on their way', content);
  takeUpWaiting(store);
  expect([entries(), countWaiting()]).toEqual([[], 0]);
});
