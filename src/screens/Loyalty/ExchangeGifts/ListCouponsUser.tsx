// The coupons that the user has received lately, with the way to her wallet.
import {LinearGradient} from 'expo-linear-gradient';
import {StyleSheet, Text, View} from 'react-native';
import {listOf} from '@/api/records';
import {ActionButton} from '@/components/elements/ActionButton';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {useAppEvent} from '@/components/hooks/useAppEvent';
import {Picture} from '@/components/images/Picture';
import {LoadFailedRow} from '@/components/placeholders/LoadFailed';
import {EVENT} from '@/config/constants/events';
import {requireLogin} from '@/navigation';
import {openTitled} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {getUserCoupons} from '@/store/loyalty/communityActions';
import {Colors, Typography} from '@/theme';
import {ExchangedCouponItem} from '../Coupons/ExchangedCouponItem';
import {NoCoupons} from '../Coupons/NoCoupons';
import {useRead} from '../shared/useRead';
import {GOLDS} from './golds';

/**
 * Keeps the section short, as its tickets are plain children of the page's scroll view and are all
 * rendered at once.
 */
const MOST_SHOWN = 10;

/**
 * Reads the same active list as the first tab of the wallet and shows its end. The heading stays
 * in each outcome but the first load; below it come tickets with the wallet button, a row to
 * retry, or the empty text.
 */
export function ListCouponsUser() {
  const {data, isReading, reload} = useRead(getUserCoupons, {list: 'active'});
  // The wheel emits this event after a prize, and also after a failed or refused spin, so the list
  // is read again while the page stays open.
  useAppEvent(EVENT.reloadSpinWheel, reload);
  // Only a read with no data to show brings the progress bar; once there is data, a new read
  // leaves the tickets in place.
  if (!data && isReading) return <ProgressBar style={styles.loading} />;

  // A negative start counts from the end: of 25 coupons, indexes 15 to 24 remain in their order,
  // and of 4, all.
  const coupons = listOf(data).slice(-MOST_SHOWN);
  // The retry row depends on missing data and the empty text on data without coupons, so a failed
  // read is never told as an empty wallet. Retrying goes through requireLogin, which is handed the
  // reload.
  return (
    <LinearGradient colors={[GOLDS[2], GOLDS[3]]} style={styles.section}>
      <View style={styles.head}>
        <Picture source={require('@assets/imgs/loyalty/gift.webp')} style={styles.icon} />
        <Text role="heading" style={styles.title}>
          Phần thưởng đã nhận
        </Text>
      </View>
      {coupons.map(coupon => (
        <ExchangedCouponItem
          key={coupon.id}
          data={coupon}
          status="active"
          styleContainer={styles.ticket}
        />
      ))}
      {!data && <LoadFailedRow onRetry={() => requireLogin(reload)} />}
      {data && coupons.length === 0 && <NoCoupons />}
      {coupons.length > 0 && (
        <ActionButton
          title="XEM TẤT CẢ ƯU ĐÃI"
          enabledColor={Colors.brandA}
          onPress={() => openTitled(Screens.UserExchangedCoupon, 'Ví ưu đãi')}
          style={styles.button}
          textStyle={Typography['16b']}
        />
      )}
    </LinearGradient>
  );
}

/**
 * The ticket's full width replaces its default of the screen less 24. On a screen of 390 the
 * padding of 18 on both sides leaves it 354.
 */
const styles = StyleSheet.create({
  loading: {height: 120},
  section: {gap: 6, paddingHorizontal: 18, paddingTop: 16, paddingBottom: 24},
  head: {flexDirection: 'row', alignItems: 'center', gap: 8, marginBottom: 4},
  icon: {width: 32, height: 32},
  title: {...Typography['20m'], color: Colors.black},
  ticket: {width: '100%'},
  button: {height: 52, marginTop: 4, borderRadius: 8},
});
