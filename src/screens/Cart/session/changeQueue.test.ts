/*
 * Checks the order of queued changes, how long the busy box stays, and what becomes of the queue
 * when the user leaves.
 */
import {whileBusy} from '@/navigation/whileBusy';
import {userLeft} from '@/session/owner';
import {deferred} from '@/testing/builders';
import {sleep} from '@/utils/timing';
import {inTurn, isQueueBusy} from './changeQueue';

jest.mock('@/navigation/whileBusy');

it('runs changes one after another under one busy box, also past one that throws', async () => {
  const steps: string[] = [];
  jest.mocked(whileBusy).mockImplementation(async work => {
    steps.push('covered');
    await work();
    steps.push('uncovered');
  });
  const answer = deferred<void>();
  const first = inTurn(() => answer.promise).catch(() => steps.push('first told'));
  const second = inTurn(async () => steps.push('second sent'));
  await sleep(0);
  // The second job isn't sent while the first has no answer.
  expect(steps).toEqual(['covered']);

  answer.reject(new Error('Broken'));
  await Promise.all([first, second]);
  // The first caller hears of its error last, since inTurn settles only once the queue is drained
  // and the box is gone.
  expect(steps).toEqual(['covered', 'second sent', 'uncovered', 'first told']);
  expect(isQueueBusy()).toBe(false);
});

it('is free for the next user when one leaves in the middle of a change', async () => {
  const answer = deferred<void>();
  const later = jest.fn();
  inTurn(() => answer.promise);
  inTurn(later);
  await sleep(0);
  userLeft();
  // Would hang if the new job still queued behind the unanswered one.
  expect(await inTurn(async () => 'done')).toBe('done');
  answer.resolve();
  await sleep(0);
  // The late answer must neither start the old user's waiting job nor make the queue busy again.
  expect([later.mock.calls.length, isQueueBusy()]).toEqual([0, false]);
});
