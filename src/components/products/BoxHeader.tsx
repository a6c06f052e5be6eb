/*
 * Lays out a section's title, the caller's own elements and an optional link in one row.
 */
import type {ReactNode} from 'react';
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {Button} from '@/components/elements/Button';
import {Colors, Typography} from '@/theme';

type BoxHeaderProps = {
  /**
   * Null, undefined and an empty string all leave the title out, so no empty heading is announced.
   */
  label?: string | null;
  /** With it, a link to the full list shows. */
  onPress?: () => void;
  /** Stands between the title and the link. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** The header of a section of the shop. */
export const BoxHeader = ({label, onPress, children, style}: BoxHeaderProps) => (
  <View style={[styles.row, style]}>
    {label ? (
      <Text role="heading" style={styles.title}>
        {label}
      </Text>
    ) : null}
    {children}
    {onPress && (
      <Button
        label="Xem tất cả"
        icon="ic-chevron-right"
        iconSize={16}
        iconColor={Colors.orange500}
        onPress={onPress}
        style={styles.link}
        iconStyle={styles.chevron}
        labelStyle={styles.linkText}
      />
    )}
  </View>
);

/**
 * The title's `flex: 1` takes the free room and so pushes the link to the right edge. Where there
 * is no title, the link's `marginLeft: 'auto'` does the same.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', padding: 10},
  title: {...Typography['16m'], flex: 1, color: Colors.orange500, textTransform: 'uppercase'},
  link: {flexDirection: 'row-reverse', minHeight: 24, marginLeft: 'auto'},
  chevron: {marginRight: 0},
  linkText: {...Typography['10m'], color: Colors.orange500},
});
