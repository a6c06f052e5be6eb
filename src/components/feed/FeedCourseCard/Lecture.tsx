/*
 * Shows the day's lecture as one block in which the frame, the picture, the ad line and the
 * question all lead to the same `open`. Lecture keeps the loading state and the press handling,
 * and LectureContent draws the record once there is one. Course-wide texts come from `course`,
 * while what belongs to the day or to the user's enrolment comes from `record`.
 */
import {Image} from 'expo-image';
import {memo} from 'react';
import {StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import type {UserWatchingItem} from '@/api/courses/records';
import type {FeedCourseData} from '@/api/feed/records';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {requireLogin} from '@/navigation/guards';
import {openBare} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import type {RemoteValues} from '@/session/remoteValues';
import {Colors, Typography} from '@/theme';
import {Images} from '@/theme/images';
import {CourseHeader} from '../FeedCourse/CourseHeader';
import {ownsNothing, reportCard} from '../FeedCourse/reports';
import {AdLine} from './AdLine';
import {CourseStatistic} from './CourseStatistic';
import {LectureFrame} from './LectureFrame';
import {LecturePicture} from './LecturePicture';
import {LectureQuestion} from './LectureQuestion';
import {register} from './register';
import {StudentCount} from './StudentCount';
import {seenDay} from './seenDay';
import type {FeedCourseDay} from './types';

/**
 * `record` is missing until the first day has loaded; it may also be there while `isLoading` is
 * true, and then its content stays under the cover.
 */
type LectureProps = {
  course: NonNullable<FeedCourseData['course']>;
  record?: FeedCourseDay;
  watching: UserWatchingItem[];
  isLoading: boolean;
  /** Invites to register. */
  button?: RemoteValues['configFeedCourseButton'] | null;
};

/** About what the first day will take with its panel, so that it doesn't push the posts away. */
const roomOfCard = (width: number) => width * (2 / 3 + 9 / 16) + 422;

/** The lecture of the day, drawn like a post; a tap anywhere on it opens it. */
export const Lecture = memo(function Lecture({record, isLoading, ...content}: LectureProps) {
  const {width} = useWindowDimensions();
  const practiceId = record?.practices?.[0]?.id;
  const open = usePressDebounce(() => {
    // Without a record or a practice in it there is nothing to open, so the tap is neither
    // reported nor followed.
    if (!record || !practiceId) return;
    // Reported ahead of the login guard, so a tap counts whether or not the user goes on to log
    // in.
    reportCard('feed_practice_click', seenDay(record), String);
    const lecture = {practiceId, currentWeek: record.week};
    requireLogin(() => openBare(Screens.DailyPracticeDetail, lecture));
  });
  // The estimated room is kept only while nothing has been drawn yet. At a width of 414 it is 276
  // for the panel, about 233 for the picture and 422 for the rest, about 931 in all.
  return (
    <LectureFrame
      isLoading={isLoading}
      room={isLoading && !record ? roomOfCard(width) : undefined}
      onPress={open}
    >
      {record && <LectureContent {...content} record={record} onPress={open} />}
    </LectureFrame>
  );
});

/**
 * Makes `record` required, so the content needs no check for a missing one.
 */
type LectureContentProps = Omit<LectureProps, 'isLoading'> & {
  record: FeedCourseDay;
  onPress: () => void;
};

function LectureContent({course, record, watching, button, onPress}: LectureContentProps) {
  // The record's own `course` is renamed because the prop `course` is a different object, and both
  // are used below.
  const {course: enrolment, practices, postDetail, postComment, hasVideo, isPremium} = record;
  // Decides on both the ad line and the invitation to register; the invitation also needs the
  // remote button to be enabled.
  const isTrial = ownsNothing(enrolment?.status);
  const name = practices?.[0]?.name ?? '';
  // The picture's sources are joined with `||` rather than `??`, so an empty URL also passes on to
  // the next: the post's first image, the default cover, then the course banner.
  return (
    <>
      <CourseHeader
        avatar={course.banner}
        avatarSize={38}
        title={course.name}
        hasTick
        invitation={button?.enable && isTrial ? button.cta : undefined}
        onPressRegister={() => register(course.id, record)}
      >
        <StudentCount count={enrolment?.totalStudent} isLimited={!isPremium} />
      </CourseHeader>
      <View style={styles.title}>
        <Image source={Images.book} style={styles.book} />
        <Text style={styles.label}>Bài giảng hôm nay</Text>
      </View>
      <Text style={styles.name}>{name}</Text>
      <LecturePicture
        source={
          postDetail?.images?.[0]?.url || enrolment?.defaultPracticeCover || course.banner || ''
        }
        name={name}
        watching={watching}
        isVideo={hasVideo}
        onPress={onPress}
      />
      {isTrial && (
        <AdLine title={course.feed_ad_title} action={course.feed_ad_cta} onPress={onPress} />
      )}
      <CourseStatistic
        numberLike={enrolment?.numberLike}
        numberComment={enrolment?.numberComment}
      />
      <LectureQuestion question={postComment} onPress={onPress} />
    </>
  );
}

const styles = StyleSheet.create({
  title: {flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16, marginTop: 12},
  book: {width: 24, height: 24},
  label: {...Typography['16b'], color: Colors.primaryA500},
  name: {...Typography['16r'], color: Colors.ink900, paddingHorizontal: 16, marginVertical: 8},
});
