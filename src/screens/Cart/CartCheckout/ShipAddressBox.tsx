/*
 * Shows where the order goes, or an invitation to enter an address when the cart has no place yet.
 * The whole body is one button in both cases, so the same onPress serves to add an address and to
 * change it.
 */
import {StyleSheet, Text, View} from 'react-native';
import type {CartCustomer} from '@/api/cart/records';
import {FontIcon} from '@/components/elements/FontIcon';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Colors, Typography, theme} from '@/theme';
import {isNullOrEmpty} from '@/utils/validators';
import {addressLine} from '../frame/addressLine';
import {Recipient} from '../frame/Recipient';
import {Block} from './Block';

type ShipAddressBoxProps = {
  customerAddress?: CartCustomer | null;
  estimateDate?: string | null;
  onPress: () => void;
};

export function ShipAddressBox({customerAddress: to, estimateDate, onPress}: ShipAddressBoxProps) {
  // Keeps a quick double tap from calling onPress twice.
  const press = usePressDebounce(onPress);
  // One of province and district is enough to show the address; only when both are empty, or there
  // is no customer address at all, does the invitation appear. A name or phone alone doesn't count
  // as a place, and the delivery estimate is hidden along with the address.
  const hasPlace = to && !(isNullOrEmpty(to.province) && isNullOrEmpty(to.district));
  return (
    <Block title="GIAO HÀNG TỚI" icon={require('@assets/imgs/cart/location.webp')}>
      <Touchable onPress={() => press()} style={styles.body}>
        <View style={styles.texts}>
          {hasPlace ? (
            <>
              <Recipient name={to.fullname} phone={to.phone} />
              <Text style={styles.text}>{addressLine(to)}</Text>
              {estimateDate ? <Text style={styles.date}>{estimateDate}</Text> : null}
            </>
          ) : (
            <Text style={styles.text}>
              Bạn chưa có địa chỉ giao hàng, bấm vào đây để cập nhập ngay nhé!
            </Text>
          )}
        </View>
        <FontIcon name="ic-chevron-right" size={18} color={Colors.ink400} />
      </Touchable>
    </Block>
  );
}

const styles = StyleSheet.create({
  body: {flexDirection: 'row', alignItems: 'center', gap: 8, padding: 12},
  texts: {flex: 1, gap: 2},
  text: {...Typography['14r'], color: Colors.ink900},
  date: {...Typography['12m'], color: theme.BACKGROUND_COLOR_GREEN},
});
