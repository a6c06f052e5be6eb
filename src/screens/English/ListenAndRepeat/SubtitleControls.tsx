// The row under the video: its speed, the loop, and the languages of the subtitles.
import {StyleSheet, Switch, Text, View} from 'react-native';
import {Button} from '@/components/elements/Button';
import {Colors, Typography, theme} from '@/theme';

/**
 * Speed is a playback factor. This row sets it to 1 or 0.75 and no other value.
 */
type Settings = {speed: number; rePlay: boolean; en: boolean; vi: boolean};

/**
 * Both languages are on, and 1 is the speed that the first press of the speed button slows to
 * 0.75.
 */
export const USUAL_SETTINGS: Settings = {speed: 1, rePlay: false, en: true, vi: true};

type ControlsProps = {
  settings: Settings;
  /**
   * When false, the VN switch is left out, but settings.vi keeps its value and is still handed on
   * with every change.
   */
  hasVietnamese: boolean;
  /**
   * Gets the complete settings, not just the part that changed. The row keeps no state, so a press
   * shows nothing until the owner passes the new settings back in.
   */
  onChange: (settings: Settings) => void;
};

export function SubtitleControls({settings, hasVietnamese, onChange}: ControlsProps) {
  const {speed, rePlay} = settings;
  // Later keys win in the spread, so {speed: 0.75} replaces the speed and leaves rePlay, en and vi
  // as they were in this render.
  const change = (part: Partial<Settings>) => onChange({...settings, ...part});
  // The short label is for the eye and hidden from screen readers, which read the longer name from
  // the switch itself.
  const renderSwitch = (language: 'en' | 'vi', label: string, name: string) => (
    <View style={styles.language}>
      <Text aria-hidden style={styles.label}>
        {label}
      </Text>
      <Switch
        aria-label={name}
        value={settings[language]}
        onValueChange={isOn => change({[language]: isOn})}
        trackColor={{true: '#A0E4FF', false: Colors.ink100}}
        thumbColor={settings[language] ? theme.PRIMARY_COLOR : Colors.black50}
        {...THUMB_IN_BROWSER}
      />
    </View>
  );

  return (
    <View style={styles.row}>
      <Button
        label={`Tốc độ: ${speed}x`}
        labelStyle={styles.label}
        onPress={() => change({speed: speed === 1 ? 0.75 : 1})}
        style={styles.pill}
      />
      <Button
        icon="ic-repeat"
        iconSize={20}
        iconColor={rePlay ? theme.PRIMARY_COLOR : Colors.ink300}
        aria-label="Lặp lại câu"
        aria-pressed={rePlay}
        onPress={() => change({rePlay: !rePlay})}
        style={[styles.pill, styles.loop]}
      />
      {renderSwitch('en', 'EN', 'Phụ đề tiếng Anh')}
      {hasVietnamese && renderSwitch('vi', 'VN', 'Phụ đề tiếng Việt')}
    </View>
  );
}

/** A browser's switch reads the colour of its knob, while it is on, from a prop of its own. */
const THUMB_IN_BROWSER = {activeThumbColor: theme.PRIMARY_COLOR};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingVertical: 10,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: theme.BORDER_COLOR,
  },
  pill: {height: 36, paddingHorizontal: 12, borderRadius: 18, backgroundColor: theme.BORDER_COLOR},
  loop: {marginRight: 'auto'},
  language: {flexDirection: 'row', alignItems: 'center', gap: 4},
  label: {...Typography['12b'], color: Colors.ink900},
});
