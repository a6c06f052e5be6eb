import {StyleSheet} from 'react-native';
import {TapArea} from '@/components/elements/TapArea';
import {ControlIcon} from '@/components/video/ContextVideo/ControlIcon';
import {Colors} from '@/theme';

const LABELS = {play: 'Phát', pause: 'Tạm dừng', reload: 'Phát lại'};

/** The round button in the middle of the video. */
export const PlayerButton = ({icon, onPress}: {icon: keyof typeof LABELS; onPress: () => void}) => (
  <TapArea aria-label={LABELS[icon]} onPress={onPress} style={styles.button}>
    <ControlIcon name={icon} />
  </TapArea>
);

const styles = StyleSheet.create({
  button: {
    width: 56,
    height: 56,
    borderRadius: 28,
    borderWidth: 2,
    borderColor: Colors.white500,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
  },
});
