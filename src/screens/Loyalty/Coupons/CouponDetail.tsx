// One reward coupon: it is bought with community points here, or, once owned, taken to the shop.
import {Modal, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {ActionButton} from '@/components/elements/ActionButton';
import {EmptyList} from '@/components/elements/EmptyList';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {Dialog} from '@/components/modals/Dialog';
import {LoadFailed} from '@/components/placeholders/LoadFailed';
import {Navigation, type ScreenProps} from '@/navigation';
import type {Screens} from '@/navigation/Screens';
import {getCouponDetail} from '@/store/loyalty/communityActions';
import {borderTop, Colors, Typography} from '@/theme';
import {isNullOrEmpty} from '@/utils/validators';
import {page} from '../shared/look';
import {hardcodedLandingPage, openMyCoupons} from '../shared/open';
import {useRead} from '../shared/useRead';
import {CouponInfo} from './CouponInfo';
import {EXCHANGED, useExchange} from './useExchange';

/**
 * `status` comes from the opener and decides what the button does: "exchangeable" shows the price
 * and spends points through `useExchange`; any other status is treated as an owned coupon that
 * leads to the shop, where "used" and "expired" disable the button. The detail read here supplies
 * only what is displayed and doesn't alter the status.
 */
export function CouponDetail({
  componentId,
  couponId,
  status,
  redirectInfo,
}: ScreenProps<typeof Screens.CouponDetail>) {
  const {bottom} = useSafeAreaInsets();
  const detail = useRead(getCouponDetail, {saleCouponId: couponId});
  const {isBusy, result, exchange, clearResult} = useExchange(couponId);

  // The callback's empty `catch` keeps a pop that fails from ending as an unhandled rejection.
  const goShopping = () =>
    hardcodedLandingPage(redirectInfo, couponId, () =>
      Navigation.popToRoot(componentId).catch(() => {}),
    );

  function closeResult() {
    clearResult();
    // `result` is still the value of this render, so it can be compared after it has been cleared.
    // Only `EXCHANGED` itself leaves the screen; with another result the dialog just closes. The
    // list of coupons opens after the pop has finished, and not at all if the pop fails.
    if (result === EXCHANGED) Navigation.pop(componentId).then(openMyCoupons, () => {});
  }

  // The order matters: data can be missing while it is being read or when no answer came, so "no
  // longer available" may be concluded only after both are ruled out. These returns have to stay
  // below the hooks, which React needs to run in the same order at each render.
  if (detail.isReading) return <ProgressBar style={page} />;
  if (detail.isUnanswered) return <LoadFailed onRetry={detail.reload} style={page} />;
  if (!detail.data || isNullOrEmpty(detail.data)) {
    return <EmptyList type="coupon" label="Ưu đãi này hiện không còn khả dụng!" style={page} />;
  }

  // This one flag picks the price, the title and the action together, so that a button offering an
  // exchange can't lead to the shop.
  const isOnOffer = status === 'exchangeable';
  return (
    <View style={[page, {paddingBottom: bottom}]}>
      <CouponInfo couponInfo={detail.data} showsPrice={isOnOffer} />
      <View style={styles.footer}>
        <ActionButton
          title={isOnOffer ? 'Đổi thưởng' : 'Sử dụng'}
          disabled={status === 'used' || status === 'expired'}
          disabledColor={Colors.black400}
          loading={isBusy}
          onPress={isOnOffer ? exchange : goShopping}
          style={styles.button}
          textStyle={Typography['14b']}
        />
      </View>
      {result && (
        <Modal transparent statusBarTranslucent animationType="fade" onRequestClose={closeResult}>
          <Dialog
            role="alertdialog"
            title={result.title}
            text={result.message}
            buttons={[{title: 'Đã hiểu', onPress: closeResult}]}
            onPressBackdrop={closeResult}
            cardStyle={styles.result}
          />
        </Modal>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  footer: {...borderTop, height: 72, justifyContent: 'center', paddingHorizontal: 16},
  button: {marginTop: 0},
  result: {marginHorizontal: 12},
});
