// Sample props for the screens of the trial flow, surveys and games.
import {Screens} from '@/navigation/Screens';
import type {SampleTable} from './table';

/**
 * Supplies surveys, games and their modals with props that share ids across screens. This record
 * describes exercise 3101 and goes unchanged to both the welcome and the tooltip modal. The
 * checking and question screens open the same 3101, so renumbering it touches several entries.
 */
const exercisesInfo = {
  id: 3101,
  type: 1,
  title: 'Hồ sơ sức khỏe',
  description: 'Hai phút trả lời để bác sĩ hiểu mẹ và con hơn',
  thumbnail: '{origin}/pictures/tile/stethoscope+red-heart.webp',
  thumbnailType: 'image',
};

/**
 * The second question has no `choices`, so the sample covers one question with two options and one
 * with none. `SurveyExercises` states 3102 twice, as `exerciseId` and in `exercise.id`; keep them
 * equal. The blank line in `content` separates a Markdown heading from its paragraph.
 */
export const surveySamples = {
  [Screens.DailyPracticeGame]: {courseId: 31, practiceId: 310875, courseStatus: 2},
  [Screens.OnBoardingCheckingCourse]: {courseId: 41},
  [Screens.CourseOnboarding]: {courseId: 31},
  [Screens.CheckingExerciseV2]: {exerciseId: 3101},
  [Screens.SurveyScreen]: {},
  [Screens.SurveyQuestion]: {
    exerciseId: 3101,
    questions: [
      {
        id: 31010,
        title: 'Đây là lần mang thai thứ mấy của mẹ?',
        choices: [
          {id: 1, title: 'Lần đầu tiên'},
          {id: 2, title: 'Lần thứ hai'},
        ],
      },
      {id: 31014, title: 'Điều gì đang làm mẹ lo lắng nhất?'},
    ],
  },
  [Screens.SurveyExercises]: {
    exerciseId: 3102,
    exercise: {id: 3102, type: 2},
    contentExercise: {
      media: '{origin}/clips/lullaby.mp4',
      mediaType: 'video',
      content: '### Trò chuyện cùng con\n\nChỉ cần **năm phút mỗi tối** để con quen giọng mẹ.',
    },
  },
  [Screens.SurveyGame]: {exerciseId: 3103, type: 3},
  [Screens.ModalWelcomeSurvey]: {exercisesInfo},
  [Screens.ModalTooltipSurvey]: {exercisesInfo},
  [Screens.ModalSurveyLinkZalo]: {id: 3104},
  [Screens.ModalDoneSurveyQuestion]: {},
  [Screens.ModalBackSurveyQuestion]: {},
  [Screens.ModalGameSurvey]: {id: 3103},
  [Screens.ModalBackSurveyGame]: {id: 3103},
} satisfies SampleTable;
