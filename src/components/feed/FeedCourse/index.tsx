// The card of the user's course above the feed: today's practice or, in a course without daily
// practices, its lessons.
import {memo, useState} from 'react';
import {ImageBackground, StyleSheet, useWindowDimensions} from 'react-native';
import {FULL_PREGNANCY_COURSE_ID, INFANCY_COURSE_IDS} from '@/config/constants/courses';
import {isNullOrEmpty} from '@/utils/validators';
import {ItemSeparator} from '../ItemSeparator';
import {FeedCourseContent} from './FeedCourseContent';
import {FeedCourseHeader} from './FeedCourseHeader';
import {FeedCourseLecture} from './FeedCourseLecture';
import {FeedCourseMetadata} from './FeedCourseMetadata';
import {FeedCourseTabs} from './FeedCourseTabs';
import {FeedPracticeCheckList} from './FeedPracticeCheckList';
import {reportCard} from './reports';
import {useCardReports} from './useCardReports';
import {useFeedCourse} from './useFeedCourse';
import {useLessonTabs} from './useLessonTabs';

/**
 * One id marks the pregnancy course and a list marks the early-childhood ones; an id in neither
 * gets the general title, so a new course needs an entry in the constants to be named more
 * closely.
 */
function titleOf(courseId: number) {
  if (courseId === FULL_PREGNANCY_COURSE_ID) return 'Khoá học thai giáo';
  return INFANCY_COURSE_IDS.includes(courseId) ? 'Khoá học giáo dục sớm' : 'Khoá học';
}

export const FeedCourse = memo(function FeedCourse() {
  const {width} = useWindowDimensions();
  const {data: today} = useFeedCourse();
  // Until a tab is pressed, shown is today itself; afterwards it is the answer for the pressed
  // lesson. The tab strip still takes its list from today, so it stays the same whichever lesson
  // is open.
  const {tabIndex, shown, isLoading, selectTab} = useLessonTabs(today);
  // What it opens with doesn't count as seen.
  const [first] = useState(shown);
  // Readiness compares objects by identity. With nothing cached, first is undefined and the first
  // data to arrive starts the listening; with a cached card, it waits until a different object is
  // shown.
  useCardReports({
    isReady: Boolean(shown) && shown !== first,
    // Runs at the moment of a sighting with the values of the latest render, so a lesson chosen
    // later is reported under its own title.
    report: sighting =>
      reportCard(sighting, {
        courseId: shown?.course?.id,
        courseStatus: shown?.course?.status,
        title: shown?.title,
        postId: shown?.practice?.[0]?.post?.id,
      }),
  });

  const course = shown?.course;
  // This return has to stay below the hooks, which React needs in the same order on each render.
  if (!shown || !course || isNullOrEmpty(course) || isNullOrEmpty(shown.currentProgress)) {
    return null;
  }
  // An absent or empty list gives undefined, which selects the lessons with their tabs below.
  const practice = shown.practice?.[0];
  const {id: courseId, status: courseStatus} = course;
  const courseType = course.type ?? 0;

  return (
    <>
      <FeedCourseMetadata
        image={shown.photo}
        title={shown.title}
        content={shown.content}
        description={shown.description}
        courseStatus={courseStatus}
        courseType={courseType}
        courseId={courseId}
        babyId={shown.baby?.id}
      />
      {practice ? (
        <>
          <FeedCourseHeader
            title={titleOf(courseId)}
            avatar={course.banner}
            description="12K mẹ đang học"
            courseStatus={courseStatus}
            courseId={courseId}
            postId={practice.post?.id}
          />
          <FeedCourseLecture
            practice={practice}
            courseId={courseId}
            courseStatus={courseStatus}
            courseBanner={course.banner}
            courseData={shown}
          />
          <FeedPracticeCheckList
            practiceId={practice.id}
            courseStatus={courseStatus}
            courseType={courseType}
            courseId={courseId}
          />
        </>
      ) : (
        <ImageBackground
          source={require('@assets/imgs/feed/wave.webp')}
          imageStyle={[styles.wave, {width, height: width * WAVE_RATIO}]}
        >
          <FeedCourseTabs
            tabs={today?.lessons ?? []}
            tabIndex={tabIndex}
            onPressTab={index => () => selectTab(index)}
          />
          <FeedCourseContent data={shown} isLoading={isLoading} />
        </ImageBackground>
      )}
      <ItemSeparator />
    </>
  );
});

/**
 * Height over width of the wave: a window 400 wide gives 400 × 0.384 = 153.6.
 */
const WAVE_RATIO = 0.384;

const styles = StyleSheet.create({wave: {position: 'absolute', top: 0, left: 0}});
