/*
 * Lays out the choices of a question as pictures that act as radio buttons. answerItems turns the
 * shared props into one item per choice, and borderColorOf colours its frame. The choice itself
 * lives with the owner: a press reports the index, and the new indexChoice comes back through
 * props.
 */
import {memo} from 'react';
import {StyleSheet, View} from 'react-native';
import {Touchable} from '@/components/elements/Touchable';
import {Image} from '@/components/images/Image';
import {Colors} from '@/theme';
import {scale} from '@/utils/scaling';
import {type AnswerItemProps, answerItems, borderColorOf, type ChoicesProps} from './choices';

/** Pictures to choose one from, two in a row. */
export const MultiChoiceImage = memo(function MultiChoiceImage(choices: ChoicesProps) {
  return (
    <View role="radiogroup" style={styles.list}>
      {answerItems(choices).map(item => (
        <AnswerImageItem key={item.index} {...item} />
      ))}
    </View>
  );
});

/**
 * A picture has no text to read out, so its label counts from 1: index 0 is "Hình 1".
 */
function AnswerImageItem(item: AnswerItemProps) {
  const {answer, index, isActive, disable, onPressAnswer} = item;
  return (
    <Touchable
      role="radio"
      aria-label={`Hình ${index + 1}`}
      aria-checked={isActive}
      disabled={disable}
      onPress={() => onPressAnswer?.(index, answer)}
      style={[styles.item, {borderColor: borderColorOf(item)}]}
    >
      <Image source={{uri: answer}} contentFit="contain" style={styles.picture} />
    </Touchable>
  );
}

/**
 * Two items, their gap and the side paddings take 163 + 163 + 16 + 32 = 374 scaled units, and a
 * third would need 553. The picture is 16 smaller than its item both ways, which leaves 8 on each
 * side.
 */
const styles = StyleSheet.create({
  list: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    gap: scale(16),
    paddingHorizontal: scale(16),
    paddingBottom: 16,
  },
  item: {
    width: scale(163),
    height: scale(107),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 8,
    backgroundColor: Colors.white500,
  },
  picture: {width: scale(147), height: scale(91)},
});
