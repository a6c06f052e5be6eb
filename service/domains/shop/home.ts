// The sections of the shop's home, and the flash sales.
import {pictureUrl} from '../../records';
import type {Domain} from '../../service';
import {bannerRecord, bannerUrl} from './banners';
import {
  advertisedCategories,
  findLandingPage,
  landingPages,
  TARGET,
  topMenu,
} from './data/campaigns';
import {categories, categoryTree, findCategory} from './data/categories';
import {saleTimes} from './data/promotions';
import {bestSellers, productsIn} from './finding';
import {readsOf} from './reading';
import {imageOf, productRecord} from './records';

const HERO = '137';
/** The landing page of each small banner, by its location. The middle one is the flash sale's. */
const SMALL_BANNERS = new Map([
  ['134', findLandingPage(4)],
  ['135', undefined],
  ['136', findLandingPage(5)],
]);
const CATEGORY_BOX = 8;
/**
 * Appended to the real categories in shops/menu only. It is not part of categoryTree, so nothing
 * here looks it up by its id.
 */
const ALL_CATEGORIES = {id: -1, name: 'Tất cả danh mục', icon: 'shopping-bags'};
const SALES = {
  running: {id: 1, path: 'shops/flashSales', name: 'Giờ vàng cho mẹ'},
  coming: {id: 2, path: 'shops/flashSales/coming', name: 'Giờ vàng sắp tới'},
};

/**
 * Counted once at load. Only categories without children take part, so a parent doesn't compete
 * with its own children for the same sales. Each sum covers all products that productsIn finds for
 * the category.
 */
const mostSearched = categories
  .filter(({children, id}) => children.length === 0 && id > 100)
  .map(category => ({
    ...category,
    sold: productsIn(category.id).reduce((sum, {sold}) => sum + sold, 0),
  }))
  .sort((one, other) => other.sold - one.sold);

/**
 * Each route goes through readsOf, which turns the returned data into an answer and replies with a
 * refusal to undefined. That is why the handlers give empty lists where there is nothing to show.
 */
export const addHome: Domain = service => {
  const get = readsOf(service);

  get('v1/ecHome/getBanner', ({origin, query: {location = ''}}) => {
    if (location === HERO) {
      const banners = landingPages.slice(0, 3).map(page => {
        // The hero wants its picture nested under displayData, so image is taken out of the record
        // and the other fields are passed on as they are.
        const {image, ...banner} = bannerRecord(origin, 'strip', page);
        return {...banner, displayData: {image: {url: image}}};
      });
      return {banners, position: {displayData: {}}};
    }
    // Asked with has() and not by the value: location 135 is in the map with undefined, and get()
    // alone could not tell it from an unknown location.
    if (!SMALL_BANNERS.has(location)) return {banners: []};
    const page = SMALL_BANNERS.get(location);
    // An undefined page is the middle banner, which gets the wide picture. The other two get a
    // tile.
    return {banners: [{...bannerRecord(origin, page ? 'tile' : 'wideTile', page), position: 1}]};
  });

  get('v1/ecHome/getMenu', ({origin}) => ({
    items: topMenu.map(([name, icon, type, value]) => ({
      name,
      image: pictureUrl(origin, icon),
      endpoint: {type, value},
    })),
  }));

  // The list is already sorted by sales, so the first ten are the most sold. The counts don't
  // change while the process runs.
  get('v1/ecHome/category-most-search', ({origin}) =>
    mostSearched.slice(0, 10).map(category => ({
      id: category.id,
      name: category.name,
      image: imageOf(category, origin),
      productBuy: category.sold,
    })),
  );

  get('v1/ecHome/product-best-sale', ({page}) => ({products: page(bestSellers)}));

  get('shops/menu', ({origin}) =>
    [...categoryTree, ALL_CATEGORIES].map(({id, name, icon}) => ({
      id,
      name,
      image: pictureUrl(origin, icon),
    })),
  );

  // Both ids are shifted by a fixed amount, so category 31 gives box 831 and page 4 gives banner
  // 704. The true numbers stay in category.id and objValue, which are the ones to look things up
  // by. Products are the ten best sellers of the category.
  get('shops/ads/box-category', ({origin}) =>
    advertisedCategories.map(({id, pages}) => ({
      id: 800 + id,
      type: CATEGORY_BOX,
      name: findCategory(id)?.name,
      endPointUrl: '',
      banners: pages.map(pageId => ({
        id: 700 + pageId,
        image: bannerUrl(origin, 'strip', findLandingPage(pageId)),
        objType: TARGET.landingPage,
        objValue: pageId,
      })),
      category: {
        id,
        name: findCategory(id)?.name,
        products: productsIn(id)
          .slice(0, 10)
          .map(product => productRecord(product, origin)),
      },
    })),
  );

  // Makes one route for each kind of sale. The kind is both the key into SALES and saleTimes() and
  // the value of a product's sale field, so the three must use the same words. saleTimes() is
  // called inside the handler to get the times anew for each request.
  for (const kind of ['running', 'coming'] as const) {
    const {id, path, name} = SALES[kind];
    get(path, ({origin, page}) => ({
      id,
      name,
      banner: bannerUrl(origin, 'cover'),
      ...saleTimes()[kind],
      products: page(bestSellers.filter(({sale}) => sale === kind)),
    }));
  }

  get('shops/ads', ({origin}) => landingPages.map(page => bannerRecord(origin, 'strip', page)));
  get('shops/ads/textLink', () => landingPages.map(({id, title}) => ({id, name: title})));
  // Copied first, since sorting bestSellers itself would upset every list built on it. Products
  // with equal stars stay in order of sales.
  get('shops/review', ({page}) =>
    page([...bestSellers].sort((one, other) => other.stars - one.stars)),
  );
};
