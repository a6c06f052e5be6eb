// Opens the course that a landing page offers, each type in its own screen.
import type {Id} from '@/api/records';
import {COURSE_TYPE, FULL_PREGNANCY_COURSE_ID} from '@/config/constants/courses';
import {
  APP_BOTTOM_TAB_INDEX,
  APP_STACK_ID,
  BUTTON_BACK_TRIAL_COURSE,
} from '@/config/constants/navigation';
import {component, Navigation, opShowHeader, pushSingleScreen, startApp} from '@/navigation';
import {backButton, noTopBar} from '@/navigation/options';
import {Screens} from '@/navigation/Screens';
import {Storage} from '@/session/Storage';

type Course = {courseId?: Id; courseType?: number};

/**
 * Gives `undefined` for a type not named here, and `openCourse` then does nothing. For the three
 * practice types the id decides; `Number` lets an id that came as text match as well.
 */
function screenOf({courseId, courseType}: Course) {
  switch (courseType) {
    case COURSE_TYPE.normal:
    case COURSE_TYPE.k12:
      return Screens.CourseShowcase;
    case COURSE_TYPE.pregnancyPractice:
    case COURSE_TYPE.englishPractice:
    case COURSE_TYPE.earlyChildhood:
      return Number(courseId) === FULL_PREGNANCY_COURSE_ID
        ? Screens.CourseOnboarding
        : Screens.DailyPracticeCourse;
  }
}

export async function openCourse({
  componentId,
  courseId = 0,
  courseType = 0,
}: Course & {componentId: string}) {
  const screen = screenOf({courseId, courseType});
  if (!screen) return;
  const hasTopBar = screen === Screens.CourseOnboarding;
  const title = hasTopBar ? 'KHÓA HỌC THAI GIÁO' : '';
  const leftButtons = hasTopBar ? [backButton(BUTTON_BACK_TRIAL_COURSE)] : [];
  // Spreading `false` adds nothing, so `offersGift` is absent rather than false for the other
  // screens.
  const props = {courseId, courseType, ...(hasTopBar && {offersGift: true})};

  if (Storage.currentScreenStackId === APP_STACK_ID.onBoarding) {
    // Later spreads win: `noTopBar` overrides the header just built, unless the screen is the one
    // with a title.
    const topBar = {...opShowHeader(title), ...(hasTopBar ? {} : noTopBar), leftButtons};
    return startApp([component(screen, {topBar}, props)], APP_BOTTOM_TAB_INDEX.study);
  }
  // The landing page is taken away first, so going back from the course doesn't return to it. If
  // that fails, the course is pushed all the same.
  await Navigation.popToRoot(componentId).catch(() => {});
  const topBar = hasTopBar ? {leftButtons} : undefined;
  pushSingleScreen(Storage.currentScreenStackId, screen, title, props, hasTopBar, topBar);
}
