import {StyleSheet} from 'react-native';
import {SafeAreaView} from 'react-native-safe-area-context';
import {EmptyList} from '@/components/elements';
import {Colors} from '@/theme';

/** Stands in for a page without an address. */
export const EmptyPage = () => (
  <SafeAreaView style={styles.page}>
    <EmptyList type="picture" />
  </SafeAreaView>
);

const styles = StyleSheet.create({page: {flex: 1, backgroundColor: Colors.white500}});
