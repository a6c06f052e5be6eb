// The actions of the shop. They carry their values beside their type.
import type {Category, FlashSale} from '@/api/shop/catalogueRecords';

export const LOADING_SHOP_MENU = 'EC-MENU/LOADING_SHOP_MENU';
export const REFRESH_SHOP_MENU = 'EC-MENU/REFRESH_SHOP_MENU';
export const LOAD_SHOP_MENU_SUCCESS = 'EC-MENU/LOAD_SHOP_MENU_SUCCESS';
export const LOAD_SHOP_MENU_ERROR = 'EC-MENU/LOAD_SHOP_MENU_DATA_ERROR';

/**
 * The keys are the ones that `categoriesReducer` switches on, so the object is handed to it whole.
 * The strings must differ from those of the menu: both slices are made by that reducer, and one
 * shared type would change them both.
 */
export const CATEGORY_TYPES = {
  loading: 'LOADING_SHOP_CATEGORY',
  refresh: 'REFRESH_SHOP_CATEGORY',
  success: 'LOAD_SHOP_CATEGORY_DATA_SUCCESS',
  error: 'LOAD_SHOP_CATEGORY_DATA_ERROR',
};

export const LOAD_PRODUCT_FLASH_SALE = 'EC-FLASH-SALE/LOAD_PRODUCT_FLASH_SALE';
/**
 * Put by `loadSale` itself once it knows that no sale is running, just before it asks for the
 * coming one. It sets `isLoading`, so after a refresh both flags stand until the answer is in.
 */
export const LOAD_PRODUCT_FLASH_SALE_COMING_UP = 'EC-FLASH-SALE/LOAD_PRODUCT_FLASH_SALE_COMING_UP';
export const LOAD_MORE_PRODUCT_FLASH_SALE_DATA = 'EC-FLASH-SALE/LOAD_MORE_PRODUCT_FLASH_SALE_DATA';
export const REFRESH_PRODUCT_FLASH_SALE_DATA = 'EC-FLASH-SALE/REFRESH_PRODUCT_FLASH_SALE_DATA';
export const LOAD_PRODUCT_FLASH_SALE_DATA_SUCCESS =
  'EC-FLASH-SALE/LOAD_PRODUCT_FLASH_SALE_DATA_SUCCESS';
export const LOAD_PRODUCT_FLASH_SALE_DATA_ERROR =
  'EC-FLASH-SALE/LOAD_PRODUCT_FLASH_SALE_DATA_ERROR';

export const TAB_ECOMMERCE_HAS_DISPLAYED = 'ECOMMERCE/TAB_ECOMMERCE_HAS_DISPLAYED';

/**
 * `readSale` asks for the coming sale on 2 and for the running one on any other number.
 */
export const SALE_TYPE = {running: 1, coming: 2} as const;

export const loadShopMenuData = () => ({type: LOADING_SHOP_MENU});
export const refreshShopMenuData = () => ({type: REFRESH_SHOP_MENU});
export const loadShopMenuDataSuccess = (data: Category[]) => ({type: LOAD_SHOP_MENU_SUCCESS, data});
export const loadShopMenuDataError = () => ({type: LOAD_SHOP_MENU_ERROR});

export const loadFlashSaleData = () => ({type: LOAD_PRODUCT_FLASH_SALE});
export const refreshFlashSaleData = () => ({type: REFRESH_PRODUCT_FLASH_SALE_DATA});
export const loadFlashSaleInComingData = () => ({type: LOAD_PRODUCT_FLASH_SALE_COMING_UP});

/** `typeFlashSale` is a value of SALE_TYPE. */
export const loadMoreFlashSaleData = (offset: number, typeFlashSale: number) => ({
  type: LOAD_MORE_PRODUCT_FLASH_SALE_DATA,
  offset,
  typeFlashSale,
});

/**
 * With `isLoadMore` the reducer appends the products and keeps the type it has, so `typeFlashSale`
 * counts for a first page only. Null `data` is a valid answer: it leaves an empty list and a
 * `startTime` of 0.
 */
export const loadFlashSaleDataSuccess = (
  data: FlashSale | null,
  isLoadMore: boolean,
  typeFlashSale: number,
) => ({type: LOAD_PRODUCT_FLASH_SALE_DATA_SUCCESS, isLoadMore, data, typeFlashSale});

/**
 * Without the mark the action has no `isLoadMore` key, and the reducer ends the loading and the
 * refresh. With it, only `isLoadMore` is cleared, so a failed further page doesn't end a refresh
 * that is still under way.
 */
export const loadFlashSaleDataError = (mark?: {isLoadMore: true}) => ({
  type: LOAD_PRODUCT_FLASH_SALE_DATA_ERROR,
  ...mark,
});

/** Takes the dot off the shop's tab. */
export const clearTabECommerceIndicator = () => ({type: TAB_ECOMMERCE_HAS_DISPLAYED});
