/*
 * A plain page with a tick and one text, marked as a status for screen readers. It has no timer:
 * whoever renders it decides how long it stays.
 */
import {StyleSheet, Text, View} from 'react-native';
import {Colors, Typography} from '@/theme';
import {IconAssets} from '@/theme/IconAssets';

/** Confirms the sign-in for a moment before it leads on. */
export const SignedIn = () => (
  <View role="status" style={styles.page}>
    <IconAssets.green_tick width={96} height={96} />
    <Text style={styles.text}>Đã xác thực</Text>
  </View>
);

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 16,
    backgroundColor: Colors.white500,
  },
  text: {...Typography['24m'], color: Colors.ink900, textAlign: 'center'},
});
