/*
 * Lists the answers of a question as lettered radio buttons, one below the other. It shares
 * answerItems and borderColorOf with the picture choices, so locking and colours follow the same
 * rules. Nothing is kept here: a press reports the index, and the owner passes the choice back as
 * indexChoice.
 */
import {memo} from 'react';
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {Touchable} from '@/components/elements/Touchable';
import {Colors, Typography, theme} from '@/theme';
import {type AnswerItemProps, answerItems, borderColorOf, type ChoicesProps} from './choices';

/**
 * Counts on from "a": 0 gives "a" and 2 gives "c". Index 25 is the last with a letter, since 26
 * gives "{".
 */
export const letterOf = (index: number) => String.fromCharCode('a'.charCodeAt(0) + index);

/** Answers to choose one from. */
export const MultiChoiceText = memo(function MultiChoiceText({
  containerStyle,
  ...choices
}: ChoicesProps & {containerStyle?: StyleProp<ViewStyle>}) {
  return (
    <View role="radiogroup" style={[choiceStyles.list, containerStyle]}>
      {answerItems(choices).map(item => (
        <AnswerTextItem key={item.index} {...item} />
      ))}
    </View>
  );
});

function AnswerTextItem(item: AnswerItemProps) {
  const {answer, index, isActive, disable, onPressAnswer} = item;
  return (
    <Touchable
      role="radio"
      aria-checked={isActive}
      disabled={disable}
      onPress={() => onPressAnswer?.(index, answer)}
      style={[choiceStyles.item, {borderColor: borderColorOf(item)}]}
    >
      <Text style={choiceStyles.answer}>
        <Text style={choiceStyles.letter}>{letterOf(index)}. </Text>
        {answer}
      </Text>
    </Touchable>
  );
}

/**
 * The border has a width here but no colour, which each item adds from its state. minHeight lets a
 * long answer grow past 54.
 */
export const choiceStyles = StyleSheet.create({
  list: {paddingTop: 16, paddingHorizontal: 16},
  item: {
    ...Colors.shadow_3,
    minHeight: 54,
    justifyContent: 'center',
    marginBottom: 16,
    paddingHorizontal: 16,
    paddingVertical: 12,
    borderWidth: 1,
    borderRadius: 8,
    backgroundColor: Colors.white500,
  },
  answer: {...Typography['14r'], color: theme.PRIMARY_TEXT_COLOR},
  letter: {...Typography['14b'], color: theme.PRIMARY_COLOR},
});
