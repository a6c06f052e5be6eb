// The wallet: the user's reward coupons, new, used and expired.
import {useState} from 'react';
import {StyleSheet} from 'react-native';
import type {WalletList} from '@/api/loyalty/records';
import {listOf} from '@/api/records';
import {BottomInset} from '@/components/elements/BottomInset';
import {ScrollableTabBar} from '@/components/elements/ScrollableTabBar';
import {FlashList} from '@/components/lists/FlashList';
import {TabPages} from '@/components/lists/TabPages';
import {getUserCoupons} from '@/store/loyalty/communityActions';
import {borderBottom, subLabel} from '@/theme';
import {Dimens} from '@/utils/scaling';
import {ACCENT, gapOf, page, quietList} from '../shared/look';
import {Unread} from '../shared/Unread';
import {useRead} from '../shared/useRead';
import {ExchangedCouponItem} from './ExchangedCouponItem';
import {NoCoupons} from './NoCoupons';

/**
 * The position in this array is the tab index, and status names the list to read. The pages, the
 * bar and the width of a tab are all derived from it, so a new entry needs no other change here.
 */
const TABS: {key: string; title: string; status: WalletList}[] = [
  {key: '0', title: 'Mới', status: 'active'},
  {key: '1', title: 'Đã dùng', status: 'used'},
  {key: '2', title: 'Hết hạn', status: 'expired'},
];

/**
 * Made once, outside the render: a component created anew in each render would be a new type to
 * React, which would then remount every gap.
 */
const Gap = gapOf(12);

/**
 * One status serves twice, as the list to ask for and as the status of each ticket in it, so the
 * two can't disagree.
 */
function ExchangedCouponPage({status}: {status: WalletList}) {
  const read = useRead(getUserCoupons, {list: status});
  // Only missing data leads here. A list that was read but is empty goes on to the FlashList,
  // which shows NoCoupons.
  if (!read.data) return <Unread read={read} />;
  return (
    <FlashList
      {...quietList}
      data={listOf(read.data)}
      keyExtractor={({id}) => String(id)}
      renderItem={({item}) => <ExchangedCouponItem data={item} status={status} />}
      ItemSeparatorComponent={Gap}
      ListEmptyComponent={NoCoupons}
      ListFooterComponent={BottomInset}
      contentContainerStyle={styles.list}
    />
  );
}

/**
 * Holds the index for both the pages and the bar. A tap on the bar doesn't set it directly but
 * calls select from TabPages, and the index changes only through onIndexChange.
 */
export function UserCoupons() {
  const [index, setIndex] = useState(0);
  return (
    <TabPages
      tabs={TABS}
      index={index}
      onIndexChange={setIndex}
      renderPage={({status}) => <ExchangedCouponPage status={status} />}
      renderTabBar={({select}) => (
        <ScrollableTabBar
          data={TABS}
          activeTabIndex={index}
          onChangeTab={(_tab, chosen) => select(chosen)}
          style={borderBottom}
          tabStyle={styles.tab}
          activeTabStyle={styles.tab}
          textStyle={subLabel}
          activeTextStyle={[subLabel, styles.activeTitle]}
          underlineStyle={styles.underline}
        />
      )}
      style={page}
    />
  );
}

/**
 * The tabs share the width evenly: three on a screen of 390 get 130 each. Active and plain tabs
 * use the same style, so choosing one shifts nothing.
 */
const styles = StyleSheet.create({
  list: {paddingTop: 12, paddingBottom: 32},
  tab: {width: Dimens.width / TABS.length, height: 40},
  activeTitle: {color: ACCENT},
  underline: {bottom: 0, height: 2, backgroundColor: ACCENT},
});
