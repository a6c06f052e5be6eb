/*
 * Draws two counts in a row, members and posts, each as an icon, a formatted number and its unit.
 */
import {StyleSheet, Text, View} from 'react-native';
import {FontIcon} from '@/components/elements/FontIcon';
import {Colors, Typography} from '@/theme';
import {formatNumberInSingleLetterNotation} from '@/utils/numbers';

/**
 * A missing or null count is passed on as 0, so both entries are drawn in any case.
 */
type MembersAndPostsProps = {numberUsers?: number | null; numberPosts?: number | null};

/** How large a topic or a class is. */
export const MembersAndPosts = ({numberUsers, numberPosts}: MembersAndPostsProps) => (
  <View style={styles.counts}>
    <Count icon="tag-user" count={numberUsers ?? 0} unit="thành viên" />
    <Count icon="ic-edit" count={numberPosts ?? 0} unit="bài viết" />
  </View>
);

type CountProps = {icon: 'tag-user' | 'ic-edit'; count: number; unit: string};

/**
 * The nested `Text` gives the number its own weight and colour while it still flows in one line
 * with the unit.
 */
const Count = ({icon, count, unit}: CountProps) => (
  <View style={styles.count}>
    <FontIcon name={icon} size={18} color={Colors.ink400} />
    <Text style={styles.unit}>
      <Text style={styles.number}>{formatNumberInSingleLetterNotation(count)}</Text> {unit}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  counts: {flexDirection: 'row', flexWrap: 'wrap', columnGap: 24},
  count: {flexDirection: 'row', alignItems: 'center', gap: 6},
  unit: {...Typography['14r'], color: Colors.ink400},
  number: {...Typography['14b'], color: Colors.ink900},
});
