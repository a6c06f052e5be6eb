// The learning points for a finished lesson or practice. A claim that gets no answer is kept for the
// user and made again later; the service grants each only once.
import {fetchInfoLoyalty, postLoyaltyComplete} from '@/api/loyalty/requests';
import type {Id} from '@/api/records';
import {LOCATION_LOYALTY} from '@/config/constants/ads';
import {UNPAID_COMPLETIONS} from '@/config/constants/storedKeys';
import {Screens} from '@/navigation/Screens';
import {showWhenFree} from '@/navigation/showWhenFree';
import {onReturn} from '@/platform/returns';
import {hasSignInEnded, onSignedInAgain} from '@/session/endedSignIn';
import {FastStorage} from '@/session/FastStorage';
import {onUserLeft} from '@/session/owner';
import {Storage} from '@/session/Storage';
import {getTotalPointLoyalty} from '@/store/loyalty/actions';
import {isRecord} from '@/utils/validators';

type Completed = {lessonId: Id; practiceId?: never} | {practiceId: Id; lessonId?: never};

/** Whether the claim for a completion that is under way had been kept before. */
const underWay = new Map<string, boolean>();
onUserLeft(() => {
  underWay.clear();
  FastStorage.delete(UNPAID_COMPLETIONS);
});

function readUnpaid(): Record<string, Completed> {
  try {
    const saved = JSON.parse(FastStorage.getString(UNPAID_COMPLETIONS) ?? '{}');
    return isRecord(saved) ? (saved as Record<string, Completed>) : {};
  } catch {
    return {};
  }
}

function saveUnpaid(unpaid: Record<string, Completed>) {
  try {
    FastStorage.set(UNPAID_COMPLETIONS, JSON.stringify(unpaid));
  } catch {
    // The device is full. The claim goes out all the same.
  }
}

function forgetUnpaid(name: string) {
  const {[name]: _, ...others} = readUnpaid();
  saveUnpaid(others);
}

const takeTotal = (getTotalPoint?: number | null) =>
  Storage.CentralStore.dispatch(getTotalPointLoyalty({getTotalPoint}));
const shownTotal = () => Storage.CentralStore.getState().loyalty.totalPoints;

/** Resolves with whether the service has told the total. */
export async function readTotal(): Promise<boolean> {
  const info = await fetchInfoLoyalty(LOCATION_LOYALTY.Course).catch(() => undefined);
  if (info) takeTotal(info.totalPoints);
  return Boolean(info);
}

const nameOf = ({lessonId, practiceId}: Completed) =>
  lessonId ? `lesson ${lessonId}` : `practice ${practiceId}`;

/**
 * Keeps the claim for a completion that leaves now, and is followed by `claimPoints` or `releaseClaim`.
 * If the application ends before, its next start makes the claim.
 */
export function keepClaim(completed: Completed) {
  const name = nameOf(completed);
  const unpaid = readUnpaid();
  underWay.set(name, name in unpaid);
  saveUnpaid({...unpaid, [name]: completed});
  return name;
}

/**
 * After a completion that has failed. Without an answer the service may have taken it all the same: so
 * the claim is made later. A refusal ends it, unless an earlier completion had no answer.
 */
export function releaseClaim(completed: Completed, {isRefused}: {isRefused: boolean}) {
  const name = nameOf(completed);
  if (isRefused && underWay.get(name) === false) forgetUnpaid(name);
  underWay.delete(name);
}

/** Resolves with the points that the service grants now; with nothing when it doesn't answer. */
async function claim(completed: Completed) {
  const {lessonId, practiceId} = completed;
  const name = keepClaim(completed);
  const before = shownTotal();
  const answer = await postLoyaltyComplete(lessonId, practiceId).catch(() => undefined);
  underWay.delete(name);
  if (!answer) return undefined;
  forgetUnpaid(name);
  const {points, totalPoints} = answer.data ?? {};
  if (typeof points === 'number') {
    // Another total that has come meanwhile, as that of a quicker claim, may be newer than this one.
    if (shownTotal() === before) takeTotal(totalPoints);
    else readTotal();
  }
  return points ?? 0;
}

/** No dialog tells of these points: what they are for is long over. */
async function claimUnpaid() {
  if (hasSignInEnded()) return;
  for (const [name, completed] of Object.entries(readUnpaid())) {
    if (underWay.has(name)) continue;
    // Nothing is granted any more when it was the answer that got lost.
    if ((await claim(completed)) === 0) await readTotal();
  }
}

/** At the start, and whenever the application comes to the front or she has signed in again. */
export function claimUnpaidOnReturn() {
  claimUnpaid();
  onReturn(claimUnpaid);
  onSignedInAgain(claimUnpaid);
}

/**
 * Reports a finished lesson or practice, takes over the new total and congratulates at `place`, the
 * screen with this component id. It outlives the screen that calls it.
 */
export async function claimPoints(completed: Completed, place?: string) {
  const points = await claim(completed);
  if (points === undefined) return;
  if (points > 0) showWhenFree(place, Screens.ModalSuccessLoyalty, {points});
  claimUnpaid();
}
