/*
 * Tests what the status page dispatches and where it leads. The first group picks a fixed date and
 * checks that a child is created only if none with that birthday is in the store. The second
 * answers the landing page question by hand and checks that a page is pushed only while the screen
 * is still free to do so.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react';
import {USER_BEARING_STATUS} from '@/config/constants/users';
import {host, pushed} from '@/navigation/fakeHost';
import {createNewChild} from '@/store/family/actions';
import {getLinkLandingPage} from '@/store/onBoarding';
import {renderScreen} from '@/testing/renderScreen';
import {OnBoardingSelectStatus} from './OnBoardingSelectStatus';

// Jest lifts these mocks above the imports, so the fake host is required inside the factory.
jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/api/survey/requests', () => ({getInfoBearingStatus: async () => null}));
// Stands in for the picker: one click reports 22/01/2026.
jest.mock('@/components/elements/ItemPickDate', () => ({
  ItemPickDate: ({getDate}: {getDate: (date: string) => void}) => (
    <button type="button" aria-label="22/01/2026" onClick={() => getDate('22/01/2026')} />
  ),
}));

it.each([
  ['is saved', 23, createNewChild.request],
  ['that was saved before a restart leads on', 22, getLinkLandingPage.request],
])('a child %s', async (_case, day, expected) => {
  // The store keeps birthdays in seconds. Day 22 matches the picked date, day 23 doesn't.
  const birthdate = new Date(2026, 0, day).getTime() / 1000;
  const {dispatched} = renderScreen(
    <OnBoardingSelectStatus componentId="status" focus={USER_BEARING_STATUS.infancy} />,
    {state: {userAssistant: {children: [{id: 5, info: {birthdate}}]}}},
  );
  fireEvent.click(screen.getByRole('button', {name: '22/01/2026'}));
  fireEvent.click(screen.getByRole('button', {name: 'KHÁM PHÁ NGAY'}));
  // The whole list is compared, so a known child must not be sent a second time.
  await waitFor(() => expect(dispatched.map(({type}) => type)).toEqual([expected.type]));
});

it.each([
  ['leads on', true, 1],
  ['leaves her where an earlier one has led her', false, 0],
])('the answer about the next page %s', async (_case, isHere, pages) => {
  // Drops the previous case's calls, which would otherwise satisfy the waitFor below too early.
  host.push.mockClear();
  host.whenFree.mockClear().mockResolvedValueOnce(isHere);
  const {dispatched} = renderScreen(<OnBoardingSelectStatus componentId="status" />);
  fireEvent.click(screen.getByRole('button', {name: 'Chưa có ngày dự sinh'}));
  const [asked] = dispatched as ReturnType<typeof getLinkLandingPage.request>[];
  asked?.payload.callback({landingPageUrl: 'https://a.vn'});
  await waitFor(() => expect(host.whenFree).toHaveBeenCalledWith('status'));
  // Lets pending promises run on, so that a push that shouldn't happen would have shown up before
  // the count.
  await act(async () => {});
  expect(pushed()).toHaveLength(pages);
});
