/*
 * Shows two picture cards that act as a radio group. The component holds no selection: the parent
 * passes the chosen index, and a press reports the index of the pressed card.
 */
import {Image, StyleSheet, Text, View} from 'react-native';
import {Touchable} from '@/components/elements/Touchable';
import {Colors, Typography} from '@/theme';

/**
 * The order is part of the contract: OnBoardingSelectStatus reads 0 as expecting and 1 as raising
 * a child. The pictures are required with literal paths, since the bundler resolves them at build
 * time.
 */
const CHOICES = [
  {text: 'Mang thai', picture: require('@assets/imgs/onboarding/img_onboarding_pregnant.webp')},
  {text: 'Nuôi con', picture: require('@assets/imgs/onboarding/img_onboarding_have_child.webp')},
];

type StatusChoicesProps = {selected: number; onSelect: (index: number) => void};

/** Expecting a child or raising one. */
export const StatusChoices = ({selected, onSelect}: StatusChoicesProps) => (
  <View role="radiogroup" aria-label="Bạn đang" style={styles.row}>
    {CHOICES.map(({text, picture}, index) => {
      // An index outside the list, such as -1, leaves both cards unmarked.
      const isSelected = index === selected;
      return (
        <Touchable
          key={text}
          role="radio"
          aria-checked={isSelected}
          aria-label={text}
          onPress={() => onSelect(index)}
          style={[styles.card, isSelected && styles.selectedCard]}
        >
          <Image aria-hidden source={picture} resizeMode="contain" style={styles.picture} />
          <Text style={[styles.text, isSelected && styles.selectedText]}>{text}</Text>
        </Touchable>
      );
    })}
  </View>
);

/**
 * An unselected card has a border too, in its own background colour. Selecting changes only the
 * colour, so the content doesn't shift by the border's 2 points.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: 12, marginTop: 16},
  card: {
    flex: 1,
    alignItems: 'center',
    padding: 12,
    borderWidth: 2,
    borderRadius: 16,
    borderColor: Colors.white500,
    backgroundColor: Colors.white500,
  },
  selectedCard: {borderColor: Colors.primaryA500},
  picture: {width: '100%', height: 112},
  text: {...Typography['16b'], marginTop: 8, color: Colors.ink900, textAlign: 'center'},
  selectedText: {color: Colors.primaryA500},
});
