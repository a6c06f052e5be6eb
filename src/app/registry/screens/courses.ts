// The screens of courses and lessons.
import {Screens} from '@/navigation/Screens';
import type {ScreenTable} from './table';

/**
 * A failed import rejects the promise of its loader; nothing here catches it, so the caller has to
 * deal with it.
 */
export const coursesScreens = {
  // CourseV2 opens CourseListV2, while CourseList below has a component of its own. Both ids are
  // registered, so changing one leaves the other as it is.
  [Screens.CourseV2]: () =>
    import('@/screens/UnitNLessonCourse/CourseListV2/CourseListV2').then(
      ({CourseListV2}) => CourseListV2,
    ),
  [Screens.CourseList]: () =>
    import('@/screens/UnitNLessonCourse/CourseList/CourseList').then(({CourseList}) => CourseList),
  [Screens.CourseShowcase]: () =>
    import('@/screens/UnitNLessonCourse/CourseShowcase/CourseShowcase').then(
      ({CourseShowcase}) => CourseShowcase,
    ),
  [Screens.CourseFolders]: () =>
    import('@/screens/UnitNLessonCourse/CourseFolders').then(({CourseFolders}) => CourseFolders),
  [Screens.CourseLessonPost]: () =>
    import('@/screens/UnitNLessonCourse/Lesson/CourseLessonPost').then(
      ({CourseLessonPost}) => CourseLessonPost,
    ),
  [Screens.CourseLessonVideo]: () =>
    import('@/screens/UnitNLessonCourse/Lesson/CourseLessonVideo').then(
      ({CourseLessonVideo}) => CourseLessonVideo,
    ),
  // This web view and the next live among the course pages, apart from the ones in common.ts.
  [Screens.WebViewRegisterTrialCourse]: () =>
    import('@/screens/UnitNLessonCourse/CoursePages/WebViewRegisterTrialCourse').then(
      ({WebViewRegisterTrialCourse}) => WebViewRegisterTrialCourse,
    ),
  [Screens.WebViewTutorSchedule]: () =>
    import('@/screens/UnitNLessonCourse/CoursePages/WebViewTutorSchedule').then(
      ({WebViewTutorSchedule}) => WebViewTutorSchedule,
    ),
  [Screens.StudentQnASupport]: () =>
    import('@/screens/UnitNLessonCourse/StudentQnASupport/StudentQnASupport').then(
      ({StudentQnASupport}) => StudentQnASupport,
    ),
  // The module sits with the overlays although the id is listed here. Its file and export spell
  // LandScape with a capital S, the id with a small one; export names are case-sensitive, so the
  // two spellings cannot be swapped.
  [Screens.ModalVideoContextLandscape]: () =>
    import('@/screens/Overlays/ModalVideoContextLandScape').then(
      ({ModalVideoContextLandScape}) => ModalVideoContextLandScape,
    ),
  [Screens.FeedCourseDetail]: () =>
    import('@/screens/UnitNLessonCourse/FeedCourseDetail/FeedCourseDetail').then(
      ({FeedCourseDetail}) => FeedCourseDetail,
    ),
} satisfies ScreenTable;
