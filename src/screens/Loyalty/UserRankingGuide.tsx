import {ScrollView, StyleSheet} from 'react-native';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {getCommunityGuide} from '@/store/loyalty/communityActions';
import {page, quietList} from './shared/look';
import {RewardText} from './shared/RewardText';
import {useRead} from './shared/useRead';

/** Explains how community points are earned. */
export function UserRankingGuide() {
  const {data, isLoading} = useRead(getCommunityGuide, {});
  if (isLoading) return <ProgressBar style={page} />;
  return (
    <ScrollView {...quietList} style={page} contentContainerStyle={styles.text}>
      <RewardText text={data?.guide} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({text: {paddingVertical: 6}});
