// The rewards page, where learning points are spent on the lucky wheel.
import {useRef} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {BottomInset} from '@/components/elements/BottomInset';
import {BannerLoyalty} from '@/components/loyalty/BannerLoyalty';
import {LOCATION_LOYALTY} from '@/config/constants/ads';
import {APP_BOTTOM_TAB_INDEX} from '@/config/constants/navigation';
import {POINT_POLICY_LOYALTY} from '@/config/constants/web';
import {Navigation, type ScreenProps} from '@/navigation';
import {openTitled} from '@/navigation/routing/open';
import {openTabAnew} from '@/navigation/routing/openTabAnew';
import {Screens} from '@/navigation/Screens';
import {scale} from '@/utils/scaling';
import {quietList} from '../shared/look';
import {GiftRecipients} from './GiftRecipients';
import {GOLDS} from './golds';
import {ListCouponsUser} from './ListCouponsUser';
import {WheelSpinWeb} from './WheelSpinWeb';

/**
 * The scroll offset that brings the wheel up. It is a fixed distance, not measured, so it has to
 * be checked again when the height of the banner changes.
 */
const WHEEL_IN_VIEW = 200;

const openPolicy = () =>
  openTitled(Screens.PointsPolicy, 'Nội dung chương trình', {uri: POINT_POLICY_LOYALTY});

/**
 * Stacks the sections in one scroll view. They pass each other no props: the wheel announces a
 * spin through the store and an event, and the winners and the coupons react on their own.
 */
export function ExchangeGifts({componentId}: ScreenProps<typeof Screens.ExchangeGifts>) {
  // Empty until the scroll view is mounted, hence the optional call in the banner's handler.
  const list = useRef<ScrollView>(null);

  // Leaves this page's stack at its root and then opens the study tab, without waiting in between.
  // A pop that fails is ignored, so it causes no unhandled rejection.
  function goStudying() {
    Navigation.popToRoot(componentId).catch(() => {});
    openTabAnew(APP_BOTTOM_TAB_INDEX.study);
  }

  return (
    <ScrollView {...quietList} ref={list} style={styles.page}>
      <View style={styles.top}>
        <BannerLoyalty
          location={LOCATION_LOYALTY.ExchangeGifts}
          styleContainer={styles.banner}
          onPressPolicyLoyalty={openPolicy}
          onPressScouceHunting={goStudying}
          onPressExchangeGifts={() => list.current?.scrollTo({y: WHEEL_IN_VIEW, animated: true})}
        />
      </View>
      <WheelSpinWeb />
      <GiftRecipients />
      <ListCouponsUser />
      <BottomInset />
    </ScrollView>
  );
}

/**
 * The top has the colour in which the wheel's gradient begins, and the page the one in which the
 * coupons' gradient ends, so no seam shows at either end.
 */
const styles = StyleSheet.create({
  page: {backgroundColor: GOLDS[3]},
  top: {backgroundColor: GOLDS[0]},
  banner: {marginBottom: scale(48)},
});
