// The rows of the follow lists, and the suggestions above them.
import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {FollowListUser} from '@/api/profiles/records';
import {FontIcon} from '@/components/elements/FontIcon';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {TapArea} from '@/components/elements/TapArea';
import {ListStatisticItem} from '@/components/people/ListStatisticItem';
import type {TopicListRecord} from '@/store/profiles/slices';
import {useUserActions} from '@/store/users/useUserActions';
import {Colors, Typography} from '@/theme';

export const SHOWN_SUGGESTIONS = 3;

export function UserRow({user}: {user: FollowListUser}) {
  return (
    <ListStatisticItem
      user={user}
      id={user.id}
      name={user.name ?? ''}
      image={user.image ?? ''}
      countFollow={user.countFollower ?? 0}
      countPosts={user.countPosts ?? 0}
      isFollowed={user.isFollowed === 1}
      userActions={useUserActions()}
    />
  );
}

export function TopicRow({topic}: {topic: TopicListRecord}) {
  return (
    <ListStatisticItem
      type="topic"
      id={topic.id}
      name={topic.name ?? ''}
      brand={topic.brand}
      image={topic.subImages?.bigger ?? ''}
      countFollow={topic.countMembers ?? 0}
      countPosts={topic.countPosts ?? 0}
      isFollowed={topic.isUserLiked === 1}
      userActions={useUserActions()}
    />
  );
}

export const RowSeparator = () => <View style={styles.separator} />;

type SuggestionsProps = {
  title: string;
  rows: ReactNode[];
  isLoading: boolean;
  onPressMore: () => void;
};

export function Suggestions({title, rows, isLoading, onPressMore}: SuggestionsProps) {
  if (rows.length === 0) return isLoading ? <ProgressBar style={styles.loading} /> : null;
  return (
    <>
      <View style={styles.titleRow}>
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <TapArea aria-label="Xem thêm" onPress={onPressMore} style={styles.more}>
          <Text style={styles.moreText}>{'Xem thêm '}</Text>
          <FontIcon name="ic-chevron-right" size={16} color={Colors.primaryA500} />
        </TapArea>
      </View>
      {rows}
      <View style={styles.titleRow}>
        <Text role="heading" style={styles.title}>
          Đang theo dõi
        </Text>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  separator: {height: 1, marginHorizontal: 12, backgroundColor: Colors.gray6},
  loading: {height: 120},
  titleRow: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 52,
    paddingLeft: 12,
    borderTopWidth: 8,
    borderTopColor: Colors.gray6,
  },
  title: {...Typography['16m'], color: Colors.ink900},
  more: {flexDirection: 'row', alignItems: 'center', height: 44, paddingHorizontal: 12},
  moreText: {...Typography['14r'], color: Colors.primaryA500},
});
