// Proposes to review a product that the user has bought. Once closed, it isn't proposed again.
import {Pressable, ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useDispatch} from 'react-redux';
import {useBackKey} from '@/components/hooks/useBackKey';
import {closeModal} from '@/components/modals/closeModal';
import {
  ButtonSendReview,
  FeedRatingHeader,
  openDeliveredOrders,
  postProductReview,
  ReviewForm,
  thankForReview,
  useReviewCriteria,
  useReviewForm,
} from '@/components/products/reviews';
import {EC_INTERNAL_SOURCE} from '@/config/constants/analytics';
import {RATING_TYPE} from '@/config/constants/shop';
import type {ScreenProps} from '@/navigation';
import type {Screens} from '@/navigation/Screens';
import {hideReviewProductEcom} from '@/store/cart/actions';
import {Colors, theme} from '@/theme';
import {reportSubmit} from './reportSubmit';

export function ModalReviewProductEc({
  componentId,
  data,
}: ScreenProps<typeof Screens.ModalReviewProductEc>) {
  const dispatch = useDispatch();
  const {top, bottom} = useSafeAreaInsets();
  const productId = data?.id ?? 0;
  const criteria = useReviewCriteria(RATING_TYPE.product);

  function close(then?: () => void) {
    closeModal(componentId, () => {
      dispatch(hideReviewProductEcom.request({id: data?.orderItemId ?? 0}));
      then?.();
    });
  }

  const form = useReviewForm(productId, async review => {
    reportSubmit(productId, EC_INTERNAL_SOURCE.homeEc);
    const left = await postProductReview(dispatch, {...review, productId, numberProductReview: 1});
    // The orders would open under this card.
    thankForReview(componentId, left, () => close(openDeliveredOrders));
  });

  const {text, images} = form.content;
  const isSent = form.button.disabled;
  /** While something is written there, only the cross closes it. */
  function closeIfFree() {
    if (isSent || (!text && images.length === 0)) close();
  }
  useBackKey(closeIfFree);

  return (
    <View style={[styles.screen, {paddingTop: top + 12, paddingBottom: bottom + 12}]}>
      <Pressable
        accessible={false}
        tabIndex={-1}
        onPress={closeIfFree}
        style={StyleSheet.absoluteFill}
      />
      <View role="dialog" aria-modal aria-label="Đánh giá sản phẩm" style={styles.card}>
        <ScrollView
          bounces={false}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
        >
          <FeedRatingHeader
            name={data?.name ?? ''}
            image={data?.image ?? ''}
            onPressClose={() => close()}
          />
          <ReviewForm form={form} id={productId} criteria={criteria} hasButton={false} />
        </ScrollView>
        {form.stars.starCount > 0 && (
          <View style={styles.footer}>
            <ButtonSendReview {...form.button} />
          </View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, padding: 12, backgroundColor: theme.BACKGROUND_COLOR_TRANSPARENT},
  card: {flexShrink: 1, borderRadius: 16, overflow: 'hidden', backgroundColor: Colors.white500},
  footer: {padding: 12, paddingTop: 6},
});
