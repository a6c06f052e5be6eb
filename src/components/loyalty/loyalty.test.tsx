import {act, screen, waitFor} from '@testing-library/react';
import * as requests from '@/api/loyalty/requests';
import {UNPAID_COMPLETIONS} from '@/config/constants/storedKeys';
import {raise} from '@/navigation/fakeHost';
import {showWhenFree} from '@/navigation/showWhenFree';
import {signedInAgain, signInEnded} from '@/session/endedSignIn';
import {FastStorage} from '@/session/FastStorage';
import {userLeft} from '@/session/owner';
import {Storage} from '@/session/Storage';
import {initializeStore} from '@/store';
import {getLoyaltyListUser, getTotalPointLoyalty} from '@/store/loyalty/actions';
import {anAnswer, aRefusal} from '@/testing/builders';
import {renderScreen} from '@/testing/renderScreen';
import {BannerLoyalty} from './BannerLoyalty';
import {claimPoints, claimUnpaidOnReturn, keepClaim, releaseClaim} from './claimPoints';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/navigation/showWhenFree');
jest.mock('@/api/loyalty/requests');

const service = jest.mocked(requests);
let store: ReturnType<typeof initializeStore>;

beforeEach(() => {
  jest.resetAllMocks();
  userLeft();
  store = initializeStore();
  Storage.CentralStore = store;
  store.dispatch(getTotalPointLoyalty({getTotalPoint: 1240}));
});

const shownPoints = () =>
  jest.mocked(showWhenFree).mock.calls.map(([place, , props]) => ({place, ...props}));
const total = () => store.getState().loyalty.totalPoints;

it.each([
  ['grants them', async () => anAnswer({points: 10, totalPoints: 1250}), 1250, 10],
  ['refuses', async () => aRefusal(), 1240, undefined],
  ['is away', () => Promise.reject(), 1240, undefined],
])('claims points from a service that %s', async (_case, answer, newTotal, points) => {
  service.postLoyaltyComplete.mockImplementation(answer);
  await claimPoints({practiceId: 7}, 'opener');
  expect(total()).toBe(newTotal);
  expect(shownPoints()).toEqual(points ? [{place: 'opener', points}] : []);
});

it('shows the newest total when a slow claim is answered after a quick one', async () => {
  let answerSlow = () => {};
  service.postLoyaltyComplete
    .mockReturnValueOnce(
      new Promise(resolve => {
        answerSlow = () => resolve(anAnswer({points: 10, totalPoints: 1250}));
      }),
    )
    .mockResolvedValueOnce(anAnswer({points: 10, totalPoints: 1260}));
  service.fetchInfoLoyalty.mockResolvedValue({totalPoints: 1260});
  const slow = claimPoints({practiceId: 6});
  await claimPoints({practiceId: 7});
  answerSlow();
  await slow;
  await waitFor(() => expect(service.fetchInfoLoyalty).toHaveBeenCalled());
  expect(total()).toBe(1260);
});

const claimed = () =>
  service.postLoyaltyComplete.mock.calls.map(([lessonId, practiceId]) => lessonId ?? practiceId);
const settle = () => new Promise(resolve => setTimeout(resolve));

describe('a claim without an answer', () => {
  beforeEach(async () => {
    service.postLoyaltyComplete.mockRejectedValueOnce(undefined);
    await claimPoints({lessonId: 5}, 'opener');
    service.postLoyaltyComplete.mockResolvedValue(anAnswer({points: 10, totalPoints: 1250}));
  });

  it.each([
    ['next claim', () => claimPoints({practiceId: 7}), [5, 7, 5]],
    ['next start', claimUnpaidOnReturn, [5, 5]],
  ])('goes out again with the %s, and only once', async (_moment, begin, expected) => {
    await begin();
    await settle();
    claimUnpaidOnReturn();
    await settle();
    expect(claimed()).toEqual(expected);
    expect(total()).toBe(1250);
  });

  it('had been granted, so the total is read', async () => {
    service.postLoyaltyComplete.mockResolvedValue(aRefusal());
    service.fetchInfoLoyalty.mockResolvedValue({totalPoints: 1250});
    claimUnpaidOnReturn();
    await settle();
    expect(total()).toBe(1250);
  });

  it('waits until she has signed in again', async () => {
    Storage.accessToken = 'ended';
    signInEnded('ended');
    await claimUnpaidOnReturn();
    await settle();
    expect(claimed()).toEqual([5]);
    Storage.accessToken = 'new';
    signedInAgain();
    await settle();
    expect(claimed()).toEqual([5, 5]);
    expect(total()).toBe(1250);
  });

  it('is gone with its user', async () => {
    userLeft();
    claimUnpaidOnReturn();
    await settle();
    expect(claimed()).toEqual([5]);
  });
});

