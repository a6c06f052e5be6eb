import type {FlashListRef} from '@shopify/flash-list';
import type {Ref} from 'react';
import {StyleSheet, Text} from 'react-native';
import {useDispatch} from 'react-redux';
import type {OrderRecord} from '@/api/cart/records';
import {PagedList} from '@/components/lists/PagedList';
import {usePagedList} from '@/components/lists/usePagedList';
import type {AppDispatch} from '@/store';
import {askWorker} from '@/store/askWorker';
import {loadOrderListData} from '@/store/cart/orders';
import {Colors, Typography} from '@/theme';
import {OrderPageItem} from './OrderPageItem';

type OrderPageProps = {
  /** A value of ORDER_LIST_STATUS. */
  orderStatus: string;
  ref: Ref<FlashListRef<OrderRecord>>;
};

const renderOrder = ({item}: {item: OrderRecord}) => <OrderPageItem data={item} />;

/** The orders of one tab. After a failure, scrolling asks for no more. */
export function OrderPage({orderStatus, ref}: OrderPageProps) {
  const dispatch = useDispatch<AppDispatch>();
  const list = usePagedList<OrderRecord>({
    pageSize: 10,
    endsOn: 'shortPage',
    load: ({offset, limit}) =>
      askWorker(({callbackSuccess, callbackError}) =>
        dispatch(loadOrderListData(orderStatus, offset, limit, callbackSuccess, callbackError)),
      ),
  });
  return (
    <PagedList
      ref={ref}
      list={list}
      contentContainerStyle={styles.page}
      renderItem={renderOrder}
      onEndReached={list.hasFailed ? undefined : list.loadMore}
      empty={<Text style={styles.empty}>Chưa có đơn hàng nào ở mục này</Text>}
    />
  );
}

const styles = StyleSheet.create({
  page: {flexGrow: 1, backgroundColor: Colors.gray6},
  empty: {
    ...Typography['14r'],
    marginTop: 8,
    padding: 24,
    textAlign: 'center',
    color: Colors.ink400,
    backgroundColor: Colors.white500,
  },
});
