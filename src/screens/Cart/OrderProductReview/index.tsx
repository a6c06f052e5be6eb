// A review form for each product of a delivered order.
import {Keyboard, ScrollView, StyleSheet} from 'react-native';
import {useDispatch} from 'react-redux';
import {listOf} from '@/api/records';
import type {OrderReviewProduct} from '@/api/reviews/records';
import {EmptyList} from '@/components/elements/EmptyList';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {useLoaded} from '@/components/hooks/useLoaded';
import {dragHidesKeyboard} from '@/components/lists/dragHidesKeyboard';
import {LoadFailed} from '@/components/placeholders/LoadFailed';
import {useReviewCriteria} from '@/components/products/reviews';
import {RATING_TYPE} from '@/config/constants/shop';
import type {ScreenProps} from '@/navigation';
import {useNavigationButtonPressed} from '@/navigation/hooks';
import type {Screens} from '@/navigation/Screens';
import {askWorker} from '@/store/askWorker';
import {getListingProductReview} from '@/store/reviews/actions';
import {Colors} from '@/theme';
import {OrderProductReviewItem} from './OrderProductReviewItem';

export function OrderProductReview({
  componentId,
  orderId,
}: ScreenProps<typeof Screens.OrderProductReview>) {
  const dispatch = useDispatch();
  const criteria = listOf(useReviewCriteria(RATING_TYPE.product));
  const {data, isLoading, hasFailed, retry} = useLoaded(
    () =>
      askWorker<OrderReviewProduct[] | undefined>(callbacks =>
        dispatch(getListingProductReview.request({orderId, ...callbacks})),
      ),
    orderId,
  );
  useNavigationButtonPressed(Keyboard.dismiss, componentId);

  if (isLoading) return <ProgressBar />;
  if (hasFailed) return <LoadFailed onRetry={retry} />;
  const products = listOf(data);
  if (products.length === 0)
    return <EmptyList type="product" label="Bạn chưa thể xem được thông tin đơn hàng này!" />;
  return (
    // A list that recycles its rows would lose what has been typed into them.
    <ScrollView
      {...dragHidesKeyboard}
      keyboardShouldPersistTaps="handled"
      style={styles.page}
      contentContainerStyle={styles.forms}
    >
      {products.map(product => (
        <OrderProductReviewItem
          key={product.id}
          componentId={componentId}
          dataReview={product}
          dataCriteria={criteria}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.gray6},
  forms: {gap: 8, paddingBottom: 24},
});
