import {StyleSheet, View} from 'react-native';
import {ProgressBar} from '@/components/elements/ProgressBar';

/** Covers the screen while work runs; whoever opened it dismisses it. */
export const BusyBox = () => (
  <View aria-busy style={styles.cover}>
    <ProgressBar color="#FFF" />
  </View>
);

const styles = StyleSheet.create({cover: {flex: 1, backgroundColor: 'rgba(23,43,77,0.4)'}});
