/*
 * Presents the course at the top of the page: its name, a row with the brand, a star rating and
 * the number of students, then a description that can be folded. Every field of the course may be
 * missing; the student count then reads 0 and the description is empty. Only the description has
 * state, which it keeps to itself, so toggling it doesn't render the rest again.
 */
import {useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {FeedCourseRecord} from '@/api/courses/records';
import {Button} from '@/components/elements/Button';
import {Image} from '@/components/images/Image';
import {Colors, Typography, theme} from '@/theme';
import {IconAssets} from '@/theme/IconAssets';
import {formatNumberWithCommas} from '@/utils/numbers';

/**
 * Used twice, as the line limit of the folded text and in the height that decides whether a toggle
 * is needed, so the two can't drift apart.
 */
const SHOWN_LINES = 3;

/** The name of the course, who offers it, and what it is about. */
export const FeedCourseDetailHeader = ({data: {course}}: {data: FeedCourseRecord}) => (
  <View style={styles.block}>
    <Text role="heading" style={styles.name}>
      {course?.name}
    </Text>
    <View style={styles.row}>
      <Image source={course?.brand?.logo} style={styles.logo} />
      <Text style={styles.strong}>{course?.brand?.name}</Text>
      <View style={styles.divider} />
      <IconAssets.star_filled width={14} height={14} fill={theme.STAR_COLOR} />
      <Text style={styles.strong}>4.8</Text>
      <Text
        style={styles.note}
      >{`(${formatNumberWithCommas(course?.totalStudent ?? 0)} mẹ đang học)`}</Text>
    </View>
    <Description text={course?.desc ?? ''} />
  </View>
);

/** An unseen copy of the whole text tells whether there is more of it than the first lines. */
function Description({text}: {text: string}) {
  // Measured, not computed from the text: it is false until the unseen copy has been laid out, and
  // each new layout sets it again. The visible text can't be measured for this, since its own
  // height is capped while it is folded.
  const [isLong, setIsLong] = useState(false);
  const [isOpen, setIsOpen] = useState(false);
  // The extra half line keeps rounding in the layout from tipping the result. With a line height
  // of 20, for example, the limit is 70: three lines measure 60 and get no toggle, four measure 80
  // and do.
  const shownHeight = (SHOWN_LINES + 0.5) * Typography['14r'].lineHeight;
  return (
    <View>
      <View
        aria-hidden
        style={styles.unseen}
        onLayout={event => setIsLong(event.nativeEvent.layout.height > shownHeight)}
      >
        <Text style={styles.text}>{text}</Text>
      </View>
      <Text numberOfLines={isOpen ? undefined : SHOWN_LINES} style={styles.text}>
        {text}
      </Text>
      {isLong && (
        <Button
          label={isOpen ? 'Rút gọn' : 'Xem thêm'}
          labelStyle={styles.link}
          onPress={() => setIsOpen(!isOpen)}
          style={styles.toggle}
        />
      )}
    </View>
  );
}

/**
 * The unseen copy is absolute, so it takes up no room, and it is pinned left and right so that it
 * wraps at the same width as the visible text. Both use the same text style; a difference in font
 * or width would make the measured height wrong.
 */
const styles = StyleSheet.create({
  block: {gap: 8, padding: 16, overflow: 'hidden', backgroundColor: Colors.white500},
  name: {...Typography['20b'], textTransform: 'capitalize', color: Colors.ink900},
  row: {flexDirection: 'row', alignItems: 'center', gap: 6},
  logo: {width: 24, height: 24, borderRadius: 12},
  strong: {...Typography['14m'], color: Colors.ink900},
  divider: {width: 1, height: 16, marginHorizontal: 4, backgroundColor: Colors.ink100},
  note: {...Typography['14r'], flexShrink: 1, color: Colors.ink400},
  text: {...Typography['14r'], color: Colors.ink900},
  unseen: {position: 'absolute', left: 0, right: 0, opacity: 0, pointerEvents: 'none'},
  toggle: {alignSelf: 'flex-start', marginTop: 4},
  link: {...Typography['14m'], color: Colors.primaryA500},
});
