// A review form for each product of a delivered order.
import {useEffect, useState} from 'react';
import {Keyboard, ScrollView, StyleSheet} from 'react-native';
import {useDispatch} from 'react-redux';
import {listOf} from '@/api/records';
import type {OrderReviewProduct} from '@/api/reviews/records';
import {EmptyList} from '@/components/elements/EmptyList';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {dragHidesKeyboard} from '@/components/lists/dragHidesKeyboard';
import {useReviewCriteria} from '@/components/products/reviews';
import {RATING_TYPE} from '@/config/constants/shop';
import type {ScreenProps} from '@/navigation';
import {useNavigationButtonPressed} from '@/navigation/hooks';
import type {Screens} from '@/navigation/Screens';
import {getListingProductReview} from '@/store/reviews/actions';
import {Colors} from '@/theme';
import {OrderProductReviewItem} from './OrderProductReviewItem';

export function OrderProductReview({
  componentId,
  orderId,
}: ScreenProps<typeof Screens.OrderProductReview>) {
  const dispatch = useDispatch();
  const criteria = listOf(useReviewCriteria(RATING_TYPE.product));
  const [products, setProducts] = useState<OrderReviewProduct[]>();
  useNavigationButtonPressed(Keyboard.dismiss, componentId);

  useEffect(() => {
    dispatch(
      getListingProductReview.request({
        orderId,
        callbackSuccess: listed => setProducts(listOf(listed).filter(Boolean)),
        callbackError: () => setProducts([]),
      }),
    );
  }, [dispatch, orderId]);

  if (!products) return <ProgressBar />;
  if (products.length === 0)
    return <EmptyList type="product" label="Bạn chưa thể xem được thông tin đơn hàng này!" />;
  return (
    // A list that recycles its rows would lose what has been typed into them.
    <ScrollView {...dragHidesKeyboard} style={styles.page} contentContainerStyle={styles.forms}>
      {products.map(product => (
        <OrderProductReviewItem key={product.id} dataReview={product} dataCriteria={criteria} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.gray6},
  forms: {gap: 8, paddingBottom: 24},
});
