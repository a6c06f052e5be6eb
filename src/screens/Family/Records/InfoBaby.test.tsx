import {act, screen} from '@testing-library/react';
import {GET_LIST_CHILD} from '@/store/family/actions';
import {renderScreen} from '@/testing/renderScreen';
import {InfoBaby} from './InfoBaby';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/api/family/requests', () => ({
  // The answer of the second day is still on its way.
  fetchPregnancy: jest
    .fn(() => new Promise(() => {}))
    .mockResolvedValueOnce({status: 1, data: {dueDate: '08-07-2027', week: 3}}),
}));

it('tells the week of today, and asks anew each day how old the children are', async () => {
  jest.useFakeTimers({now: new Date('2026-12-26T22:30')});
  const {dispatched, unmount} = renderScreen(<InfoBaby />, {
    state: {userAssistant: {children: [], pregnant: {dueDate: '08-07-2027', week: 3}}},
  });
  const reads = () => dispatched.filter(({type}) => type === GET_LIST_CHILD).length;
  expect(screen.queryByText('Thai 12 tuần tuổi')).not.toBeNull();
  await act(async () => {});
  expect(reads()).toBe(1);

  jest.setSystemTime(new Date('2027-02-20T07:30'));
  await act(async () => document.dispatchEvent(new Event('visibilitychange')));
  expect(screen.queryByText('Thai 20 tuần tuổi')).not.toBeNull();
  expect(reads()).toBe(2);
  unmount();
  jest.useRealTimers();
});
