// Reads of the shop that need no worker. Each tells its caller first, and then the store.
import type {Dispatch} from '@reduxjs/toolkit';
import {listOf} from '@/api/records';
import type {Category} from '@/api/shop/catalogueRecords';
import type {ProductRecord} from '@/api/shop/records';
import {requestBestSellers, requestCategories, requestProductSearch} from '@/api/shop/requests';
import {CATEGORY_TYPES} from './actions';

type OnProducts = (products: ProductRecord[]) => void;

/** The accepted answer; nothing after a refusal or a failure. */
async function acceptedAnswer<Answer extends {status: number}>(request: Promise<Answer | null>) {
  const answer = await request.catch(() => null);
  return answer?.status === 1 ? answer : undefined;
}

export const loadShopCategoryData =
  (
    isRefresh = false,
    onSuccess?: (data: Category[], isRefresh: boolean) => void,
    onError?: (isRefresh: boolean) => void,
  ) =>
  async (dispatch: Dispatch) => {
    dispatch({type: isRefresh ? CATEGORY_TYPES.refresh : CATEGORY_TYPES.loading});
    const answer = await acceptedAnswer(requestCategories());
    if (!answer) {
      onError?.(isRefresh);
      dispatch({type: CATEGORY_TYPES.error});
      return;
    }
    const data = listOf(answer.data);
    onSuccess?.(data, isRefresh);
    dispatch({type: CATEGORY_TYPES.success, data});
  };

/** A page of the best sellers. No slice keeps it: the actions only mark the course of the request. */
export const loadDailyProductData =
  (
    sort: string,
    offset = 0,
    limit = 20,
    isRefresh = false,
    isLoadMore = false,
    onSuccess?: OnProducts,
    onError?: () => void,
  ) =>
  async (dispatch: Dispatch) => {
    const start = isLoadMore ? 'LOAD_MORE' : isRefresh ? 'REFRESH' : 'LOADING';
    dispatch({type: `${start}_PRODUCT_DAILY_DATA`});
    const answer = await acceptedAnswer(requestBestSellers({limit, offset, sort}));
    if (answer) onSuccess?.(listOf(answer.data?.products));
    else onError?.();
    dispatch({type: `LOAD_PRODUCT_DAILY_DATA_${answer ? 'SUCCESS' : 'ERROR'}`});
  };

const PRICE_SORTS: Record<string, string> = {decreased: 'desc', increased: 'asc'};

/** A page of the products that match a text. No slice keeps it either. */
export const loadSearchProductData =
  (
    search: string,
    offset: number,
    limit: number,
    isLoadMore = false,
    onSuccess?: OnProducts,
    onError?: () => void,
    sort = '',
  ) =>
  async (dispatch: Dispatch) => {
    dispatch({type: isLoadMore ? 'LOAD_MORE_SEARCH_PRODUCT' : 'LOAD_SEARCH_PRODUCT'});
    const order = PRICE_SORTS[sort];
    const query = {limit, offset, search, ...(order && {sort: order})};
    const answer = await acceptedAnswer(requestProductSearch(query));
    if (answer) onSuccess?.(listOf(answer.data));
    else onError?.();
    dispatch({type: `SEARCH/GET_SEARCH_PRODUCTS_WITH_COMMISSION_${answer ? 'SUCCESS' : 'ERROR'}`});
  };
