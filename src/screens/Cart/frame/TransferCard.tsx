/*
 * Lists the bank, branch, recipient, account number, amount and payment note for a transfer, one
 * row each. Row sets the two columns, and the small label helper fills the left one except for the
 * bank, which has its logo there. The phone number doubles as the note the buyer has to enter, so
 * its row is red and carries a hint.
 */
import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Image} from '@/components/images/Image';
import {priceText} from '@/components/products/price';
import {Colors, Typography} from '@/theme';
import {isLink} from '@/utils/validators';
import type {Transfer} from './transfers';

/**
 * Null, undefined and 0 all leave out the row for the amount, so a caller that doesn't know it can
 * omit it.
 */
type TransferCardProps = Transfer & {amount?: number | null};

/** What to pay, and into which account. The values can be selected and copied. */
export function TransferCard({transferInfo, phone, amount}: TransferCardProps) {
  // Without transferInfo both names are undefined, and the optional reads below give rows with
  // empty values instead of an exception.
  const {bank, recipient} = transferInfo ?? {};
  // The outer box keeps its 69 by 34 even when the image is no link, so the row is as high with a
  // logo as without.
  const logo = (
    <View style={styles.logo}>
      {isLink(bank?.image) && (
        <Image source={bank?.image} contentFit="contain" style={styles.logo} />
      )}
    </View>
  );
  const label = (text: string, isRed = false) => (
    <Text style={[styles.label, isRed && styles.red]}>{text}</Text>
  );
  return (
    <View style={styles.card}>
      <Row left={logo} value={bank?.shortname} hint={bank?.fullname} />
      <Row left={label('Chi nhánh:')} value={bank?.branchname} />
      <Row left={label('Người nhận:')} value={recipient?.name} />
      <Row left={label('Số tài khoản:')} value={recipient?.accountNumber} />
      {amount ? <Row left={label('Số tiền:')} value={priceText(amount)} /> : null}
      <Row
        isRed
        left={label('Nội dung\nchuyển khoản:', true)}
        value={phone}
        hint="(Vui lòng ghi nội dung là số điện thoại mua hàng của bạn!)"
      />
    </View>
  );
}

/**
 * A missing value leaves the row standing with an empty right side, while a missing or empty hint
 * is dropped altogether.
 */
type RowProps = {left: ReactNode; value?: string | null; hint?: string | null; isRed?: boolean};

/**
 * Only the value is selectable. The hint is a separate Text, so it doesn't get into what is
 * copied.
 */
const Row = ({left, value, hint, isRed}: RowProps) => (
  <View style={styles.row}>
    <View style={styles.left}>{left}</View>
    <View style={styles.right}>
      <Text selectable style={[styles.value, isRed && styles.red]}>
        {value}
      </Text>
      {hint ? <Text style={styles.hint}>{hint}</Text> : null}
    </View>
  </View>
);

/**
 * The columns take 40% and 60% in every row, which lines the values up under each other whatever
 * the labels' length.
 */
const styles = StyleSheet.create({
  card: {
    gap: 10,
    padding: 12,
    borderWidth: 1,
    borderColor: Colors.ink100,
    borderRadius: 8,
    backgroundColor: Colors.white500,
    boxShadow: '0 1px 3px #00000018',
  },
  row: {flexDirection: 'row'},
  left: {width: '40%'},
  right: {width: '60%'},
  logo: {width: 69, height: 34},
  label: {...Typography['14r'], color: Colors.ink400},
  value: {...Typography['14m'], color: Colors.ink900},
  hint: {...Typography['12r'], color: Colors.ink400},
  red: {color: Colors.red500},
});
