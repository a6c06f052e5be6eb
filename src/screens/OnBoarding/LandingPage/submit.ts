// Ends the onboarding with what the user left on the page: she gets a trial of its course.
import type {PageData} from '@/components/WebPage/messages';
import {logTrial, requestTrial, tellFailedTrial} from '@/components/WebPage/requestTrial';
import {REGISTER_TRIAL_COURSE_SOURCE} from '@/config/constants/courses';
import {whileBusy} from '@/navigation';
import {logOnBoardingSuccessStatus} from '@/store/onBoarding';
import type {LandingPage} from './onPageMessage';

const SOURCE = REGISTER_TRIAL_COURSE_SOURCE.onBoardingLandingPage;

type Options = {
  /** Nobody from sales will call. */
  disableLead?: true;
  /** Follows once the service has answered, also with a refusal. */
  onDone?: () => void;
  /** She has asked for something else, and hears of that. */
  isAside?: true;
};

export async function submit(
  data: PageData,
  page: LandingPage,
  {disableLead, onDone, isAside}: Options = {},
) {
  const {courseId, user, dispatch} = page;
  const answer = await whileBusy(async () => {
    dispatch(logOnBoardingSuccessStatus());
    if (!courseId) return;
    const fields = {courseId, disableLead, ecInternalSource: SOURCE};
    const received = await requestTrial(dispatch, data, fields, user.phone);
    if (received?.trial) logTrial(received.trial, courseId, SOURCE);
    return received;
  });
  if (!answer) return;
  if (!answer.trial && !isAside) tellFailedTrial(answer.reason);
  onDone?.();
}
