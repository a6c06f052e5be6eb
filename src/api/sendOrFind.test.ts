/*
 * Checks what becomes of writes whose answer is lost: what the caller is told, and how often the
 * service is asked again. The first cases drive `sendOrFind` with scripted looks, the later ones
 * `sendOrFindNewIn` with a list that changes between its readings. Time is faked, so a write is
 * started, the clock moved, and only then the result awaited; awaiting it first would hang.
 * Failures are caught at the start, since they come while the clock is moving.
 */
import {userLeft} from '@/session/owner';
import {anAnswer} from '@/testing/builders';
import {sleep} from '@/utils/timing';
import {Refusal} from './envelope';
import {sendOrFind, sendOrFindNewIn} from './sendOrFind';

const broken = () => Promise.reject(new Error('Network Error'));
/**
 * A line that hangs: a look that gets this ends only by its time limit.
 */
const never = () => new Promise<never>(() => {});
const nothing = async () => undefined;
const page = async () => '<h1>Wi-Fi</h1>';
const found = async () => 'found';
const any = () => true;

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/** Each look takes the next of `looks`; the last one goes on. */
async function run(send: () => Promise<unknown>, looks: (() => Promise<unknown>)[]) {
  // The last look is never shifted out, so `[nothing]` answers all three looks.
  const find = jest.fn(() => (looks.length > 1 ? looks.shift() : looks[0])?.() as Promise<unknown>);
  const sent = jest.fn(send);
  const result = sendOrFind(sent, find).catch(error => error);
  // Longer than the slowest run: pauses of 500, 1500 and 2000 ms and three looks of 5000 ms make
  // 19,000.
  await jest.advanceTimersByTimeAsync(60_000);
  expect(sent).toHaveBeenCalledTimes(1);
  return [await result, find.mock.calls.length];
}

// The last two columns are the result and the number of looks. Null is an answer and needs no
// look, while undefined or a page of HTML leads to looking. When nothing is found, the error is
// that of the write.
it.each<[string, () => Promise<unknown>, (() => Promise<unknown>)[], unknown, number]>([
  ['an answer', async () => 7, [found], 7, 0],
  ['an answer without data', async () => null, [found], null, 0],
  ['a refusal', () => Promise.reject(new Refusal('Hết hàng')), [found], new Refusal('Hết hàng'), 0],
  ['a lost answer', broken, [found], 'found', 1],
  ['a gateway that answers with nothing', nothing, [found], 'found', 1],
  ['a page in place of an answer', page, [found], 'found', 1],
  ['a page, and nothing to be found', page, [nothing], new Error('There was no answer'), 3],
  ['a write that ends late', broken, [nothing, found], 'found', 2],
  ['a line that comes back', broken, [broken, never, found], 'found', 3],
  ['a write that never arrived', broken, [nothing], new Error('Network Error'), 3],
  ['a line that stays broken', broken, [broken], new Error('Network Error'), 3],
])('after %s', async (_name, send, looks, result, timesLooked) => {
  expect(await run(send, looks)).toEqual([result, timesLooked]);
});

it.each([
  ['first', 1000, 1],
  ['last', 15_000, 3],
])('tells nothing to a user who has left during the %s look', async (_which, time, looks) => {
  const find = jest.fn(never);
  const told = jest.fn();
  sendOrFind(broken, find).then(told, told);
  // Each look hangs for its full 5000 ms, so the looks begin at 500, 7000 and 14,000 ms. The times
  // 1000 and 15,000 thus fall into the first and the third.
  await jest.advanceTimersByTimeAsync(time);
  userLeft();
  await jest.advanceTimersByTimeAsync(60_000);
  expect(find).toHaveBeenCalledTimes(looks);
  expect(told).not.toHaveBeenCalled();
});

