import {StyleSheet, Text} from 'react-native';
import type {PregnancyInfo} from '@/api/family/records';
import {FontIcon} from '@/components/elements/FontIcon';
import {useToday} from '@/session/today';
import {Colors, Typography} from '@/theme';
import {daysUntilBirth} from '@/utils/pregnancy';
import {CaptionedPicture, WeekCard} from '../Assistant/WeekCard';
import {toShown} from '../dates';

const FIRST_DAYS =
  'Bạn đang ở trong những ngày đầu tiên của kỳ kinh cuối cùng. Hãy dành tuần này để tìm hiểu về thụ thai, khả năng thụ thai và hành trình mang thai.';

type PregnantInfoProps = {
  dataPregnant: PregnancyInfo;
  /** In her own week the due date tells what is left; any other week begins with its own count. */
  isOwnWeek: boolean;
  /** The user's own, whichever week is shown. */
  dueDate: string | null;
  onPress: () => void;
  onPressUpdateBirthDay: () => void;
};

/** The card of a week of the pregnancy. */
export function PregnantInfo({
  dataPregnant: {assistance, countDown, height, weight},
  isOwnWeek,
  dueDate,
  onPress,
  onPressUpdateBirthDay,
}: PregnantInfoProps) {
  const today = useToday();
  const daysLeft = isOwnWeek && dueDate ? daysUntilBirth(dueDate, today) : countDown;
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
            {dueDate && daysLeft != null ? `Còn ${Math.max(daysLeft, 0)} ngày` : '— ngày'}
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
