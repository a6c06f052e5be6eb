import {StyleSheet, View} from 'react-native';
import {Button} from '@/components/elements/Button';
import {Typography, theme} from '@/theme';
import {scale} from '@/utils/scaling';
import {OrangeButton} from '../exercises/OrangeButton';

type FooterVoiceInputProps = {onPressTryAgain?: () => void; onPressNext?: () => void};

/** Takes the place of a speaking question's record button once the score is shown. */
export const FooterVoiceInput = ({onPressTryAgain, onPressNext}: FooterVoiceInputProps) => (
  <View style={styles.row}>
    <Button
      label="Thử lại"
      onPress={onPressTryAgain}
      style={[styles.button, styles.grey]}
      labelStyle={styles.greyLabel}
    />
    <OrangeButton label="Tiếp tục" onPress={onPressNext} style={styles.button} />
  </View>
);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', justifyContent: 'center', gap: 16},
  button: {width: scale(140), height: scale(42)},
  grey: {borderRadius: 100, backgroundColor: theme.BORDER_COLOR},
  greyLabel: {...Typography['14b'], color: theme.SECONDARY_TEXT_COLOR},
});
