// The shop's categories and its flash sale. They belong to no user, so they outlive a logout.
import {createSelector, type UnknownAction} from '@reduxjs/toolkit';
import {shallowEqual} from 'react-redux';
import {type Id, listOf} from '@/api/records';
import type {Category} from '@/api/shop/catalogueRecords';
import type {ProductRecord} from '@/api/shop/records';
import {FLASH_SALE_PAGE} from '@/api/shop/requests';
import * as actions from './actions';

type Categories = {
  isLoading: boolean;
  isRefresh: boolean;
  /** The latest load has failed; the data is from before it. */
  hasFailed?: boolean;
  data: Category[];
};

const IDLE = {isLoading: false, isRefresh: false};

const categoriesReducer =
  (types: typeof actions.CATEGORY_TYPES) =>
  (state: Categories = {...IDLE, data: []}, action: UnknownAction): Categories => {
    switch (action.type) {
      case types.loading:
        return {...state, isLoading: true, hasFailed: false};
      case types.refresh:
        return {...state, isRefresh: true};
      case types.success:
        return {...IDLE, data: listOf(action.data as Category[])};
      case types.error:
        return {...state, ...IDLE, hasFailed: true};
      default:
        return state;
    }
  };

export const shopMenu = categoriesReducer({
  loading: actions.LOADING_SHOP_MENU,
  refresh: actions.REFRESH_SHOP_MENU,
  success: actions.LOAD_SHOP_MENU_SUCCESS,
  error: actions.LOAD_SHOP_MENU_ERROR,
});

export const shopCategories = categoriesReducer(actions.CATEGORY_TYPES);

const isSameList = (one: object[], other: object[]) =>
  one.length === other.length && one.every((tab, index) => shallowEqual(tab, other[index]));

/** The first four categories as tabs. The list keeps its identity while they say the same. */
export const ecHomeCategoriesTabDataSelector = createSelector(
  (state: {shopCategories: Categories}) => state.shopCategories.data,
  data => data.slice(0, 4).map(({id, name}, index) => ({id, title: name, key: String(index)})),
  {memoizeOptions: {resultEqualityCheck: isSameList}},
);

const NO_SALE = {
  isLoading: true,
  isRefresh: false,
  isLoadMore: false,
  /** The latest load has failed; all else is from before it. */
  hasFailed: false,
  /** A value of SALE_TYPE. */
  type: actions.SALE_TYPE.running as number,
  data: [] as ProductRecord[],
  /** Unix seconds; 0 after a load that found no sale. */
  startTime: '' as number | '',
  endTime: '' as number | '',
  banner: '',
  name: '',
  id: 0 as Id,
  /** Where the next page begins. */
  offset: 0,
  noMoreData: false,
};

export type FlashSaleState = typeof NO_SALE;

function withPage(
  state: FlashSaleState,
  {data: sale, isLoadMore, typeFlashSale}: ReturnType<typeof actions.loadFlashSaleDataSuccess>,
): FlashSaleState {
  const page = listOf(sale?.products);
  const data = isLoadMore ? [...state.data, ...page] : page;
  return {
    ...IDLE,
    isLoadMore: false,
    hasFailed: false,
    type: isLoadMore ? state.type : typeFlashSale,
    data,
    startTime: sale?.startTime ?? 0,
    endTime: sale?.endTime ?? 0,
    banner: sale?.banner ?? '',
    name: sale?.name ?? '',
    id: sale?.id ?? '',
    offset: data.length,
    noMoreData: page.length < FLASH_SALE_PAGE,
  };
}

export function flashSale(state = NO_SALE, action: UnknownAction): FlashSaleState {
  switch (action.type) {
    case actions.LOAD_PRODUCT_FLASH_SALE:
    case actions.LOAD_PRODUCT_FLASH_SALE_COMING_UP:
      return {...state, isLoading: true, hasFailed: false};
    case actions.LOAD_MORE_PRODUCT_FLASH_SALE_DATA:
      return {...state, isLoadMore: true, hasFailed: false};
    case actions.REFRESH_PRODUCT_FLASH_SALE_DATA:
      return {...state, isRefresh: true, hasFailed: false};
    case actions.LOAD_PRODUCT_FLASH_SALE_DATA_SUCCESS:
      return withPage(state, action as ReturnType<typeof actions.loadFlashSaleDataSuccess>);
    case actions.LOAD_PRODUCT_FLASH_SALE_DATA_ERROR:
      return {...state, ...(action.isLoadMore ? {isLoadMore: false} : IDLE), hasFailed: true};
    default:
      return state;
  }
}
