/*
 * Lists the headings of a long text in a box, numbering those of level 2. A long list starts cut
 * short, with a button that shows the rest. Pressing a heading does nothing; the list is there to
 * be read.
 */
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {PostRecord} from '@/api/posts';
import {PressableScale} from '@/components/elements';
import {FontIcon} from '@/components/elements/FontIcon';
import {Colors, Typography, theme} from '@/theme';

/**
 * Five headings are shown whole and without the button; with six, the sixth waits behind it.
 */
const SHOWN_AT_FIRST = 5;
/**
 * The strip in the styles repeats this colour as rgba(40, 162, 223) at a tenth of its strength, so
 * change both together.
 */
const OUTLINE = '#28A2DF';

type PostQuickViewProps = {headings: PostRecord['contentHeadings']};

/** The main headings count on, those below them have no number. */
function numbered(headings: NonNullable<PostRecord['contentHeadings']>) {
  // Levels 2, 3, 2 give "1.", nothing and "2.". The count runs on through the map, so the headings
  // must come in the order of the text.
  let count = 0;
  return headings.map(({level, title}) => ({title, number: level === 2 ? `${++count}.` : ''}));
}

/** The headings of a long read, to see what it is about. */
export function PostQuickView({headings}: PostQuickViewProps) {
  // Goes one way: once opened, the list stays whole until the component is mounted anew.
  const [isWhole, setIsWhole] = useState(false);
  // Has to stay below the hook, which must run at every draw even when there are no headings.
  if (!headings?.length) return null;
  // Cutting before numbering does no harm, since a number depends just on the headings before it.
  // Opening the list doesn't renumber the first five.
  const shown = isWhole ? headings : headings.slice(0, SHOWN_AT_FIRST);
  return (
    <View style={styles.box}>
      <View style={styles.strip}>
        <Text style={styles.heading}>Xem nhanh</Text>
      </View>
      <View role="list" style={styles.rows}>
        {numbered(shown).map(({title, number}, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a heading is its place in the text
          <View key={index} role="listitem" style={styles.row}>
            <Text style={[styles.title, styles.number]}>{number}</Text>
            <Text style={[styles.title, styles.words]}>{title}</Text>
          </View>
        ))}
      </View>
      {shown.length < headings.length && (
        <PressableScale onPress={() => setIsWhole(true)} style={styles.more}>
          <Text style={styles.moreText}>Xem thêm</Text>
          <FontIcon name="ic-dropdown" size={16} color={OUTLINE} />
        </PressableScale>
      )}
    </View>
  );
}

/**
 * The number column keeps its width of 24 when the number is empty, so headings of all levels line
 * up. Hiding the overflow clips the tinted strip to the rounded corners of the box.
 */
const styles = StyleSheet.create({
  box: {
    marginHorizontal: 12,
    marginVertical: 12,
    overflow: 'hidden',
    borderWidth: 0.5,
    borderColor: OUTLINE,
    borderRadius: 4,
  },
  strip: {
    height: 41,
    justifyContent: 'center',
    paddingHorizontal: 12,
    backgroundColor: 'rgba(40, 162, 223, 0.1)',
  },
  heading: {...Typography['16m'], color: Colors.ink900},
  rows: {paddingHorizontal: 12, paddingTop: 8, paddingBottom: 4},
  row: {flexDirection: 'row', paddingVertical: 4},
  title: {...Typography['16m'], color: theme.PRIMARY_COLOR},
  number: {width: 24},
  words: {flex: 1},
  more: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 44,
    gap: 6,
  },
  moreText: {...Typography['16r'], color: theme.PRIMARY_COLOR},
});
