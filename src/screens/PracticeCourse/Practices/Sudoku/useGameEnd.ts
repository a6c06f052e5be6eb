// The ways out of the sudoku practice. None of them waits for the service.
import {useRef} from 'react';
import {useDispatch} from 'react-redux';
import {practiceTraits} from '@/components/course/coursePractice/rules';
import {claimPoints, keepClaim, releaseClaim} from '@/components/loyalty/claimPoints';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {pushModal, type ScreenProps, showToast} from '@/navigation';
import {goBack} from '@/navigation/goBack';
import {isLogin, showLogin} from '@/navigation/guards';
import {Screens} from '@/navigation/Screens';
import {logEvent} from '@/platform/analytics';
import {host} from '@/platform/navigation';
import {setCompletePractice} from '@/store/practice/actions';
import {isRefusal} from '@/store/serviceCall';

export function useGameEnd({
  componentId,
  courseId,
  practiceId,
  courseStatus,
  isCompleted = false,
  isPremiumLocked = false,
  onSubmitCallback,
}: ScreenProps<typeof Screens.DailyPracticeGame>) {
  const dispatch = useDispatch();
  const earned = !isCompleted && practiceId !== undefined ? {practiceId} : undefined;
  // A locked practice can't be completed, so it is not offered either.
  const mayAsk = useRef(!isCompleted && !isPremiumLocked);
  // The controls still work while the screen slides away.
  const hasEnded = useRef(false);

  async function close() {
    if (hasEnded.current) return;
    hasEnded.current = true;
    await goBack(componentId);
  }

  function onRecorded(opener?: string) {
    onSubmitCallback?.();
    logEvent(FIREBASE_LOG_EVENT.practiceSubmit, {
      ...practiceTraits(practiceId, courseId, courseStatus),
      percent_complete: '100',
    });
    if (earned) claimPoints(earned, opener);
  }

  function onFailed(reason?: unknown) {
    if (earned) releaseClaim(earned, {isRefused: isRefusal(reason)});
    showToast({message: 'Đã xảy ra lỗi khi nộp bài! Vui lòng thử lại sau'});
  }

  async function complete() {
    if (hasEnded.current) return;
    if (!isLogin()) return showLogin();
    const opener = host.openerOf(componentId);
    const closing = close();
    const whenClosed = () => closing.then(() => onRecorded(opener));
    if (earned) keepClaim(earned);
    dispatch(setCompletePractice(practiceId, whenClosed, onFailed));
    await closing;
  }

  /** Asks whether the practice is done, once for each visit. It tells whether it has asked. */
  function askOnce() {
    if (!mayAsk.current) return false;
    mayAsk.current = false;
    pushModal(Screens.ModalConfirmCompletePractice, {onComplete: complete, onBack: close});
    return true;
  }

  return {complete, close, onPressBack: () => askOnce() || close()};
}
