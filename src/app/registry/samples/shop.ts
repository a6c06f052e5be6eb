// Sample props for the screens of the shop's home and catalogue.
import {Screens} from '@/navigation/Screens';
import type {SampleTable} from './table';

/**
 * Supplies shop and catalogue screens with a category, a page or a filter to open on, or with
 * nothing. `active: 1` equals none of the category ids 111, 211 and 411, so it is not one of those
 * ids. In `cate` the id is a number, 2, but `key` is text, '1', and the two differ.
 */
export const shopSamples = {
  [Screens.Shopping]: {},
  [Screens.ShopCategory]: {},
  [Screens.ProductCateByLevel]: {cateId: 1, title: 'Sữa và ăn dặm'},
  [Screens.LandingPage]: {pageId: 2, pageName: 'Sẵn sàng đi sinh'},
  [Screens.ProductFilter]: {type: 'category', data: {categoryId: 1}, selected: {star: 4}},
  [Screens.FlashSale]: {isCallData: true},
  [Screens.BestSelling]: {},
  [Screens.FeaturedCourses]: {},
  [Screens.ViewedProducts]: {},
  [Screens.ProductSearch]: {},
  [Screens.TopTwentyProduct]: {},
  [Screens.ProductsByCategory]: {cate: {id: 2, title: 'Bỉm và vệ sinh', key: '1'}},
  [Screens.SearchesCategories]: {
    active: 1,
    categories: [
      {id: 111, name: 'Sữa công thức', image: '{origin}/pictures/tile/glass-of-milk.webp'},
      {id: 211, name: 'Bỉm quần', image: '{origin}/pictures/tile/briefs.webp'},
      {id: 411, name: 'Gấu bông', image: '{origin}/pictures/tile/teddy-bear.webp'},
    ],
  },
} satisfies SampleTable;
