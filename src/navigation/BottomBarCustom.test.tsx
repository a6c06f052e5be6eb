/*
 * Renders the bottom bar with the navigation host and the remote configuration replaced by fakes,
 * then checks what the tabs show and where a press leads. The bar asks for its overrides once, on
 * mounting, so a test sets them before it renders. Presses are judged by what reaches the fake
 * host: a pushed screen or a selected tab. Sign-in state lives in the shared `Storage`, which is
 * put back before each test.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react';
import {requestConfigBottomBarIcon} from '@/config/remoteConfig';
import {Storage} from '@/session/Storage';
import {renderScreen} from '@/testing/renderScreen';
import {BottomBarCustom} from './BottomBarCustom';
import {host, pushed, selectedTabs} from './fakeHost';

jest.mock('@/platform/navigation', () => require('./fakeHost'));
jest.mock('@/config/remoteConfig', () => ({requestConfigBottomBarIcon: jest.fn()}));

const override = jest.mocked(requestConfigBottomBarIcon);
const titles = () => screen.getAllByRole('tab').map(tab => tab.textContent);
const hasIcon = () => screen.getAllByRole('tab').map(tab => Boolean(tab.querySelector('svg')));

beforeEach(() => {
  // Forgets the recorded calls but not the implementations, so the next line has to replace the
  // overrides that an earlier test left behind.
  jest.clearAllMocks();
  override.mockResolvedValue([]);
  Object.assign(Storage, {isLogin: false, user: {}, currentScreenStackId: 'StackFeed'});
});

it('lays the remote entries over the tabs with the same index', async () => {
  override.mockResolvedValue([
    {index: 4, title: 'Cá nhân', icon: ''},
    {index: 2, title: 'Lớp học', icon: 'https://own.vn/hat.png'},
  ]);
  renderScreen(<BottomBarCustom activeTabIndex={2} />);
  await waitFor(() =>
    expect(titles()).toEqual(['Trang chủ', 'Mua sắm', 'Lớp học', 'Thông báo', 'Cá nhân']),
  );
  // Only index 2 has an image address and so loses its drawn icon. The empty text for index 4
  // counts as no image, and that tab keeps its own.
  expect(hasIcon()).toEqual([true, true, false, true, true]);
  expect(screen.getByRole('tab', {selected: true}).textContent).toBe('Lớp học');
});

it('asks a signed-out user to sign in for the notifications, and switches every other tab', async () => {
  const onPressTab = jest.fn();
  renderScreen(<BottomBarCustom activeTabIndex={0} onPressTab={onPressTab} />);
  // Lets the promise of the overrides settle inside `act`, so the state update it causes is done
  // before the first press.
  await act(async () => {});
  fireEvent.click(screen.getByRole('tab', {name: 'Thông báo'}));
  expect(pushed()).toMatchObject([{stackId: 'StackFeed', name: 'login', hasTopBar: false}]);
  expect(selectedTabs()).toEqual([]);
  // The callback hears of the press even though the tab was not switched.
  expect(onPressTab).toHaveBeenCalledWith(expect.objectContaining({index: 3}));

  fireEvent.click(screen.getByRole('tab', {name: 'Cá nhân'}));
  expect(selectedTabs()).toEqual([4]);
  // The one push is still the sign-in screen from before: the profile tab is open to a signed-out
  // user.
  expect(host.push).toHaveBeenCalledTimes(1);

  Object.assign(Storage, {isLogin: true, user: {id: 1}});
  fireEvent.click(screen.getByRole('tab', {name: 'Thông báo'}));
  // `isGuest` is asked at each press, so the same rendered bar now switches to index 3, after the
  // 4 selected earlier.
  expect(selectedTabs()).toEqual([4, 3]);
});
