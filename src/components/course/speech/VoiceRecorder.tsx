import {type Ref, useImperativeHandle, useRef} from 'react';
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {Button} from '@/components/elements/Button';
import {Typography, theme} from '@/theme';
import {Recognizer, type RecognizerHandle, type RecognizerProps} from './Recognizer';

export type VoiceRecorderHandle = {cancelRecogn(): void};

type VoiceRecorderProps = Omit<RecognizerProps, 'ref' | 'typeRecord'> & {
  ref?: Ref<VoiceRecorderHandle>;
  isShowBtnBack?: boolean;
  isShowBtnNext?: boolean;
  /** The arrows work during a recording too, and don't end it. */
  onPressBack?: () => void;
  onPressNext?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The foot of an English practice: the record button between two arrows. */
export function VoiceRecorder({
  ref,
  isShowBtnBack = true,
  isShowBtnNext = true,
  onPressBack,
  onPressNext,
  containerStyle,
  ...props
}: VoiceRecorderProps) {
  const recognizer = useRef<RecognizerHandle>(null);
  useImperativeHandle(ref, () => ({cancelRecogn: () => recognizer.current?.cancelRecognizing()}));
  const arrow = {iconSize: 40, iconColor: theme.SECONDARY_TEXT_COLOR, disabled: props.disabled};

  return (
    <View style={[styles.area, containerStyle]}>
      <Text style={styles.prompt}>Bấm để bắt đầu ghi âm</Text>
      <View style={styles.row}>
        <View style={styles.slot}>
          {isShowBtnBack && (
            <Button
              {...arrow}
              icon="ic-chevron-left"
              aria-label="Câu trước"
              onPress={onPressBack}
            />
          )}
        </View>
        <Recognizer {...props} ref={recognizer} typeRecord={1} />
        <View style={styles.slot}>
          {isShowBtnNext && (
            <Button {...arrow} icon="ic-chevron-right" aria-label="Câu sau" onPress={onPressNext} />
          )}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  area: {paddingVertical: 16, gap: 12},
  prompt: {...Typography['14r'], textAlign: 'center', color: theme.SECONDARY_TEXT_COLOR},
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly'},
  slot: {width: 40},
});
