/*
 * Wraps what the opener wants shared in ShareForm, which takes the topic, product and group and
 * calls back once the share is done. The course, lesson and unit ids don't go to the form; they
 * serve the log entry written at that point, after which the screen closes.
 */
import {StyleSheet, Text} from 'react-native';
import {logUserInfo} from '@/analytics/events';
import {ShareForm} from '@/components/course/ShareForm';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import type {ScreenProps} from '@/navigation';
import {goBack} from '@/navigation/goBack';
import type {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';

/** Posts a picture of the card that its opener hands over. A plain text makes a card too. */
export function SharePractice({
  componentId,
  shareComponent: card,
  shareType,
  topic,
  productId,
  groupId,
  courseId,
  lessonId = 0,
  unitId = 0,
}: ScreenProps<typeof Screens.SharePractice>) {
  // The ids are logged as text, and a missing one as "0": lessonId and unitId get it from their
  // defaults, courseId from the ?? here.
  function onShared() {
    logUserInfo(FIREBASE_LOG_EVENT.statsShareSubmit, {
      share_type: shareType,
      lesson_id: String(lessonId),
      course_id: String(courseId ?? 0),
      unit_id: String(unitId),
    });
    goBack(componentId);
  }
  // React Native draws a string only inside a Text, so a text card is wrapped and styled here,
  // while an element passes through as it is.
  return (
    <ShareForm
      topic={topic}
      productId={productId}
      groupId={groupId}
      failureMessage="Đã xảy ra lỗi khi chia sẻ khoá học. Vui lòng thử lại sau!"
      onShared={onShared}
    >
      {typeof card === 'string' ? <Text style={styles.card}>{card}</Text> : card}
    </ShareForm>
  );
}

const styles = StyleSheet.create({
  card: {
    ...Typography['20b'],
    paddingVertical: 64,
    paddingHorizontal: 32,
    textAlign: 'center',
    color: Colors.primaryB500,
    backgroundColor: Colors.primaryB50,
  },
});
