// The course above the community's posts, with its days.
import {useQuery} from '@tanstack/react-query';
import {useMemo} from 'react';
import {useSelector} from 'react-redux';
import {getCourseV5, getPregnantAssistant} from '@/api/courses/requests';
import {daysLater} from '@/components/feed/FeedCourseCard/pregnancyDays';
import {useRetryOnReturn} from '@/components/hooks/useRetryOnReturn';
import {
  requestConfigCourseAdsBanner,
  requestConfigCourseProducts,
  requestConfigDovudeviPracticeLDP,
  requestConfigFeedCourseAbTestingNew,
  requestConfigFeedCourseButton,
  requestConfigInterviewVersion,
  requestConfigUpgradePremiumCourse,
} from '@/config/remoteConfig';
import {useToday} from '@/session/today';
import {selectPregnancy, selectYoungestChild} from '@/store/family/slices';
import {dateOf, daysBetween} from '@/utils/calendarDays';
import type {CourseHead} from './displayedRows';

/** The course card and the screens behind it read these from `Storage`. */
const COURSE_CONFIGS = [
  requestConfigUpgradePremiumCourse,
  requestConfigFeedCourseButton,
  requestConfigCourseAdsBanner,
  requestConfigDovudeviPracticeLDP,
  requestConfigInterviewVersion,
  requestConfigCourseProducts,
];

async function readDays(courseId?: number): Promise<CourseHead['assistantItems']> {
  if (!courseId) return undefined;
  const days = (await getPregnantAssistant(courseId)).data.data;
  return days?.items?.map(day => ({...day, id: `${day.queryParam?.week}${day.queryParam?.day}`}));
}

let hasSettings = false;

/** Once a run: one of them is asked for anew while it is empty, and a pull doesn't wait for that. */
async function readSettings() {
  if (hasSettings) return;
  await Promise.all(COURSE_CONFIGS.map(request => request()));
  hasSettings = true;
}

async function readHead(): Promise<CourseHead> {
  const [answer] = await Promise.all([getCourseV5(), readSettings()]);
  const courseData = answer.data.data;
  const [configFeedCourse, assistantItems] = await Promise.all([
    requestConfigFeedCourseAbTestingNew(),
    readDays(courseData?.course?.id),
  ]);
  return {configFeedCourse, courseData, assistantItems};
}

export function useCourseHead() {
  const today = useToday();
  const {dueDate} = useSelector(selectPregnancy);
  const birthdate = useSelector(selectYoungestChild)?.info?.birthdate;

  const {data, dataUpdatedAt, isError, refetch} = useQuery({
    // Another due date or child makes another day today, and maybe another course.
    queryKey: ['feed', 'course-head', dueDate ?? null, birthdate ?? null],
    queryFn: readHead,
    refetchOnMount: 'always',
    // The posts wait for one try only.
    retry: false,
    // The card reads its day anew with each answer.
    structuralSharing: false,
  });
  const head = useMemo((): CourseHead => {
    if (!data) return {configFeedCourse: 'default'};
    const passed = daysBetween(dateOf(dataUpdatedAt), today);
    return {...data, assistantItems: data.assistantItems && daysLater(data.assistantItems, passed)};
  }, [data, dataUpdatedAt, today]);

  /** Never rejects. */
  const readAgain = () => refetch({cancelRefetch: false});
  useRetryOnReturn(isError, readAgain);
  return {head, readHead: readAgain};
}
