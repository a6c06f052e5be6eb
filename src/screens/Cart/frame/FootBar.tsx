import type {ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Colors} from '@/theme';

/** Holds a screen's button at its lower edge, clear of the system's bar. */
export function FootBar({children}: {children: ReactNode}) {
  const {bottom} = useSafeAreaInsets();
  return <View style={[styles.bar, {paddingBottom: bottom + 12}]}>{children}</View>;
}

const styles = StyleSheet.create({bar: {padding: 12, backgroundColor: Colors.white500}});
