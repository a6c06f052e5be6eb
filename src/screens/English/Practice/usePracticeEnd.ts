// The ways out of an English practice. None waits for the service: its answer reaches the
// analytics, the opener or a toast after the screen has closed.
import {useRef} from 'react';
import {useDispatch} from 'react-redux';
import {logUserInfo} from '@/analytics/events';
import {toldReason} from '@/api/envelope';
import type {PracticeVerdict} from '@/api/practice/records';
import {practiceTraits} from '@/components/course/coursePractice/rules';
import {whenScored} from '@/components/course/speech/whenScored';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {goBack} from '@/navigation/goBack';
import {isLogin, showLogin} from '@/navigation/guards';
import {pushModal, showToast} from '@/navigation/modals';
import type {EnglishPracticeScreenParams} from '@/navigation/params/english';
import {Screens} from '@/navigation/Screens';
import {showWhenFree} from '@/navigation/showWhenFree';
import {host} from '@/platform/navigation';
import {setCompletePractice} from '@/store/practice/actions';
import {forgetProgress} from './progress';

export type PracticeProps = EnglishPracticeScreenParams & {componentId: string};

const onSubmitError = (reason: unknown) =>
  showToast({message: toldReason(reason, 'Đã xảy ra lỗi khi nộp bài! Vui lòng thử lại sau')});

/**
 * `getMark` is asked at the moment of handing in. Who goes through a practice again, or only looks at
 * it, keeps the better mark that she has.
 */
export function usePracticeEnd(props: PracticeProps, getMark: () => number) {
  const {componentId, practiceId, courseId, courseStatus, mark: best = 0} = props;
  const dispatch = useDispatch();
  const currentMark = useLatestCallback(getMark);
  // The controls still work while the screen slides away.
  const hasEnded = useRef(false);

  async function close() {
    if (hasEnded.current) return;
    hasEnded.current = true;
    await goBack(componentId);
  }

  function onSubmitSuccess({passed}: PracticeVerdict, mark: number) {
    forgetProgress(practiceId);
    logUserInfo(FIREBASE_LOG_EVENT.practiceSubmit, {
      ...practiceTraits(practiceId, courseId, courseStatus),
      percent_complete: String(mark),
    });
    props.onSubmitCallback?.(mark, passed);
  }

  async function submit({congratulates = false} = {}) {
    if (hasEnded.current) return;
    if (!isLogin()) return showLogin();
    const opener = host.openerOf(componentId);
    const closing = close();
    const mark = currentMark();
    const whenClosed = (verdict: PracticeVerdict, counted: number) =>
      closing.then(() => {
        if (congratulates) showWhenFree(opener, Screens.ModalEnglishCompleted, {mark});
        // The opener may go on with an offer of its own.
        onSubmitSuccess(verdict, counted);
      });
    dispatch(setCompletePractice(practiceId, whenClosed, onSubmitError, Math.max(mark, best)));
    await closing;
  }

  return {
    close,
    submit: () => submit(),
    /** Hands in a practice that was gone through, and congratulates once it is taken. */
    finish: () => submit({congratulates: true}),
    askToLeave: () =>
      pushModal(Screens.ModalEndEnglishChatBox, {
        onBack: close,
        onComplete: async () => {
          if (await whenScored()) await submit();
        },
      }),
  };
}
