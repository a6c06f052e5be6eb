/*
 * Renders one row: avatar and name from the stored session, place and points from the props. The
 * two sources are independent, so the row can be drawn with no props at all while the ranking is
 * still unknown. Being memoized, it follows a change in the session only when it is next rendered.
 */
import {memo} from 'react';
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {Avatar} from '@/components/images/Avatar';
import {Picture} from '@/components/images/Picture';
import {Storage} from '@/session/Storage';
import {borderBottom, Typography, theme} from '@/theme';

type LeaderboardHeaderProps = {
  /** Nothing while the service has not told it, as with `rank`. */
  point?: number | null;
  /** 0 when the user has no place. */
  rank?: number | null;
  style?: StyleProp<ViewStyle>;
};

/** The user, with her place and her community points. */
export const LeaderboardHeader = memo(function LeaderboardHeader({
  point,
  rank,
  style,
}: LeaderboardHeaderProps) {
  // A null or undefined rank hides the badge, 0 shows it as unranked, and 7 gives "Xếp hạng 7".
  // Points differ: only null and undefined become a dash, so a real 0 is printed as 0.
  return (
    <View style={[styles.row, style]}>
      <Avatar source={{uri: Storage.user?.avatar ?? ''}} size={66} />
      <View style={styles.user}>
        <Text numberOfLines={1} style={styles.name}>
          {Storage.user?.name}
        </Text>
        {rank != null && (
          <View style={styles.badge}>
            <View style={styles.square}>
              <Picture source={require('@assets/imgs/loyalty/rank.webp')} style={styles.icon} />
            </View>
            <Text style={styles.rank}>{rank > 0 ? `Xếp hạng ${rank}` : 'Chưa xếp hạng'}</Text>
          </View>
        )}
      </View>
      <Text style={styles.point}>{point ?? '—'} điểm</Text>
    </View>
  );
});

/**
 * The middle column takes the free width, which keeps the points at the right edge and cuts a long
 * name to one line.
 */
const styles = StyleSheet.create({
  row: {...borderBottom, flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16},
  user: {flex: 1, gap: 6},
  name: {...Typography['16b'], color: theme.PRIMARY_TEXT_COLOR},
  badge: {
    alignSelf: 'flex-start',
    flexDirection: 'row',
    alignItems: 'center',
    overflow: 'hidden',
    borderRadius: 4,
    backgroundColor: '#FEF9F5',
  },
  square: {padding: 4, backgroundColor: '#FBE7D4'},
  icon: {width: 16, height: 16},
  rank: {...Typography['12m'], paddingHorizontal: 8, color: theme.PRIMARY_TEXT_COLOR},
  point: {...Typography['16b'], color: theme.PRIMARY_COLOR},
});
