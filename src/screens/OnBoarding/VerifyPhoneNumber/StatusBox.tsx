/*
 * Shows one of three states of a phone check: in progress, not yet verified, or verified. It is
 * drawn from its props alone.
 */
import {Image, StyleSheet, Text, View} from 'react-native';
import {ProgressBar} from '@/components/elements';
import {Colors, Typography} from '@/theme';

/**
 * The verified object's presence means success; its flag only chooses between the two texts.
 */
type StatusBoxProps = {isBusy: boolean; phone: string; verified?: {wasVerifiedBefore: boolean}};

/** Says how the check stands; empty until it has begun. */
export function StatusBox({isBusy, phone, verified}: StatusBoxProps) {
  // Checked first, so a running check hides an earlier result.
  if (isBusy) {
    return (
      <View role="status" style={[styles.space, styles.card]}>
        <ProgressBar color={Colors.primaryA500} style={styles.spinner} />
        <Text style={styles.text}>Hệ thống đang xử lý</Text>
      </View>
    );
  }
  // Keeps the same minimum height and margin as the cards, so little moves when one of them
  // appears.
  if (!verified) return <View style={styles.space} />;
  // The phone number is put into the message as it was passed in, without any formatting here.
  return (
    <View role="status" style={[styles.space, styles.card]}>
      <Image
        aria-hidden
        source={require('@assets/imgs/onboarding/img_activate_courses_success.webp')}
        resizeMode="contain"
        style={styles.picture}
      />
      <Text style={styles.heading}>Xác thực thành công!</Text>
      <Text style={styles.text}>
        {verified.wasVerifiedBefore
          ? `Số điện thoại ${phone} đã được xác thực thành công trên tài khoản này trước đó.`
          : `Chúc mừng bạn!\nSố điện thoại ${phone} của bạn đã được xác thực thành công.`}
      </Text>
    </View>
  );
}

/**
 * The two cards combine space with card, while the empty state uses space alone.
 */
const styles = StyleSheet.create({
  space: {minHeight: 180, marginTop: 24},
  card: {
    alignItems: 'center',
    justifyContent: 'center',
    padding: 16,
    borderWidth: 1,
    borderRadius: 16,
    borderColor: Colors.primaryB100,
    backgroundColor: Colors.white500,
  },
  spinner: {height: 48},
  picture: {width: 72, height: 72},
  heading: {...Typography['16b'], color: Colors.primaryA500, marginTop: 8},
  text: {...Typography['14r'], color: Colors.ink900, textAlign: 'center', marginTop: 4},
});