it.each(['null', '"5"'])('keeps a claim where %s was stored', async stored => {
  FastStorage.set(UNPAID_COMPLETIONS, stored);
  keepClaim({practiceId: 7});
  releaseClaim({practiceId: 7}, {isRefused: false});
  service.postLoyaltyComplete.mockResolvedValue(anAnswer({points: 10, totalPoints: 1250}));
  claimUnpaidOnReturn();
  await settle();
  expect(claimed()).toEqual([7]);
});

describe('the claim of a completion that may not have been taken', () => {
  it.each([
    ['refuses', aRefusal()],
    ['grants nothing for', anAnswer({points: 0, totalPoints: 1240})],
  ])('ends when the service %s it', async (_case, answer) => {
    service.postLoyaltyComplete.mockResolvedValue(answer);
    service.fetchInfoLoyalty.mockResolvedValue({totalPoints: 1240});
    keepClaim({lessonId: 5});
    releaseClaim({lessonId: 5}, {isRefused: false});
    for (const _start of ['first', 'second']) {
      claimUnpaidOnReturn();
      await settle();
    }
    expect(claimed()).toEqual([5]);
  });

  it.each([
    ['a refused one earns nothing', [true], []],
    ['one without an answer is claimed, though the next one was refused', [false, true], [5]],
  ])('%s', async (_case, outcomes, expected) => {
    service.postLoyaltyComplete.mockResolvedValue(anAnswer({points: 10, totalPoints: 1250}));
    for (const isRefused of outcomes) {
      keepClaim({lessonId: 5});
      releaseClaim({lessonId: 5}, {isRefused});
    }
    claimUnpaidOnReturn();
    await settle();
    expect(claimed()).toEqual(expected);
  });

  it('is made when the same completion, sent again before it failed, is refused', async () => {
    service.postLoyaltyComplete.mockResolvedValue(anAnswer({points: 10, totalPoints: 1250}));
    keepClaim({lessonId: 5});
    keepClaim({lessonId: 5});
    for (const isRefused of [false, true]) releaseClaim({lessonId: 5}, {isRefused});
    claimUnpaidOnReturn();
    await settle();
    expect(claimed()).toEqual([5]);
  });

  it('waits for the completion, also when another one is over before', async () => {
    service.postLoyaltyComplete.mockResolvedValue(anAnswer({points: 10, totalPoints: 1250}));
    keepClaim({practiceId: 6});
    await claimPoints({practiceId: 7});
    await settle();
    expect(claimed()).toEqual([7]);
    releaseClaim({practiceId: 6}, {isRefused: false});
    await claimPoints({practiceId: 8});
    await settle();
    expect(claimed()).toEqual([7, 8, 6]);
  });
});

it.each([
  ['the new total', async () => ({banner: [], totalPoints: 12500}), '12.500'],
  ['the last total when the service is away', () => Promise.reject(), '1.240'],
])('shows %s on the menu', async (_case, answer, total) => {
  service.fetchInfoLoyalty.mockImplementation(answer);
  renderScreen(<BannerLoyalty location={2} />, {store});
  expect(await screen.findByText(total)).toBeTruthy();
});

it('reads the points once when its screen opens, and again when she comes back to it', async () => {
  service.fetchInfoLoyalty.mockResolvedValue({banner: [], totalPoints: 1250});
  renderScreen(<BannerLoyalty location={2} />, {store});
  for (const [event, reads] of [
    ['appeared', 1],
    ['disappeared', 1],
    ['appeared', 2],
  ] as const) {
    act(() => raise(event, {componentId: 'screen'}));
    expect(service.fetchInfoLoyalty).toHaveBeenCalledTimes(reads);
  }
  expect(await screen.findByText('1.250')).toBeTruthy();
});

it('asks for the winners after those that it has, and appends only the latest answer', async () => {
  service.fetchGiftRecipients.mockResolvedValue(anAnswer([{name: 'Lan'}, {name: 'Hoa'}]));
  const count = () => store.getState().loyaltyListUser.loyaltyListUser.length;
  store.dispatch(getLoyaltyListUser.request({isLoadMore: true}));
  store.dispatch(getLoyaltyListUser.request({isLoadMore: true}));
  await waitFor(() => expect(count()).toBe(2));
  store.dispatch(getLoyaltyListUser.request({isLoadMore: true}));
  expect(service.fetchGiftRecipients.mock.calls).toEqual([[0], [0], [2]]);
});
