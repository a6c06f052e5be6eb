/*
 * Checks that whoever asks through `askWorker` gets her own answer, whichever way the worker
 * treats actions that arrive together. `start` builds a real store and runs one handler under
 * several worker keys; each call then hangs until the test answers it by its number. The tests
 * compare two logs: the calls that went out, in order, and what the askers heard. They cover
 * replaced, queued and ignored actions, logouts, closed screens, and runs that break or stay
 * silent.
 */
import {configureStore} from '@reduxjs/toolkit';
import createSagaMiddleware from 'redux-saga';
import {crashReporter} from '@/platform/crashReporter';
import {deferred} from '@/testing/builders';
import {logoutSuccess} from './app/actions';
import {askWorker, notesAsks, wantedUntil} from './askWorker';
import {root} from './root';
import type {Callbacks} from './serviceCall';
import {on} from './workers';

type Asked = {type: string; name: string} & Callbacks<string>;

/**
 * A timer fires after the pending promise callbacks, so the workers have reacted to an answer
 * before the test looks.
 */
const settle = () => new Promise(resolve => setTimeout(resolve));

/** Workers of each kind, whose calls are answered when the test says so. */
function start() {
  // `calls` and `answers` grow together, so call number n is answered by `answers[n]`.
  const calls: string[] = [];
  const answers: ReturnType<typeof deferred<string>>[] = [];
  const heard: string[] = [];
  function* handler({name, callbackSuccess}: Asked) {
    // Thrown before the call is noted, so a broken run takes no number.
    if (name === 'broken') throw new Error('a bad reply');
    const call = deferred<string>();
    calls.push(name);
    answers.push(call);
    const answer: string = yield call.promise;
    if (answer !== 'silence') callbackSuccess?.(answer);
  }
  const sagas = createSagaMiddleware();
  // `notesAsks` stands before the sagas, so an ask is tied to its action before a worker sees it.
  // The actions carry functions, which the serializable check would complain about.
  const store = configureStore({
    reducer: () => null,
    middleware: getDefault => getDefault({serializableCheck: false}).concat(notesAsks, sagas),
  });
  sagas.run(root, {
    watchGetUserProfileInfo: on('read', handler),
    watchGetCoursePracticeContent: on('leading read', handler),
    watchSetUpPregnancyDueDate: on('write', handler),
    watchUserSendComment: on('write of its own', handler),
    watchPinCourseRequest: on('leading write', handler),
  });
  return {
    calls,
    heard,
    /** The callbacks are wrapped, as many callers do. */
    ask(type: string, name: string) {
      // A promise that never settles leaves no trace in `heard`, which is how the logout test
      // recognises it.
      askWorker<string>(({callbackSuccess}) =>
        store.dispatch({type, name, callbackSuccess: (answer: string) => callbackSuccess(answer)}),
      ).then(
        answer => heard.push(`${name}: ${answer}`),
        () => heard.push(`${name} failed`),
      );
    },
    // Carries no callbacks and doesn't go through `askWorker`, so its run never shows up in
    // `heard`.
    send: (type: string, name: string) => store.dispatch({type, name}),
    logOut: () => store.dispatch(logoutSuccess()),
    // A number without a call is skipped, so the loops may count further than the calls go.
    answer(nth: number, answer = 'yes') {
      answers[nth]?.resolve(answer);
      return settle();
    },
  };
}

it.each([
  // A newer read goes first, and those that it has replaced are sent again, the newest first.
  ['read', ['a', 'b', 'c', 'b', 'a'], ['c', 'b', 'a']],
  ['leading read', ['a', 'c', 'b'], ['a', 'c', 'b']],
  ['write', ['a', 'b', 'c'], ['a', 'b', 'c']],
  ['leading write', ['a', 'b', 'c'], ['a', 'b', 'c']],
])('answers three who ask for a %s at once', async (type, calls, answered) => {
  // For a read, a and b are replaced at once, so answers 0 and 1 reach nobody. Answer 2 is for c,
  // then b goes out again as call 3 and a as call 4, which makes five rounds.
  const worker = start();
  for (const name of ['a', 'b', 'c']) worker.ask(type, name);
  for (let nth = 0; nth < 5; nth += 1) await worker.answer(nth);
  expect(worker.calls).toEqual(calls);
  expect(worker.heard).toEqual(answered.map(name => `${name}: yes`));
});

