// What the boxes that offer a course have in common.
import {useEffect} from 'react';
import type {RegisterAdvertise} from '@/api/courses/records';
import type {Id} from '@/api/records';
import {FULL_PREGNANCY_COURSE_ID, INFANCY_COURSE_IDS} from '@/config/constants/courses';
import type {ParamsOf} from '@/navigation/params';
import {openTitled} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {logEvent} from '@/platform/analytics';
import {Storage} from '@/session/Storage';
import {Constants} from '@/theme';
import {isLink} from '@/utils/validators';

/** Where an offer stands. */
export type OfferPlace = {
  /**
   * The analytics and the page both take it as it comes; only the wording of the title turns it
   * into a number.
   */
  courseId?: Id | null;
  /** A code of PRACTICE_COURSE_STATUS. */
  courseStatus?: number | null;
  practiceId?: Id | null;
  /** A value of REGISTER_TRIAL_COURSE_SOURCE. */
  source?: string;
};

export type OfferProps = OfferPlace & {
  courseAdvertise?: RegisterAdvertise | null;
  enableLogImpression?: boolean;
};

/** The remote configuration allows offers platform by platform. */
export const mayOffer = () =>
  Boolean(Storage.courseRegisterAdConfig?.[Constants.isIOS ? 'enableOnIOS' : 'enableOnAndroid']);

/**
 * The ids and the status are sent as text, so a missing one arrives as 'undefined' or 'null'. The
 * source goes out unchanged.
 */
const logAd = (event: string, {practiceId, courseId, courseStatus, source}: OfferPlace) =>
  logEvent(event, {
    practice_id: String(practiceId),
    course_id: String(courseId),
    status: String(courseStatus),
    source,
  });

/**
 * Counts an impression when the offer becomes countable, and again whenever a part of its place
 * changes while it is. The fields are compared one by one, so a new but equal place object on a
 * redraw logs nothing.
 */
export function useOfferImpression(isCounted: unknown, place: OfferPlace) {
  const {practiceId, courseId, courseStatus, source} = place;
  const isOn = Boolean(isCounted);
  useEffect(() => {
    if (isOn) logAd('course_ad_impression', {practiceId, courseId, courseStatus, source});
  }, [isOn, practiceId, courseId, courseStatus, source]);
}

export function openRegistration(
  title: string,
  page: ParamsOf<typeof Screens.WebViewRegisterTrialCourse>,
) {
  logAd('course_ad_click', page);
  openTitled(Screens.WebViewRegisterTrialCourse, title, page);
}

/**
 * Words the course for the page's title. The single pregnancy course is tested before the list of
 * infancy courses, and any other id gets the plain word.
 */
function courseWord(courseId: number) {
  if (courseId === FULL_PREGNANCY_COURSE_ID) return 'khoá học thai giáo';
  return INFANCY_COURSE_IDS.includes(courseId) ? 'khoá học giáo dục sớm' : 'khoá học';
}

/** Does nothing for an offer without a page. */
export function openOffer({
  courseAdvertise,
  practiceId,
  courseStatus,
  courseId,
  source,
}: OfferProps) {
  const {urlLandingPage: uri, vemaloProductId} = courseAdvertise ?? {};
  // A missing advertisement ends here as well, since the fallback object has no address. Leaving
  // before openRegistration means that no click is logged for a page that doesn't open.
  if (!uri || !isLink(uri)) return;
  const page = {uri, practiceId, vemaloProductId, courseStatus, courseId, source};
  openRegistration(`Đăng ký ${courseWord(Number(courseId))}`, page);
}
