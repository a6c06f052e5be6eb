import {StyleSheet, Text, View} from 'react-native';
import type {OrderProduct} from '@/api/cart/records';
import {Thumbnail} from '@/components/images/Thumbnail';
import {priceText} from '@/components/products/price';
import {Colors, Typography} from '@/theme';
import {isNullOrEmpty} from '@/utils/validators';

export const OrderDetailProductItem = ({data}: {data: OrderProduct}) => (
  <View style={styles.row}>
    <Thumbnail uri={data.image} size={64} />
    <View style={styles.texts}>
      <Text numberOfLines={2} style={styles.name}>
        {data.name}
      </Text>
      <Text
        style={styles.price}
      >{`${priceText(data.price)} x ${data.numberItem ?? 1} = ${priceText(data.total)}`}</Text>
      {!isNullOrEmpty(data.variant) && <Text style={styles.variant}>{data.variant}</Text>}
    </View>
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: 12,
    padding: 12,
    borderBottomWidth: 1,
    borderBottomColor: Colors.ink50,
    backgroundColor: Colors.white500,
  },
  texts: {flex: 1, gap: 2},
  name: {...Typography['14r'], color: Colors.ink900},
  price: {...Typography['14m'], color: Colors.ink900},
  variant: {...Typography['12r'], color: Colors.ink400},
});
