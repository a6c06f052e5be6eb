import {ScrollView, StyleSheet, View} from 'react-native';
import {useDispatch} from 'react-redux';
import type {OrderRecord} from '@/api/cart/records';
import {listOf} from '@/api/records';
import {EmptyList} from '@/components/elements/EmptyList';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {useLoaded} from '@/components/hooks/useLoaded';
import {LoadFailed} from '@/components/placeholders/LoadFailed';
import {CUSTOMER_SUPPORT} from '@/config/constants/support';
import {pushModal, type ScreenProps} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import type {AppDispatch} from '@/store';
import {askWorker} from '@/store/askWorker';
import {loadOrderDetailData} from '@/store/cart/orders';
import {Colors} from '@/theme';
import {isNullOrEmpty} from '@/utils/validators';
import {MainButton} from '../frame/MainButton';
import {OrderSupportBox} from '../frame/OrderSupportBox';
import {OrderDetailProductItem} from './OrderDetailProductItem';
import {OrderSummary} from './OrderSummary';

const NO_PRODUCTS = 'Không thể lấy được sản phẩm trong đơn hàng';

/** One order. The feedback and the way to customer care are there even when it can't be read. */
export function OrderDetail({orderId}: ScreenProps<typeof Screens.OrderDetail>) {
  const dispatch = useDispatch<AppDispatch>();
  const {
    data: order = {},
    isLoading,
    hasFailed,
    retry,
  } = useLoaded(
    () =>
      askWorker<Partial<OrderRecord>>(({callbackSuccess, callbackError}) =>
        dispatch(loadOrderDetailData(orderId, callbackSuccess, callbackError)),
      ),
    orderId,
  );

  if (isLoading) return <ProgressBar />;
  const products = listOf(order.products);
  const askForFeedback = () =>
    pushModal(Screens.FeedBackCartModal, {selection: 1, orderId}).catch(() => {});

  return (
    <ScrollView bounces={false} style={styles.page}>
      {!isNullOrEmpty(order) && <OrderSummary order={order} />}
      {products.map((product, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: an order may hold a product twice
        <OrderDetailProductItem key={index} data={product} />
      ))}
      {hasFailed && <LoadFailed message={NO_PRODUCTS} onRetry={retry} />}
      {!hasFailed && products.length === 0 && <EmptyList type="product" label={NO_PRODUCTS} />}
      <View style={styles.footer}>
        <MainButton title="Đánh giá" onPress={askForFeedback} />
        <OrderSupportBox
          text="Xin vui lòng gọi cho CSKH để nhận tư vấn về đơn hàng, hoàn/huỷ và khiếu nại "
          phone={CUSTOMER_SUPPORT.contact}
          style={styles.support}
        />
      </View>
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.gray6},
  footer: {gap: 12, padding: 12, paddingBottom: 36},
  support: {flexDirection: 'row-reverse', backgroundColor: Colors.white500},
});
