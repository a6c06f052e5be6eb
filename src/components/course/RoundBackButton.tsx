import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {FontIcon} from '@/components/elements/FontIcon';
import {TapArea} from '@/components/elements/TapArea';
import {useBackKey} from '@/components/hooks/useBackKey';
import {Colors} from '@/theme';

type RoundBackButtonProps = {onPress?: () => void; style?: StyleProp<ViewStyle>};

/** The way back on the screens of a course, which draw their own header. */
export function RoundBackButton({onPress, style}: RoundBackButtonProps) {
  useBackKey(onPress);
  return (
    <TapArea aria-label="Quay lại" onPress={onPress} style={[styles.button, style]}>
      <View style={styles.disc}>
        <FontIcon name="ic-chevron-left" size={16} />
      </View>
    </TapArea>
  );
}

const styles = StyleSheet.create({
  button: {width: 56, height: 48, alignItems: 'center', justifyContent: 'center'},
  disc: {
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.black200,
  },
});
