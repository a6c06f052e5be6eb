import {memo} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {OrderRecord} from '@/api/cart/records';
import {listOf} from '@/api/records';
import {FontIcon} from '@/components/elements/FontIcon';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Thumbnail} from '@/components/images/Thumbnail';
import {priceText} from '@/components/products/price';
import {ORDER_STATUS} from '@/config/constants/shop';
import {pushSingleScreen} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {Storage} from '@/session/Storage';
import {Colors, Typography} from '@/theme';
import {checkOrderStatus} from '@/utils/helpers/display';
import {MainButton} from '../frame/MainButton';

const MOST_PICTURES = 3;

/** The card of an order. */
export const OrderPageItem = memo(function OrderPageItem({data}: {data: OrderRecord}) {
  const products = listOf(data.products);
  const status = checkOrderStatus(data.status ?? 0);
  const more = products.length - MOST_PICTURES;
  const order = {orderId: data.id ?? 0};
  const openDetail = usePressDebounce(() =>
    pushSingleScreen(Storage.currentScreenStackId, Screens.OrderDetail, 'Chi tiết đơn hàng', order),
  );
  const openReview = () =>
    pushSingleScreen(
      Storage.currentScreenStackId,
      Screens.OrderProductReview,
      'Đánh giá sản phẩm',
      order,
    );
  const name = `Đơn hàng: ${data.vemaloId ?? 0}`;

  return (
    <View role="group" aria-label={name} style={styles.card}>
      <View style={styles.row}>
        <View style={styles.accent} />
        <Text style={styles.code}>{name}</Text>
        {status.desc ? (
          <Text style={[Typography['14m'], {color: status.color}]}>{status.desc}</Text>
        ) : null}
      </View>
      <View style={styles.pictures}>
        {products.slice(0, MOST_PICTURES).map((product, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: an order may hold a product twice
          <View key={index}>
            <Thumbnail uri={product.image} size={64} />
            {more > 0 && index === MOST_PICTURES - 1 && (
              <View style={styles.overlay}>
                <Text style={styles.more}>{`+ ${more}`}</Text>
              </View>
            )}
          </View>
        ))}
      </View>
      <View style={styles.row}>
        <Text style={styles.count}>{`SL: ${products.length} sản phẩm`}</Text>
        <Text style={styles.text}>Tổng tiền:</Text>
        <Text style={styles.total}>{priceText(data.totalPrice)}</Text>
      </View>
      <Touchable onPress={() => openDetail()} style={[styles.row, styles.ruled]}>
        <Text style={[styles.text, styles.fill]}>Chi tiết đơn hàng</Text>
        <FontIcon name="ic-chevron-right" size={18} color={Colors.ink400} />
      </Touchable>
      {data.status === ORDER_STATUS.STATUS_ORDER_DELIVERED && (
        <View style={styles.ruled}>
          <MainButton title="Đánh giá" onPress={openReview} style={styles.review} />
        </View>
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  card: {marginTop: 8, paddingHorizontal: 12, backgroundColor: Colors.white500},
  row: {height: 44, flexDirection: 'row', alignItems: 'center', gap: 6},
  ruled: {borderTopWidth: 1, borderTopColor: Colors.ink50},
  fill: {flex: 1},
  accent: {width: 3, height: 16, borderRadius: 2, backgroundColor: Colors.primaryA500},
  code: {...Typography['14m'], flex: 1, color: Colors.ink900},
  pictures: {flexDirection: 'row', gap: 8},
  overlay: {
    position: 'absolute',
    inset: 0,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: '#000000BF',
  },
  more: {...Typography['16m'], color: Colors.white500},
  count: {...Typography['14r'], flex: 1, color: Colors.ink400},
  text: {...Typography['14r'], color: Colors.ink900},
  total: {...Typography['14b'], color: Colors.primaryA500},
  review: {alignSelf: 'flex-end', width: 128, height: 40, marginVertical: 10, marginTop: 10},
});
