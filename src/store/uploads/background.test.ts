/*
 * Runs video uploads through a real store, from the dispatched post to the placeholder's status,
 * with the network, the upload driver, the remote switch and the notifications mocked.
 * `BackgroundUpload` is not mocked here: it calls the mocked `uploadVideoInParts` and
 * `sendOrFindPost` that its session hands it, and the post goes out through the mocked `transfer`.
 * One store serves all tests, so signing in before each and signing out after it opens and closes
 * the upload session.
 */
import {waitFor} from '@testing-library/react';
import {findPost, sendOrFindPost, sendPost} from '@/api/composer/requests';
import {getCDNUploadDomains, uploadVideoAsset, uploadVideoInParts} from '@/api/uploadDriver';
import {requestUploadVideoPostConfigs} from '@/config/remoteConfig';
import {NotificationServices} from '@/navigation/push';
import {transfer} from '@/platform/http';
import {countUnsent} from '@/session/unsent';
import {anAnswer, aPost, aRefusal, deferred} from '@/testing/builders';
import {initializeStore} from '..';
import {login, logoutSuccess} from '../app/actions';
import {uploadPost} from './actions';
import {superviseBackgroundUploads} from './background';
import {uploadStatusOf} from './status';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/platform/deviceInfo', () => ({
  ...jest.requireActual('@/platform/deviceInfo'),
  platformName: 'android',
}));
jest.mock('@/platform/http');
jest.mock('@/navigation/push', () => ({NotificationServices: {localNotif: jest.fn()}}));
jest.mock('@/config/remoteConfig');
jest.mock('@/api/composer/requests');
jest.mock('@/api/uploadDriver');

const store = initializeStore();
superviseBackgroundUploads(store);

const told = jest.fn();
const video = {uri: 'file:///bath.mp4', width: 16, height: 9};
const handIn = () => store.dispatch(uploadPost({desc: 'Con tập tắm'}, [video], 'video', told));
/**
 * New entries are put in front, so the first is the latest post handed in.
 */
const entry = () => store.getState().uploadingPosts.data[0];
const status = () => uploadStatusOf(entry()?.id ?? 0);
const postRequests = () =>
  jest.mocked(transfer).mock.calls.flatMap(([call]) => (/\/posts\b/.test(call.url) ? [call] : []));

const signIn = (token: string) =>
  store.dispatch(login.success({user: {id: 1}, token, authType: 'phone_otp'}));

function switchBackground(enableUploadVideo: boolean) {
  const settings = {enableUploadVideo, allowCompression: true};
  jest.mocked(requestUploadVideoPostConfigs).mockResolvedValue({android: settings, ios: settings});
}

beforeEach(() => {
  // Clearing forgets the calls but keeps the implementations, so the usual ones are set anew
  // below. `sendOrFindPost` merely sends here, without looking for the post.
  jest.clearAllMocks();
  switchBackground(true);
  jest.mocked(getCDNUploadDomains).mockResolvedValue({image: 'photos', video: 'parts'});
  const text = JSON.stringify(anAnswer(aPost()));
  jest.mocked(transfer).mockResolvedValue({status: 200, headers: {}, text});
  jest.mocked(sendOrFindPost).mockImplementation((_post, send) => send());
  signIn('secret');
});
// Signing out resets the token that `superviseBackgroundUploads` remembers. Otherwise the next
// sign-in with the same "secret" would look like no change and open no session.
afterEach(() => void store.dispatch(logoutSuccess()));

it('hands a video over, frees the line, and follows the work to its post', async () => {
  const parts = deferred<string>();
  jest.mocked(uploadVideoInParts).mockReturnValue(parts.promise);
  handIn();
  await waitFor(() => expect(uploadVideoInParts).toHaveBeenCalled());
  const {id = 0, uploadType} = entry() ?? {};
  const [file, route] = jest.mocked(uploadVideoInParts).mock.lastCall ?? [];
  expect([uploadType, file, route?.uploadAddress]).toEqual(['background', video.uri, 'parts']);
  // 100 is not passed on while uploading, so the status stays at 42 until the work succeeds.
  for (const progress of [42, 100]) route?.onProgress(progress);
  expect(status()).toMatchObject({uploadState: 'onProgress', progress: 42});

  // The parts are still pending: this post gets through only if the video doesn't hold up those
  // after it.
  jest.mocked(sendPost).mockResolvedValue(anAnswer(aPost()));
  store.dispatch(uploadPost({desc: 'Bài sau'}));
  await waitFor(() => expect(sendPost).toHaveBeenCalledWith({desc: 'Bài sau'}));

  parts.resolve('stored.mp4');
  await waitFor(() => expect(uploadStatusOf(id).post).toEqual(aPost()));
  // Matching a list also checks its length, so the post is created once, with the stored name
  // added to what was written.
  expect(postRequests()).toMatchObject([
    {
      headers: {Authorization: 'Bearer secret'},
      body: JSON.stringify({desc: 'Con tập tắm', videos: [{name: 'stored.mp4', tags: []}]}),
    },
  ]);
  expect(told).not.toHaveBeenCalled();
});

