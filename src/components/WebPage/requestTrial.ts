// Registers the user for the trial of a course with what she left on its page.
import type {CourseTrial} from '@/api/courses/records';
import {toldReason} from '@/api/envelope';
import type {Id} from '@/api/records';
import {isLogin, showLogin, showToast} from '@/navigation';
import {logEvent} from '@/platform/analytics';
import type {AppDispatch} from '@/store';
import {requestCourseTrial} from '@/store/courses/actions';
import {update} from '@/store/profiles/update';
import {composeTrialMessage} from './composeTrialMessage';
import type {PageData} from './messages';

type Fields = {
  courseId?: Id;
  ecInternalSource?: string;
  postId?: Id;
  practiceId?: Id;
  disableLead?: boolean;
};

/** Without a trial the service refused, or could not be reached. */
type Answer = {trial?: CourseTrial; reason?: unknown};

const textOf = (value: unknown) =>
  value === undefined || value === null ? undefined : String(value);

let giveUpRunning = () => {};

/**
 * The store's worker answers the latest request alone; the one before resolves with nothing, and so
 * does a guest's, who is led to the sign-in. A user without a phone number gets the one that she typed.
 */
export function requestTrial(
  dispatch: AppDispatch,
  data: PageData,
  fields: Fields,
  knownPhone?: string | null,
) {
  giveUpRunning();
  if (!isLogin()) {
    showLogin();
    return Promise.resolve(undefined);
  }
  return new Promise<Answer | undefined>(resolve => {
    giveUpRunning = () => resolve(undefined);
    const phone = textOf(data.phone);
    dispatch(
      requestCourseTrial.request({
        name: textOf(data.name),
        phone,
        message: composeTrialMessage(data),
        ...fields,
        callbackSuccess: trial => resolve({trial: trial ?? {}}),
        callbackError: reason => resolve({reason}),
      }),
    );
    if (phone && !knownPhone) dispatch(update({phone}));
  });
}

export const tellFailedTrial = (reason: unknown) =>
  showToast({message: toldReason(reason, 'Đăng ký học thử thất bại!')});

export const logTrial = ({product, status}: CourseTrial, courseId?: Id, source?: string) =>
  logEvent('trial_submit', {
    product_id: product?.id,
    course_id: String(courseId),
    status: textOf(status?.status),
    source,
  });
