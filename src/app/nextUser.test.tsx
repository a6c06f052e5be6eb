// Somebody sends something on a slow line, signs out, and hands the phone on.
import {act, fireEvent, screen} from '@testing-library/react';
import axios from 'axios';
import {submitChatMessage} from '@/api/chat/requests';
import {useSendComment} from '@/components/comments/cache/useSendComment';
import {useLikePost} from '@/components/PostCards/PostStatistic/useLikePost';
import {usePostComments} from '@/components/PostCards/usePostComments';
import {postProductReview} from '@/components/products/reviews/postProductReview';
import {host} from '@/navigation/fakeHost';
import {transfer} from '@/platform/http';
import {ProfileInfo} from '@/screens/Profile/ProfileInfo/ProfileInfo';
import {queryClient} from '@/session/queryCache';
import {Storage} from '@/session/Storage';
import {initializeStore} from '@/store';
import {login, logOut} from '@/store/app';
import {setPregnancyDueDate} from '@/store/family/actions';
import {setCompletePractice} from '@/store/practice/actions';
import {update} from '@/store/profiles/update';
import {aPost, deferred} from '@/testing/builders';
import {renderScreen, renderScreenHook} from '@/testing/renderScreen';
import {sleep} from '@/utils/timing';

/**
 * Jest lifts the mock calls above the imports and lets their factories refer only to outer
 * variables whose names begin with mock, so the prefix has to stay. The photo is read when
 * pickPhoto is called, by which time it is set.
 */
const mockPhoto = {uri: 'blob:a', width: 4, height: 3};
jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/platform/analytics');
jest.mock('@/platform/http', () => ({transfer: jest.fn()}));
jest.mock('@/platform/photoPicker', () => ({pickPhoto: async () => mockPhoto}));
jest.mock('@/api/pushToken', () => ({refreshFCMToken: jest.fn(async () => {})}));

/**
 * One request that is held open. The test decides later, through succeed or fail, how it ends.
 */
type Call = {method: string; token: string; succeed: () => void; fail: () => void};
const calls: Call[] = [];

/** Everything that an answer to one of the writes may hold. */
const ANSWER = {
  status: 1,
  isOk: 1,
  data: {id: 1, name: 'A', phone: '0900000001', image_name: 'a.jpg', image_src: 'https://a.vn/a'},
};

/**
 * Records the request and leaves it pending. Nothing here answers by itself, so reads stay open as
 * well as writes unless a test settles them.
 */
function receive(method = 'GET', token: unknown) {
  const reply = deferred<string>();
  const succeed = () => reply.resolve(JSON.stringify(ANSWER));
  calls.push({method: method.toUpperCase(), token: String(token), succeed, fail: reply.reject});
  return reply.promise;
}

/**
 * Real time passes inside act, so promise chains and the renders they cause can finish before the
 * test looks.
 */
const settle = (milliseconds = 20) => act(() => sleep(milliseconds));

function signIn(id: number, name: string) {
  const user = {id, name, onboardingSuccess: true};
  act(() => {
    Storage.CentralStore.dispatch(login.success({user, token: name, authType: 'phone_otp'}));
  });
  return settle();
}

/**
 * Waits for the sign-out before the second user signs in, so the two sessions don't overlap.
 */
async function handOver() {
  await act(() => Storage.CentralStore.dispatch(logOut()));
  await signIn(2, 'B');
}

/** What the next user would notice. */
const noticed = () => ({
  store: Storage.CentralStore.getState(),
  user: Storage.user,
  cache: queryClient.getQueriesData({}).filter(([, data]) => data !== undefined),
  shown: [host.showOverlay, host.showModal, host.push, host.pop, host.setRoot].map(
    ({mock}) => mock.calls.length,
  ),
  sent: calls.filter(({method}) => method !== 'GET').length,
});

// Both transports, transfer and axios, end in receive, so calls holds the requests of either in
// the order they were made.
beforeEach(async () => {
  jest.mocked(transfer).mockImplementation(async ({method, headers}) => ({
    status: 200,
    headers: {},
    text: await receive(method, headers?.Authorization),
  }));
  axios.defaults.adapter = async config => ({
    data: await receive(config.method, config.headers.Authorization),
    status: 200,
    statusText: '',
    headers: {},
    config,
  });
  // The array is emptied in place because receive keeps pushing to this same one. It happens
  // before the sign-in, so requests made by signing in the first user are part of calls.
  calls.length = 0;
  Storage.CentralStore = initializeStore();
  await signIn(1, 'A');
});

const post = aPost({id: 7});
const comment = {content: 'của A', image: mockPhoto};
/**
 * Read at each call and not once, because every test gets a new store.
 */
const surroundings = () => ({store: Storage.CentralStore, queryClient});
const drawn = <Result,>(useHook: () => Result) =>
  renderScreenHook(useHook, surroundings()).result.current;
const dispatch = (action: unknown) => Storage.CentralStore.dispatch(action as never);

/**
 * Each entry starts one write as the first user and doesn't wait for its end. The hooks are
 * rendered just to obtain their functions; the avatar goes through the screen, where a click leads
 * to the mocked picker.
 */
const writes: Record<string, () => unknown> = {
  'a like': () => drawn(() => useLikePost(post, '')).toggleLiked(),
  'a comment': () => drawn(() => usePostComments(post, '')).sendNewComment({content: 'của A'}),
  'a comment with a photo': () => drawn(() => usePostComments(post, '')).sendNewComment(comment),
  'a comment in a thread': () => drawn(() => useSendComment(post))(comment),
  'an avatar': () => {
    renderScreen(<ProfileInfo />, surroundings());
    fireEvent.click(screen.getByText('Thay ảnh đại diện'));
  },
  'an introduction': () => dispatch(update({about: 'của A'})),
  'a due date': () =>
    dispatch(setPregnancyDueDate.request({date: '01-02-2027', isDueDate: 1, isSave: 1})),
  'a photo in a chat': () => submitChatMessage({id: 5, newestId: 0}, {photo: mockPhoto}),
  'a completed practice': () => dispatch(setCompletePractice(7)),
  'a review with a photo': () =>
    postProductReview(Storage.CentralStore.dispatch, {
      productId: 3,
      star: 5,
      desc: '',
      images: [mockPhoto],
    }),
};

describe.each(Object.entries(writes))('%s', (_name, begin) => {
  // The placeholder takes the outcome and the s after it completes the verb, so the titles read
  // "succeeds late" and "fails late".
  it.each(['succeed', 'fail'] as const)('touches nobody else when it %ss late', async outcome => {
    begin();
    await settle();
    // A copy is needed, since calls may grow during the handover and only the first user's
    // requests are to be settled.
    const ofA = [...calls];
    // Guards against an empty pass: if the write sent nothing, the loop below would settle nothing
    // and the comparison would hold anyway.
    expect(ofA.length).toBeGreaterThan(0);
    await handOver();
    // Taken after the second user is in, so that the sign-out and sign-in themselves don't count
    // as differences.
    const before = noticed();
    for (const call of ofA) call[outcome]();
    await settle();
    expect(noticed()).toEqual(before);
  });
});

// Here the failure comes while the first user is still signed in, and the handover follows. If
// another write went out during the 1200 ms after that, sent would rise and the comparison would
// fail.
it('tries a like again only for the user who gave it', async () => {
  writes['a like']?.();
  await settle();
  calls[0]?.fail();
  await settle();
  await handOver();
  const before = noticed();
  await settle(1200);
  expect(noticed()).toEqual(before);
});
