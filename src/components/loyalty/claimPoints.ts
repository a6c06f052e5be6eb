import {postLoyaltyComplete} from '@/api/loyalty/requests';
import type {Id} from '@/api/records';
import {pushModal} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {host} from '@/platform/navigation';
import {Storage} from '@/session/Storage';
import {getTotalPointLoyalty} from '@/store/loyalty/actions';

type Completed = {lessonId: Id; practiceId?: never} | {practiceId: Id; lessonId?: never};

/**
 * Reports a finished lesson or practice, takes over the new total and congratulates. It outlives
 * the screen that calls it, and shows nothing when the service grants nothing or is away.
 * Resolves to whether the service has answered. `onOver` is called when nothing more will show.
 */
export async function claimPoints({lessonId, practiceId}: Completed, onOver?: () => void) {
  const answer = await postLoyaltyComplete(lessonId, practiceId).catch(() => undefined);
  const {points, totalPoints} = answer?.data ?? {};
  if (typeof points !== 'number') {
    onOver?.();
    return Boolean(answer);
  }
  Storage.CentralStore.dispatch(getTotalPointLoyalty({getTotalPoint: totalPoints}));
  function end() {
    stopListening();
    onOver?.();
  }
  const stopListening = host.onModalDismissed(({componentId}) => {
    if (componentId === Screens.ModalSuccessLoyalty) end();
  });
  await pushModal(Screens.ModalSuccessLoyalty, {points}).catch(end);
  return true;
}
