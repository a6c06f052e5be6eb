import {ScrollView, StyleSheet} from 'react-native';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {LoadFailed} from '@/components/placeholders/LoadFailed';
import {getCommunityGuide} from '@/store/loyalty/communityActions';
import {page, quietList} from './shared/look';
import {RewardText} from './shared/RewardText';
import {useRead} from './shared/useRead';

/** Explains how community points are earned. */
export function UserRankingGuide() {
  const {data, isReading, reload} = useRead(getCommunityGuide, {});
  if (isReading) return <ProgressBar style={page} />;
  if (!data) return <LoadFailed onRetry={reload} style={page} />;
  return (
    <ScrollView {...quietList} style={page} contentContainerStyle={styles.text}>
      <RewardText text={data.guide} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({text: {paddingVertical: 6}});
