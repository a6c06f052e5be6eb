import {StyleSheet, Text} from 'react-native';
import {useSelector} from 'react-redux';
import type {InCourse} from '@/components/course/courseShowcase/types';
import {FontIcon} from '@/components/elements/FontIcon';
import {TapArea} from '@/components/elements/TapArea';
import {Reminder} from '@/components/loyalty/Reminder';
import {useCourseBannerContent} from '@/components/loyalty/useBannerContent';
import {directNormalCourseLesson} from '@/navigation/routing/courses';
import type {RootState} from '@/store';
import {getCoursePlayHistorySelector} from '@/store/courses/slice';
import {Colors, Typography} from '@/theme';
import {isStudent} from '../Lesson/leaving';

/** Leads back to the video that the user left last. There is none before she has opened one. */
export function ResumeBlock({courseId, courseVemaloId, courseName, courseStatus}: InCourse) {
  const last = useSelector((state: RootState) => getCoursePlayHistorySelector(state, {courseId}));
  const bannerContent = useCourseBannerContent(courseId);
  if (!last) return null;

  const {postType = 0, lessonId = 0, unitId, postTitle} = last;
  const resume = () =>
    directNormalCourseLesson(postType, lessonId, courseId, courseVemaloId, {
      unitId,
      courseName,
      courseStatus,
    });
  return (
    <>
      {isStudent(courseStatus) && <Reminder bannerContent={bannerContent} />}
      <TapArea onPress={resume} style={styles.row}>
        <FontIcon name="ic-player-play-circle" color={Colors.primaryA500} />
        <Text numberOfLines={2} style={styles.text}>
          <Text style={Typography['14b']}>{'Bài đang học: '}</Text>
          {postTitle}
        </Text>
        <FontIcon name="ic-chevron-right" size={16} color={Colors.ink400} />
      </TapArea>
    </>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 16,
    backgroundColor: Colors.white500,
  },
  text: {...Typography['14r'], flex: 1, color: Colors.ink900},
});
