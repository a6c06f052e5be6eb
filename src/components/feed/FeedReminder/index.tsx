// What the feed reminds the user of, one thing at a time: a voucher that is about to expire, a product
// to review, or experts to follow.
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';
import {ProgressBar} from '@/components/elements/ProgressBar';
import type {RootState} from '@/store';
import {Colors} from '@/theme';
import {scale} from '@/utils/scaling';
import {isNullOrEmpty} from '@/utils/validators';
import {CartVoucherReminder} from './CartVoucherReminder';
import {FollowInfluencerReminder} from './FollowInfluencerReminder';
import {isSame} from './isSame';
import {ReviewProductReminder} from './ReviewProductReminder';

export function FeedReminder() {
  const {isLoading, cartVoucher, reviewProduct, influencers} = useSelector(
    (state: RootState) => state.reminder,
    isSame,
  );
  if (isLoading) {
    return (
      <View style={styles.loading}>
        <ProgressBar />
      </View>
    );
  }
  if (cartVoucher && !isNullOrEmpty(cartVoucher)) return <CartVoucherReminder data={cartVoucher} />;
  if (reviewProduct && !isNullOrEmpty(reviewProduct)) {
    // What was written about one product is not for the next.
    const {orderItemId, id} = reviewProduct;
    return <ReviewProductReminder key={orderItemId || id} data={reviewProduct} />;
  }
  return <FollowInfluencerReminder data={influencers} />;
}

const styles = StyleSheet.create({
  loading: {height: scale(90) + 68, backgroundColor: Colors.white500},
});
