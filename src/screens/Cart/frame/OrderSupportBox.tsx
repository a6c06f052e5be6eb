/*
 * Draws a dashed box with a picture, an invitation, a phone number and the support hours. The
 * number is nested inside the sentence, so it wraps with the text and yet takes its own press.
 * Text and number fall back to defaults, while the hours come from the support settings in either
 * case.
 */
import {Image} from 'expo-image';
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {textLink} from '@/components/elements/Touchable/browserGaps';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {CUSTOMER_SUPPORT} from '@/config/constants/support';
import {dial} from '@/platform/dialler';
import {Colors, Typography} from '@/theme';

/**
 * A given phone is both shown and dialled, so it has to be readable as well as diallable.
 */
type OrderSupportBoxProps = {text?: string; phone?: string; style?: StyleProp<ViewStyle>};

/** Invites the buyer to call; a tap on the number opens the dialler. */
export function OrderSupportBox({
  text = 'Nếu cần hỗ trợ, anh chị vui lòng gọi:\n',
  phone = CUSTOMER_SUPPORT.customerService,
  style,
}: OrderSupportBoxProps) {
  // A dialler that fails to open is ignored, which leaves the number on the screen to be read and
  // typed by hand.
  const call = usePressDebounce(() => dial(phone).catch(() => {}));
  return (
    <View style={[styles.box, style]}>
      <Image source={require('@assets/imgs/cart/support_call.webp')} style={styles.picture} />
      <Text style={styles.text}>
        {text}
        <Text {...textLink} onPress={() => call()} style={styles.phone}>
          {phone}
        </Text>
        {` ${CUSTOMER_SUPPORT.time}`}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: Colors.ink300,
    borderRadius: 8,
  },
  picture: {width: 44, height: 44},
  text: {...Typography['14r'], flex: 1, color: Colors.ink400},
  phone: {...Typography['14b'], color: Colors.primaryA500},
});
