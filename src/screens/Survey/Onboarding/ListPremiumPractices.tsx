import {StyleSheet, Text, View} from 'react-native';
import {listOf} from '@/api/records';
import type {LessonGroupRecord} from '@/api/survey/records';
import {Button} from '@/components/elements/Button';
import {TapArea} from '@/components/elements/TapArea';
import {Picture} from '@/components/images/Picture';
import {openBare} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';
import {Dimens} from '@/utils/scaling';

const SHOWN_WHEN_COLLAPSED = 4;

type ListPremiumPracticesProps = {
  data: LessonGroupRecord;
  isCollapsed: boolean;
  /** The footer was pressed. */
  onPress: () => void;
};

/** The card of one group of lessons. */
export function ListPremiumPractices({data, isCollapsed, onPress}: ListPremiumPracticesProps) {
  const practices = listOf(data.practices);
  const shown = isCollapsed ? practices.slice(0, SHOWN_WHEN_COLLAPSED) : practices;
  return (
    <View style={styles.card}>
      <Text style={styles.title}>{data.title}</Text>
      <View style={styles.practices}>
        {shown.map(({id, name}) => (
          <TapArea
            key={id}
            onPress={() => openBare(Screens.DailyPracticeDetail, {practiceId: id})}
            style={styles.practice}
          >
            <Picture
              source={require('@assets/imgs/survey/practice_row.webp')}
              style={styles.drawing}
            />
            <Text numberOfLines={2} style={styles.name}>
              {name}
            </Text>
          </TapArea>
        ))}
      </View>
      <Button
        label={isCollapsed ? 'Xem thêm' : 'Thu gọn'}
        onPress={onPress}
        style={styles.footer}
        labelStyle={styles.footerLabel}
      >
        <View style={!isCollapsed && styles.upwards}>
          <Picture source={require('@assets/imgs/survey/footer_arrow.webp')} style={styles.arrow} />
        </View>
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    ...Colors.shadow_3,
    width: Dimens.width / 1.5,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: Colors.white500,
  },
  title: {...Typography['16b'], paddingVertical: 12, color: Colors.ink900},
  practices: {flexGrow: 1, paddingTop: 4, borderTopWidth: 1, borderTopColor: Colors.ink50},
  practice: {minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 8},
  drawing: {width: 22, height: 22},
  name: {...Typography['14r'], flex: 1, color: Colors.ink900},
  footer: {height: 44, flexDirection: 'row-reverse', gap: 4},
  footerLabel: {...Typography['14m'], color: Colors.primaryA500},
  arrow: {width: 15, height: 15},
  upwards: {transform: [{rotate: '180deg'}]},
});
