import {act} from '@testing-library/react';
import {raise} from '@/navigation/fakeHost';
import {userLeft} from '@/session/owner';
import {keepUnsent, seeUnsent} from '@/session/unsent';
import {closeApp} from '@/testing/closeApp';
import {renderScreenHook} from '@/testing/renderScreen';
import {useDraft} from './useDraft';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));

const FORM = 'comment 7';

/** A form with one text. */
function open({blank, componentId}: {blank?: string; componentId?: string} = {}) {
  const {result, unmount} = renderScreenHook(
    () => {
      const isFree = (text: string) => text === '';
      return useDraft({form: FORM, shape: '', blank: '', isFree, isBrief: blank === undefined});
    },
    {componentId},
  );
  return {
    shown: () => result.current.content,
    write: (text: string) => act(() => result.current.change(() => text)),
    forget: (sent = result.current.content) => act(() => result.current.forget(sent)),
    keep: () => act(() => result.current.keep()),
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

it('passes over what has nothing left, since the device has dropped its photo', () => {
  keepUnsent(FORM, '');
  keepUnsent(FORM, 'second');
  expect(open().shown()).toBe('second');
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

it('keeps what is on its way while the form is closed, until it has arrived', () => {
  const form = open();
  form.write('slow');
  form.keep();
  // An iPhone's correction, as the keyboard closes.
  form.write('slow.');
  form.leave();
  expect(seeUnsent(FORM)).toBe('slow.');
  form.forget('slow');
  expect(seeUnsent(FORM)).toBeUndefined();
});

it('keeps what is written in another opening while the earlier text is on its way', () => {
  const first = open();
  first.write('sent');
  first.keep();
  first.leave();
  const second = open();
  second.write('sent, and changed');
  first.forget('sent');
  expect(second.shown()).toBe('sent, and changed');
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
  const form = open();
  act(() => keepUnsent(FORM, 'late'));
  form.leave();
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
    const form = open({blank: ''});
    form.write('h');
    form.write('half');
    closeApp();
    expect(open({blank: ''}).shown()).toBe('half');
  });
});

it('ends what was only begun with the form that began it, and not with another one of its name', () => {
  const below = open();
  below.write('half');
  const front = open();
  expect(front.shown()).toBe('half');
  front.leave();
  expect(below.shown()).toBe('half');
  below.leave();
  below.write('a late photo');
  expect(open().shown()).toBe('');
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
