import {act, render, screen, waitFor} from '@testing-library/react';
import {Keyboard} from 'react-native';
import {Navigation} from '@/navigation/Navigation';
import {Toast} from './Toast';

jest.mock('@/navigation/Navigation', () => ({
  Navigation: {dismissOverlay: jest.fn(async () => '')},
}));

const windowHeight = 800;
Object.defineProperty(document.documentElement, 'clientHeight', {value: windowHeight});

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('closes its own overlay after three seconds, and no other', () => {
  render(<Toast componentId="first" message="Đã lưu" />);
  render(<Toast componentId="second" message="Đã gửi" />).unmount();
  act(() => jest.advanceTimersByTime(2999));
  expect(Navigation.dismissOverlay).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(10_000));
  expect(jest.mocked(Navigation.dismissOverlay).mock.calls).toEqual([['first']]);
});

it.each([
  ['top', undefined, 120],
  ['center', undefined, windowHeight / 2],
  [undefined, undefined, windowHeight - 120],
  ['bottom', 40, windowHeight - 40],
] as const)('at %p %p its upper edge lies at %p', (position, positionValue, top) => {
  render(<Toast componentId="t" message="x" position={position} positionValue={positionValue} />);
  const place = screen.getByRole('status').parentElement as HTMLElement;
  expect(getComputedStyle(place).top).toBe(`${top}px`);
});

it('stands above the keyboard', () => {
  const listeners = new Map<string, (event: object) => void>();
  jest.spyOn(Keyboard, 'addListener').mockImplementation((event, listener) => {
    listeners.set(event, listener as (event: object) => void);
    return {remove: () => {}} as ReturnType<typeof Keyboard.addListener>;
  });
  render(<Toast componentId="t" message="x" />);
  const place = screen.getByRole('status').parentElement as HTMLElement;
  act(() => listeners.get('keyboardDidShow')?.({endCoordinates: {screenY: 500}}));
  expect(getComputedStyle(place).top).toBe('380px');
  act(() => listeners.get('keyboardDidHide')?.({}));
  expect(getComputedStyle(place).top).toBe(`${windowHeight - 120}px`);
});

it('gives way to the next one at its place, which would be unreadable over it', async () => {
  jest.useRealTimers();
  const opacityOf = (message: string) =>
    getComputedStyle(screen.getByText(message).parentElement as HTMLElement).opacity;
  render(<Toast componentId="elsewhere" message="Ở trên" position="top" />);
  render(<Toast componentId="older" message="Cũ" />);
  render(<Toast componentId="newer" message="Mới" />);
  await waitFor(() => expect(opacityOf('Cũ')).toBe('0'));
  expect([opacityOf('Mới'), opacityOf('Ở trên')]).toEqual(['0.8', '0.8']);
});
