// Ends the onboarding with what the user left on the page: she gets a trial of its course.
import {composeTrialMessage} from '@/components/WebPage/composeTrialMessage';
import type {PageData} from '@/components/WebPage/messages';
import {REGISTER_TRIAL_COURSE_SOURCE} from '@/config/constants/courses';
import {whileBusy} from '@/navigation';
import {logEvent} from '@/platform/analytics';
import {type CourseTrial, requestCourseTrial} from '@/store/courses/actions';
import {logOnBoardingSuccessStatus} from '@/store/onBoarding';
import {update} from '@/store/profiles/update';
import type {LandingPage} from './onPageMessage';

const SOURCE = REGISTER_TRIAL_COURSE_SOURCE.onBoardingLandingPage;

type Options = {
  /** Nobody from sales will call. */
  disableLead?: true;
  /** Follows once the service has answered, also with a refusal. */
  onDone?: () => void;
};

type Outcome = {trial?: CourseTrial; isReplaced?: boolean};

let replaceRunning = () => {};

/** The worker of the store answers the latest request alone. */
function requestTrial(data: PageData, page: LandingPage, disableLead?: true) {
  replaceRunning();
  return new Promise<Outcome>(resolve => {
    replaceRunning = () => resolve({isReplaced: true});
    page.dispatch(
      requestCourseTrial.request({
        name: textOf(data.name),
        phone: textOf(data.phone),
        message: composeTrialMessage(data),
        courseId: page.courseId,
        disableLead,
        ecInternalSource: SOURCE,
        callbackSuccess: (trial = {}) => resolve({trial}),
        callbackError: () => resolve({}),
      }),
    );
  });
}

const textOf = (value: unknown) =>
  value === undefined || value === null ? undefined : String(value);

export async function submit(
  data: PageData,
  page: LandingPage,
  {disableLead, onDone}: Options = {},
) {
  const {courseId, user, dispatch} = page;
  const {isReplaced} = await whileBusy(async (): Promise<Outcome> => {
    dispatch(logOnBoardingSuccessStatus());
    if (!courseId) return {isReplaced: true};
    const answer = requestTrial(data, page, disableLead);
    const phone = textOf(data.phone);
    if (phone && !user.phone) dispatch(update({phone}));
    const outcome = await answer;
    if (outcome.trial) logTrial(outcome.trial, page);
    return outcome;
  });
  if (!isReplaced) onDone?.();
}

function logTrial({product, status}: CourseTrial, {courseId}: LandingPage) {
  logEvent('trial_submit', {
    product_id: textOf(product?.id),
    course_id: String(courseId),
    status: textOf(status?.status),
    source: SOURCE,
  });
}
