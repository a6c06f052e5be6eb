import {act, fireEvent, render, screen} from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import {createRef} from 'react';
import {Colors} from '@/theme';
import {FloatLabelTextField, type FloatLabelTextFieldHandle} from './FloatLabelTextField';

const input = () => screen.getByRole<HTMLInputElement>('textbox');
const type = (text: string) => fireEvent.change(input(), {target: {value: text}});
const fail = () => {
  throw new Error('from the caller');
};

describe('the text that the field holds', () => {
  it.each([
    ['keeps what was typed when new inputs carry no value', {}, {maxLength: 9}, 'typed'],
    ['takes a value that differs', {value: 'old'}, {value: 'new'}, 'new'],
    ['takes an empty value', {value: 'old'}, {value: ''}, ''],
    [
      'goes back to a value that its caller insists on',
      {value: 'old'},
      {value: 'old', maxLength: 9},
      'old',
    ],
  ])('%s', (_, before, after, expected) => {
    const {rerender} = render(<FloatLabelTextField {...before} />);
    type('typed');
    expect(input().value).toBe('typed');
    rerender(<FloatLabelTextField {...after} />);
    expect(input().value).toBe(expected);
  });

  it('stands, whatever the caller makes of a change', () => {
    render(<FloatLabelTextField onChangeText={fail} onFocus={fail} onBlur={fail} />);
    fireEvent.focus(input());
    type('0912');
    fireEvent.blur(input());
    expect(input().value).toBe('0912');
  });
});

it('shows its error in place of its focus', () => {
  const {rerender} = render(<FloatLabelTextField placeholder="Tên" />);
  const border = () => getComputedStyle(input().parentElement as Element).borderTopColor;
  const inactive = border();
  fireEvent.focus(input());
  const active = border();
  rerender(<FloatLabelTextField placeholder="Tên" hasError="Thiếu tên" errorColor="#010203" />);
  expect(new Set([inactive, active, border()]).size).toBe(3);
  expect(border()).toContain('1,2,3');
  expect(screen.getByRole('alert').textContent).toContain('Thiếu tên');
});

it('gives every tap to onPress and keeps the keyboard away', async () => {
  const onPress = jest.fn();
  render(<FloatLabelTextField placeholder="Tỉnh" editable={false} onPress={onPress} />);
  await userEvent.click(screen.getByRole('button', {name: 'Tỉnh'}));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(document.activeElement).not.toBe(input());
});

it('is focused, asked and emptied through its reference', () => {
  const field = createRef<FloatLabelTextFieldHandle>();
  render(<FloatLabelTextField ref={field} activeColor={Colors.black} />);
  act(() => field.current?.focus());
  expect(field.current?.isFocused()).toBe(true);
  type('abc');
  act(() => field.current?.clear());
  expect(input().value).toBe('');
  act(() => field.current?.blur());
  expect(field.current?.isFocused()).toBe(false);
});
