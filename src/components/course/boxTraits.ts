import type {QnAObjectType} from '@/api/courses/records';
import type {Id} from '@/api/records';

/** The lesson or practice that a box stands under. */
export type BoxSubject = {
  courseId?: Id | null;
  courseStatus?: number | null;
  objectId: Id;
  objectTitle?: string;
  objectType: QnAObjectType;
};

/** What the events of such a box say. `course_name` is the title of the lesson or practice. */
export const boxTraits = (box: 'challenge' | 'qna', subject: BoxSubject) => ({
  item_name: `${subject.objectType}_${box}_box`,
  course_id: String(subject.courseId),
  course_name: subject.objectTitle,
  course_status: String(subject.courseStatus ?? ''),
  content_id: String(subject.objectId),
  content_title: subject.objectTitle,
});