it('goes on when its writer signs in again meanwhile, with her new token', async () => {
  const parts = deferred<string>();
  jest.mocked(uploadVideoInParts).mockReturnValue(parts.promise);
  handIn();
  await waitFor(() => expect(uploadVideoInParts).toHaveBeenCalled());
  // The upload began under "secret", but the post must carry the token that is current when the
  // parts are done.
  signIn('newer');
  parts.resolve('stored.mp4');
  await waitFor(() => expect(status().post).toEqual(aPost()));
  expect(postRequests()).toMatchObject([{headers: {Authorization: 'Bearer newer'}}]);
});

// The last column holds the calls of the writer's callback. Without an address the work isn't
// taken and the callback hears false; once it is taken, a failure shows in the status and the
// notification only.
it.each([
  ['there is no address for it', undefined, [[false, undefined]]],
  ['its parts fail', {image: 'photos', video: 'parts'}, []],
])('tells the writer of a video when %s', async (_when, domains, calls) => {
  jest.mocked(getCDNUploadDomains).mockResolvedValue(domains);
  jest.mocked(uploadVideoInParts).mockResolvedValue(undefined);
  handIn();
  await waitFor(() => expect(status().uploadState).toBe('onFailure'));
  expect(jest.mocked(NotificationServices.localNotif).mock.calls).toMatchObject([
    [{title: 'Không thể tải lên Vemalo'}],
  ]);
  expect(told.mock.calls).toEqual(calls);
  expect(postRequests()).toEqual([]);
});

it.each([
  ['is lost', () => Promise.reject()],
  ['is that of a service that broke down', async () => ({status: 500, headers: {}, text: '{}'})],
])('finds the post of a video when the answer %s', async (_what, answer) => {
  jest.mocked(uploadVideoInParts).mockResolvedValue('stored.mp4');
  jest.mocked(transfer).mockImplementation(answer);
  // Plays a lookup that finds the post after a failed send, so a broken answer has to reject just
  // as a lost one does. The single request at the end shows that nothing was sent twice.
  jest
    .mocked(sendOrFindPost)
    .mockImplementation((_post, send) => send().catch(() => anAnswer(aPost())));
  handIn();
  await waitFor(() => expect(status().post).toEqual(aPost()));
  expect(postRequests()).toHaveLength(1);
});

it('offers no other try for a video post that the service has after all', async () => {
  jest.mocked(uploadVideoInParts).mockResolvedValue(undefined);
  // The failed work brings no response, so `onFailure` looks for the post before it reports a
  // failure.
  jest.mocked(findPost).mockResolvedValueOnce(aPost());
  handIn();
  await waitFor(() => expect(status().uploadState).toBe('onSuccess'));
});

it('gives a refused video post back to its form', async () => {
  jest.mocked(uploadVideoInParts).mockResolvedValue('stored.mp4');
  // The refusal lies in the body, under HTTP status 200.
  const text = JSON.stringify(aRefusal('Bài viết quá dài'));
  jest.mocked(transfer).mockResolvedValue({status: 200, headers: {}, text});
  const written = {form: 'bài viết', content: 'Con tập tắm'};
  store.dispatch(uploadPost({desc: 'Con tập tắm'}, [video], 'video', undefined, {written}));
  await waitFor(() => expect(countUnsent('bài viết')).toBe(1));
  expect(entry()).toBeUndefined();
});

it('uploads the video itself while the remote switch is off', async () => {
  switchBackground(false);
  jest.mocked(uploadVideoAsset).mockResolvedValue('stored.mp4');
  jest.mocked(sendPost).mockResolvedValue(anAnswer(aPost()));
  handIn();
  // Unlike in the background, the callback hears of the success here.
  await waitFor(() => expect(told).toHaveBeenCalledWith(true, aPost()));
  expect(entry()?.uploadType).toBe('foreground');
});
