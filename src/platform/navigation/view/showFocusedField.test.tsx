import {act, render, screen} from '@testing-library/react';
import {ScrollView, TextInput, View} from 'react-native';
import {noteTouch, showFocusedField} from './showFocusedField';

// The browser's half of the library has no such function.
TextInput.State.currentlyFocusedInput = () => document.activeElement as never;

const CONTENT = 1200;
const [SCREEN, KEYBOARD_AT] = [800, 490];

type Field = {
  /** Where it stands in what its page scrolls. */
  top: number;
  height?: number;
  scrolled?: number;
  grown?: number;
  /** The room that the keyboard took before it grew. */
  before?: number;
  /** How far below its top she has touched it. */
  touched?: number;
  /** She has touched something else since. */
  isLeft?: boolean;
};

/** A phone's page, which the keyboard has made lower. It tells how far the field is in sight then. */
function write({
  top,
  height = 99,
  scrolled = 0,
  grown = SCREEN - KEYBOARD_AT,
  before = 0,
  touched,
  isLeft = false,
}: Field) {
  render(
    <ScrollView testID="page">
      <ScrollView horizontal>
        <View>
          <TextInput aria-label="field" />
        </View>
      </ScrollView>
    </ScrollView>,
  );
  const page = screen.getByTestId('page');
  const field = screen.getByLabelText('field');
  const sizes = {scrollHeight: CONTENT, clientHeight: KEYBOARD_AT, scrollTop: scrolled};
  for (const [name, value] of Object.entries(sizes))
    Object.defineProperty(page, name, {value, writable: true});
  const placed = (top: number, bottom: number) => () => ({top, bottom}) as DOMRect;
  page.getBoundingClientRect = placed(0, KEYBOARD_AT);
  field.getBoundingClientRect = placed(top - scrolled, top - scrolled + height);
  page.scrollTo = (({y}: {y: number}) => {
    page.scrollTop = Math.min(y, CONTENT - KEYBOARD_AT);
  }) as never;
  const touch = (target: Element, locationY: number) =>
    noteTouch({target, nativeEvent: {locationY}} as never);
  if (touched !== undefined) touch(field, touched);
  if (isLeft) touch(page, 0);
  act(() => field.focus());
  showFocusedField(before + grown, before);
  return {scrolled: page.scrollTop, bottom: top + height - page.scrollTop};
}

it.each([
  ['a covered field, with what follows it', {top: 600}, KEYBOARD_AT - 88],
  ['the last lines of a text that is longer than the room', {top: 150, height: 600}, KEYBOARD_AT],
  ['a field that she turns to while the keyboard is up', {top: 450, grown: 0}, KEYBOARD_AT - 88],
  ['all of a short field, wherever she touches it', {top: 600, touched: 5}, KEYBOARD_AT - 88],
  [
    'the line that she touches in a longer one',
    {top: 150, height: 600, touched: 500},
    KEYBOARD_AT - 88 + 100,
  ],
  [
    'the last lines for a button that she touches after the text',
    {top: 150, height: 600, touched: 100, isLeft: true},
    KEYBOARD_AT,
  ],
  [
    'the last lines once the keyboard grows again',
    {top: 150, height: 600, scrolled: 220, touched: 100, grown: 40, before: 270},
    KEYBOARD_AT,
  ],
])('brings %s above the keyboard', (_, field, bottom) => {
  expect(write(field).bottom).toBe(bottom);
});

it.each([
  ['whose field is in sight', {top: 500, scrolled: 300}],
  ['that she has scrolled away from its field', {top: 1000, scrolled: 100, grown: 40}],
  ['in the middle of a long text', {top: 100, height: 1000, scrolled: 200}],
  ['whose touched line is in sight', {top: 150, height: 600, touched: 100, scrolled: 0}],
])('leaves a form alone %s', (_, field) => {
  expect(write(field).scrolled).toBe(field.scrolled);
});

it('follows a tap once: when the keyboard comes back by itself, she may be writing elsewhere', () => {
  write({top: 150, height: 600, touched: 100});
  showFocusedField(SCREEN - KEYBOARD_AT);
  expect(screen.getByTestId('page').scrollTop).toBe(150 + 600 - KEYBOARD_AT);
});
