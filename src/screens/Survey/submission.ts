// How a trial exercise is handed in, whatever its type.
import type {Id} from '@/api/records';
import type {DataAnswer} from '@/api/survey/records';
import {postSurvey} from '@/api/survey/requests';
import {EVENT} from '@/config/constants/events';
import {whileBusy} from '@/navigation';
import {isLogin, showLogin} from '@/navigation/guards';
import {popScreen} from '@/navigation/popScreen';
import {showAlert} from '@/platform/alert';
import {logEvent} from '@/platform/analytics';
import {Services} from '@/session/services';

type Assignment = {id?: Id; type?: number | null};

export function logAssignment(
  event: 'assignment_view' | 'assignment_submit',
  {id, type}: Assignment,
) {
  logEvent(event, {...(id && {id: String(id)}), ...(type && {type: String(type)})});
}

/**
 * Posts under the busy box, which is gone when this resolves. A recorded exercise is announced to the
 * timeline. The post waits for `earlier`, so that no older answer arrives after it.
 */
export function submitExercise(
  {id = 0, type}: Assignment,
  dataAnswer: DataAnswer,
  earlier?: Promise<unknown>,
) {
  return whileBusy(async () => {
    try {
      await earlier;
      const reply = await postSurvey(id, dataAnswer);
      if (reply?.status !== 1) return 'refused';
    } catch {
      return 'unanswered';
    }
    Services.EventEmitter.emit(EVENT.completeTrialExercise, id, type);
    return 'recorded';
  });
}

export const showNotRecorded = () =>
  showAlert({message: 'Đã xảy ra lỗi khi gửi kết quả bài học, vui lòng thử lại sau!'});

/** Closes a screen, unless the user has left it meanwhile. */
export async function leave(componentId?: string) {
  if (componentId) await popScreen(componentId);
}

/**
 * Closes the page when its answers are recorded, and resolves with true. Otherwise all that was entered
 * stays, and a guest is led to the sign-in.
 */
export async function submitAndLeave(
  componentId: string,
  ...submission: Parameters<typeof submitExercise>
) {
  if (!isLogin()) {
    showLogin();
    return false;
  }
  logAssignment('assignment_submit', submission[0]);
  const isRecorded = (await submitExercise(...submission)) === 'recorded';
  if (isRecorded) await leave(componentId);
  else showNotRecorded();
  return isRecorded;
}
