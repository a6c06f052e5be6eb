/*
 * Presents the result that WheelSpinWeb hands over once the wheel's page has reported a spin. The
 * prize is already drawn by then, so closing the dialog loses nothing. A real prize is drawn with
 * the same ticket as in the wallet, and can be opened as a coupon or used at once; a wish shows
 * just its name.
 */
import {ImageBackground} from 'expo-image';
import {StyleSheet, Text, View} from 'react-native';
import {ActionButton} from '@/components/elements/ActionButton';
import {closeModal} from '@/components/modals/closeModal';
import {Dialog} from '@/components/modals/Dialog';
import type {ScreenProps} from '@/navigation';
import type {Screens} from '@/navigation/Screens';
import {Colors, label, Typography} from '@/theme';
import {Dimens} from '@/utils/scaling';
import {ExchangedCouponItem} from '../Coupons/ExchangedCouponItem';
import {WHEEL_BACKDROP} from '../dialogLook';
import {hardcodedLandingPage} from '../shared/open';

/** Shows what a spin has brought: a coupon, or only a wish of luck. */
export function ModalWheelSpinSuccess({
  componentId,
  data,
  referCouponId,
}: ScreenProps<typeof Screens.ModalWheelSpinSuccess>) {
  // Also given to the ticket as onOpen, which runs before the coupon's detail opens, so the dialog
  // doesn't stay over it.
  const close = () => closeModal(componentId);
  // The dialog goes first, then the landing page opens. The data is optional here because this
  // function exists for a wish too, though only the prize has the button that calls it.
  function goShopping() {
    close();
    hardcodedLandingPage(data?.redirect, referCouponId);
  }

  // Missing data counts as a wish, so the prize branch can rely on having it. The ticket gets no
  // status there: it shows no word about use, and the button below takes that part.
  return (
    <Dialog
      label="Kết quả vòng quay"
      backdropColor={WHEEL_BACKDROP}
      onPressBackdrop={close}
      onPressClose={close}
      cardStyle={styles.card}
      contentStyle={styles.content}
    >
      {!data || data.isGoodLuck ? (
        <ImageBackground
          source={require('@assets/imgs/loyalty/firework_low.webp')}
          style={styles.wish}
        >
          <Text numberOfLines={1} style={label}>
            {data?.name}
          </Text>
        </ImageBackground>
      ) : (
        <ImageBackground
          source={require('@assets/imgs/loyalty/firework.webp')}
          style={styles.prize}
        >
          <Text role="heading" style={styles.title}>
            Chúc mừng bạn đã nhận được
          </Text>
          <View style={styles.frame}>
            <ExchangedCouponItem data={data} onOpen={close} styleContainer={styles.ticket} />
          </View>
          <Text style={styles.saved}>Giải thưởng đã được lưu vào Ví ưu đãi của bạn</Text>
          <ActionButton
            title="SỬ DỤNG NGAY"
            enabledColor={Colors.brandA}
            onPress={goShopping}
            style={styles.button}
            textStyle={Typography['14m']}
          />
        </ImageBackground>
      )}
    </Dialog>
  );
}

/**
 * Without content padding the firework reaches the edges of the card. The ticket is 80 narrower
 * than the screen, 310 on one of 390; padding and border add 9 on each side, which makes the frame
 * 328.
 */
const styles = StyleSheet.create({
  card: {marginHorizontal: -4, borderRadius: 10},
  content: {padding: 0},
  wish: {height: 100, alignItems: 'center', justifyContent: 'center', paddingHorizontal: 24},
  prize: {minHeight: 429, alignItems: 'center', paddingTop: 53},
  title: {...Typography['20b'], textAlign: 'center', color: Colors.red500},
  frame: {
    marginTop: 56,
    padding: 8,
    borderWidth: 1,
    borderColor: '#F2C94C',
    borderRadius: 12,
    backgroundColor: '#FFF6DC',
  },
  ticket: {width: Dimens.width - 80},
  saved: {
    ...Typography['14m'],
    width: 197,
    marginTop: 32,
    textAlign: 'center',
    color: Colors.black,
  },
  button: {width: 178, height: 39, marginVertical: 32, borderRadius: 12},
});
