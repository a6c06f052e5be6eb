/*
 * Runs the product searches that a parent starts through the ref and shows the results in a paged
 * grid. `getListData` stores the text under a new `run`, which keys both `usePagedList` and the
 * grid, so each search starts afresh. `load` then fetches page by page through the store.
 */
import {type Ref, useImperativeHandle, useState} from 'react';
import {Keyboard, StyleSheet} from 'react-native';
import {useDispatch} from 'react-redux';
import {logUserInfo} from '@/analytics/events';
import type {ProductRecord} from '@/api/shop/records';
import {EmptyList} from '@/components/elements/EmptyList';
import {dragHidesKeyboard} from '@/components/lists/dragHidesKeyboard';
import {type PageRequest, usePagedList} from '@/components/lists/usePagedList';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import type {AppDispatch} from '@/store';
import {loadSearchProductData} from '@/store/shop/reads';
import {ProductGrid} from './ProductGrid';

export type SearchProductHandle = {
  /** Starts a new search. */
  getListData: (text: string) => void;
};

type SearchProductPageProps = {
  ref?: Ref<SearchProductHandle>;
  /** Called when the first page of a search has failed. */
  onFailure?: () => void;
};

/** `run` tells two searches for the same text apart; `before` stays in view when one fails. */
type Search = {text: string; run: number; before: ProductRecord[]};

const hideKeyboard = () => Keyboard.dismiss();

/** The products that match a text, for the shop's search and for that of the community. */
export function SearchProductPage({ref, onFailure}: SearchProductPageProps) {
  const dispatch = useDispatch<AppDispatch>();
  const [{text, run, before}, setSearch] = useState<Search>({text: '', run: 0, before: []});

  async function load({offset, page, limit, isLoadMore, isLatest}: PageRequest) {
    // Failure resolves to undefined instead of rejecting, which keeps it apart from an empty
    // array, a search without hits.
    const products = await new Promise<ProductRecord[] | undefined>(resolve => {
      dispatch(
        loadSearchProductData(text, offset, limit, isLoadMore, resolve, () => resolve(undefined)),
      );
    });
    // An outdated answer is dropped before the log and `onFailure`, so neither speaks of a search
    // already replaced.
    if (!isLatest()) return undefined;
    // An offset of 20 with 10 products gives a count of 30; a failed page gives 0.
    logUserInfo(FIREBASE_LOG_EVENT.search, {
      search_term: text,
      results_count: products ? offset + products.length : 0,
      search_count: String(products ? page + 1 : page),
      search_type: 'product',
    });
    if (!products && !isLoadMore) onFailure?.();
    return products;
  }

  const found = usePagedList({load, key: run, enabled: text !== ''});
  const hasFailedAtOnce = found.hasFailed && found.items.length === 0;
  // The old products stand in for the failed search, so reaching their end repeats its first page.
  const list = hasFailedAtOnce ? {...found, items: before, loadMore: found.retry} : found;

  // Without a dependency list the handle is renewed on each render and sees the current `run` and
  // `list`.
  useImperativeHandle(ref, () => ({
    getListData(newText) {
      // While a search loads, its list may still be empty, so the older products are carried on.
      setSearch({text: newText, run: run + 1, before: list.isLoading ? before : list.items});
      logUserInfo(FIREBASE_LOG_EVENT.viewSearchResults, {search_term: newText});
    },
  }));

  const hint = text ? 'Không tìm thấy sản phẩm phù hợp!' : 'Hãy nhập từ khoá để tìm kiếm sản phẩm!';
  return (
    <ProductGrid
      key={run}
      list={list}
      listName="Tìm kiếm sản phẩm"
      empty={<EmptyList label={hint} />}
      onPressProduct={hideKeyboard}
      onEndReachedThreshold={0.6}
      contentContainerStyle={styles.content}
      {...dragHidesKeyboard}
    />
  );
}

const styles = StyleSheet.create({content: {paddingTop: 6}});
