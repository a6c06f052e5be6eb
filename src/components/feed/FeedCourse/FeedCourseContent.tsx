/*
 * Shows the current lesson as a card with two buttons under it, or just a loading block while the
 * data is awaited. The parts of the data are handed down to FeedCourseLesson, and both button
 * handlers close over the same course. One button logs the tap and goes back to the study tab; the
 * other writes a summary of the course to the shared Storage and then opens that course's listing.
 */
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import type {FeedCourseData} from '@/api/feed/records';
import {ActionButton, ProgressBar} from '@/components/elements';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {APP_BOTTOM_TAB_INDEX} from '@/config/constants/navigation';
import {backToTabRoot} from '@/navigation';
import {directToCourseListing} from '@/navigation/routing';
import {logEvent} from '@/platform/analytics';
import {Storage} from '@/session/Storage';
import {Colors} from '@/theme';
import {FeedCourseLesson} from './FeedCourseLesson';
import {textOf} from './reports';

type FeedCourseContentProps = {data: FeedCourseData; isLoading: boolean};

/** The lesson of the selected tab, and the ways to the courses and into this one. */
export function FeedCourseContent({data, isLoading}: FeedCourseContentProps) {
  const {width} = useWindowDimensions();
  // This return comes after the component's only hook, so the hook order is the same while loading
  // and afterwards; a new hook has to go above it.
  if (isLoading) return <ProgressBar style={[styles.loading, {width}]} />;

  const {course, photo, currentProgress, live} = data;
  const openCourses = () => {
    logEvent(FIREBASE_LOG_EVENT.feedCourseListButtonClick, {
      course_id: textOf(course?.id),
      status: textOf(course?.status),
    });
    backToTabRoot(APP_BOTTOM_TAB_INDEX.study);
  };
  // Without a course there is nothing to open, so the tap does nothing. The summary is stored
  // before the navigation starts, so it is already in place when the listing opens. Null fields
  // become undefined on the way.
  const practise = () => {
    if (!course) return;
    const {id, name, type} = course;
    const status = course.status ?? undefined;
    Storage.selectedCourseStatistic = {
      courseId: id,
      courseName: name ?? undefined,
      courseImage: photo ?? undefined,
      courseStatus: status,
    };
    directToCourseListing(id, type ?? 0, undefined, status);
  };

  // The 48 is the row's padding of 16 on both sides plus a gap of 16 between the buttons. A window
  // 390 wide gives (390 - 48) / 2 = 171 for each button. A change of the row's padding has to be
  // repeated here.
  const buttonWidth = {width: (width - 48) / 2};
  return (
    <>
      <FeedCourseLesson
        lesson={currentProgress}
        students={live?.students}
        courseType={course?.type ?? 0}
      />
      <View style={styles.buttons}>
        <ActionButton
          title="KHÓA HỌC CỦA TÔI"
          onPress={openCourses}
          style={[styles.button, styles.outlined, buttonWidth]}
          textStyle={styles.outlinedText}
        />
        <ActionButton
          title="THỰC HÀNH NGAY"
          onPress={practise}
          style={[styles.button, buttonWidth]}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  loading: {height: 500, backgroundColor: Colors.white500},
  buttons: {flexDirection: 'row', justifyContent: 'space-between', padding: 16},
  button: {marginTop: 0, paddingHorizontal: 8, borderRadius: 8},
  outlined: {backgroundColor: Colors.white500, borderWidth: 1, borderColor: Colors.ink400},
  outlinedText: {color: Colors.ink400},
});
