import {StyleSheet} from 'react-native';
import {Touchable} from '@/components/elements/Touchable';
import {Icon, IconAssets} from '@/theme/IconAssets';
import {progress} from './position';

type JumpButtonProps = {onSeek: (seconds: number) => void};

/** Five per cent of the video, forward or back. */
function jump(direction: 1 | -1, onSeek: JumpButtonProps['onSeek']) {
  const now = progress.get();
  if (now) onSeek(now.currentTime + direction * 0.05 * now.seekableDuration);
}

export const PrevButton = ({onSeek}: JumpButtonProps) => (
  <Touchable aria-label="Tua lại" onPress={() => jump(-1, onSeek)} style={styles.button}>
    <Icon source={IconAssets.prev} width={20} height={20} fill="#FFFFFF" />
  </Touchable>
);

export const NextButton = ({onSeek}: JumpButtonProps) => (
  <Touchable aria-label="Tua tới" onPress={() => jump(1, onSeek)} style={styles.button}>
    <Icon source={IconAssets.next} width={20} height={20} fill="#FFFFFF" />
  </Touchable>
);

const styles = StyleSheet.create({
  button: {width: 48, height: 48, alignItems: 'center', justifyContent: 'center'},
});
