/*
 * Gives the checkout sections their common frame: a header row with an optional icon and a title,
 * a thin line below it, and the caller's children underneath.
 */
import {Image, type ImageProps} from 'expo-image';
import type {ReactNode} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {Colors, Typography} from '@/theme';

/**
 * Without an icon no image is rendered, and the title starts at the header's left padding.
 */
type BlockProps = {title: string; icon?: ImageProps['source']; children: ReactNode};

/** A white section of the checkout under its heading. */
export const Block = ({title, icon, children}: BlockProps) => (
  <View style={styles.block}>
    <View style={styles.header}>
      {icon ? <Image source={icon} style={styles.icon} /> : null}
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  block: {backgroundColor: Colors.white500},
  header: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderBottomWidth: 1,
    borderBottomColor: Colors.ink50,
  },
  icon: {width: 20, height: 20},
  title: {...Typography['14m'], color: Colors.ink900},
});
