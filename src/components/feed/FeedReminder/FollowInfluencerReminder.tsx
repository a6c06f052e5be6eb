/*
 * Shows experts as a row of cards that scrolls sideways, or nothing when there are none. Each
 * record is flattened into plain props with a default for what is missing, so the card deals with
 * no absent values and its own `memo` can compare them one by one. The row itself is compared by
 * content, so a new list with equal records doesn't render it again.
 */
import {memo} from 'react';
import {FlatList, StyleSheet, Text, View} from 'react-native';
import type {InfluencerRecord} from '@/store/feed/reminder';
import {Colors, Typography} from '@/theme';
import {isNullOrEmpty} from '@/utils/validators';
import {isSame} from './isSame';
import {RecommendUserItem} from './RecommendUserItem';

/**
 * Four cards of 128 with gaps of 8 and the padding at the start come to 552, wider than a phone
 * held upright, so the first render fills the screen.
 */
const BATCH = 4;

type FollowInfluencerReminderProps = {data: readonly InfluencerRecord[]};

/** The experts of the community, side by side. */
export const FollowInfluencerReminder = memo(function FollowInfluencerReminder({
  data,
}: FollowInfluencerReminderProps) {
  // The array check is needed beside the one for emptiness: an object such as `{id: 5}` isn't
  // empty, but the list can't show it.
  if (!Array.isArray(data) || isNullOrEmpty(data)) return null;
  return (
    <View style={styles.block}>
      <Text style={styles.heading}>Đội ngũ chuyên gia</Text>
      <FlatList
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        data={data}
        keyExtractor={({id}) => String(id)}
        initialNumToRender={BATCH}
        maxToRenderPerBatch={BATCH}
        updateCellsBatchingPeriod={10}
        contentContainerStyle={styles.row}
        renderItem={({item: {id = 0, statistic, ...expert}}) => (
          <RecommendUserItem
            id={id}
            name={expert.name ?? ''}
            avatar={expert.avatar ?? ''}
            desc={expert.introduction ?? ''}
            type={expert.type ?? 0}
            numberPosts={statistic?.numberQuestion ?? 0}
            numberFollowers={statistic?.numberFollower ?? 0}
            isFollowed={expert.isFollow === 1}
          />
        )}
      />
    </View>
  );
}, isSame);

/**
 * The padding belongs to the content and not to the list, so cards scroll right up to the edge of
 * the screen.
 */
const styles = StyleSheet.create({
  block: {backgroundColor: Colors.white500, paddingBottom: 12},
  heading: {
    ...Typography['14b'],
    paddingHorizontal: 16,
    paddingVertical: 12,
    color: Colors.ink900,
  },
  row: {gap: 8, paddingHorizontal: 16},
});
