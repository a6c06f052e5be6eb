import {whileBusy} from '@/navigation/whileBusy';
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
  expect(steps).toEqual(['covered']);

  answer.reject(new Error('Broken'));
  await Promise.all([first, second]);
  expect(steps).toEqual(['covered', 'second sent', 'uncovered', 'first told']);
  expect(isQueueBusy()).toBe(false);
});
