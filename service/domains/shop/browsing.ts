// Categories, landing pages, rankings and the search.
import {answer, notFound} from '../../envelope';
import {pageOf} from '../../paging';
import {pictureUrl} from '../../records';
import {type Domain, originOf} from '../../service';
import {bannerRecord, bannerUrl} from './banners';
import {findLandingPage, landingPages} from './data/campaigns';
import {type Category, COURSES, categoryTree, findCategory, liesIn} from './data/categories';
import type {Product} from './data/products';
import {
  ATTRIBUTES,
  bestSellers,
  type Filters,
  filterProducts,
  productsIn,
  type Sorts,
  searchProducts,
  sortProducts,
} from './finding';
import {priceOf} from './offers';
import {readsOf} from './reading';
import {productRecord} from './records';

/**
 * The body of both posts below. `type` decides which of the two ids is read; the other is ignored.
 */
type Listing = {
  type?: string;
  data?: {
    categoryId?: number;
    landingPageId?: number;
    filters?: Filters;
    sorts?: Sorts;
    offset?: string;
    limit?: string;
  };
};

/**
 * The grid, in đồng, on which the ends of the offered price range lie.
 */
const PRICE_STEP = 10000;
const ALL_PRODUCTS = 'tat_ca';
/**
 * Made from the id alone, as in `danh_muc_1`, so renaming a category keeps its slug. The tabs hand
 * it out and the top 20 products look it up again.
 */
const slugOf = ({id}: Category) => `danh_muc_${id}`;

const categoryRecord = ({id, name, icon, children}: Category, origin: string): object => ({
  id,
  name,
  image: pictureUrl(origin, icon),
  children: children.map(child => categoryRecord(child, origin)),
});

/** The products of a category or a landing page, and the categories that narrow them. */
function listed({type, data}: Listing = {}) {
  // An unknown id or type gives undefined, which both posts turn into `notFound`.
  if (type === 'category') {
    const category = findCategory(data?.categoryId);
    return category && {products: productsIn(category.id), children: category.children};
  }
  // A landing page can cut across departments, so it draws on `bestSellers`, keeps their order,
  // and is narrowed by the whole top level of the tree.
  const page = type === 'landingPage' ? findLandingPage(data?.landingPageId) : undefined;
  return page && {products: bestSellers.filter(page.has), children: categoryTree};
}

function filterOptions(products: Product[], children: Category[]) {
  const steps = products.map(product => priceOf(product) / PRICE_STEP);
  // Rounded outwards, so that the cheapest and the dearest product stay inside: prices of 129000
  // and 245000 give 120000 to 250000.
  const rangePrice = {
    from: Math.floor(Math.min(...steps)) * PRICE_STEP,
    to: Math.ceil(Math.max(...steps)) * PRICE_STEP,
  };
  // Each `query` is the piece of a filter that its choice stands for. A child category is offered
  // only if a product lies in it, and an attribute shows at most nine distinct values, in the
  // order the products bring them.
  return {
    children: {
      label: 'Theo danh mục',
      items: children
        .filter(({id}) => products.some(({category}) => liesIn(category, id)))
        .map(({id, name}) => ({label: name, query: {categoryId: id}})),
    },
    ratings: {
      label: 'Đánh giá',
      items: [5, 4, 3].map(star => ({
        label: star === 5 ? '5 sao' : `Từ ${star} sao`,
        query: {star},
      })),
    },
    price: {label: 'Khoảng giá', query: {rangePrice}},
    attributes: ATTRIBUTES.map(({attribute, label}) => ({
      label,
      query: {attribute},
      items: [...new Set(products.map(product => product[attribute]))]
        .slice(0, 9)
        .map(value => ({label: value, query: {attributeValue: value}})),
    })),
  };
}

export const addBrowsing: Domain = service => {
  const {api} = service;
  const get = readsOf(service);

  get('shops/categories', ({origin}) => categoryTree.map(one => categoryRecord(one, origin)));
  get('shops/category/:id', ({id, page}) => findCategory(id) && page(productsIn(Number(id))));
  get('shops/category/:id/detail', ({id, origin}) => {
    const category = findCategory(id);
    return category && categoryRecord(category, origin);
  });
  // A landing page is advertised here as soon as one product of the category belongs to it.
  get('shops/category/:id/ads', ({id, origin}) =>
    landingPages
      .filter(({has}) => productsIn(Number(id)).some(has))
      .map(page => bannerRecord(origin, 'strip', page)),
  );

  get('shops/landingPages/:id/images', ({id, origin}) => {
    const page = findLandingPage(id);
    return (
      page && [bannerUrl(origin, 'cover', page), pictureUrl(origin, page.icons.join('+'), 'cover')]
    );
  });

  api.post<{Body?: Listing}>('/api/shops/searches', async request => {
    const all = listed(request.body)?.products;
    if (!all) return notFound;
    // `place` keeps whatever is neither a filter nor a sort, with `offset` and `limit` among it.
    const {filters = {}, sorts = {}, ...place} = request.body?.data ?? {};
    // Paging has to come last: cutting first would filter and sort a single page instead of the
    // whole listing.
    const found = sortProducts(filterProducts(all, filters), sorts);
    return answer(pageOf(found, place).map(one => productRecord(one, originOf(request))));
  });

  api.post<{Body?: Listing}>('/api/shops/filters', async ({body}) => {
    // Filters in the body are not applied here, so the choices describe the whole listing and do
    // not shrink as a buyer narrows it.
    const listing = listed(body);
    return listing ? answer(filterOptions(listing.products, listing.children)) : notFound;
  });

  get('shops/top20/tab', () => categoryTree.map(one => ({name: one.name, slug: slugOf(one)})));
  get('shops/top20/products/:id', ({id: slug, page}) => {
    if (slug === ALL_PRODUCTS) return page(bestSellers);
    // Only the top level is searched, so `danh_muc_11` finds nothing although category 11 exists.
    const category = categoryTree.find(one => slugOf(one) === slug);
    return category && page(productsIn(category.id));
  });

  get('shops/list-course', ({page}) => page(productsIn(COURSES.id)));

  get('search/products', ({query: {search = '', sort}, page}) => {
    const found = searchProducts(search);
    return page(sort ? sortProducts(found, {product_price: sort}) : found);
  });
};
