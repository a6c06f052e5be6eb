/*
 * Draws the building blocks of a settings menu: a row that can be pressed, a row that shows a
 * label with its value, and the band that parts groups. They hold no state; what a row shows
 * follows from its props, and a press goes straight to the caller's handler. Both kinds of row
 * share one style, so they line up when mixed in a menu.
 */
import {type StyleProp, StyleSheet, Text, type TextStyle, View} from 'react-native';
import {FontIcon} from '@/components/elements/FontIcon';
import {TapArea} from '@/components/elements/TapArea';
import {Avatar} from '@/components/images/Avatar';
import {Colors, Typography} from '@/theme';
import {Icon, type IconDrawing} from '@/theme/IconAssets';

type SettingItemProps = {
  label: string;
  /**
   * Applied after the row's own label style, so its values win.
   */
  labelStyle?: StyleProp<TextStyle>;
  onPress: () => void;
  /**
   * The chevron is there unless this is set.
   */
  hideChevronIcon?: boolean;
  /** Shows the badge "HOT". */
  hiveIconHot?: boolean;
  /** Without a `source`, the avatar is the picture of nobody. */
  showAvatar?: boolean;
  /**
   * Its `uri` serves twice, as the picture and as the avatar's owner.
   */
  source?: {uri: string} | null;
  /**
   * Filled with white over a tinted ground.
   */
  icon?: IconDrawing;
};

/** One row of a menu. */
export const SettingItem = ({
  label,
  labelStyle,
  onPress,
  hideChevronIcon,
  hiveIconHot,
  showAvatar,
  source,
  icon,
}: SettingItemProps) => (
  <TapArea onPress={onPress} style={styles.row}>
    {showAvatar && <Avatar size={32} owner={source?.uri} source={source} />}
    {icon && (
      <Icon source={icon} width={18} height={18} fill={Colors.white500} style={styles.icon} />
    )}
    <Text style={[styles.label, labelStyle]}>{label}</Text>
    {hiveIconHot && <Text style={styles.hot}>HOT</Text>}
    {!hideChevronIcon && (
      <FontIcon name="ic-chevron-right" size={20} color={Colors.ink300} style={styles.chevron} />
    )}
  </TapArea>
);

/** A line of a menu that only tells something. */
export const SettingValue = ({label, value}: {label: string; value: string}) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.value}>{value}</Text>
  </View>
);

/** The blank band between two groups of rows. */
export const SettingBand = () => <View style={styles.band} />;

/**
 * A long label shrinks and wraps instead of pushing the badge and chevron out, and `minHeight`
 * lets the row grow with it. The chevron's automatic margin takes up the free width and so keeps
 * it at the right edge.
 */
const styles = StyleSheet.create({
  row: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderBottomWidth: 1,
    borderBottomColor: Colors.gray6,
    backgroundColor: Colors.white500,
  },
  icon: {padding: 5, borderRadius: 14, backgroundColor: Colors.primaryB300},
  label: {...Typography['16r'], flexShrink: 1, color: Colors.ink900},
  hot: {
    ...Typography['10b'],
    overflow: 'hidden',
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
    color: Colors.white500,
    backgroundColor: Colors.red500,
  },
  chevron: {marginLeft: 'auto'},
  value: {...Typography['14r'], flex: 1, textAlign: 'right', color: Colors.ink400},
  band: {height: 8, backgroundColor: Colors.gray6},
});
