/*
 * Draws a value in a pill coloured by its status, and makes the pill touchable when there is a
 * handler. The size sets its height and its least width, so short values sit in a circle and
 * longer ones stretch it sideways.
 */
import {type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle} from 'react-native';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Colors, Typography} from '@/theme';

const statusColors = {
  primary: '#172b4d',
  success: '#52c41a',
  error: '#ff190c',
  warning: '#faad14',
  highlight: Colors.primaryB300,
};

type BadgeProps = {
  value?: number | string;
  status?: keyof typeof statusColors;
  size?: number;
  onPress?: () => void;
  /**
   * For the box around the pill; `badgeStyle` is for the pill itself and comes last there, so it
   * wins over the size and the status colour.
   */
  containerStyle?: StyleProp<ViewStyle>;
  badgeStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** A count or a status in a small pill. */
export function Badge({
  value,
  status = 'primary',
  size = 18,
  onPress,
  containerStyle,
  badgeStyle,
  textStyle,
}: BadgeProps) {
  const press = usePressDebounce(onPress);
  const pill = [
    styles.pill,
    {
      height: size,
      minWidth: size,
      borderRadius: size / 2,
      backgroundColor: statusColors[status],
    },
    badgeStyle,
  ];
  // The text ignores the system's font scale because the height of the pill is fixed. The number
  // 100 reads 99+, but the string '100' is shown as it is.
  const text = (
    <Text allowFontScaling={false} numberOfLines={1} style={[styles.text, textStyle]}>
      {typeof value === 'number' && value > 99 ? '99+' : value}
    </Text>
  );
  return (
    <View style={containerStyle}>
      {onPress ? (
        <Touchable onPress={() => press()} hitSlop={8} style={pill}>
          {text}
        </Touchable>
      ) : (
        <View style={pill}>{text}</View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  pill: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#fff',
  },
  text: {...Typography['12r'], color: Colors.white500, paddingHorizontal: 4},
});
