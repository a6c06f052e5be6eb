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

/** Without a trial the service refused, or could not be reached. */
type Answer = {trial?: CourseTrial};

let giveUpRunning = () => {};

/** The store's worker answers the latest request alone; the one before resolves with nothing. */
function requestTrial(data: PageData, page: LandingPage, disableLead?: true) {
  giveUpRunning();
  return new Promise<Answer | undefined>(resolve => {
    giveUpRunning = () => resolve(undefined);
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
  const answer = await whileBusy(async () => {
    dispatch(logOnBoardingSuccessStatus());
    if (!courseId) return;
    const requested = requestTrial(data, page, disableLead);
    const phone = textOf(data.phone);
    if (phone && !user.phone) dispatch(update({phone}));
    const received = await requested;
    if (received?.trial) logTrial(received.trial, page);
    return received;
  });
  if (answer) onDone?.();
}

function logTrial({product, status}: CourseTrial, {courseId}: LandingPage) {
  logEvent('trial_submit', {
    product_id: textOf(product?.id),
    course_id: String(courseId),
    status: textOf(status?.status),
    source: SOURCE,
  });
}
