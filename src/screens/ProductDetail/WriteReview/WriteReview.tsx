// The screen on which a user reviews one product.
import {ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useDispatch} from 'react-redux';
import {
  ButtonSendReview,
  postProductReview,
  ReviewForm,
  thankForReview,
  useReviewCriteria,
  useReviewForm,
} from '@/components/products/reviews';
import {ProductRatingHeader} from '@/components/products/reviews/ProductRatingHeader';
import {RATING_TYPE} from '@/config/constants/shop';
import type {ScreenProps} from '@/navigation';
import type {Screens} from '@/navigation/Screens';
import {Colors} from '@/theme';
import {reportSubmit} from './reportSubmit';

export function WriteReview({
  componentId,
  productId,
  productName,
  productImage,
  hasWriteReview,
  directFrom,
  callback,
}: ScreenProps<typeof Screens.WriteReview>) {
  const dispatch = useDispatch();
  const criteria = useReviewCriteria(RATING_TYPE.product);
  const form = useReviewForm(
    productId,
    async review => {
      reportSubmit(productId, directFrom);
      await postProductReview(dispatch, {...review, productId});
      thankForReview(componentId);
      callback?.();
    },
    {star: 5, isReviewed: hasWriteReview},
  );

  return (
    <View style={[styles.screen, {paddingBottom: useSafeAreaInsets().bottom}]}>
      <ScrollView
        bounces={false}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
      >
        <ProductRatingHeader productName={productName ?? ''} image={productImage} />
        <ReviewForm form={form} id={productId} criteria={criteria} hasButton={false} />
      </ScrollView>
      <View style={styles.footer}>
        <ButtonSendReview {...form.button} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.white500},
  footer: {padding: 12},
});
