/*
 * Draws the bar with the add-to-cart and buy buttons. A press hands a fixed action name to the
 * handler that the parent passed in, so the bar holds no state and does none of the buying itself.
 */
import {memo} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {TapArea} from '@/components/elements/TapArea';
import {Colors, Typography} from '@/theme';
import {Icon, IconAssets} from '@/theme/IconAssets';

/** The handlers take the name under which the press is reported. */
type FooterProps = {
  /**
   * Null, undefined and an empty string all give way to the default line, because the fallback is
   * chosen with || and not with ??.
   */
  subLabel?: string | null;
  onPressAddToCart: (action: string) => void;
  onPressBuy: (action: string) => void;
};

/** The two ways to buy, under the product page. */
export const Footer = memo(function Footer({subLabel, onPressAddToCart, onPressBuy}: FooterProps) {
  // The bottom inset becomes padding inside the bar, so its white ground reaches the edge of the
  // screen while both buttons stay above the system's own area.
  const {bottom} = useSafeAreaInsets();
  return (
    <View style={[styles.footer, {paddingBottom: bottom}]}>
      <TapArea onPress={() => onPressAddToCart('Add to cart')} style={[styles.button, styles.add]}>
        <Icon source={IconAssets.shop} width={18} height={18} fill={Colors.brandB} />
        <Text numberOfLines={1} style={styles.addText}>
          Thêm vào giỏ
        </Text>
      </TapArea>
      <TapArea onPress={() => onPressBuy('Click buy')} style={[styles.button, styles.buy]}>
        <Text style={styles.buyText}>MUA NGAY</Text>
        <Text numberOfLines={1} style={styles.subLabel}>
          {subLabel || 'Xem hàng trước khi thanh toán'}
        </Text>
      </TapArea>
    </View>
  );
});

/**
 * The buttons share the width 1 to 3, but the cart button never gets narrower than 96. On a bar
 * 360 wide a quarter would be 90, so it takes 96 and the buy button gets 264.
 */
const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    borderTopWidth: 1,
    borderTopColor: Colors.backgroundDark,
    backgroundColor: Colors.white500,
  },
  button: {height: 48, alignItems: 'center', justifyContent: 'center'},
  add: {flex: 1, minWidth: 96, gap: 2, borderTopWidth: 0.5, borderTopColor: '#DAD9D9'},
  addText: {...Typography['12r'], color: Colors.ink900},
  buy: {flex: 3, backgroundColor: Colors.primaryB300},
  buyText: {...Typography['16b'], color: Colors.white500},
  subLabel: {...Typography['10m'], color: Colors.white500},
});
