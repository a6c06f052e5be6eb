// The props of the screens of the shop's home and catalogue.
import type {Id} from '@/api/records';
import type {Category, Listing, ProductFilterRecord} from '@/api/shop/catalogueRecords';
import type {Screens} from '../Screens';
import type {NoParams, Traits} from './shared';

/** Openers say where the user came from. The catalogue's screens don't read it. */
type Source = {analyticsTraits?: Traits};

export type ShopParams = {
  [Screens.Shopping]: NoParams;
  [Screens.ShopCategory]: Source & {selectedTab?: number};
  [Screens.ProductCateByLevel]: Source & {cateId: Id; title?: string};
  [Screens.LandingPage]: Source & {pageId: Id; pageName?: string; referCouponId?: Id};
  [Screens.ProductFilter]: Listing & {
    selected?: ProductFilterRecord;
    onChangeFilter?: (filters: ProductFilterRecord) => void;
  };
  [Screens.FlashSale]: {isCallData: boolean; [parameter: string]: unknown};
  [Screens.BestSelling]: NoParams;
  [Screens.FeaturedCourses]: NoParams;
  [Screens.ViewedProducts]: NoParams;
  [Screens.ProductSearch]: NoParams;
  /** The slug names the first tab; without one the index does, where 0 is the tab of all products. */
  [Screens.TopTwentyProduct]: {tabSlug?: string; activeTabIndex?: number};
  /** `key` is the category's position among all top categories. */
  [Screens.ProductsByCategory]: {cate?: {id: number; title: string; key: string}};
  [Screens.SearchesCategories]: {categories: Category[]; active?: number};
};
