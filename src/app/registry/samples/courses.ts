// Sample props for the screens of courses and lessons.
import {Screens} from '@/navigation/Screens';
import type {SampleTable} from './table';

/**
 * Supplies course and lesson screens with props built partly from this shared fragment. Both
 * lesson entries spread it first and then add their own fields, so the post lesson becomes course
 * 9, unit 901, status 2, lesson 903, post type 12. A change here reaches both lessons at once.
 */
const inCourse = {courseId: 9, unitId: 901, courseName: 'Chăm sóc bé sơ sinh', courseStatus: 2};

/**
 * Product ids in this table are the course id plus 100: course 45 has `vemaloProductId` 145 and
 * course 31 has `ecomProductId` 131. The detail sample holds a whole course and not just its id,
 * so its texts, brand and links are written out here.
 */
export const coursesSamples = {
  [Screens.CourseV2]: {},
  [Screens.CourseList]: {},
  [Screens.CourseShowcase]: {courseId: 9, courseType: 1},
  [Screens.CourseFolders]: {courseId: 31, courseType: 2, courseStatus: 2},
  [Screens.CourseLessonPost]: {...inCourse, lessonId: 903, postType: 12},
  [Screens.CourseLessonVideo]: {...inCourse, lessonId: 902, postType: 10, courseVemaloId: 900},
  [Screens.WebViewRegisterTrialCourse]: {
    uri: '{origin}/khoa-hoc/45/dang-ky?from=courseScreen',
    courseId: 45,
    courseStatus: 0,
    vemaloProductId: 145,
  },
  [Screens.WebViewTutorSchedule]: {uri: '{origin}/edu/tutors/bookSchedule?enableSession=1'},
  [Screens.StudentQnASupport]: {},
  [Screens.ModalVideoContextLandscape]: {videoUrl: '{origin}/clips/walk.mp4'},
  [Screens.FeedCourseDetail]: {
    data: {
      course: {
        id: 31,
        name: 'Thai giáo 280 ngày',
        desc: 'Mỗi ngày mười phút, theo đúng tuần thai của mẹ: một bài giảng ngắn của bác sĩ, một bản nhạc và một câu chuyện để đọc cho con. Mẹ biết con đang lớn thế nào, nên ăn gì, khám gì, và có người trả lời mỗi khi lo lắng.',
        brand: {logo: '{origin}/pictures/avatar/baby-bottle.webp', name: 'Vemalo'},
        totalStudent: 12345,
        ecomProductId: 131,
        trailer: '{origin}/clips/walk.mp4',
        subCtaUrl: '{origin}/khoa-hoc/31/dang-ky',
        mainCtaUrl: '{origin}/khoa-hoc/31/dang-ky',
        practiceConversionUrl: '{origin}/khoa-hoc/31/dang-ky',
        questionCourse: [
          {question: 'Mỗi ngày mẹ cần học bao lâu?', answer: 'Khoảng mười phút.', active: true},
        ],
      },
      post: {id: 603101},
    },
  },
} satisfies SampleTable;
