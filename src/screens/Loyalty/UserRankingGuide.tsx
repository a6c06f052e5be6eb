/*
 * Fetches the guide once the screen is shown and hands its text to RewardText inside a scrolling
 * view.
 */
import {ScrollView, StyleSheet} from 'react-native';
import {getCommunityGuide} from '@/store/loyalty/communityActions';
import {page, quietList} from './shared/look';
import {RewardText} from './shared/RewardText';
import {Unread} from './shared/Unread';
import {useRead} from './shared/useRead';

/** Explains how community points are earned. */
export function UserRankingGuide() {
  const read = useRead(getCommunityGuide, {});
  // Unread receives the whole read and fills the screen until there is data.
  if (!read.data) return <Unread read={read} style={page} />;
  return (
    <ScrollView {...quietList} style={page} contentContainerStyle={styles.text}>
      <RewardText text={read.data.guide} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({text: {paddingVertical: 6}});
