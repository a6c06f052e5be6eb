import {useEffect} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useBackKey} from '@/components/hooks/useBackKey';
import {Navigation, pushSingleScreen, type ScreenProps} from '@/navigation';
import {useNavigationButtonPressed} from '@/navigation/hooks';
import {popScreen} from '@/navigation/popScreen';
import {Screens} from '@/navigation/Screens';
import {onSignedInAgain} from '@/session/endedSignIn';
import {Storage} from '@/session/Storage';
import {Colors} from '@/theme';
import {HOME_BUTTON_ID} from './homeButton';
import {OrderFailure, OrderResultIntro} from './OrderResultIntro';
import {OrderSimilarProducts} from './OrderSimilarProducts';

const openOrders = () =>
  pushSingleScreen(Storage.currentScreenStackId, Screens.OrderList, 'Đơn hàng của tôi');

/** After a failure every way back leads to the checkout; after a success, past it and home. */
export function CartOrderResult({
  componentId,
  errorMessage,
  isUnanswered,
  ...order
}: ScreenProps<typeof Screens.CartOrderResult>) {
  const goHome = () => void Navigation.popToRoot(componentId).catch(() => {});
  useNavigationButtonPressed(({buttonId}) => buttonId === HOME_BUTTON_ID && goHome(), componentId);
  useBackKey(errorMessage ? undefined : goHome);
  // Her sign-in may have ended with the order. After the next one she finds what she was ordering.
  useEffect(
    () => (errorMessage ? onSignedInAgain(() => void popScreen(componentId)) : undefined),
    [errorMessage, componentId],
  );

  if (errorMessage) {
    return (
      <ScrollView bounces={false}>
        <OrderFailure
          reason={errorMessage}
          onRetry={() => popScreen(componentId)}
          onPressOrder={isUnanswered ? openOrders : undefined}
        />
      </ScrollView>
    );
  }
  return (
    <View style={styles.screen}>
      <OrderSimilarProducts orderId={order.orderId}>
        <OrderResultIntro {...order} onPressBack={goHome} onPressOrder={openOrders} />
      </OrderSimilarProducts>
    </View>
  );
}

const styles = StyleSheet.create({screen: {flex: 1, backgroundColor: Colors.gray6}});
