/*
 * Drives the upload workers through a store: each test dispatches `uploadPost`, lets the sagas run
 * against mocked network calls, and waits for the state of the placeholders. The entries come from
 * the store, their states from `uploadStatusOf`, and the forgotten texts of a form from the unsent
 * keeper, so one outcome is often checked in all three. Only the store is made anew for each test.
 * The ids and the forms remembered in the workers' module live on, so a form name used twice
 * relies on its earlier posts not having failed.
 */
import {waitFor} from '@testing-library/react';
import {sendPost} from '@/api/composer/requests';
import {uploadImagesAsset} from '@/api/uploadDriver';
import {showToast} from '@/navigation';
import {countUnsent, keepUnsent, takeUnsent} from '@/session/unsent';
import {anAnswer, aPost, aRefusal, deferred} from '@/testing/builders';
import {initializeStore} from '..';
import {logoutSuccess} from '../app/actions';
import {uploadPost} from './actions';
import {uploadStatusOf} from './status';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/navigation/modals');
jest.mock('@/navigation/push', () => ({NotificationServices: {localNotif: jest.fn()}}));
jest.mock('@/api/composer/requests');
jest.mock('@/api/uploadDriver');

const photo = {uri: 'file:///a.jpg', width: 3, height: 2};
const stored = {width: 3, height: 2, name: 'a.jpg', image: 'a.jpg', tags: []};
/**
 * In the order of sending, which differs from the order of dispatch when a post waits for its
 * photos.
 */
const sentTexts = () => jest.mocked(sendPost).mock.calls.map(([{desc}]) => desc);

let store: ReturnType<typeof initializeStore>;
/**
 * The newest comes first, so the lists expected below run against the order of dispatch.
 */
const entries = () => store.getState().uploadingPosts.data;
const states = () => entries().map(({id}) => uploadStatusOf(id).uploadState);

beforeEach(() => {
  // A reset also drops answers set for good, such as the lasting rejection in the test about
  // questions, which clearing the calls would leave in place.
  jest.mocked(sendPost).mockReset().mockResolvedValue(anAnswer(aPost()));
  store = initializeStore();
});

it('lets no post wait for another, whatever becomes of that', async () => {
  const photos = deferred<(typeof stored)[]>();
  jest.mocked(uploadImagesAsset).mockReturnValueOnce(photos.promise);
  const told = jest.fn();
  store.dispatch(
    uploadPost({desc: 'một'}, [photo], 'photo', () => {
      // Runs only after the photos are rejected below, as a callback is told the end of its post.
      // `tell` has to catch this, or `reportFailure` after it would not run and the state would
      // stay at onPrepare.
      throw new Error('The screen is gone');
    }),
  );
  store.dispatch(uploadPost({desc: 'hai'}, [], 'unknown', told));
  store.dispatch(uploadPost({desc: 'ba'}));
  await waitFor(() => expect(states()).toEqual(['onSuccess', 'onSuccess', 'onPrepare']));
  expect(entries().map(entry => entry.expectOutput.content)).toEqual(['ba', 'hai', 'một']);
  expect(sentTexts()).toEqual(['hai', 'ba']);
  expect(told.mock.calls).toEqual([[true, aPost()]]);

  photos.reject();
  await waitFor(() => expect(states()).toEqual(['onSuccess', 'onSuccess', 'onFailure']));
});

it('gives a refused post back to its form, also when it was sent again after a broken line', async () => {
  const form = 'bài viết';
  const written = {form, content: 'một'};
  const send = (id?: number) =>
    store.dispatch(uploadPost({desc: 'một'}, [], 'unknown', undefined, {written}, id));
  // First a broken line, which leaves no answer, then a refusal. Only the refusal gives the text
  // back: without an answer `fail` keeps the placeholder for another try.
  jest.mocked(sendPost).mockRejectedValueOnce(undefined).mockResolvedValueOnce(aRefusal(''));
  send();
  await waitFor(() => expect(states()).toEqual(['onFailure']));
  expect(entries()[0]?.written).toEqual(written);
  expect(countUnsent(form)).toBe(0);

  // The id makes this a retry, so the workers first look for a stored post and send again only if
  // none is found.
  send(entries()[0]?.id);
  await waitFor(() => expect(entries()).toEqual([]));
  expect(takeUnsent(form)).toBe('một');
  expect(showToast).toHaveBeenLastCalledWith({message: 'Không thể tải lên Vemalo'});
});

