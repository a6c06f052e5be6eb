import {useEffect} from 'react';
import {StyleSheet, View} from 'react-native';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {Navigation} from '@/navigation/Navigation';
import type {ScreenProps} from '@/navigation/params';
import type {Screens} from '@/navigation/Screens';

/** Whoever has waited this long may go back. */
const PATIENCE_MS = 10_000;
/** Longer than the service is ever waited for: the box has been forgotten. */
const LONGEST_WORK_MS = 70_000;

/**
 * Covers the screen while work runs; whoever opened it dismisses it. Back does not close it at once:
 * the work would go on unseen, and its end would surprise the user somewhere else.
 */
export function BusyBox({componentId}: ScreenProps<typeof Screens.BusyBox>) {
  useEffect(() => {
    const allowBack = () =>
      Navigation.mergeOptions(componentId, {hardwareBackButton: {dismissModalOnPress: true}});
    const close = () => Navigation.dismissModal(componentId).catch(() => {});
    const timers = [setTimeout(allowBack, PATIENCE_MS), setTimeout(close, LONGEST_WORK_MS)];
    return () => timers.forEach(clearTimeout);
  }, [componentId]);

  return (
    <View aria-busy style={styles.cover}>
      <ProgressBar color="#FFF" />
    </View>
  );
}

BusyBox.options = {hardwareBackButton: {dismissModalOnPress: false}};

const styles = StyleSheet.create({cover: {flex: 1, backgroundColor: 'rgba(23,43,77,0.4)'}});
