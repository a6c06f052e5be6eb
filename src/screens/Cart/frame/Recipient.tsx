import {StyleSheet, Text, View} from 'react-native';
import {Colors, Typography} from '@/theme';

/** Who receives an order. A long name gives way to the phone number. */
export const Recipient = ({name, phone}: {name?: string | null; phone?: string | null}) => (
  <View style={styles.row}>
    <Text numberOfLines={1} style={[styles.text, styles.name]}>
      {name}
    </Text>
    <View style={styles.divider} />
    <Text style={styles.text}>{phone}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: 8},
  text: {...Typography['14m'], color: Colors.ink900},
  name: {flexShrink: 1},
  divider: {width: 1, height: 14, backgroundColor: Colors.ink100},
});
