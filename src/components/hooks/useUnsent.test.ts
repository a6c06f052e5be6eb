import {act, renderHook} from '@testing-library/react';
import {useState} from 'react';
import {AppState, type AppStateStatus} from 'react-native';
import {raise} from '@/navigation/fakeHost';
import {userLeft} from '@/session/owner';
import {keepUnsent, seeUnsent} from '@/session/unsent';
import {closeApp} from '@/testing/closeApp';
import {renderScreenHook} from '@/testing/renderScreen';
import {useUnsent} from './useUnsent';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));

const FORM = 'comment 7';

/** A form with one text. */
function open({blank, componentId}: {blank?: string; componentId?: string} = {}) {
  const {result, unmount} = renderScreenHook(
    () => {
      const [text, write] = useState('');
      const isFree = text === '';
      const unsent = useUnsent({form: FORM, shape: '', isFree, blank, read: () => text, write});
      return {text, write, ...unsent};
    },
    {componentId},
  );
  return {
    shown: () => result.current.text,
    write: (text: string) => act(() => result.current.write(text)),
    forget: () => result.current.forget(),
    keep: () => result.current.keep(),
    cover: () => act(() => raise('disappeared', {componentId})),
    uncover: () => act(() => raise('appeared', {componentId})),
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

it('keeps a text once, though its form is covered by the sign-in and then left for the code', () => {
  const form = open({componentId: 'one'});
  form.write('half');
  form.keep();
  form.cover();
  form.keep();
  closeApp();
  const again = open();
  expect(again.shown()).toBe('half');
  again.write('');
  expect(again.shown()).toBe('');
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

describe('a form that keeps what was only begun', () => {
  it.each<[string, string, (form: Form) => void]>([
    ['comes back', 'half', () => {}],
    ['is gone once it was deleted', '', form => form.write('')],
    ['is gone once it was sent from a form that stays filled in', '', form => form.forget()],
    ['is gone after a logout', '', userLeft],
  ])('what she has written there %s', (_what, shown, end) => {
    const form = open({blank: ''});
    form.write('half');
    end(form);
    form.leave();
    expect(open({blank: ''}).shown()).toBe(shown);
  });

  it('gives it back at the next start too', () => {
    const listen = jest.spyOn(AppState, 'addEventListener');
    const form = open({blank: ''});
    form.write('h');
    form.write('half');
    const [, tell] = listen.mock.lastCall as unknown as [string, (state: AppStateStatus) => void];
    act(() => tell('background'));
    closeApp();
    expect(open({blank: ''}).shown()).toBe('half');
  });
});

describe('two forms of one name', () => {
  function openBoth() {
    const below = open({blank: '', componentId: 'below'});
    below.write('half');
    const front = open({blank: '', componentId: 'front'});
    below.cover();
    return {below, front};
  }

  it('hand what stands in them to the one in front', () => {
    const {below, front} = openBoth();
    expect(front.shown()).toBe('half');
    front.write('whole');
    below.uncover();
    front.leave();
    expect(below.shown()).toBe('whole');
  });

  it('give a text whose sending has failed to the one in front', () => {
    const {below, front} = openBoth();
    front.write('');
    act(() => keepUnsent(FORM, 'failed'));
    expect(front.shown()).toBe('failed');
    front.write('');
    below.uncover();
    expect(below.shown()).toBe('');
  });
});

it('leaves a covered form as it is when nobody has taken its text', () => {
  const form = open({blank: '', componentId: 'one'});
  form.write('half');
  form.cover();
  act(() => keepUnsent(FORM, 'failed'));
  form.uncover();
  expect(form.shown()).toBe('half');
  form.write('');
  expect(form.shown()).toBe('failed');
});
