import type {QnAObjectType} from '@/api/courses/records';
import type {PostRecord} from '@/api/posts/records';
import type {Id} from '@/api/records';

/** `isDisable` marks a question that is still being uploaded. */
export type QuestionPost = PostRecord & {isDisable?: boolean};

/** The lesson or practice that questions are about, as the editor and the full listing show it. */
export type QuestionSubject = {
  objectId: Id;
  objectType: QnAObjectType;
  objectTitle?: string;
  /** The name of its course. */
  objectDesc?: string;
  objectImage?: string;
  courseId?: Id;
  courseVemaloId?: Id;
  unitId?: Id;
  /** The exercise in which the object is a question. */
  exerciseId?: Id;
  exerciseType?: number;
};
