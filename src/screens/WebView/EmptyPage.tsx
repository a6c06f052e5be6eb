import {StyleSheet, View} from 'react-native';
import {EmptyList} from '@/components/elements';
import {Colors} from '@/theme';

/** Stands in for a page without an address. */
export const EmptyPage = () => (
  <View style={styles.page}>
    <EmptyList type="picture" />
  </View>
);

const styles = StyleSheet.create({page: {flex: 1, backgroundColor: Colors.white500}});
