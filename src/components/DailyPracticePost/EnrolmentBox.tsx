// The offers that stand under a practice, by how the user is enrolled in its course.
import type {PracticeDetailRecord} from '@/api/practice/records';
import {CourseStatusFreemiumRegister} from '@/components/course/enrolment/CourseStatusFreemiumRegister';
import {CourseStatusNoneRegister} from '@/components/course/enrolment/CourseStatusNoneRegister';
import {CourseStatusOwnAd} from '@/components/course/enrolment/CourseStatusOwnAd';
import {CourseStatusTrialRegister} from '@/components/course/enrolment/CourseStatusTrialRegister';
import {PRACTICE_COURSE_STATUS} from '@/config/constants/courses';
import {isLink} from '@/utils/validators';

type BoxProps = {
  practice: PracticeDetailRecord;
  /** A value of REGISTER_TRIAL_COURSE_SOURCE. */
  source: string;
};

/**
 * Gives undefined when the practice has no practicable or no data in it, so callers must cope with
 * a missing course.
 */
export const courseIdOf = (practice: PracticeDetailRecord) => practice.practicable?.data?.courseId;

/**
 * Gathers the four values that each offer below needs, so that they all report the same place and
 * source.
 */
const placeOf = ({practice, source}: BoxProps) => ({
  courseId: courseIdOf(practice),
  courseStatus: practice.courseStatus,
  practiceId: practice.id,
  source,
});

/** Under content that the user may see. */
export function OpenBox(props: BoxProps) {
  // The freemium offer needs both the advertisement and the freemium status. A freemium practice
  // without registerAdvertise gets CourseStatusOwnAd, as does any other status.
  const {registerAdvertise, courseStatus} = props.practice;
  return registerAdvertise && courseStatus === PRACTICE_COURSE_STATUS.freemium ? (
    <CourseStatusFreemiumRegister {...placeOf(props)} courseAdvertise={registerAdvertise} />
  ) : (
    <CourseStatusOwnAd {...placeOf(props)} />
  );
}

/** Under the beginning of a text that is locked. */
export function LockedBox(props: BoxProps) {
  const {registerAdvertise, courseStatus} = props.practice;
  // Nothing is shown without an offer, and nothing either when its coverBanner is a link. After
  // this line registerAdvertise is known to exist, which the trial box relies on.
  if (!registerAdvertise || isLink(registerAdvertise.coverBanner)) return null;
  return courseStatus === PRACTICE_COURSE_STATUS.trial ? (
    <CourseStatusTrialRegister {...placeOf(props)} courseAdvertise={registerAdvertise} />
  ) : (
    <RegisterButton {...props} />
  );
}

export function RegisterButton(props: BoxProps) {
  const offer = props.practice.registerAdvertise;
  // This test is needed although LockedBox has made it already, because the experts panel uses
  // this button directly.
  if (!offer) return null;
  return (
    <CourseStatusNoneRegister
      {...placeOf(props)}
      title={offer.textTitleButtonRegister}
      description={offer.textDescriptionButtonRegister}
      urlLandingPage={offer.urlLandingPage}
      containerStyle={MARGINS}
    />
  );
}

/**
 * Read only when a button renders, after the module has loaded, so it may stand below the function
 * that uses it.
 */
const MARGINS = {marginHorizontal: 16, marginTop: 12};
