import {useEffect, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {requestConfigCartVoucher} from '@/config/remoteConfig';
import {Colors, Typography} from '@/theme';
import {Icon, IconAssets, type IconDrawing} from '@/theme/IconAssets';

type Config = Awaited<ReturnType<typeof requestConfigCartVoucher>>;

/** Tells which vouchers wait at the checkout, in the words of the remote configuration. */
export function VoucherBanner() {
  const [config, setConfig] = useState<Config>();
  useEffect(() => {
    requestConfigCartVoucher().then(setConfig, () => {});
  }, []);
  if (!config) return null;

  return (
    <View style={styles.banner}>
      <Text style={styles.hint}>Bạn có thể áp dụng 2 mã khuyến mại đồng thời khi đặt hàng</Text>
      <Offer
        icon={IconAssets.vc}
        text={config.discountVoucherText}
        amount={config.maxValueVoucher}
      />
      <Offer
        icon={IconAssets.freeship}
        text={config.freeshipVoucherText}
        amount={config.minOrderVoucherFreeship}
      />
    </View>
  );
}

const Offer = ({
  icon,
  text,
  amount,
}: {
  icon: IconDrawing;
  text?: string;
  amount?: string | number;
}) =>
  text || amount ? (
    <View style={styles.offer}>
      <Icon source={icon} width={20} height={20} fill={Colors.primaryA500} />
      <Text style={styles.text}>
        {text} <Text style={styles.amount}>{amount}</Text>
      </Text>
    </View>
  ) : null;

const styles = StyleSheet.create({
  banner: {gap: 4, paddingVertical: 8, paddingHorizontal: 12, backgroundColor: '#FFF8F0'},
  hint: {...Typography['12r'], fontStyle: 'italic', color: Colors.ink400},
  offer: {flexDirection: 'row', alignItems: 'center', gap: 8},
  text: {...Typography['12r'], flex: 1, color: Colors.ink900},
  amount: {...Typography['12b'], color: Colors.red500},
});
