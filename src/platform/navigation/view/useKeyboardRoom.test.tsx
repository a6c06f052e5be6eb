import {act, render, screen, waitFor} from '@testing-library/react';
import {
  Keyboard,
  type KeyboardEvent,
  type KeyboardEventName,
  type KeyboardMetrics,
  ScrollView,
  Text,
  TextInput,
} from 'react-native';
import {host, NavigationHostView} from '..';

jest.mock('./useKeyboardRoom', () => jest.requireActual('./useKeyboardRoom.ts'));

const listeners = new Map<KeyboardEventName, Set<(event: KeyboardEvent) => void>>();

const keyboardAt = (screenY: number) => ({screenY}) as KeyboardMetrics;

/** The keyboard of a phone with a window of 800 points; a browser reports none. */
const tell = (name: KeyboardEventName, screenY: number, duration = 0) =>
  act(async () => {
    const event = {endCoordinates: keyboardAt(screenY), duration} as KeyboardEvent;
    for (const listener of listeners.get(name) ?? []) listener(event);
  });

const roomBelow = (text: string) =>
  screen.getByText(text).closest<HTMLElement>('[style*="padding-bottom: 3"]')?.style.paddingBottom;

beforeAll(() => {
  Keyboard.scheduleLayoutAnimation = () => {};
  TextInput.State.currentlyFocusedInput = () => null as never;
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

it('brings the field into view that an iPhone would leave behind its keyboard', async () => {
  host.registerScreen('form', () => () => (
    <ScrollView testID="form">
      <TextInput aria-label="review" />
    </ScrollView>
  ));
  const children = [{kind: 'screen', name: 'form', id: 'form'}] as const;
  await act(() => host.setRoot({kind: 'stack', children: [...children]}));
  render(<NavigationHostView />);
  const form = await screen.findByTestId('form');
  const field = screen.getByLabelText('review');
  TextInput.State.currentlyFocusedInput = () => field as never;

  // The form is as high as the screen. It becomes lower by and by, and scrolls no further than that.
  const [SCREEN, LOWER, DURATION, FIELD_ENDS] = [800, 490, 250, 790];
  const opened = Date.now();
  let scrolled = 0;
  Object.defineProperties(form, {scrollHeight: {value: SCREEN}, clientHeight: {value: LOWER}});
  form.getBoundingClientRect = () => ({top: 0, bottom: LOWER}) as DOMRect;
  field.getBoundingClientRect = () =>
    ({top: FIELD_ENDS - 99 - scrolled, bottom: FIELD_ENDS - scrolled}) as DOMRect;
  form.scrollTo = (({y}: {y: number}) => {
    const lowered = (SCREEN - LOWER) * Math.min(1, (Date.now() - opened) / DURATION);
    scrolled = Math.min(y, lowered);
  }) as never;

  // It tells so twice, the second time with the words that it suggests.
  await tell('keyboardDidShow', LOWER + 40, DURATION);
  await tell('keyboardDidShow', LOWER, DURATION);
  await waitFor(() => expect(scrolled).toBeGreaterThan(0));
  expect(FIELD_ENDS - scrolled).toBeLessThanOrEqual(LOWER);
});
