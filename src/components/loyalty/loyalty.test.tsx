import {screen, waitFor} from '@testing-library/react';
import * as requests from '@/api/loyalty/requests';
import {pushModal} from '@/navigation';
import {host} from '@/navigation/fakeHost';
import {Storage} from '@/session/Storage';
import {initializeStore} from '@/store';
import {getLoyaltyListUser, getTotalPointLoyalty} from '@/store/loyalty/actions';
import {anAnswer, aRefusal} from '@/testing/builders';
import {renderScreen} from '@/testing/renderScreen';
import {BannerLoyalty} from './BannerLoyalty';
import {claimPoints} from './claimPoints';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/navigation/modals', () => ({pushModal: jest.fn(async () => {})}));
jest.mock('@/api/loyalty/requests');

const service = jest.mocked(requests);
let store: ReturnType<typeof initializeStore>;

beforeEach(() => {
  jest.clearAllMocks();
  store = initializeStore();
  Storage.CentralStore = store;
  store.dispatch(getTotalPointLoyalty({getTotalPoint: 1240}));
});

it.each([
  ['grants them', async () => anAnswer({points: 10, totalPoints: 1250}), 1250, [{points: 10}]],
  ['refuses', async () => aRefusal(), 1240, []],
  ['is away', () => Promise.reject(), 1240, []],
])('claims points from a service that %s', async (_case, answer, total, modals) => {
  service.postLoyaltyComplete.mockImplementation(answer);
  await claimPoints({practiceId: 7});
  expect(store.getState().loyalty.totalPoints).toBe(total);
  expect(jest.mocked(pushModal).mock.calls.map(([, props]) => props)).toEqual(modals);
});

it('goes on, and stops listening, when the dialog with the points can not open', async () => {
  service.postLoyaltyComplete.mockResolvedValue(anAnswer({points: 10, totalPoints: 1250}));
  const stopListening = jest.fn();
  jest.spyOn(host, 'onModalDismissed').mockReturnValueOnce(stopListening);
  jest.mocked(pushModal).mockRejectedValueOnce(new Error('Covered'));
  const onOver = jest.fn();
  await claimPoints({lessonId: 7}, onOver);
  expect(stopListening).toHaveBeenCalledTimes(1);
  expect(onOver).toHaveBeenCalledTimes(1);
});

it.each([
  ['the new total', async () => ({banner: [], totalPoints: 12500}), '12.500'],
  ['the last total when the service is away', () => Promise.reject(), '1.240'],
])('shows %s on the menu', async (_case, answer, total) => {
  service.fetchInfoLoyalty.mockImplementation(answer);
  renderScreen(<BannerLoyalty location={2} />, {store});
  expect(await screen.findByText(total)).toBeTruthy();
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
