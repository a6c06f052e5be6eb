/*
 * Shows the score section of a result and leads on to two other screens. The whole attempt record
 * from the props is passed along, so nothing is requested here. A press on share is logged first,
 * with traits taken from the same props, and then the share screen opens.
 */
import {Text, View} from 'react-native';
import type {ExerciseLogRecord} from '@/api/exercises/records';
import {ActionButton} from '@/components/elements/ActionButton';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {COURSE_SHARE_TYPE} from '@/config/constants/courses';
import {openBare, openTitled} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {logEvent} from '@/platform/analytics';
import {Colors, theme} from '@/theme';
import {Score} from '../Score';
import {type SectionProps, section, shareTraits} from './section';

/** The score of an attempt, with the ways to its answers and to sharing it. */
export function PointAndAnswer(props: SectionProps<ExerciseLogRecord>) {
  const {data, exerciseId, exerciseType, exerciseContainerInfo} = props;

  const onPressSeeAnswer = () =>
    openBare(Screens.PracticeResults, {
      isShowResult: true,
      resultLog: data,
      exerciseId,
      exerciseType,
    });

  function onPressShare() {
    logEvent(FIREBASE_LOG_EVENT.testResultShareClick, shareTraits(props));
    // This type must match the record sent with it: renderShareComponent picks the card by the
    // type alone and casts the data to an attempt.
    const shareType = COURSE_SHARE_TYPE.testResult;
    openTitled(Screens.ShareCourse, 'Chia sẻ', {shareData: data, shareType, exerciseContainerInfo});
  }

  // Spread into both buttons so that they keep the same size and lettering; only title, color and
  // action differ.
  const look = {style: section.button, textStyle: section.buttonText};
  return (
    <View style={section.frame}>
      <Text role="heading" style={section.title}>
        Điểm và Đáp án
      </Text>
      <Score data={data} />
      <View style={section.row}>
        <ActionButton
          {...look}
          title="Xem đáp án"
          enabledColor={Colors.primaryA500}
          onPress={onPressSeeAnswer}
        />
        <ActionButton
          {...look}
          title="Chia sẻ ngay"
          enabledColor={theme.STAR_COLOR}
          onPress={onPressShare}
        />
      </View>
    </View>
  );
}
