import {act, render, screen, waitFor} from '@testing-library/react';
import {
  Keyboard,
  type KeyboardEvent,
  type KeyboardEventName,
  type KeyboardMetrics,
  Text,
  TextInput,
} from 'react-native';
import {host, NavigationHostView} from '..';

jest.mock('./useKeyboardRoom', () => jest.requireActual('./useKeyboardRoom.ts'));

const listeners = new Map<KeyboardEventName, Set<(event: KeyboardEvent) => void>>();

const keyboardAt = (screenY: number) => ({screenY}) as KeyboardMetrics;

/** The keyboard of a phone with a window of 800 points; a browser reports none. */
const tell = (name: KeyboardEventName, screenY: number) =>
  act(async () => {
    const event = {endCoordinates: keyboardAt(screenY)} as KeyboardEvent;
    for (const listener of listeners.get(name) ?? []) listener(event);
  });

const roomBelow = (text: string) =>
  screen.getByText(text).closest<HTMLElement>('[style*="padding-bottom: 3"]')?.style.paddingBottom;

beforeAll(() => {
  Keyboard.scheduleLayoutAnimation = () => {};
  jest.spyOn(Keyboard, 'addListener').mockImplementation((name, listener) => {
    const all = listeners.get(name) ?? new Set();
    listeners.set(name, all.add(listener));
    return {remove: () => all.delete(listener)} as never;
  });
  jest
    .spyOn(HTMLElement.prototype, 'getBoundingClientRect')
    .mockReturnValue({left: 0, top: 0, width: 400, height: 800} as DOMRect);
  host.registerScreen('page', () => ({title}: {title: string}) => <Text>{title}</Text>);
});

it('leaves the keyboard its room on the screen in front, and on no other', async () => {
  render(<NavigationHostView />);
  const page = (title: string) =>
    ({kind: 'screen', name: 'page', id: title, props: {title}}) as const;
  await act(() => host.setRoot({kind: 'stack', children: [page('video')]}));
  await act(() => host.showModal(page('comments')));

  await tell('keyboardDidShow', 490);
  await waitFor(() => expect(roomBelow('comments')).toBe('310px'));
  expect(roomBelow('video')).toBeUndefined();

  await tell('keyboardDidHide', 800);
  expect(roomBelow('comments')).toBeUndefined();

  // It stays up when the focus goes from one screen's field to that of the next.
  jest.spyOn(Keyboard, 'isVisible').mockReturnValue(true);
  Keyboard.metrics = () => keyboardAt(490);
  TextInput.State.currentlyFocusedInput = () => ({}) as never;
  await act(() => host.showModal(page('reply')));
  await waitFor(() => expect(roomBelow('reply')).toBe('310px'));
  expect(roomBelow('comments')).toBeUndefined();
});