it.each<[string, {id: number}[] | undefined, {id: number}[], unknown]>([
  ['a new record', [{id: 2}, {id: 1}], [{id: 3}, {id: 2}], {status: 1, data: {id: 3}}],
  ['the first one', [], [{id: 1}], {status: 1, data: {id: 1}}],
  ['an older one that has moved up', [{id: 3}, {id: 2}], [{id: 2}, {id: 1}], 'failed'],
  ['a list that could not be read before', undefined, [{id: 1}], 'failed'],
])('compares the lists, and meets %s', async (_name, before, after, result) => {
  const lists = [before, after];
  const fetchList = async () => anAnswer((lists.length > 1 ? lists.shift() : after) ?? []);
  // Only the first reading breaks. With nothing to compare, the write goes out without any later
  // look, so its failure stands although the list would show a record.
  const readBefore = before ? fetchList : jest.fn(fetchList).mockImplementationOnce(broken);
  const sending = sendOrFindNewIn<{id: number}>(readBefore)
    .sendOrFind(any, broken)
    .catch(() => 'failed');
  await jest.advanceTimersByTimeAsync(20_000);
  expect(await sending).toEqual(result);
});

it('sends before a slow line has brought the list, and compares with it all the same', async () => {
  const lists = [[{id: 1}], [{id: 2}, {id: 1}]];
  async function fetchList() {
    // Taken when the reading starts, not when its answer comes, so the late first answer still
    // shows the list without record 2.
    const list = lists.shift() ?? [];
    await sleep(3000);
    return anAnswer(list);
  }
  const send = jest.fn(broken);
  const sending = sendOrFindNewIn<{id: number}>(fetchList).sendOrFind(any, send);
  // The head start of 2000 ms is over, but the list needs 3000. The first look begins at 2500,
  // waits for that list, reads the new one and ends at 6000, within its limit.
  await jest.advanceTimersByTimeAsync(2000);
  expect(send).toHaveBeenCalledTimes(1);
  await jest.advanceTimersByTimeAsync(20_000);
  expect(await sending).toEqual({status: 1, data: {id: 2}});
});

it('sends nothing for a user who has left while the list was read', async () => {
  const send = jest.fn(never);
  sendOrFindNewIn(never).sendOrFind(any, send);
  // The user leaves within the head start, after which the write would otherwise go out.
  userLeft();
  await jest.advanceTimersByTimeAsync(20_000);
  expect(send).not.toHaveBeenCalled();
});

describe('two equal writes on their way at once, the answer of the first being lost', () => {
  const second = anAnswer({id: 2});

  // A fast answer claims record 2 before the look at 500 ms, so the broken write finds nothing
  // free. With a slow one the look claims it first, and the answer at 10,000 ms counts as lost.
  // With both stored, the answer claims 2 and the look finds 3.
  it.each<[string, {id: number}[], number, unknown[]]>([
    ['one is stored, and its answer is fast', [{id: 2}], 0, ['failed', second]],
    ['one is stored, and its answer is slow', [{id: 2}], 10_000, [second, 'failed']],
    ['both are stored', [{id: 3}, {id: 2}], 0, [anAnswer({id: 3}), second]],
  ])('%s', async (_case, stored, delay, outcomes) => {
    let list: {id: number}[] = [{id: 1}];
    const records = sendOrFindNewIn<{id: number}>(async () => anAnswer([...list]));
    const outcomeOf = (send: () => Promise<typeof second>) =>
      records.sendOrFind(any, send).catch(() => 'failed');
    const sending = [
      outcomeOf(broken),
      outcomeOf(async () => {
        // Stored at once but answered after `delay`, so the other write can see the record before
        // this answer is in.
        list = [...stored, ...list];
        await sleep(delay);
        return second;
      }),
    ];
    await jest.advanceTimersByTimeAsync(40_000);
    expect(await Promise.all(sending)).toEqual(outcomes);
  });

  it('gives a record that both look for to one of them', async () => {
    let list = [{id: 1}];
    const records = sendOrFindNewIn<{id: number}>(async () => anAnswer([...list]));
    const sending = [1, 2].map(() => records.sendOrFind(any, broken).catch(() => 'failed'));
    await jest.advanceTimersByTimeAsync(0);
    // Both writes have read the list by now, so record 2 is new to each. The first look claims it,
    // and the other write finds nothing free.
    list = [{id: 2}, ...list];
    await jest.advanceTimersByTimeAsync(40_000);
    expect(await Promise.all(sending)).toEqual([second, 'failed']);
  });
});