it('fails without any photo, and on a retry posts those that arrived and says so', async () => {
  // No photo of two is a failure, one of two is enough to post. The partial case sends the one
  // that arrived and shows a message.
  jest.mocked(uploadImagesAsset).mockResolvedValueOnce([]).mockResolvedValueOnce([stored]);
  const told = jest.fn();
  store.dispatch(uploadPost({desc: 'ảnh'}, [photo, photo], 'photo', told));
  await waitFor(() => expect(states()).toEqual(['onFailure']));
  expect(told.mock.calls).toEqual([[false, undefined]]);
  expect(sendPost).not.toHaveBeenCalled();

  const id = entries()[0]?.id;
  store.dispatch(uploadPost({desc: 'ảnh'}, [photo, photo], 'photo', undefined, {}, id));
  await waitFor(() => expect(states()).toEqual(['onSuccess']));
  expect(sendPost).toHaveBeenCalledWith({desc: 'ảnh', images: [stored]});
  expect(showToast).toHaveBeenCalledWith({message: 'Không thể tải ảnh lên'});
  // The entry holds the post as it was handed in, without `images`, which are added only to what
  // is sent.
  expect(entries()[0]?.postUpload).toEqual({desc: 'ảnh'});
});

it('creates a post once that is sent again while it is still on its way', async () => {
  const photos = deferred<(typeof stored)[]>();
  // Only the first upload waits. A second run of the retry would get its photo at once and add
  // another 'một' to the texts below.
  jest.mocked(uploadImagesAsset).mockReturnValueOnce(photos.promise).mockResolvedValue([stored]);
  const retry = uploadPost({desc: 'một'}, [photo], 'photo', undefined, {}, 7);
  store.dispatch(retry);
  store.dispatch(retry);
  store.dispatch(uploadPost({desc: 'hai'}));
  photos.resolve([stored]);
  await waitFor(() => expect(states()).toEqual(['onSuccess', 'onSuccess']));
  expect(sentTexts()).toEqual(['hai', 'một']);
});

it('says why a post was refused, and puts the next one of its form in its place', async () => {
  const ask = (desc: string, form: string) =>
    store.dispatch(uploadPost({desc}, [], 'unknown', undefined, {form}));
  jest.mocked(sendPost).mockResolvedValueOnce({...aRefusal(), msg: 'Bài viết quá dài'});
  ask('dài', 'câu hỏi');
  await waitFor(() => expect(showToast).toHaveBeenCalledWith({message: 'Bài viết quá dài'}));
  // The refused post had a form but neither callback nor `written`, so its placeholder stayed as
  // failed. This one takes over its id, which leaves one entry instead of two.
  ask('ngắn', 'câu hỏi');
  await waitFor(() => expect(states()).toEqual(['onSuccess']));
  // The earlier post has succeeded by now, so no failed placeholder of the form is left and this
  // one gets its own.
  ask('nữa', 'câu hỏi');
  await waitFor(() => expect(states()).toEqual(['onSuccess', 'onSuccess']));
  expect(entries().map(({postUpload}) => postUpload.desc)).toEqual(['nữa', 'ngắn']);
});

it('loses no question of a form when another one is sent again from the feed', async () => {
  const form = 'câu hỏi';
  function ask(content: string) {
    const keep = (isSent: boolean) => isSent || keepUnsent(form, {content});
    store.dispatch(uploadPost({desc: content}, [], 'unknown', keep, {form}));
  }
  jest.mocked(sendPost).mockRejectedValue(undefined);
  ask('một');
  ask('hai');
  await waitFor(() => expect(countUnsent(form)).toBe(2));
  // Sent without a form, as from the feed. `leaveForm` withdraws 'hai' from the form by its text
  // and forgets the link to it, so only 'một' is still kept there.
  store.dispatch(uploadPost({desc: 'hai'}, [], 'unknown', undefined, {}, entries()[0]?.id));
  await waitFor(() => expect(states()).toEqual(['onFailure', 'onFailure']));
  expect([takeUnsent(form), countUnsent(form)]).toEqual([{content: 'một'}, 0]);

  jest.mocked(sendPost).mockResolvedValue(anAnswer(aPost()));
  // 'một' takes the failed placeholder of its form and is no longer failed, so 'ba' gets a new
  // one. The failed 'hai' isn't replaced, since its id has left the form.
  ask('một');
  ask('ba');
  await waitFor(() => expect(states()).toEqual(['onSuccess', 'onFailure', 'onSuccess']));
  expect(entries().map(({postUpload}) => postUpload.desc)).toEqual(['ba', 'hai', 'một']);
});

it('posts nothing for a user who has signed out meanwhile', async () => {
  const photos = deferred<(typeof stored)[]>();
  jest.mocked(uploadImagesAsset).mockReturnValue(photos.promise);
  store.dispatch(uploadPost({desc: 'một'}, [photo], 'photo'));
  store.dispatch(uploadPost({desc: 'hai'}, [photo], 'photo'));
  await waitFor(() => expect(entries()).toHaveLength(2));
  store.dispatch(logoutSuccess());
  // Resolved only after the sign-out, so that a worker still running would go on to `sendPost` and
  // show up in the texts.
  photos.resolve([stored]);

  store.dispatch(uploadPost({desc: 'người sau'}));
  await waitFor(() => expect(states()).toEqual(['onSuccess']));
  expect(sentTexts()).toEqual(['người sau']);
});
