/*
 * Shows a panel with a heading, a hint and a scrolling list of vouchers, and changes nothing in
 * the cart. The panel, the cross in its header and a tap on a voucher share one callback, which
 * closes the modal under this screen's componentId. The voucher records come in as a screen prop
 * and go through listOf before they are mapped.
 */
import {ScrollView, StyleSheet, Text} from 'react-native';
import {listOf} from '@/api/records';
import {BottomPanel} from '@/components/modals/BottomPanel';
import {closeModal} from '@/components/modals/closeModal';
import {Voucher} from '@/components/products/Voucher';
import type {ScreenProps} from '@/navigation';
import type {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';
import {PanelHeader} from '../frame/PanelHeader';

/**
 * Serves both as the panel's label and as the visible heading, so the two stay the same.
 */
const TITLE = 'Ưu đãi hiện có';

/** Shows the vouchers of a product. They are chosen later, at the checkout. */
export function ListVoucher({componentId, vouchers}: ScreenProps<typeof Screens.ListVoucher>) {
  const close = () => closeModal(componentId);
  return (
    <BottomPanel label={TITLE} onClose={close} style={styles.panel}>
      <PanelHeader title={TITLE} onClose={close} />
      <Text style={styles.hint}>
        Mẹ vui lòng lựa chọn ưu đãi khi đặt đơn hàng ở mục “Áp dụng mã giảm giá” nhé
      </Text>
      <ScrollView contentContainerStyle={styles.list}>
        {listOf(vouchers).map((voucher, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the list never changes
          <Voucher key={index} voucher={voucher} onPress={close} />
        ))}
      </ScrollView>
    </BottomPanel>
  );
}

const styles = StyleSheet.create({
  panel: {flex: 1},
  hint: {
    ...Typography['14r'],
    marginVertical: 12,
    marginHorizontal: 24,
    textAlign: 'center',
    color: Colors.ink400,
  },
  list: {paddingBottom: 12},
});
