// The entry to the community points: the user's level, the ways to the other screens, all levels.
import {Fragment} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import type {CommunityLevel} from '@/api/loyalty/records';
import {FontIcon} from '@/components/elements/FontIcon';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {TapArea} from '@/components/elements/TapArea';
import {Picture} from '@/components/images/Picture';
import {LoadFailedRow} from '@/components/placeholders/LoadFailed';
import {pushSingleScreen, type ScreenProps} from '@/navigation';
import {useComponentDidDisappear, useOwnTopBar} from '@/navigation/hooks';
import {openTitled} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {Storage} from '@/session/Storage';
import {getCommunityPoint} from '@/store/loyalty/communityActions';
import {borderBottom, Colors, Typography, theme} from '@/theme';
import {scale} from '@/utils/scaling';
import {isLink} from '@/utils/validators';
import {Coin, page, quietList} from '../shared/look';
import {openMyCoupons} from '../shared/open';
import {useRead} from '../shared/useRead';
import {RankingMenuLevels} from './RankingMenuLevels';

const ROWS = [
  {
    text: 'Ưu đãi của tôi',
    icon: require('@assets/imgs/loyalty/menu_coupons.webp'),
    onPress: openMyCoupons,
  },
  {
    text: 'Lịch sử điểm thưởng',
    icon: require('@assets/imgs/loyalty/menu_history.webp'),
    onPress: () => openTitled(Screens.UserPointHistory, 'Lịch sử điểm thưởng'),
  },
  {
    text: 'Bảng xếp hạng',
    icon: require('@assets/imgs/loyalty/menu_ranking.webp'),
    onPress: () => openTitled(Screens.UserLeaderboard, 'Bảng xếp hạng'),
  },
  {
    text: 'Đổi thưởng',
    icon: require('@assets/imgs/loyalty/gift.webp'),
    onPress: () =>
      pushSingleScreen(Storage.currentScreenStackId, Screens.UserPointExchange, '', {}, false),
  },
  {
    text: 'Cách tích thêm điểm',
    icon: require('@assets/imgs/loyalty/menu_guide.webp'),
    onPress: () => openTitled(Screens.UserRankingGuide, 'Hướng dẫn tích điểm'),
  },
];

const RankingMenuItem = ({icon, text, onPress}: (typeof ROWS)[number]) => (
  <TapArea aria-label={text} onPress={onPress} style={styles.row}>
    <Picture source={icon} style={styles.icon} />
    <Text style={styles.rowText}>{text}</Text>
    <FontIcon name="ic-chevron-right" size={16} />
  </TapArea>
);

function RankingMenuHeader({point, communityLevel: level}: CommunityLevel) {
  return (
    <View style={styles.header}>
      {isLink(level?.image) && (
        <Picture source={{uri: level.image}} contentFit="contain" style={styles.level} />
      )}
      <View style={styles.points}>
        <Text style={styles.total}>{point ?? '—'}</Text>
        <Coin size={20} />
      </View>
      <Text style={styles.needed}>
        Bạn cần <Text style={styles.number}>{level?.pointToNextLevel ?? '—'}</Text> điểm để lên hạng
      </Text>
    </View>
  );
}

export function UserRankingMenu({
  componentId,
  callbackUpdateRank,
}: ScreenProps<typeof Screens.UserRankingMenu>) {
  const {data, isReading, reload} = useRead(getCommunityPoint, {});
  useOwnTopBar('Điểm cộng đồng', componentId);
  useComponentDidDisappear(() => callbackUpdateRank?.(data?.communityLevel ?? null), componentId);

  if (!data && isReading) return <ProgressBar style={page} />;
  return (
    <ScrollView {...quietList} style={page}>
      {data ? <RankingMenuHeader {...data} /> : <LoadFailedRow onRetry={reload} />}
      {ROWS.map((row, index) => (
        <Fragment key={row.text}>
          {index > 0 && <View style={styles.separator} />}
          <RankingMenuItem {...row} />
        </Fragment>
      ))}
      <RankingMenuLevels userCommunityInfo={data} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  header: {
    ...borderBottom,
    alignItems: 'center',
    gap: 4,
    marginHorizontal: 16,
    paddingVertical: 16,
  },
  level: {width: scale(150), height: scale(150)},
  points: {flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 4},
  total: {...Typography['24b'], color: theme.PRIMARY_TEXT_COLOR},
  needed: {...Typography['14r'], color: theme.SECONDARY_TEXT_COLOR},
  number: {...Typography['14b'], color: theme.PRIMARY_TEXT_COLOR},
  row: {height: 52, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 16},
  icon: {width: 26, height: 26},
  rowText: {...Typography['14r'], flex: 1, color: Colors.ink900},
  separator: {height: 1, marginHorizontal: 16, backgroundColor: Colors.black200},
});
