import {Image} from 'expo-image';
import {StyleSheet, Text, View} from 'react-native';
import type {Criterion} from '@/api/reviews/records';
import {Touchable} from '@/components/elements/Touchable';
import {CUSTOMER_FEED_BACK_IMAGE as FACES} from '@/config/constants/images';
import {Colors, Typography} from '@/theme';

type CriteriaItemProps = {
  data: Criterion;
  selectedIndex: number;
  disabled: boolean;
  onSelect: (index: number) => void;
};

/** The faces of the two answers, chosen and not. */
const PICTURES = [
  [FACES.ic_happy_active, FACES.ic_happy_inactive],
  [FACES.ic_unhappy_active, FACES.ic_unhappy_inactive],
] as const;

export const CriteriaItem = ({data, selectedIndex, disabled, onSelect}: CriteriaItemProps) => (
  <View role="radiogroup" aria-label={data.title} style={styles.row}>
    <Text style={styles.title}>
      {data.title}
      <Text style={styles.star}>&nbsp;*</Text>
    </Text>
    {PICTURES.map(([active, inactive], index) => {
      const answer = data.option?.[index];
      const isSelected = index === selectedIndex;
      return answer ? (
        <Touchable
          key={answer.value}
          role="radio"
          aria-label={answer.value}
          aria-checked={isSelected}
          disabled={disabled}
          onPress={() => onSelect(index)}
          style={styles.answer}
        >
          <Image source={(isSelected ? active : inactive) as number} style={styles.face} />
          <Text style={styles.value}>{answer.value}</Text>
        </Touchable>
      ) : null;
    })}
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', paddingVertical: 6},
  title: {...Typography['14r'], flex: 1, color: Colors.ink900},
  star: {color: Colors.red500},
  answer: {width: 80, minHeight: 44, alignItems: 'center'},
  face: {width: 24, height: 24},
  value: {...Typography['10r'], marginTop: 2, textAlign: 'center', color: Colors.ink400},
});
