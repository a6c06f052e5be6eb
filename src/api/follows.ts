// Whom and what the user follows: one answer for every place that shows it. A wish of hers shows at
// once; what the service has taken or said last comes next, and a record on its own only before that.
import {useSyncExternalStore} from 'react';
import {onUserLeft} from '@/session/owner';
import {createSignal} from '@/utils/cell';
import type {ApiResponse} from './config';
import type {Id, Sent} from './records';

type Kind = 'user' | 'topic';

/** Sends a wish, and tells once whether the service has taken it. */
type SendFollow = (isWanted: boolean, tell: (isTaken: boolean) => void) => void;
type Wish = {isWanted: boolean; send: () => void};

/** `since` is when the service was asked for it, or took it. */
let known = new Map<string, {isFollowed: boolean; since: number}>();
/** Those of one subject go out one after the other, so that the service ends with the last. */
const wishes = new Map<string, Wish[]>();
const changes = createSignal();

const keyOf = (kind: Kind, id: Id | null | undefined) => `${kind} ${id}`;

onUserLeft(() => {
  known = new Map();
  wishes.clear();
  changes.tell();
});

/** `said` is what the record at hand says. */
export function followOf(kind: Kind, id: Id | null | undefined, said: boolean) {
  const key = keyOf(kind, id);
  const ownKnown = known;
  const isFollowed = () => wishes.get(key)?.at(-1)?.isWanted ?? known.get(key)?.isFollowed ?? said;

  /** Follows, or stops it. */
  function toggle(send: SendFollow) {
    const isWanted = !isFollowed();
    const line = wishes.get(key) ?? [];
    function settle(isTaken: boolean) {
      // Somebody else may have signed in.
      if (wishes.get(key) !== line) return;
      if (isTaken) known.set(key, {isFollowed: isWanted, since: Date.now()});
      line.shift();
      if (line.length === 0) wishes.delete(key);
      changes.tell();
      line[0]?.send();
    }
    wishes.set(key, line);
    line.push({isWanted, send: () => send(isWanted, settle)});
    changes.tell();
    if (line.length === 1) line[0]?.send();
  }

  /** Takes what a profile showed when it closed. One that failed to load tells nothing. */
  function updateFollowUser(isNowFollowed?: boolean) {
    if (isNowFollowed === undefined || isNowFollowed === isFollowed()) return;
    // It may have closed because its user left: then nobody reads this any more.
    ownKnown.set(key, {isFollowed: isNowFollowed, since: Date.now()});
    changes.tell();
  }

  return {isFollowed, isBusy: () => wishes.has(key), toggle, updateFollowUser};
}

type Followable = Sent<{
  id?: Id;
  /** A user's record has one of these, */
  isFollow?: number;
  isFollowed?: number;
  /** and a topic's one of these. */
  isUserLiked?: number;
  isUserLike?: number;
}>;

/** Takes in what records say that were asked for at this time. What came later has precedence. */
export function hearFollows(
  kind: Kind,
  records: readonly (Followable | null | undefined)[],
  askedAt: number,
) {
  let hasNews = false;
  for (const record of records) {
    const said =
      record?.isFollow ?? record?.isFollowed ?? record?.isUserLiked ?? record?.isUserLike;
    const key = keyOf(kind, record?.id);
    if (!record?.id || said == null || askedAt < (known.get(key)?.since ?? 0)) continue;
    const isFollowed = said === 1;
    hasNews ||= known.get(key)?.isFollowed !== isFollowed;
    known.set(key, {isFollowed, since: askedAt});
  }
  if (hasNews) changes.tell();
}

/** Takes in what the answer to a request that begins now says of people or topics. */
export async function hearing<Answer extends ApiResponse<unknown>>(
  kind: Kind,
  asking: Promise<Answer>,
) {
  const askedAt = Date.now();
  const answer = await asking;
  hearFollows(kind, [answer?.data].flat() as Followable[], askedAt);
  return answer;
}

/** The same for a component, which is drawn again when the answer changes. */
export function useFollow(...subject: Parameters<typeof followOf>) {
  const follow = followOf(...subject);
  const isFollowed = useSyncExternalStore(changes.subscribe, follow.isFollowed);
  const isBusy = useSyncExternalStore(changes.subscribe, follow.isBusy);
  return {...follow, isFollowed, isBusy};
}
