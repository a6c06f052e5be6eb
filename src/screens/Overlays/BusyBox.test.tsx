/*
 * Opens the busy box over an empty screen in the rendered host view and moves fake time on, to
 * show when Back may close it and when it closes by itself. The setup lets one second pass, so the
 * box is already that old when a test starts.
 */
import {act, render, screen} from '@testing-library/react';
import {showLoading} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {host, NavigationHostView} from '@/platform/navigation';
import {BusyBox} from './BusyBox';

const isBusy = () => screen.queryByRole('progressbar') !== null;
/**
 * Escape plays the part of Back.
 */
const pressBack = () =>
  act(() => window.dispatchEvent(new KeyboardEvent('keydown', {key: 'Escape'})));
const pass = (seconds: number) => act(() => jest.advanceTimersByTimeAsync(seconds * 1000));

beforeEach(async () => {
  jest.useFakeTimers();
  host.registerScreen(Screens.BusyBox, () => BusyBox);
  host.registerScreen(Screens.Feed, () => () => null);
  render(<NavigationHostView />);
  await act(() => host.setRoot({kind: 'screen', name: Screens.Feed}));
  act(() => void showLoading());
  await pass(1);
});

it('stays when Back is pressed, but lets go of whoever has waited long', async () => {
  pressBack();
  await pass(1);
  expect(isBusy()).toBe(true);
  // Now 12 seconds old, past the 10 after which Back works.
  await pass(10);
  pressBack();
  await pass(1);
  expect(isBusy()).toBe(false);
});

it('goes by itself when it has been forgotten', async () => {
  // 61 seconds, still under the limit of 70; the next step makes it 73.
  await pass(60);
  expect(isBusy()).toBe(true);
  await pass(12);
  expect(isBusy()).toBe(false);
});
