// The card of the user's daily-practice course at the head of the feed: where she stands, and the
// lecture of the day.
import {memo} from 'react';
import {useSelector} from 'react-redux';
import type {FeedCourseData} from '@/api/feed/records';
import {LoadFailedRow} from '@/components/placeholders/LoadFailed';
import {FULL_PREGNANCY_COURSE_ID, INFANCY_COURSE_IDS} from '@/config/constants/courses';
import {Storage} from '@/session/Storage';
import {selectPregnancy} from '@/store/family/slices';
import {ownsNothing, reportCard} from '../FeedCourse/reports';
import {useCardReports} from '../FeedCourse/useCardReports';
import {FeedCourseEdu} from './FeedCourseEdu';
import {FeedCourseFetal} from './FeedCourseFetal';
import {Lecture} from './Lecture';
import {seenDay} from './seenDay';
import type {CourseDay} from './types';
import {useCourseDay} from './useCourseDay';

type FeedCourseV3Props = {
  /** The days of the course. */
  data?: CourseDay[];
  courseData?: FeedCourseData;
  /** "B" shows those who don't own the course the panel alone. */
  configFeedCourse?: string;
  /**
   * Also takes the row of days and the arrow out of the panel.
   */
  hideLecture?: boolean;
  hideGif?: boolean;
};

/**
 * Gives null for a course that has no panel. The default of 0 stands in for undefined but not for
 * null, so callers have to turn null into undefined first.
 */
function panelOf(courseId = 0) {
  if (courseId === FULL_PREGNANCY_COURSE_ID) return FeedCourseFetal;
  return INFANCY_COURSE_IDS.includes(courseId) ? FeedCourseEdu : null;
}

/**
 * Checks the input before CourseCard is mounted, so that the hooks there start with at least one
 * day and a course id that has a panel. Anything less draws nothing.
 */
export const FeedCourseV3 = memo(function FeedCourseV3({
  data,
  courseData,
  ...look
}: FeedCourseV3Props) {
  const course = courseData?.course;
  if (!data?.length || !course?.id || !panelOf(course.id)) return null;
  return <CourseCard days={data} course={course} courseId={course.id} {...look} />;
});

/**
 * `courseId` is passed beside `course` because it has already been checked to be set.
 */
type CourseCardProps = Omit<FeedCourseV3Props, 'data' | 'courseData'> & {
  days: CourseDay[];
  course: NonNullable<FeedCourseData['course']>;
  courseId: number;
};

function CourseCard({
  days,
  course,
  courseId,
  configFeedCourse,
  hideLecture = false,
  hideGif = false,
}: CourseCardProps) {
  // `select` becomes the panel's `onChange`, so a picked day goes through the hook and comes back
  // as `active` and `record`. `retry` serves the row that stands in for the lecture when today's
  // record is lost.
  const {active, record, watching, isLoading, isTodayLost, select, retry} = useCourseDay(
    days,
    courseId,
  );
  useCardReports({
    isReady: Boolean(record),
    // The check for a record is repeated here because the type still allows for none.
    report: sighting => record && reportCard(sighting, seenDay(record), String),
  });

  const {dueDate} = useSelector(selectPregnancy);
  // Both conditions have to hold: in group "B", somebody who owns the course still gets the
  // lecture.
  const isPanelAlone = configFeedCourse === 'B' && ownsNothing(record?.course?.status);
  // Normally the record's own course picks the panel, so none is drawn until a record is there.
  // When today's record is lost, the course's id is used instead, and the panel with its days
  // stays above the row for retrying.
  const Panel = panelOf(isTodayLost ? courseId : (record?.course?.id ?? undefined));
  return (
    <>
      {Panel && (
        <Panel
          data={days}
          dueDate={dueDate}
          enable
          dataFetal={record}
          active={active}
          onChange={select}
          hideArrow={isPanelAlone}
          hideLecture={hideLecture}
          hideGif={hideGif}
        />
      )}
      {isTodayLost && <LoadFailedRow onRetry={retry} />}
      {!hideLecture && !isPanelAlone && !isTodayLost && (
        <Lecture
          course={course}
          record={record}
          watching={watching}
          isLoading={isLoading}
          button={Storage.configFeedCourseButton}
        />
      )}
    </>
  );
}
