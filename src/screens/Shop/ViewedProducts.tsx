// The products that were last looked at on this device.
import {StyleSheet, View} from 'react-native';
import {useSelector} from 'react-redux';
import {selectViewedProducts} from '@/store/products/slices';
import {WideCardList} from './widgets/WideCardList';

/** The device knows the whole list, so nothing is ever loaded. */
const COMPLETE = {
  isLoading: false,
  isRefreshing: false,
  isLoadingMore: false,
  hasFailed: false,
  hasEnded: true,
  refresh: async () => {},
  loadMore: () => {},
  retry: () => {},
};

export function ViewedProducts() {
  const items = useSelector(selectViewedProducts);
  return (
    <WideCardList
      list={{...COMPLETE, items}}
      listName="sản phẩm đã xem"
      emptyText="Không có sản phẩm đã xem!"
      end={<View style={styles.end} />}
    />
  );
}

const styles = StyleSheet.create({end: {height: 50}});
