// The coupons that community points buy, by category.
import {FlatList, StyleSheet, View} from 'react-native';
import {listOf} from '@/api/records';
import {BottomInset} from '@/components/elements/BottomInset';
import {Button} from '@/components/elements/Button';
import {EmptyList} from '@/components/elements/EmptyList';
import {ScreenHeader} from '@/components/elements/ScreenHeader';
import {Picture} from '@/components/images/Picture';
import {PullToRefresh} from '@/components/lists/PullToRefresh';
import type {ScreenProps} from '@/navigation';
import {goBack} from '@/navigation/goBack';
import type {Screens} from '@/navigation/Screens';
import {getExchangeableCoupons} from '@/store/loyalty/communityActions';
import {borderBottom} from '@/theme';
import {gapOf, page, rest} from '../shared/look';
import {openMyCoupons} from '../shared/open';
import {Unread} from '../shared/Unread';
import {useRead} from '../shared/useRead';
import {LeaderboardHeader} from '../UserLeaderboard/LeaderboardHeader';
import {PointExchangeCategory} from './PointExchangeCategory';

/**
 * Stands between two categories only. FlatList puts no separator after the header, which is why
 * the user's row brings its own bottom margin.
 */
const Gap = gapOf(12);

/**
 * The back action comes in from the screen, which knows the componentId that it needs. The button
 * on the right opens the user's own coupons and has only a picture, so its label is what a screen
 * reader announces.
 */
const PointExchangeHeader = ({onPressBack}: {onPressBack: () => void}) => (
  <ScreenHeader
    title="Đổi thưởng"
    onBack={onPressBack}
    style={borderBottom}
    right={
      <Button aria-label="Ưu đãi của tôi" onPress={openMyCoupons} style={styles.walletButton}>
        <Picture source={require('@assets/imgs/loyalty/wallet.webp')} style={styles.wallet} />
      </Button>
    }
  />
);

export function UserPointExchange({componentId}: ScreenProps<typeof Screens.UserPointExchange>) {
  // One read feeds the whole screen: the categories, the user's points and rank, and the state of
  // the pull to refresh. The user's row therefore can't disagree with the coupons about when it
  // was fetched.
  const read = useRead(getExchangeableCoupons, {});
  const {data, isReading, reload} = read;
  // The screen header stays outside the condition, so going back works before there is data too.
  // Without data, Unread takes the remaining space and receives the read itself. With data but no
  // categories, the list still shows the user's row, with the empty placeholder below it. A
  // missing communityLevel leaves both props undefined, and the row then shows a dash for the
  // points and no badge.
  return (
    <View style={page}>
      <PointExchangeHeader onPressBack={() => goBack(componentId)} />
      {!data ? (
        <Unread read={read} style={rest} />
      ) : (
        <FlatList
          data={listOf(data.exchangableCoupons)}
          keyExtractor={({id}) => String(id)}
          renderItem={({item}) => <PointExchangeCategory data={item} />}
          ListHeaderComponent={
            <LeaderboardHeader
              point={data.communityLevel?.point}
              rank={data.communityLevel?.userRank}
              style={styles.user}
            />
          }
          ItemSeparatorComponent={Gap}
          ListEmptyComponent={<EmptyList />}
          ListFooterComponent={BottomInset}
          refreshControl={<PullToRefresh refreshing={isReading} onRefresh={reload} />}
          showsVerticalScrollIndicator={false}
          contentContainerStyle={styles.list}
        />
      )}
    </View>
  );
}

/**
 * The 24 point picture sits in a 48 point button, which gives the finger a larger target than the
 * icon.
 */
const styles = StyleSheet.create({
  walletButton: {width: 48, height: 48},
  wallet: {width: 24, height: 24},
  user: {marginBottom: 16},
  list: {paddingBottom: 32},
});
