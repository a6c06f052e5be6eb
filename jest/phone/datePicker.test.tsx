import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {useState} from 'react';
import {AppState, type AppStateStatus} from 'react-native';
import {ItemPickDate} from '@/components/elements/ItemPickDate';
import {WINDOWS} from '@/screens/Family/dates';
import {dateDialog} from './standIns/datePicker';
import {letPass} from './support/clock';

function DueDate() {
  const [date, setDate] = useState('');
  return <ItemPickDate value={date} getDate={setDate} datesNow={WINDOWS.dueDate} />;
}

const settle = () => act(() => letPass(500));

async function open() {
  fireEvent.press(screen.getByRole('button'));
  await settle();
  expect(dateDialog.isOpen()).toBe(true);
}

const states = jest.spyOn(AppState, 'addEventListener');
function turnTo(state: AppStateStatus) {
  AppState.currentState = state;
  for (const [, listener] of states.mock.calls) listener(state);
}

beforeEach(() => jest.setSystemTime(new Date(2026, 11, 28, 23, 30)));

it.each<[string, [year: number, month: number, day: number]]>([
  ['14/06/2027', [2027, 6, 14]],
  ['28/12/2026', [2020, 1, 1]],
  ['04/10/2027', [2030, 1, 1]],
])('the field takes the day that the dialog shows: %s', async (shown, turned) => {
  const {rerender} = render(<DueDate />);
  await open();
  dateDialog.cancel();
  await settle();
  await open();
  dateDialog.turnTo(...turned);
  rerender(<DueDate />);
  await settle();
  dateDialog.confirm();
  await settle();
  expect(screen.getByText(shown)).toBeOnTheScreen();
});

it('closes the dialog with its screen', async () => {
  const {unmount} = render(<DueDate />);
  await open();
  unmount();
  await settle();
  expect(dateDialog.isOpen()).toBe(false);
});

it('opens again after its screen was left while the application was in the background', async () => {
  const {unmount} = render(<DueDate />);
  await open();
  turnTo('background');
  unmount();
  await settle();
  turnTo('active');
  await settle();
  expect(dateDialog.isOpen()).toBe(false);
  render(<DueDate />);
  await open();
});

it('opens the dialog once she is back when she has left right after her tap', async () => {
  render(<DueDate />);
  turnTo('background');
  fireEvent.press(screen.getByRole('button'));
  await settle();
  turnTo('active');
  await settle();
  expect(dateDialog.isOpen()).toBe(true);
});
