import type {FeedCourseDay} from './types';

/** What the events say about the day that the card shows. */
export const seenDay = ({course, postDetail, week, day}: FeedCourseDay) => ({
  courseId: course?.id,
  courseStatus: course?.status,
  title: `${week} tuần ${day} ngày`,
  postId: postDetail?.id,
});
