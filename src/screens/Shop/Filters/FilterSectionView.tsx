/*
 * Wraps the controls of one filter section in a labelled group with the title above them; a
 * missing label becomes undefined for the accessibility name, which doesn't take null.
 */
import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Colors, Typography} from '@/theme';

/** One section of the filter panel, under its title. */
export const FilterSectionView = ({
  label,
  children,
}: {
  label?: string | null;
  children: ReactNode;
}) => (
  <View role="group" aria-label={label ?? undefined} style={styles.section}>
    <Text style={styles.title}>{label}</Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: {gap: 8},
  title: {...Typography['14m'], color: Colors.ink900},
});
