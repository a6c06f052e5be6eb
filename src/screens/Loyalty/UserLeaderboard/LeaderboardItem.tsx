/*
 * Draws one member as a card with a coloured corner tab that holds the place. The place comes from
 * the caller, as the record's own fields used here don't include it. A comparison with the stored
 * user decides both the card's background and the tab's colour.
 */
import {memo} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {RankedMember} from '@/api/loyalty/records';
import {Avatar} from '@/components/images/Avatar';
import {Storage} from '@/session/Storage';
import {Colors, Typography, theme} from '@/theme';
import {CARD_SHADOW} from '../shared/look';

const OWN_COLOUR = '#F2C94C';
/**
 * Ordered by place, from the first to the third.
 */
const PODIUM_COLOURS = ['#FFF1C6', '#FFE3CB', '#C6E7FF'];

/** One place of the ranking. The user's own stands out. */
export const LeaderboardItem = memo(function LeaderboardItem({
  data: {id, name, avatar, point},
  rank,
}: {
  data: RankedMember;
  rank: number;
}) {
  // Without the check on the id, a member without one would match a session without a user, as
  // undefined equals undefined.
  const isOwn = Boolean(id) && id === Storage.user?.id;
  // The user's own colour wins over the podium. Otherwise place 1 reads index 0 and place 3 index
  // 2, while place 4 reads index 3, finds nothing and falls back to the background colour.
  const colour = isOwn ? OWN_COLOUR : (PODIUM_COLOURS[rank - 1] ?? theme.BACKGROUND_COLOR);
  return (
    <View style={[styles.card, isOwn && styles.own]}>
      <View style={[styles.tab, {backgroundColor: colour}]}>
        <Text style={styles.place}>{rank}</Text>
      </View>
      <Avatar source={{uri: avatar ?? ''}} owner={id} size={40} />
      <Text numberOfLines={1} style={styles.name}>
        {name}
      </Text>
      <Text numberOfLines={1} style={styles.point}>
        {point} điểm
      </Text>
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    height: 73,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 8,
    marginVertical: 6,
    paddingRight: 16,
    borderRadius: 8,
    backgroundColor: Colors.white500,
    boxShadow: CARD_SHADOW,
  },
  own: {backgroundColor: '#FBE7D4'},
  tab: {
    alignSelf: 'flex-start',
    minWidth: 32,
    height: 24,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 4,
    borderTopLeftRadius: 8,
    borderBottomRightRadius: 8,
  },
  place: {...Typography['12b'], color: theme.PRIMARY_TEXT_COLOR},
  name: {...Typography['14m'], flex: 1, color: theme.PRIMARY_TEXT_COLOR},
  point: {...Typography['14r'], color: theme.SECONDARY_TEXT_COLOR},
});
