// The screens of the shop's home and catalogue.
import {Screens} from '@/navigation/Screens';
import type {ScreenTable} from './table';

/**
 * The compiler checks that a loader fits LoadScreen, not that it belongs to its id. A component
 * put under the wrong id could compile and show the wrong screen, so compare the pairs with unlike
 * names by hand, such as Shopping and HomeEcommerce.
 */
export const shopScreens = {
  [Screens.Shopping]: () =>
    import('@/screens/Shop/Home/HomeEcommerce').then(({HomeEcommerce}) => HomeEcommerce),
  // ShopCategory opens Categories; ProductsByCategory below is another component.
  [Screens.ShopCategory]: () =>
    import('@/screens/Shop/Categories/Categories').then(({Categories}) => Categories),
  // The id has Cate where the file and the export have Category.
  [Screens.ProductCateByLevel]: () =>
    import('@/screens/Shop/Listing/ProductCategoryByLevel').then(
      ({ProductCategoryByLevel}) => ProductCategoryByLevel,
    ),
  [Screens.LandingPage]: () =>
    import('@/screens/Shop/Listing/LandingPage').then(({LandingPage}) => LandingPage),
  [Screens.ProductFilter]: () =>
    import('@/screens/Shop/Filters/Filters').then(({Filters}) => Filters),
  // FlashSale opens FlashSaleDetail; this table has no other entry for a flash sale.
  [Screens.FlashSale]: () =>
    import('@/screens/Shop/FlashSale/FlashSaleDetail').then(({FlashSaleDetail}) => FlashSaleDetail),
  [Screens.BestSelling]: () =>
    import('@/screens/Shop/BestSelling').then(({BestSelling}) => BestSelling),
  [Screens.FeaturedCourses]: () =>
    import('@/screens/Shop/FeaturedCourses').then(({FeaturedCourses}) => FeaturedCourses),
  [Screens.ViewedProducts]: () =>
    import('@/screens/Shop/ViewedProducts').then(({ViewedProducts}) => ViewedProducts),
  [Screens.ProductSearch]: () =>
    import('@/screens/Shop/ProductSearch').then(({ProductSearch}) => ProductSearch),
  // The id spells the number out, while the file and the export write it as 20.
  [Screens.TopTwentyProduct]: () =>
    import('@/screens/Shop/Top20Product').then(({Top20Product}) => Top20Product),
  [Screens.ProductsByCategory]: () =>
    import('@/screens/Shop/ProductsByCategory').then(({ProductsByCategory}) => ProductsByCategory),
  [Screens.SearchesCategories]: () =>
    import('@/screens/Shop/SearchesCategories').then(({SearchesCategories}) => SearchesCategories),
} satisfies ScreenTable;
