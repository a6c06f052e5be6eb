// The voucher picker of the checkout. It changes the cart at the service, and the checkout reads
// the cart again when the picker is gone.
import {useRef, useState} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {useDispatch} from 'react-redux';
import type {CouponRecord} from '@/api/cart/records';
import {listOf} from '@/api/records';
import {EmptyList} from '@/components/elements/EmptyList';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {useLoaded} from '@/components/hooks/useLoaded';
import {LoadFailed} from '@/components/placeholders/LoadFailed';
import {Voucher} from '@/components/products/Voucher';
import {type ScreenProps, showToast, whileBusy} from '@/navigation';
import {popScreen} from '@/navigation/popScreen';
import type {Screens} from '@/navigation/Screens';
import {askWorker} from '@/store/askWorker';
import {deleteMultipleCoupons, getListCoupon, validateMultipleCoupons} from '@/store/cart/actions';
import {perform} from '@/store/cart/operation';
import {Colors, Typography} from '@/theme';
import {FootBar} from '../frame/FootBar';
import {MainButton} from '../frame/MainButton';
import {COUPON_REFUSED, COUPON_STAYS} from '../frame/messages';
import {useOnClosed} from '../frame/useOnClosed';
import {afterTap, removedCoupons, sectionsOf} from './selection';

type CouponList = {listCoupon?: CouponRecord[] | null} | null;

/**
 * Ticks the vouchers that the checkout already has, lets the buyer change them, and sends the
 * change on confirmation. confirm runs send, which removes first and then validates the selection;
 * the opener learns the confirmed ids through onCallback.
 */
export function ListCoupon(props: ScreenProps<typeof Screens.ListCoupon>) {
  const {componentId, cartId, userId, amountOrder, products, phone, goods, couponIds = []} = props;
  const cart = {cartId, amountOrder, products, phone};
  const dispatch = useDispatch();
  // Holds the records of the loaded list themselves, since the tick is set by includes, which
  // compares by identity. A copy with the same id would look unselected.
  const [selection, setSelection] = useState<CouponRecord[]>([]);
  // A ref, so that the closing callback reads the newest ids. It stays empty until a confirmation
  // goes through.
  const confirmedIds = useRef<number[]>([]);
  const {
    data: coupons = [],
    isLoading,
    hasFailed,
    retry,
  } = useLoaded(async () => {
    // The worker answers through callbacks in the request, and askWorker makes a promise of them.
    const reply = await askWorker<CouponList>(callbacks =>
      dispatch(getListCoupon.request({...cart, userId, ...callbacks})),
    );
    const listed = listOf(reply?.listCoupon);
    // Ids in couponIds that aren't in the list have no record to tick.
    setSelection(listed.filter(({id}) => couponIds.includes(id)));
    return listed;
  });
  const answered = useOnClosed(() => props.onCallback?.(confirmedIds.current));

  /** Resolves with the toast of what has failed. */
  async function send() {
    const idCoupons = removedCoupons(couponIds, coupons, selection);
    const removed = {...goods, idCart: cartId, idCoupons};
    const removal = await perform(dispatch, deleteMultipleCoupons, removed);
    // If the old vouchers couldn't be removed, the new ones aren't tried.
    if (removal.type !== 'accepted') return COUPON_STAYS;
    const couponCodes = selection.map(({code}) => code ?? '');
    const applied = {...cart, ...goods, couponCodes};
    // Reached after the removal went through, so a refusal here leaves the removed vouchers
    // removed.
    const validation = await perform(dispatch, validateMultipleCoupons, applied);
    return validation.type === 'accepted' ? undefined : COUPON_REFUSED;
  }

  async function confirm() {
    const message = await whileBusy(send);
    // Must come before answered and popScreen, so that the callback finds the ids. With vouchers 3
    // and 8 ticked it becomes [3, 8]; after a failure it keeps its former value.
    if (!message) confirmedIds.current = selection.map(({id}) => id);
    // Called after a failure too, when the cart may already have changed.
    answered();
    if (message) showToast({message});
    else popScreen(componentId);
  }

  if (isLoading) return <ProgressBar />;
  // Comes before the check for an empty list, because coupons can fall back to [] and a failure
  // would then read as no vouchers found.
  if (hasFailed) return <LoadFailed onRetry={retry} />;
  if (coupons.length === 0)
    return <EmptyList type="product" label="Không tìm thấy mã giảm giá nào!" />;
  return (
    <View style={styles.screen}>
      <ScrollView style={styles.list}>
        {sectionsOf(coupons).map(({title, headline, data}) => (
          <View key={title} role="group" aria-label={title} style={styles.section}>
            {headline ? <Text style={styles.headline}>{headline}</Text> : null}
            <View style={styles.header}>
              <Text role="heading" style={styles.title}>
                {title}
              </Text>
              <Text style={styles.description}>Chọn 1 voucher</Text>
            </View>
            {data.map(coupon => (
              <Voucher
                key={coupon.id}
                enableCheckBox
                voucher={coupon}
                isSelected={selection.includes(coupon)}
                onPress={() => setSelection(chosen => afterTap(chosen, coupon))}
              />
            ))}
          </View>
        ))}
      </ScrollView>
      <FootBar>
        <MainButton title="Đồng ý" onPress={confirm} />
      </FootBar>
    </View>
  );
}

/**
 * The list takes the space that the foot bar leaves, so the button stays in view below the
 * scrolling vouchers.
 */
const styles = StyleSheet.create({
  screen: {flex: 1},
  list: {flex: 1, backgroundColor: Colors.backgroundDark},
  section: {paddingBottom: 6},
  headline: {
    ...Typography['14m'],
    padding: 10,
    textAlign: 'center',
    color: Colors.primaryB500,
    backgroundColor: Colors.primaryB50,
  },
  header: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    padding: 12,
    paddingBottom: 2,
  },
  title: {...Typography['16m'], color: Colors.ink900},
  description: {...Typography['12r'], color: Colors.ink400},
});
