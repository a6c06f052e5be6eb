// Loads the page of the flash sale, and takes the dot off the shop's tab.
import {call, put, select} from 'redux-saga/effects';
import type {FlashSale} from '@/api/shop/catalogueRecords';
import {fetchComingSale, fetchRunningSale} from '@/api/shop/requests';
import {APP_STACK_ID} from '@/config/constants/navigation';
import {Navigation} from '@/navigation/Navigation';
import {on, type Workers} from '../workers';
import {
  LOAD_MORE_PRODUCT_FLASH_SALE_DATA,
  LOAD_PRODUCT_FLASH_SALE,
  loadFlashSaleDataError,
  loadFlashSaleDataSuccess,
  loadFlashSaleInComingData,
  type loadMoreFlashSaleData,
  REFRESH_PRODUCT_FLASH_SALE_DATA,
  SALE_TYPE,
  TAB_ECOMMERCE_HAS_DISPLAYED,
} from './actions';
import type {FlashSaleState} from './slices';

/** Null when the service has no such sale, and undefined when it couldn't be asked. */
type Reading = FlashSale | null | undefined;

const readSale = (type: number, offset = 0): Promise<Reading> =>
  (type === SALE_TYPE.coming ? fetchComingSale : fetchRunningSale)(offset).catch(() => undefined);

function* loadSale() {
  const running: Reading = yield call(readSale, SALE_TYPE.running);
  if (running?.startTime) {
    yield put(loadFlashSaleDataSuccess(running, false, SALE_TYPE.running));
    return;
  }
  // Without an answer a sale may be running, whatever comes after it.
  if (running === undefined) {
    yield put(loadFlashSaleDataError());
    return;
  }
  yield put(loadFlashSaleInComingData());
  const coming: Reading = yield call(readSale, SALE_TYPE.coming);
  yield put(
    coming === undefined
      ? loadFlashSaleDataError()
      : loadFlashSaleDataSuccess(coming, false, SALE_TYPE.coming),
  );
}

function* loadMoreOfSale({offset, typeFlashSale}: ReturnType<typeof loadMoreFlashSaleData>) {
  const sale: Reading = yield call(readSale, typeFlashSale, offset);
  const shown: FlashSaleState = yield select(state => state.flashSale);
  // A load that has ended meanwhile has made this page a page of another list.
  if (!shown.isLoadMore) return;
  const fits = sale && shown.data.length === offset;
  yield put(
    fits
      ? loadFlashSaleDataSuccess(sale, true, typeFlashSale)
      : loadFlashSaleDataError({isLoadMore: true}),
  );
}

function hideTabDot() {
  Navigation.mergeOptions(APP_STACK_ID.ecommerce, {bottomTab: {dotIndicator: {visible: false}}});
}

export const shopWorkers = {
  watchFetchFlashSaleData: on([LOAD_PRODUCT_FLASH_SALE, REFRESH_PRODUCT_FLASH_SALE_DATA], loadSale),
  watchLoadMoreFlashSaleData: on(LOAD_MORE_PRODUCT_FLASH_SALE_DATA, loadMoreOfSale),
  onTabECommerceHasDisplayed: on(TAB_ECOMMERCE_HAS_DISPLAYED, hideTabDot),
} satisfies Workers;
