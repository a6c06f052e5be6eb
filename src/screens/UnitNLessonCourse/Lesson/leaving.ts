// What both kinds of lesson do when the user leaves.
import {PRACTICE_COURSE_STATUS} from '@/config/constants/courses';
import {pushModal} from '@/navigation';
import {Screens} from '@/navigation/Screens';

/** Lessons are completed by those who own the course or use its free edition. */
export const isStudent = (courseStatus = 0) => courseStatus > PRACTICE_COURSE_STATUS.trial;

/** Asks the user to finish the lesson. If she insists, the reminder closes it. */
export const remindToFinish = (componentIdParent: string) =>
  pushModal(Screens.ModalReminderLoyalty, {componentIdParent}).catch(() => {});
