import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Button} from '@/components/elements/Button';
import {Colors, Typography, theme} from '@/theme';
import {VoiceAnalizer, type VoiceAnalizerProps} from './VoiceAnalizer';

const GREY = '#A5ADBB';

type FooterProps = {onPressRetry?: () => void; onPressNext?: () => void};

export const FooterBtnRetryAndNext = ({onPressRetry, onPressNext}: FooterProps) => (
  <View style={styles.footer}>
    <Button
      icon="ic-reload"
      iconSize={15}
      iconColor={GREY}
      label="THỬ LẠI"
      onPress={onPressRetry}
      style={[styles.button, styles.retry]}
      labelStyle={styles.retryLabel}
    />
    <Button
      label="TIẾP TỤC"
      onPress={onPressNext}
      style={[styles.button, styles.next]}
      labelStyle={styles.nextLabel}
    />
  </View>
);

/** What an English practice shows in place of its recorder after an attempt. */
export const ListenAndRepeatResult = ({
  onPressRetry,
  onPressNext,
  containerStyle,
  ...attempt
}: VoiceAnalizerProps & FooterProps & {containerStyle?: StyleProp<ViewStyle>}) => (
  <View style={[styles.panel, containerStyle]}>
    <VoiceAnalizer {...attempt} />
    <FooterBtnRetryAndNext onPressRetry={onPressRetry} onPressNext={onPressNext} />
  </View>
);

const styles = StyleSheet.create({
  panel: {backgroundColor: Colors.white500},
  footer: {flexDirection: 'row', justifyContent: 'space-evenly', paddingBottom: 16},
  button: {width: 150, height: 48, borderRadius: 20},
  retry: {backgroundColor: theme.BORDER_COLOR},
  retryLabel: {...Typography['14b'], color: GREY},
  next: {backgroundColor: theme.PRIMARY_COLOR},
  nextLabel: {...Typography['14b'], color: Colors.white500},
});
