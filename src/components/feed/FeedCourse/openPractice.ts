/*
 * Turns a press on a practice into navigation. The course id alone decides between the listing
 * page and the bare detail screen, while the game has one screen for all courses.
 */
import {
  COURSE_TYPE,
  FULL_PREGNANCY_COURSE_ID,
  INFANCY_COURSE_IDS,
} from '@/config/constants/courses';
import {directToCourseListing} from '@/navigation/routing';
import {openBare} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';

type PracticeOfCourse = {practiceId: number; courseId: number; courseStatus?: number | null};

/** The courses with a practice for every day open on their own page, the others show it alone. */
export function openPractice({practiceId, courseId, courseStatus}: PracticeOfCourse) {
  if (courseId === FULL_PREGNANCY_COURSE_ID) {
    directToCourseListing(
      courseId,
      COURSE_TYPE.pregnancyPractice,
      practiceId,
      courseStatus ?? undefined,
    );
  } else if (INFANCY_COURSE_IDS.includes(courseId)) {
    directToCourseListing(
      courseId,
      COURSE_TYPE.earlyChildhood,
      practiceId,
      courseStatus ?? undefined,
    );
  } else {
    // The bare screen receives neither the course nor its status, only the practice.
    openBare(Screens.DailyPracticeDetail, {practiceId});
  }
}

/**
 * Normalises what the service may send: a null status becomes undefined, and isCompleted becomes a
 * real boolean, so 1 gives true and null gives false.
 */
export const openGame = (props: PracticeOfCourse & {isCompleted?: boolean | number | null}) =>
  openBare(Screens.DailyPracticeGame, {
    ...props,
    courseStatus: props.courseStatus ?? undefined,
    isCompleted: Boolean(props.isCompleted),
  });
