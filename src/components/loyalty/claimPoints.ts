import {postLoyaltyComplete} from '@/api/loyalty/requests';
import type {Id} from '@/api/records';
import {pushModal} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {Storage} from '@/session/Storage';
import {getTotalPointLoyalty} from '@/store/loyalty/actions';

type Completed = {lessonId: Id; practiceId?: never} | {practiceId: Id; lessonId?: never};

/**
 * Reports a finished lesson or practice, takes over the new total and congratulates. It outlives
 * the screen that calls it, and shows nothing when the service grants nothing or is away.
 * Resolves to whether the service has answered.
 */
export async function claimPoints({lessonId, practiceId}: Completed) {
  const {accessToken} = Storage;
  const answer = await postLoyaltyComplete(lessonId, practiceId).catch(() => undefined);
  const {points, totalPoints} = answer?.data ?? {};
  if (typeof points !== 'number' || Storage.accessToken !== accessToken) return Boolean(answer);
  Storage.CentralStore.dispatch(getTotalPointLoyalty({getTotalPoint: totalPoints}));
  await pushModal(Screens.ModalSuccessLoyalty, {points}).catch(() => {});
  return true;
}
