// What both kinds of lesson do when the user leaves.
import type {Id} from '@/api/records';
import {keepClaim, releaseClaim} from '@/components/loyalty/claimPoints';
import {PRACTICE_COURSE_STATUS} from '@/config/constants/courses';
import {pushModal, showToast} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import type {AppDispatch} from '@/store';
import {askWorker} from '@/store/askWorker';
import {submitLessonComplete} from '@/store/courses/actions';
import {isRefusal} from '@/store/serviceCall';

/** Lessons are completed by those who own the course or use its free edition. */
export const isStudent = (courseStatus = 0) => courseStatus > PRACTICE_COURSE_STATUS.trial;

/** Asks the user to finish the lesson. If she insists, the reminder closes it. */
export const remindToFinish = (componentIdParent: string, onStay?: () => void) =>
  pushModal(Screens.ModalReminderLoyalty, {componentIdParent, onStay}).catch(() => {});

/**
 * Resolves to whether the lesson counts as completed. If it doesn't, the user is told; if it does, its
 * points are kept for her until they are claimed.
 */
export async function completeLesson(dispatch: AppDispatch, lessonId: Id): Promise<boolean> {
  keepClaim({lessonId});
  try {
    await askWorker<void>(callbacks =>
      dispatch(submitLessonComplete.request({lessonId, ...callbacks})),
    );
    return true;
  } catch (reason) {
    releaseClaim({lessonId}, {isRefused: isRefusal(reason)});
    showToast({message: 'Đã xảy ra lỗi khi nộp bài! Vui lòng thử lại sau'});
    return false;
  }
}
