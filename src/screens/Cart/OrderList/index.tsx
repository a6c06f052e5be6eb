import type {FlashListRef} from '@shopify/flash-list';
import {useRef, useState} from 'react';
import {StyleSheet} from 'react-native';
import type {OrderRecord} from '@/api/cart/records';
import {ScrollableTabBar} from '@/components/elements/ScrollableTabBar';
import {TabPages} from '@/components/lists/TabPages';
import {ORDER_LIST_STATUS} from '@/config/constants/shop';
import type {ScreenProps} from '@/navigation';
import type {Screens} from '@/navigation/Screens';
import {Colors} from '@/theme';
import {useSignInFirst} from '../frame/useSignInFirst';
import {OrderPage} from './OrderPage';

const TABS = [
  {key: ORDER_LIST_STATUS.notYetDone, title: 'Chưa giao'},
  {key: ORDER_LIST_STATUS.process, title: 'Đang giao'},
  {key: ORDER_LIST_STATUS.complete, title: 'Đã giao'},
  {key: ORDER_LIST_STATUS.cancel, title: 'Huỷ'},
  {key: ORDER_LIST_STATUS.back, title: 'Hoàn'},
];

/** The buyer's orders by their state. A tab is read when it is first shown, and then kept. */
export function OrderList({
  componentId,
  initialTabIndex = 0,
}: ScreenProps<typeof Screens.OrderList>) {
  useSignInFirst(componentId);
  const [index, setIndex] = useState(TABS[initialTabIndex] ? initialTabIndex : 0);
  const lists = useRef<(FlashListRef<OrderRecord> | null)[]>([]);

  function pressTab(pressed: number) {
    if (pressed === index) lists.current[index]?.scrollToOffset({offset: 0, animated: true});
    else setIndex(pressed);
  }

  return (
    <TabPages
      tabs={TABS}
      index={index}
      onIndexChange={setIndex}
      renderTabBar={() => (
        <ScrollableTabBar
          data={TABS}
          activeTabIndex={index}
          onChangeTab={(_tab, pressed) => pressTab(pressed)}
          tabStyle={styles.tab}
          activeTabStyle={styles.tab}
          activeTextStyle={styles.activeTitle}
          style={styles.bar}
        />
      )}
      renderPage={({key}, page) => (
        <OrderPage
          orderStatus={key}
          ref={list => {
            lists.current[page.index] = list;
          }}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  activeTitle: {color: Colors.primaryA500},
  bar: {height: 44, backgroundColor: Colors.white500},
  tab: {width: 115, height: 44},
});
