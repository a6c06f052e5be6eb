/*
 * Renders the bottom of a post: a row with the numbers of likes and comments, and below it a row
 * of labelled icons built from a constant list. It holds no state and takes no handlers.
 */
import {StyleSheet, Text, View} from 'react-native';
import {Colors, Typography} from '@/theme';
import {Icon, IconAssets} from '@/theme/IconAssets';

/**
 * The default of 0 replaces only undefined. A null passes through, and React renders nothing for
 * it.
 */
type CourseStatisticProps = {numberLike?: number | null; numberComment?: number | null};

/**
 * The order here is the order on screen from left to right. Labels also serve as React keys, so
 * they have to differ.
 */
const ACTIONS = [
  {label: 'Thích', icon: IconAssets.heart4},
  {label: 'Bình luận', icon: IconAssets.cmt},
  {label: 'Chia sẻ', icon: IconAssets.share2},
];

/** The counters and labels of a post. Here they do nothing by themselves. */
export const CourseStatistic = ({numberLike = 0, numberComment = 0}: CourseStatisticProps) => (
  <>
    <View style={styles.counters}>
      <Icon source={IconAssets.heart3} width={16} height={16} />
      <Text style={styles.count}>{numberLike}</Text>
      <Text style={[styles.count, styles.comments]}>{numberComment} bình luận</Text>
    </View>
    <View style={styles.actions}>
      {ACTIONS.map(({label, icon}) => (
        <View key={label} style={styles.action}>
          <Icon source={icon} fill={Colors.ink900} />
          <Text numberOfLines={1} style={styles.label}>
            {label}
          </Text>
        </View>
      ))}
    </View>
  </>
);

/**
 * Each action has flex 1, so the three share the width equally, 130 each on a row 390 wide. The
 * label may shrink, which lets a long one be cut to its single line beside the icon.
 */
const styles = StyleSheet.create({
  counters: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  count: {...Typography['12r'], color: Colors.ink400},
  comments: {marginLeft: 'auto'},
  actions: {
    flexDirection: 'row',
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: Colors.ink50,
  },
  action: {
    flex: 1,
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
  },
  label: {...Typography['12m'], color: Colors.ink900, flexShrink: 1},
});
