// What both tabs of the manager draw.
import type {ComponentProps} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {ActionButton} from '@/components/elements/ActionButton';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {Colors, Typography} from '@/theme';
import {ClassStickyPostItem} from '../ClassStickyPostItem';

const MARGIN = 12;

export function PostRow(card: Omit<ComponentProps<typeof ClassStickyPostItem>, 'width'>) {
  const {width} = useWindowDimensions();
  return (
    <View style={styles.row}>
      <ClassStickyPostItem {...card} width={width - 2 * MARGIN} />
    </View>
  );
}

export const Spinner = () => <ProgressBar style={styles.spinner} />;

export function FooterButton(button: {title: string; disabled: boolean; onPress: () => void}) {
  const {bottom} = useSafeAreaInsets();
  return (
    <ActionButton
      {...button}
      enabledColor={Colors.primaryA500}
      style={[styles.button, {marginBottom: bottom}]}
      textStyle={Typography['16m']}
    />
  );
}

const styles = StyleSheet.create({
  row: {paddingHorizontal: MARGIN, paddingVertical: MARGIN / 2},
  spinner: {height: 60},
  button: {height: 50, marginTop: 0, borderRadius: 0},
});
