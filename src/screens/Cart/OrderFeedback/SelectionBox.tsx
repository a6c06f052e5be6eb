import {Image} from 'expo-image';
import {StyleSheet, Text, View} from 'react-native';
import {Touchable} from '@/components/elements/Touchable';
import {CUSTOMER_FEED_BACK_IMAGE as FACES} from '@/config/constants/images';
import {Colors, Typography} from '@/theme';
import {scale} from '@/utils/scaling';

export const QUESTION = 'Bạn có hài lòng với trải nghiệm mua hàng không?';

const ANSWERS = [
  {value: 1, label: 'Hài lòng', active: FACES.ic_happy_active, inactive: FACES.ic_happy_inactive},
  {
    value: 0,
    label: 'Không hài lòng',
    active: FACES.ic_unhappy_active,
    inactive: FACES.ic_unhappy_inactive,
  },
];

type SelectionBoxProps = {selection?: number; onSelection: (value: number) => void};

export const SelectionBox = ({selection, onSelection}: SelectionBoxProps) => (
  <View role="radiogroup" aria-label={QUESTION} style={styles.row}>
    <Text style={styles.question}>{QUESTION}</Text>
    {ANSWERS.map(({value, label, active, inactive}) => {
      const isChosen = value === selection;
      return (
        <Touchable
          key={value}
          role="radio"
          aria-checked={isChosen}
          onPress={() => onSelection(value)}
          style={styles.answer}
        >
          <Image source={(isChosen ? active : inactive) as number} style={styles.face} />
          <Text style={[styles.label, isChosen && styles.chosen]}>{label}</Text>
        </Touchable>
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
  question: {...Typography['14m'], flexShrink: 1, width: scale(110), color: Colors.ink900},
  answer: {alignItems: 'center', gap: 4, padding: 4},
  face: {width: 44, height: 44},
  label: {...Typography['12m'], color: Colors.ink400},
  chosen: {color: Colors.primaryA500},
});
