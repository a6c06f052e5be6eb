// Sample props for the screens of daily practice.
import {Screens} from '@/navigation/Screens';
import type {SampleTable} from './table';

/**
 * Supplies daily practice screens with props drawn mainly from course 31. The audio article
 * repeats its practice id in its address: 310874 is both `practiceId` and the end of `uri`, so the
 * two change together. The warning text speaks of week 12, the same week that the statistics
 * sample asks for. `resultLog.detail` is an empty list, so the results screen opens on a log
 * without rows.
 */
export const practiceSamples = {
  [Screens.DailyPracticeCourse]: {courseId: 31, courseType: 2},
  [Screens.DailyPracticeCourseV2]: {courseId: 41, courseType: 4},
  [Screens.PregnancyPracticeStatistic]: {week: 12},
  [Screens.DailyPracticeDetail]: {practiceId: 310872},
  [Screens.DailyPracticeArticleAudio]: {
    courseId: 31,
    courseStatus: 2,
    practiceId: 310874,
    uri: '{origin}/thuc-hanh/310874',
  },
  [Screens.DailyPracticeFolder]: {folderId: 311, courseId: 31, courseType: 2, courseStatus: 2},
  [Screens.PracticeResults]: {isShowResult: true, resultLog: {id: 9001, detail: []}},
  [Screens.SharePractice]: {
    shareComponent: 'Mẹ và con đã thực hành đủ bảy ngày liền!',
    shareType: 'daily_practice_chart',
    topic: {id: 201, name: 'Mang thai'},
    courseId: 31,
  },
  [Screens.CommentaryPostShowcase]: {
    objectId: 310870,
    objectType: 'practice',
    objectTitle: 'Trò chuyện với con qua thành bụng',
    courseId: 31,
    courseStatus: 2,
  },
  [Screens.CommentShowcase]: {post: {id: 590024, numberComment: 1}},
  [Screens.ModalConfirmCompletePractice]: {},
  [Screens.ModalWarningPregnancyPractice]: {
    type: 2,
    warning: 'Bài này dành cho tuần thứ 20, còn con đang ở tuần thứ 12.',
  },
  [Screens.ModalPracticeSuccessAd]: {
    practiceId: 310872,
    courseId: 31,
    courseName: 'Thai giáo 280 ngày',
    courseStatus: 3,
    vemaloProductId: 131,
  },
} satisfies SampleTable;
