// All products, the best sellers first, under the shop's guarantee.
import {StyleSheet} from 'react-native';
import {useDispatch} from 'react-redux';
import {BEST_SELLERS_FIRST} from '@/api/shop/queries';
import type {ProductRecord} from '@/api/shop/records';
import {CollapsingHeader, useCollapsingList} from '@/components/lists/CollapsingHeader';
import {usePagedList} from '@/components/lists/usePagedList';
import {ProductGrid} from '@/components/products/ProductGrid';
import {Guarantee} from '@/components/products/parts';
import type {AppDispatch} from '@/store';
import {askWorker} from '@/store/askWorker';
import {loadDailyProductData} from '@/store/shop/reads';
import {theme} from '@/theme';

/**
 * It stands outside the component, so each render passes the same array.
 */
const ONE_TAB = [{key: '0', title: ''}];

/**
 * The list is a component of its own and isn't written out in `renderPage`, so its hooks belong to
 * it and not to whatever calls that function.
 */
export const BestSelling = () => (
  <CollapsingHeader
    header={<Guarantee />}
    tabs={ONE_TAB}
    renderPage={() => <CommonProductList />}
    style={styles.screen}
  />
);

function CommonProductList() {
  const dispatch = useDispatch<AppDispatch>();
  const list = usePagedList({
    // Here the callbacks are passed by position, after the two flags, and not spread into an
    // action's payload, so the order of the arguments matters.
    load: ({offset, limit, isRefresh, isLoadMore}) =>
      askWorker<ProductRecord[]>(({callbackSuccess, callbackError}) =>
        dispatch(
          loadDailyProductData(
            BEST_SELLERS_FIRST,
            offset,
            limit,
            isRefresh,
            isLoadMore,
            callbackSuccess,
            callbackError,
          ),
        ),
      ),
  });
  // While a load is running, this resolves with true at once and starts no second one; otherwise
  // it waits for the refresh to end.
  const collapsing = useCollapsingList(async () => list.isLoading || list.refresh());
  // `list` and the texts come after the spread, so they win over props of the same name in
  // `collapsing`.
  return (
    <ProductGrid
      {...collapsing}
      list={list}
      listName="Top bán chạy"
      emptyText="Không có sản phẩm nào trong danh mục này!"
    />
  );
}

const styles = StyleSheet.create({screen: {backgroundColor: theme.BORDER_COLOR}});
