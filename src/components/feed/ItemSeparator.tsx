import {memo} from 'react';
import {StyleSheet, View} from 'react-native';
import {Colors} from '@/theme';

/** The grey bar between the rows of a list of posts. */
export const ItemSeparator = memo(function ItemSeparator() {
  return <View style={styles.bar} />;
});

const styles = StyleSheet.create({
  bar: {width: '100%', height: 8, backgroundColor: Colors.ink50},
});
