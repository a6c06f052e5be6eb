/*
 * Puts the challenge and the questions under a lesson, for the read and the watched kind alike.
 * Both boxes are told about the same subject, built once from the loaded lesson and the parameters
 * the screen was opened with.
 */
import type {CourseLessonRecord} from '@/api/courses/records';
import {listOf} from '@/api/records';
import {CommentaryPostsBox} from '@/components/course/commentary/CommentaryPostsBox';
import {ChallengeShowcase} from '@/components/course/courseShowcase/ChallengeShowcase';
import type {ParamsOf} from '@/navigation';
import type {Screens} from '@/navigation/Screens';

type LessonBoxesProps = {
  lesson: CourseLessonRecord;
  /**
   * The video screen's parameters are the type for both kinds of lesson.
   */
  opened: ParamsOf<typeof Screens.CourseLessonVideo>;
  /** Adds the bar with which the lesson is liked. */
  withLikes?: boolean;
};

/** The challenge of a lesson, and the questions about it. */
export function LessonBoxes({lesson, opened, withLikes}: LessonBoxesProps) {
  const {lessonId, courseId, courseStatus, courseName, courseVemaloId, unitId} = opened;
  const {post} = lesson;
  // Only the first configuration group counts, and it is undefined if there is none. The id falls
  // back to the one the screen was opened with.
  const subject = {
    courseId,
    courseStatus,
    configGroup: listOf(lesson.configGroups)[0],
    objectId: lesson.id ?? lessonId,
    objectTitle: post?.title ?? '',
    objectType: 'lesson',
  } as const;
  // Built each time but spread only with withLikes; spreading undefined or false adds no props.
  const likes = {
    courseVemaloId,
    postId: post?.id,
    isLike: post?.isLike,
    numberLike: post?.statistic?.numberLike,
  };
  return (
    <>
      <ChallengeShowcase {...subject} />
      <CommentaryPostsBox
        {...subject}
        {...(withLikes && likes)}
        unitId={unitId}
        objectDesc={courseName}
        objectImage={post?.images?.[0]?.url ?? ''}
      />
    </>
  );
}
