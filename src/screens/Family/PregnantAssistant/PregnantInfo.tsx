import {StyleSheet, Text} from 'react-native';
import type {PregnancyInfo} from '@/api/family/records';
import {FontIcon} from '@/components/elements/FontIcon';
import {Colors, Typography} from '@/theme';
import {CaptionedPicture, WeekCard} from '../Assistant/WeekCard';
import {toShown} from '../dates';

const FIRST_DAYS =
  'Bạn đang ở trong những ngày đầu tiên của kỳ kinh cuối cùng. Hãy dành tuần này để tìm hiểu về thụ thai, khả năng thụ thai và hành trình mang thai.';

type PregnantInfoProps = {
  dataPregnant: PregnancyInfo;
  /** The user's own, whichever week is shown. */
  dueDate: string | null;
  onPress: () => void;
  onPressUpdateBirthDay: () => void;
};

/** The card of a week of the pregnancy. */
export function PregnantInfo({
  dataPregnant: {assistance, countDown, height, weight},
  dueDate,
  onPress,
  onPressUpdateBirthDay,
}: PregnantInfoProps) {
  return (
    <WeekCard
      picture={
        <CaptionedPicture
          uri={assistance?.topic?.image?.biggest}
          caption={assistance?.topic?.desc || FIRST_DAYS}
          aspectRatio={1}
        />
      }
      title={dueDate ? 'Thông tin con' : 'Dự sinh'}
      aside={
        <>
          <FontIcon name="ic-alarm" size={18} color={Colors.primaryB500} />
          <Text style={styles.countDown}>
            {dueDate && countDown != null ? `Còn ${Math.max(countDown, 0)} ngày` : '— ngày'}
          </Text>
        </>
      }
      date={toShown(dueDate)}
      size={`Chiều cao: ${height ?? '—'}cm - Cân nặng: ${weight ?? '—'}g`}
      action={dueDate ? 'Chia sẻ của mẹ' : 'Cập nhật ngày dự sinh'}
      onPress={onPress}
      onPressEdit={onPressUpdateBirthDay}
    />
  );
}

const styles = StyleSheet.create({countDown: {...Typography['14m'], color: Colors.primaryB500}});
