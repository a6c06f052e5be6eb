import {StyleSheet, View} from 'react-native';
import {Colors} from '@/theme';
import {Icon, IconAssets} from '@/theme/IconAssets';

type TickMarkProps = {checked: boolean; size?: number; borderRadius?: number; color?: string};

/** The look of a check box, for a row or card that is itself the control. It is round by default. */
export function TickMark({
  checked,
  size = 20,
  borderRadius = size / 2,
  color = Colors.primaryA500,
}: TickMarkProps) {
  const box = {width: size, height: size, borderRadius};
  return (
    <View style={[styles.box, box, checked && {backgroundColor: color, borderColor: color}]}>
      {checked && <Icon source={IconAssets.check} width={13} height={13} fill={Colors.white500} />}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: Colors.black400,
    backgroundColor: Colors.white500,
  },
});
