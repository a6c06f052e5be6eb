import {act, renderHook} from '@testing-library/react';
import {useState} from 'react';
import {userLeft} from '@/session/owner';
import {keepUnsent, seeUnsent} from '@/session/unsent';
import {useUnsent} from './useUnsent';

const FORM = 'comment 7';

/** A form with one text. */
function open() {
  const {result, unmount} = renderHook(() => {
    const [text, write] = useState('');
    const unsent = useUnsent({form: FORM, shape: '', isFree: text === '', read: () => text, write});
    return {text, write, ...unsent};
  });
  return {
    shown: () => result.current.text,
    write: (text: string) => act(() => result.current.write(text)),
    forget: () => result.current.forget(),
    keep: () => result.current.keep(),
    leave: unmount,
  };
}

beforeEach(userLeft);

it('waits until the form is free, and gives each text back once', () => {
  const form = open();
  form.write('typed');
  act(() => keepUnsent(FORM, 'first'));
  act(() => keepUnsent(FORM, 'second'));
  act(() => keepUnsent('comment 8', 'elsewhere'));
  expect(form.shown()).toBe('typed');

  form.write('');
  expect(form.shown()).toBe('first');
  form.write('');
  expect(form.shown()).toBe('second');
  form.write('');
  form.leave();
  expect(open().shown()).toBe('');
});

it('gives a text back at once to a form that is free, and none to the next user', () => {
  const form = open();
  act(() => keepUnsent(FORM, 'failed'));
  expect(form.shown()).toBe('failed');
  userLeft();
  form.leave();
  expect(open().shown()).toBe('');
});

type Form = ReturnType<typeof open>;

it.each<[string, string | undefined, (form: Form) => void]>([
  ['what came back and was changed', 'changed', form => form.write('changed')],
  ['nothing that was sent', undefined, form => form.forget()],
  [
    'what could not be sent',
    'failed',
    form => {
      form.forget();
      form.keep();
    },
  ],
])('keeps for the next opening %s', (_what, kept, work) => {
  keepUnsent(FORM, 'failed');
  const form = open();
  work(form);
  form.leave();
  expect(seeUnsent(FORM)).toBe(kept);
});

it('keeps what turns out not to be sent once the form is closed', () => {
  const form = open();
  form.write('slow');
  form.leave();
  expect(seeUnsent(FORM)).toBeUndefined();
  form.keep();
  expect(seeUnsent(FORM)).toBe('slow');
});

it('loses nothing that comes back to a form as it closes', () => {
  const isFree = true;
  const form = renderHook(() =>
    useUnsent({form: FORM, shape: '', isFree, read: () => '', write() {}}),
  );
  act(() => keepUnsent(FORM, 'late'));
  form.unmount();
  expect(seeUnsent(FORM)).toBe('late');
});
