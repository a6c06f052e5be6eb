import {waitFor} from '@testing-library/react';
import type {UploadMediaAsset} from '@/api/composer/records';
import {findPost, sendPost} from '@/api/composer/requests';
import {uploadVideoAsset} from '@/api/uploadDriver';
import {writeBlob} from '@/platform/files/blobs';
import {userLeft} from '@/session/owner';
import {countUnsent, keepUnsent} from '@/session/unsent';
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
  begin();
  takeUpWaiting(store);
}

type Sending = {assets?: UploadMediaAsset[]; kind?: string; desc?: string; isQuestion?: boolean};

/** A post of the editor goes back to its form when it is refused, a question whenever it fails. */
function handIn({assets = [], kind = 'photo', desc = 'Chào', isQuestion}: Sending = {}) {
  const keep = (isSent: boolean) => isSent || keepUnsent(FORM, desc);
  const options = isQuestion ? {form: FORM} : {written: {form: FORM, content: desc}};
  store.dispatch(uploadPost({desc}, assets, kind, isQuestion ? keep : undefined, options));
}

beforeEach(() => {
  writeBlob(kept.uri, new Blob(['photo']));
  userLeft();
  store = initializeStore();
  jest.mocked(sendPost).mockReset().mockImplementation(never);
  jest.mocked(findPost).mockReset().mockResolvedValue(undefined);
});

it('offers a post again that was on its way, with the photos that are left, until it is sent', async () => {
  handIn({desc: 'một', assets: [dropped, kept]});
  handIn({desc: 'hai'});
  for (const _start of [1, 2]) {
    await startAgain();
    await waitFor(() => expect(states()).toEqual(['onFailure', 'onFailure']));
    expect(entries()).toMatchObject([
      {postUpload: {desc: 'hai'}, assets: []},
      {postUpload: {desc: 'một'}, assets: [kept], written: {form: FORM}},
    ]);
  }
  const [{id, postUpload} = {id: 0, postUpload: {}}] = entries();
  jest.mocked(sendPost).mockResolvedValue(anAnswer(aPost()));
  store.dispatch(uploadPost(postUpload, [], 'photo', undefined, {}, id));
  await waitFor(() => expect(states()).toEqual(['onSuccess', 'onFailure']));
  await startAgain();
  expect(entries()).toMatchObject([{postUpload: {desc: 'một'}}]);
});

const lost = () => Promise.reject(new Error('Network Error'));

it.each<[string, Sending, () => Promise<ReturnType<typeof anAnswer<never>>>, number, number]>([
  ['a post whose line broke in the feed', {}, lost, 1, 0],
  ['a refused post in its form', {}, async () => aRefusal(), 0, 1],
  ['a question that failed in its form', {isQuestion: true}, lost, 0, 1],
  ['a question on its way in the feed', {isQuestion: true}, never, 1, 0],
  ['a post without its film in its form', {assets: [dropped], kind: 'video'}, never, 0, 1],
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
  await new Promise(resolve => setTimeout(resolve, 20));
  await startAgain();
  await waitFor(() => expect(states()).toEqual(Array(inFeed).fill('onFailure')));
  expect([countWaiting(), countUnsent(FORM)]).toEqual([0, inForm]);
});

it('sends nothing again that the service has, whenever it can tell', async () => {
  handIn({desc: 'một'});
  handIn({desc: 'hai'});
  jest
    .mocked(findPost)
    .mockImplementation(async ({desc}) => (desc === 'một' ? aPost() : undefined));
  await startAgain();
  await waitFor(() => expect(states()).toEqual(['onFailure', 'onSuccess']));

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

it('keeps the text of a question that is refused after a new start', async () => {
  handIn({isQuestion: true});
  await startAgain();
  await waitFor(() => expect(states()).toEqual(['onFailure']));
  jest.mocked(sendPost).mockClear().mockResolvedValue(aRefusal());
  store.dispatch(uploadPost({desc: 'Chào'}, [], 'photo', undefined, {}, entries()[0]?.id));
  await waitFor(() => expect(sendPost).toHaveBeenCalled());
  await waitFor(() => expect(states()).toEqual(['onFailure']));
  expect(countWaiting()).toBe(0);
});

it('leaves a film alone that is uploaded again already', async () => {
  handIn({assets: [kept], kind: 'video'});
  await waitFor(() => expect(entries()).toHaveLength(1));
  const id = entries()[0]?.id ?? 0;
  await startAgain(() =>
    store.dispatch(createFakeUploadingPost(id, 'background', {desc: 'Chào'}, [kept], 'video')),
  );
  await new Promise(resolve => setTimeout(resolve, 20));
  expect(states()).toEqual(['onPrepare']);
  expect(entries()).toMatchObject([{uploadType: 'background', written: {form: FORM}}]);
});

it('does without what has another shape', () => {
  const strange = [{id: 7}, {id: 'x', postUpload: {}}, {id: 8, postUpload: {desc: {}}}, 'text'];
  for (const content of strange) keepUnsent('posts on their way', content);
  takeUpWaiting(store);
  expect([entries(), countWaiting()]).toEqual([[], 0]);
});
