/*
 * Draws a lesson as a picture card with a lock or play badge, a completion mark and a title, and
 * opens the lesson on a press. The lock comes from `isLessonLocked` and disables the press, so
 * `openLesson` runs for open lessons. Completion joins the loaded record with a local flag that an
 * app event sets, which lets the tick appear without loading the list again. A press is logged
 * first, then goes either to the caller's handler or to the screen that fits the course type.
 */
import {LinearGradient} from 'expo-linear-gradient';
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {logUserInfo} from '@/analytics/events';
import type {CourseLessonRecord} from '@/api/courses/records';
import type {Id} from '@/api/records';
import {FontIcon} from '@/components/elements/FontIcon';
import {TapArea} from '@/components/elements/TapArea';
import {useAppEvent} from '@/components/hooks/useAppEvent';
import {Image} from '@/components/images/Image';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {POST_TYPE} from '@/config/constants/content';
import {COURSE_TYPE} from '@/config/constants/courses';
import {EVENT} from '@/config/constants/events';
import {directNormalCourseLesson} from '@/navigation/routing/courses';
import {openBare} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';
import {isLessonLocked} from './isLessonLocked';
import type {InCourse} from './types';

export type LessonShowcaseItemProps = InCourse & {
  data: CourseLessonRecord;
  unitId: Id;
  /**
   * Left out, it counts as a normal course.
   */
  courseType?: number;
  /** Takes the place of opening the lesson. */
  onPressLesson?: (lesson: CourseLessonRecord, unitId: Id) => void;
};

/** The card of a lesson. It shows its tick as soon as the service has accepted the completion. */
export function LessonShowcaseItem({
  data,
  unitId,
  courseId,
  courseType = COURSE_TYPE.normal,
  courseName,
  courseStatus,
  courseVemaloId,
  onPressLesson,
}: LessonShowcaseItemProps) {
  const {post} = data;
  const lessonId = data.id ?? 0;
  const [isNewlyCompleted, setIsNewlyCompleted] = useState(false);
  // The flag is never set back, so the tick stays while the card is mounted, even if `data` still
  // holds the old value.
  const isCompleted = Boolean(data.isCompleted) || isNewlyCompleted;
  useAppEvent(EVENT.updateStatusNormal, (id: Id) => {
    // Every mounted card hears the event, so each compares the id with its own. `Number` lets an
    // id sent as the string "12" match lesson 12.
    if (Number(id) === lessonId) setIsNewlyCompleted(true);
  });

  function openLesson() {
    // Comes before the branches so that a press is counted whichever way it is handled.
    logUserInfo(FIREBASE_LOG_EVENT.lessonThumbClick, {
      course_id: String(courseId),
      lesson_id: String(lessonId),
      unit_id: String(unitId),
    });
    // Returning here keeps the card from also navigating when the caller handles the press itself.
    if (onPressLesson) return onPressLesson(data, unitId);
    if (courseType === COURSE_TYPE.k12) {
      openBare(Screens.MultiplePracticeLayout, {courseId, courseType, lessonId});
    } else if (courseType === COURSE_TYPE.normal) {
      // These values travel along because the next screen is reached by navigation and gets no
      // props from this card.
      const extra = {unitId, courseName, courseStatus};
      directNormalCourseLesson(post?.type ?? 0, lessonId, courseId, courseVemaloId, extra);
    }
  }

  // With a status of 1, a lesson with `lessonTrial` 1 and `videoTrial` 0 is locked; with a status
  // of 2 or 3, or none at all, it is open.
  const isLocked = isLessonLocked(data, courseStatus);
  // Lessons of a k12 course get no play badge, whatever their post type. When a lesson is both
  // locked and a video, the lock takes the badge.
  const isVideo = courseType !== COURSE_TYPE.k12 && post?.type === POST_TYPE.lessonVideo;
  // Conditions that do not hold leave `false`, which the filter drops: a locked, unfinished lesson
  // "A" is read out as "A, đang khoá".
  const name = [post?.title, isLocked && 'đang khoá', isCompleted && 'đã hoàn thành'];
  return (
    <TapArea
      aria-label={name.filter(Boolean).join(', ')}
      disabled={isLocked}
      onPress={openLesson}
      style={styles.card}
    >
      <Image
        source={post?.images?.[0]?.url || require('@assets/imgs/practice/img_story_post.webp')}
        style={StyleSheet.absoluteFill}
      />
      <LinearGradient
        colors={['#00000000', '#00000099']}
        locations={[0.1, 1]}
        style={StyleSheet.absoluteFill}
      />
      {(isLocked || isVideo) && (
        <View style={styles.badge}>
          {isLocked ? (
            <Image source={require('@assets/icons/course/ic_lock.webp')} style={styles.lock} />
          ) : (
            <FontIcon name="ic-play" size={18} color={Colors.white500} />
          )}
        </View>
      )}
      {isCompleted ? (
        <View style={[styles.mark, styles.checked]}>
          <Image source={require('@assets/icons/ic_checked.webp')} style={styles.tick} />
        </View>
      ) : (
        <View style={[styles.mark, styles.unchecked]} />
      )}
      <Text numberOfLines={2} style={styles.title}>
        {post?.title}
      </Text>
    </TapArea>
  );
}

/**
 * A `left` of 60 centres the badge, as (156 - 36) / 2 = 60; change it together with the card's
 * width. The title is the one child in the normal flow, so `flex-end` puts it at the bottom, over
 * the dark end of the gradient.
 */
const styles = StyleSheet.create({
  card: {
    width: 156,
    height: 125,
    borderRadius: 10,
    overflow: 'hidden',
    justifyContent: 'flex-end',
    backgroundColor: Colors.placeholder,
  },
  badge: {
    position: 'absolute',
    top: 38,
    left: 60,
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#00000073',
  },
  lock: {width: 18, height: 18},
  mark: {position: 'absolute', top: 8, right: 8, width: 20, height: 20},
  checked: {padding: 2, borderRadius: 6, backgroundColor: Colors.green700},
  tick: {flex: 1},
  unchecked: {
    borderRadius: 6,
    borderWidth: 1.5,
    borderColor: Colors.white500,
    backgroundColor: Colors.white300,
  },
  title: {...Typography['14m'], lineHeight: 18, margin: 8, color: Colors.white500},
});
