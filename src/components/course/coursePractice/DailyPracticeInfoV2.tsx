/*
 * Shows a course's name, a row of fixed facts and a description that folds to three lines. Folding
 * is decided by measuring: a hidden, unlimited copy of the text reports its height, and the toggle
 * appears only when that height is more than three lines take. The facts are literals and do not
 * depend on the props.
 */
import {memo, useState} from 'react';
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {Touchable} from '@/components/elements/Touchable';
import {Colors, Typography} from '@/theme';
import {IconAssets} from '@/theme/IconAssets';

type DailyPracticeInfoV2Props = {
  title?: string | null;
  description?: string | null;
  style?: StyleProp<ViewStyle>;
};

/** The name and the description of a course, under its trailer. */
export const DailyPracticeInfoV2 = memo(function DailyPracticeInfoV2({
  title,
  description,
  style,
}: DailyPracticeInfoV2Props) {
  return (
    <View style={[styles.block, style]}>
      {title ? (
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
      ) : null}
      <View style={styles.facts}>
        <IconAssets.iconVeMaLo width={16} height={16} fill={Colors.brandA} />
        <Text style={styles.fact}>Vemalo</Text>
        <View style={styles.divider} />
        <IconAssets.star_filled width={16} height={16} fill={Colors.yellow100} />
        <Text style={styles.fact}>4.9</Text>
        <Text style={styles.fact}>(12,868 mẹ đang học)</Text>
      </View>
      {description ? <ReadMore text={description} /> : null}
    </View>
  );
});

const LINES = 3;
/**
 * With a line height of 24 this would be 72: a text of three lines measures 72 and gets no toggle,
 * one of four measures 96 and does. The 1 added in the comparison absorbs rounding in the measured
 * layout.
 */
const FOLDED_HEIGHT = LINES * Typography['16r'].lineHeight;

/** An unseen copy tells whether the whole text needs more lines than the folded one has. */
function ReadMore({text}: {text: string}) {
  // Starts as false, so no toggle shows before the first layout. Each later layout of the copy
  // sets it again, in either direction.
  const [isLong, setIsLong] = useState(false);
  const [isOpen, setIsOpen] = useState(false);
  // The copy is absolute, so it adds no height, and it is pinned left and right so that it wraps
  // at the same width as the visible text. Both must keep the same text style, or the measured
  // height says nothing about the visible one.
  return (
    <View style={styles.fold}>
      <Text
        aria-hidden
        onLayout={({nativeEvent}) => setIsLong(nativeEvent.layout.height > FOLDED_HEIGHT + 1)}
        style={[styles.description, styles.unseen]}
      >
        {text}
      </Text>
      <Text numberOfLines={isOpen ? undefined : LINES} style={styles.description}>
        {text}
      </Text>
      {isLong && (
        <Touchable aria-expanded={isOpen} onPress={() => setIsOpen(!isOpen)}>
          <Text style={styles.more}>{isOpen ? 'Rút gọn' : 'Xem thêm'}</Text>
        </Touchable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  block: {
    marginBottom: 12,
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: Colors.white500,
  },
  title: {...Typography['20b'], marginTop: 4, color: Colors.ink900},
  facts: {flexDirection: 'row', alignItems: 'center', gap: 8, marginVertical: 8},
  fact: {...Typography['12r'], color: Colors.ink900},
  divider: {width: 1, height: 16, backgroundColor: Colors.divider},
  fold: {overflow: 'hidden'},
  description: {...Typography['16r'], color: Colors.ink900},
  unseen: {position: 'absolute', left: 0, right: 0, opacity: 0, pointerEvents: 'none'},
  more: {...Typography['16m'], paddingVertical: 4, color: Colors.primaryA500},
});