it.each([
  ['read', ['asked', 'plain', 'asked']],
  ['leading read', ['asked']],
  ['write', ['asked', 'plain']],
  ['leading write', ['asked']],
])('answers who asked for a %s although a plain action follows', async (type, calls) => {
  // The plain action replaces the read, which is sent again as a third call; it queues behind a
  // write, and is ignored by both leading kinds.
  const worker = start();
  worker.ask(type, 'asked');
  worker.send(type, 'plain');
  for (let nth = 0; nth < 3; nth += 1) await worker.answer(nth);
  expect(worker.calls).toEqual(calls);
  expect(worker.heard).toEqual(['asked: yes']);
});

it.each(['leading read', 'leading write', 'write'])(
  'keeps who asks for a %s waiting while a plain one is under way',
  async type => {
    const worker = start();
    worker.send(type, 'plain');
    worker.ask(type, 'asked');
    // Checked before any answer: the ask has been held back, and goes out as call 1 after call 0
    // has ended.
    expect(worker.calls).toEqual(['plain']);
    await worker.answer(0);
    await worker.answer(1);
    expect(worker.heard).toEqual(['asked: yes']);
  },
);

it.each(['read', 'leading read', 'write'])(
  'lets nobody of a %s wait, send or hear after a logout',
  async type => {
    const worker = start();
    for (const name of ['a', 'b']) worker.ask(type, name);
    // A copy, because `worker.calls` is the live array and would otherwise be compared with
    // itself.
    const before = [...worker.calls];
    worker.logOut();
    for (let nth = 0; nth < 3; nth += 1) await worker.answer(nth);
    expect([worker.calls, worker.heard]).toEqual([before, []]);
    worker.ask(type, 'next user');
    // Nothing was sent since the logout, so the next call has the number `before.length`: 2 for a
    // read, 1 for the others.
    await worker.answer(before.length);
    expect(worker.heard).toEqual(['next user: yes']);
  },
);

it.each([
  ['read', ['open', 'closed', 'open']],
  ['leading read', ['closed', 'open']],
])('lets a closed screen hold up no %s', async (type, calls) => {
  const worker = start();
  const screen = new AbortController();
  const ask = (name: string) =>
    name === 'closed'
      ? wantedUntil(screen.signal, () => worker.ask(type, name))
      : worker.ask(type, name);
  // The first two names of the expected calls are also the order of asking: the closing screen
  // comes second for a read, where it replaces the open one, and first for a leading read, where
  // it blocks it.
  for (const name of calls.slice(0, 2)) ask(name);
  screen.abort();
  await settle();
  expect(worker.calls).toEqual(calls);
  for (let nth = 0; nth < 3; nth += 1) await worker.answer(nth);
  expect(worker.heard).toEqual(['open: yes']);
});

it('finishes the write of a screen that has closed', async () => {
  const worker = start();
  const screen = new AbortController();
  wantedUntil(screen.signal, () => worker.ask('write', 'closed'));
  worker.ask('write', 'next');
  screen.abort();
  await settle();
  // The first write is still unanswered, so the second must keep waiting although the screen is
  // gone.
  expect(worker.calls).toEqual(['closed']);
});

it('lets a write go out beside another one that it has nothing to do with', async () => {
  const worker = start();
  worker.ask('write of its own', 'slow');
  worker.ask('write of its own', 'quick');
  expect(worker.calls).toEqual(['slow', 'quick']);
  // Answered in reverse, to show that neither waits for the other.
  for (const nth of [1, 0]) await worker.answer(nth);
  expect(worker.heard).toEqual(['quick: yes', 'slow: yes']);
});

it('fails when the run has broken or has said nothing', async () => {
  // Keeps the error that is thrown on purpose from being recorded.
  jest.spyOn(crashReporter, 'recordError').mockImplementation(() => {});
  const worker = start();
  worker.ask('write', 'broken');
  worker.ask('write', 'silent');
  // Number 0 is the silent run, since the broken one took none. It got its turn, so a broken write
  // doesn't block the queue.
  await worker.answer(0, 'silence');
  expect(worker.heard).toEqual(['broken failed', 'silent failed']);
});
