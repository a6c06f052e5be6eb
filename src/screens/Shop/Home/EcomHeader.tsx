import {StyleSheet, Text, View} from 'react-native';
import {useSelector} from 'react-redux';
import {Touchable} from '@/components/elements/Touchable';
import {openBare, openTitled} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {selectKnownItemInCart} from '@/store/cart/slices';
import {Colors, Typography} from '@/theme';
import {Icon, IconAssets} from '@/theme/IconAssets';

const MOST_COUNTED = 99;

/** The ways to the search, the cart and the orders. */
export function EcomHeader() {
  const count = useSelector(selectKnownItemInCart);
  const badge = count && count > MOST_COUNTED ? `${MOST_COUNTED}+` : count;
  return (
    <View style={styles.header}>
      <Touchable onPress={() => openBare(Screens.ProductSearch, {})} style={styles.search}>
        <Icon source={IconAssets.search2} width={18} height={18} fill={Colors.ink400} />
        <Text style={styles.placeholder}>Tìm kiếm...</Text>
      </Touchable>
      <Touchable
        aria-label={badge === undefined ? 'Giỏ hàng' : `Giỏ hàng, ${badge} sản phẩm`}
        onPress={() => openBare(Screens.Cart, undefined, 'Giỏ hàng')}
        style={styles.button}
      >
        <Icon source={IconAssets.cart} fill={Colors.ink900} />
        {badge !== undefined && (
          <Text allowFontScaling={false} style={styles.badge}>
            {badge}
          </Text>
        )}
      </Touchable>
      <Touchable
        aria-label="Đơn hàng của tôi"
        onPress={() => openTitled(Screens.OrderList, 'Đơn hàng của tôi')}
        style={styles.button}
      >
        <Icon source={IconAssets.orders} fill={Colors.ink900} />
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 12,
    paddingRight: 4,
    paddingVertical: 4,
  },
  search: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    minHeight: 36,
    marginRight: 4,
    paddingHorizontal: 12,
    borderRadius: 18,
    backgroundColor: Colors.gray6,
  },
  placeholder: {...Typography['14r'], color: Colors.ink400},
  button: {width: 44, height: 44, alignItems: 'center', justifyContent: 'center'},
  badge: {
    ...Typography['10b'],
    position: 'absolute',
    top: 3,
    right: 2,
    minWidth: 16,
    lineHeight: 16,
    paddingHorizontal: 3,
    borderRadius: 8,
    overflow: 'hidden',
    textAlign: 'center',
    color: Colors.white500,
    backgroundColor: Colors.brandA,
  },
});
