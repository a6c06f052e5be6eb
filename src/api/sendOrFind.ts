// Writes whose answer was lost on the way back.
import {forThisUser, onUserLeft} from '@/session/owner';
import {settleWithin} from '@/utils/settleWithin';
import {sleep} from '@/utils/timing';
import type {ApiResponse} from './config';
import {acceptedList, answered, Refusal} from './envelope';
import type {Id} from './records';

/** The service may still be at work when the line breaks, so it is asked several times. */
const PAUSES = [500, 1500, 2000];
const LONGEST_LOOK = 5000;
/** A read that goes out so long before a write reaches the service first, however late its answer is. */
const HEAD_START = 2000;

/**
 * Sends a write that must not be made twice. Without an answer it may have worked all the same: `find`
 * reads again what it would have changed, and resolves with what the answer would have been, or with
 * nothing. Only then does the write fail, as it did at first.
 *
 * A refusal fails at once. An error of a gateway is no answer: the service behind it may have done its
 * work too late for the gateway.
 */
export async function sendOrFind<Result>(
  send: () => Promise<Result>,
  find: () => Promise<Result | undefined>,
): Promise<Result> {
  const run = forThisUser();
  const sending = send().then(answered);
  const answer = await sending.catch(error => {
    if (error instanceof Refusal) throw error;
  });
  if (answer !== undefined) return answer as Result;
  for (const pause of PAUSES) {
    await run(() => sleep(pause));
    const found = await run(() => settleWithin(LONGEST_LOOK, find()));
    if (found !== undefined) return found;
  }
  return sending;
}

/** The same for a write that does no harm when it is made twice, and of which nothing can be read. */
export const sendOrRepeat = <Result>(send: () => Promise<Result>) => sendOrFind(send, send);

/**
 * The same where only a comparison with what there was before tells whether the write has worked. On a
 * slow line the answer about that may come after the write has gone out.
 */
export async function sendOrCompare<State, Result>(
  send: () => Promise<Result>,
  read: () => Promise<State>,
  compare: (before: State, after: State) => Result | undefined,
): Promise<Result> {
  let isUnreadable = false;
  const before = read().catch(() => {
    isUnreadable = true;
  });
  await forThisUser()(() => settleWithin(HEAD_START, before));
  if (isUnreadable) return send().then(answered);
  return sendOrFind(send, async () => {
    const known = await before;
    return known ? compare(known, await read()) : undefined;
  });
}

/**
 * The same for writes that add a record to this list. The new one has the highest id: an older one may
 * come into a page in the place of another that has left it. Such writes may be on their way side by
 * side, so `isIt` tells which record is meant, and each is taken once.
 */
export function sendOrFindNewIn<Item extends {id?: Id | null}>(
  fetchList: () => Promise<ApiResponse<Item[]>>,
) {
  type IsIt = (record: Item) => boolean;
  /** The records that have been taken, by the way in which they came. */
  const taken = new Map<number, 'answered' | 'found'>();
  onUserLeft(() => taken.clear());
  const readList = async () => acceptedList(await fetchList());
  const isFree = ({id}: Item) => !taken.has(Number(id));

  return {
    async sendOrFind(isIt: IsIt, send: () => Promise<ApiResponse<Item>>) {
      let own: ApiResponse<Item> | undefined;
      async function sendOwn() {
        const answer = await send();
        const id = Number(answer?.data?.id);
        // An equal write that got no answer was faster to find this record, so one of them is missing.
        const isLost = taken.get(id) === 'found';
        taken.set(id, 'answered');
        if (isLost) throw new Error('Its record was taken for another');
        own = answer;
        return answer;
      }
      const answer = await sendOrCompare(sendOwn, readList, (before, after) => {
        const isNew = ({id}: Item) => before.every(known => Number(id) > Number(known.id));
        const data = after.find(record => isFree(record) && isNew(record) && isIt(record));
        return data && {status: 1, data};
      });
      if (answer !== own) taken.set(Number(answer?.data?.id), 'found');
      return answer;
    },

    /** Looks once for what was sent earlier. Null says that the list could not be read. */
    async find(isIt: IsIt) {
      const records = await forThisUser()(() => settleWithin(LONGEST_LOOK, readList()));
      if (!records) return null;
      const found = records.find(record => isFree(record) && isIt(record));
      if (found) taken.set(Number(found.id), 'found');
      return found;
    },
  };
}
