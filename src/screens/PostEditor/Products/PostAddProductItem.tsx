import {StyleSheet, Text, View} from 'react-native';
import type {CommissionProductRecord} from '@/api/composer/records';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Picture} from '@/components/images/Picture';
import {priceText} from '@/components/products/price';
import {Colors, Typography} from '@/theme';
import {isLink} from '@/utils/validators';

type PostAddProductItemProps = {
  data: CommissionProductRecord;
  onPress: (product: CommissionProductRecord) => void;
};

/** A product that can be attached, with what it earns the writer. */
export function PostAddProductItem({data, onPress}: PostAddProductItemProps) {
  const {name, image, price, commissionRate} = data;
  const press = usePressDebounce(() => onPress(data));
  return (
    <Touchable onPress={() => press()} style={styles.row}>
      <View style={styles.frame}>
        {isLink(image) && <Picture source={{uri: image}} style={styles.picture} />}
      </View>
      <View style={styles.product}>
        <Text numberOfLines={2} style={styles.name}>
          {name}
        </Text>
        <Text style={styles.price}>{priceText(price)}</Text>
      </View>
      <Text style={styles.commission}>+{commissionRate ?? 0}%</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: Colors.black200,
  },
  frame: {
    width: 32,
    height: 32,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: Colors.black200,
    borderRadius: 4,
  },
  picture: {width: '100%', height: '100%'},
  product: {flex: 1},
  name: {...Typography['14r'], color: Colors.ink900},
  price: {...Typography['12b'], color: Colors.primaryA500},
  commission: {...Typography['14b'], color: Colors.green700},
});
