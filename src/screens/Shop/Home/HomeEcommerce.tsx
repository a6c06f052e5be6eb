// The first screen of the shop's tab.
import type {FlashListRef} from '@shopify/flash-list';
import {useEffect, useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {useDispatch} from 'react-redux';
import {logUserInfo} from '@/analytics/events';
import {useHasWaited} from '@/components/hooks/useHasWaited';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {APP_BOTTOM_TAB_INDEX} from '@/config/constants/navigation';
import type {ScreenProps} from '@/navigation';
import {BottomBarCustom} from '@/navigation/BottomBarCustom';
import {
  useComponentDidAppear,
  useComponentDidDisappear,
  useNavigationBottomTabPressed,
} from '@/navigation/hooks';
import {Screens} from '@/navigation/Screens';
import {showWhenFree} from '@/navigation/showWhenFree';
import {onSignedInAgain} from '@/session/endedSignIn';
import {getNumberProductInCart, getReviewProductEcom} from '@/store/cart/actions';
import {clearTabECommerceIndicator} from '@/store/shop/actions';
import {Colors} from '@/theme';
import {isNullOrEmpty} from '@/utils/validators';
import {EcomHeader} from './EcomHeader';
import {HomeList, type HomeRow} from './HomeList';

/** The header and the bottom bar show first, so that the tab answers at once. */
const LIST_DELAY = 100;
const tabIndex = APP_BOTTOM_TAB_INDEX.ecommerce;

export function HomeEcommerce({componentId}: ScreenProps<typeof Screens.Shopping>) {
  const dispatch = useDispatch();
  const {top} = useSafeAreaInsets();
  const list = useRef<FlashListRef<HomeRow>>(null);
  const isDisappear = useRef(false);
  const isListShown = useHasWaited(LIST_DELAY);

  useEffect(() => {
    const count = () => void dispatch(getNumberProductInCart.request());
    count();
    return onSignedInAgain(count);
  }, [dispatch]);
  useEffect(() => {
    dispatch(clearTabECommerceIndicator());
    logUserInfo(FIREBASE_LOG_EVENT.ecHomeView);
  }, [dispatch]);

  useComponentDidAppear(() => {
    isDisappear.current = false;
    dispatch(
      getReviewProductEcom.request({
        callbackSuccess(data) {
          if (!data || isNullOrEmpty(data)) return;
          showWhenFree(componentId, Screens.ModalReviewProductEc, {data});
        },
      }),
    );
  }, componentId);
  useComponentDidDisappear(() => {
    isDisappear.current = true;
  }, componentId);

  const scrollToTop = () => list.current?.scrollToOffset({offset: 0, animated: true});
  useNavigationBottomTabPressed(scrollToTop, {componentId, tabIndex});

  return (
    <View style={[styles.screen, {paddingTop: top}]}>
      <EcomHeader />
      <View style={styles.screen}>
        {isListShown && <HomeList ref={list} isDisappear={isDisappear} />}
      </View>
      <BottomBarCustom activeTabIndex={tabIndex} />
    </View>
  );
}

const styles = StyleSheet.create({screen: {flex: 1, backgroundColor: Colors.white500}});
