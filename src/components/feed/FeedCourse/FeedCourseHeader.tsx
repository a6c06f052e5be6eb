/*
 * Fills the shared CourseHeader with the course's title, picture and one-line description, and
 * decides whether it carries an invitation to register. A press on the invitation is reported
 * first and then opens the trial page, whose title depends on the course.
 */
import {memo} from 'react';
import {StyleSheet, Text} from 'react-native';
import {FULL_PREGNANCY_COURSE_ID} from '@/config/constants/courses';
import {Storage} from '@/session/Storage';
import {Colors, Typography} from '@/theme';
import {CourseHeader} from './CourseHeader';
import {openTrialPage} from './openTrialPage';
import {ownsNothing, reportRegistration} from './reports';

type FeedCourseHeaderProps = {
  title: string;
  avatar?: string | null;
  description: string;
  courseId: number;
  courseStatus?: number | null;
  postId?: number | string | null;
};

/**
 * The memo compares props shallowly, so a change in Storage alone does not render this again.
 */
export const FeedCourseHeader = memo(function FeedCourseHeader({
  title,
  avatar,
  description,
  courseId,
  courseStatus,
  postId = '',
}: FeedCourseHeaderProps) {
  // Both conditions must hold: the stored configuration enables the button and ownsNothing accepts
  // the status. Otherwise the invitation is passed as undefined.
  const isInvited = Storage.configFeedCourseButton?.enable && ownsNothing(courseStatus);
  const register = () => {
    reportRegistration({courseId, postId});
    const isPregnancy = courseId === FULL_PREGNANCY_COURSE_ID;
    openTrialPage(
      courseId,
      isPregnancy ? 'Đăng ký Khóa học thai giáo' : 'Đăng ký Khóa học giáo dục sớm',
    );
  };

  return (
    <CourseHeader
      avatar={avatar}
      avatarSize={40}
      title={title}
      invitation={isInvited ? 'Đăng ký học thử' : undefined}
      onPressRegister={register}
    >
      <Text numberOfLines={1} style={styles.description}>
        {description}
      </Text>
    </CourseHeader>
  );
});

const styles = StyleSheet.create({
  description: {...Typography['12r'], color: Colors.ink400},
});
