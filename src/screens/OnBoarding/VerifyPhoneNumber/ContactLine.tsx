/*
 * A line of text with the support number in its middle; pressing the number dials it.
 */
import {StyleSheet, Text, View} from 'react-native';
import {Button} from '@/components/elements';
import {CUSTOMER_SUPPORT} from '@/config/constants/support';
import {dial} from '@/platform/dialler';
import {Colors, Typography} from '@/theme';

/**
 * A failed call to dial is swallowed, so nothing is shown and no unhandled rejection is left
 * behind.
 */
export const ContactLine = () => (
  <View style={styles.line}>
    <Text style={styles.text}>*Mọi thắc mắc vui lòng gọi</Text>
    <Button
      aria-label={`Gọi ${CUSTOMER_SUPPORT.contact}`}
      label={CUSTOMER_SUPPORT.contact}
      labelStyle={styles.phone}
      onPress={() => dial(CUSTOMER_SUPPORT.contact).catch(() => {})}
    />
    <Text style={styles.text}>để được tư vấn!</Text>
  </View>
);

/**
 * The three pieces wrap onto further rows when the screen is too narrow for one.
 */
const styles = StyleSheet.create({
  line: {flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', marginTop: 12, gap: 4},
  text: {...Typography['12r'], color: Colors.ink900},
  phone: {color: Colors.primaryA500},
});
