import {LinearGradient} from 'expo-linear-gradient';
import {type StyleProp, StyleSheet, Text, type ViewStyle} from 'react-native';
import {TapArea} from '@/components/elements/TapArea';
import {Colors, Typography} from '@/theme';

const ORANGES = ['#FFB878', '#FF8315'] as const;

type OrangeButtonProps = {label: string; onPress?: () => void; style: StyleProp<ViewStyle>};

/** The button that leads on from a question. Its owner gives it a size. */
export const OrangeButton = ({label, onPress, style}: OrangeButtonProps) => (
  <TapArea onPress={onPress} style={style}>
    <LinearGradient colors={ORANGES} start={{x: 0, y: 0}} end={{x: 1, y: 1}} style={styles.pill}>
      <Text style={styles.label}>{label}</Text>
    </LinearGradient>
  </TapArea>
);

const styles = StyleSheet.create({
  pill: {flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: 100},
  label: {...Typography['14b'], color: Colors.white500},
});
