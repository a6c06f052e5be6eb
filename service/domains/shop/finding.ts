// Sorting, filtering and searching the catalogue.
import {wordsOf} from '../../words';
import {liesIn} from './data/categories';
import {type Product, products} from './data/products';
import {priceOf} from './offers';

export type Filters = {
  categoryId?: number;
  star?: number;
  rangePrice?: {from?: number; to?: number};
  attributes?: {attribute?: string; attributeValue?: string[]}[];
};
export type Sorts = {position?: string; created_at?: string; product_price?: string};

/** What a buyer can filter by, beside category, stars and price. */
export const ATTRIBUTES = [
  {attribute: 'brand', label: 'Thương hiệu'},
  {attribute: 'origin', label: 'Xuất xứ'},
] as const;

/**
 * Sorted on a copy, because sort works in place and would reorder the shared catalogue.
 */
export const bestSellers = [...products].sort((one, other) => other.sold - one.sold);

/** The products of a category of any level, best sellers first. */
export const productsIn = (categoryId: number) =>
  bestSellers.filter(({category}) => liesIn(category, categoryId));

/**
 * A product must pass every condition. A filter that is left out lets all products through, and so
 * does a categoryId of 0. Both ends of the price range are included, and the price compared has
 * promotions in it.
 */
export function filterProducts(list: Product[], filters: Filters): Product[] {
  const {categoryId, star = 0, rangePrice, attributes = []} = filters;
  return list.filter(
    product =>
      (!categoryId || liesIn(product.category, categoryId)) &&
      product.stars >= star &&
      priceOf(product) >= (rangePrice?.from ?? 0) &&
      priceOf(product) <= (rangePrice?.to ?? Number.POSITIVE_INFINITY) &&
      attributes.every(({attribute, attributeValue}) => {
        // An attribute that ATTRIBUTES doesn't list, or one without values, matches no product, so
        // the whole result is empty.
        const known = ATTRIBUTES.find(one => one.attribute === attribute);
        return known && attributeValue?.includes(product[known.attribute]);
      }),
  );
}

/**
 * The price goes before the date when both are asked. Any price order but 'asc' means dearest
 * first, a date of either direction puts the lowest age first, and with neither the best sellers
 * lead.
 */
export function sortProducts(list: Product[], {created_at, product_price}: Sorts): Product[] {
  const rankOf = (product: Product) => {
    if (product_price) return product_price === 'asc' ? priceOf(product) : -priceOf(product);
    return created_at ? product.age : -product.sold;
  };
  return [...list].sort((one, other) => rankOf(one) - rankOf(other));
}

/**
 * Split into words once, when the module loads. The order of bestSellers carries through to the
 * search results.
 */
const index = bestSellers.map(product => ({
  product,
  words: wordsOf(`${product.name} ${product.category.name}`),
}));

/** The products that have every word of the text. Those whose name begins with it come first. */
export function searchProducts(text: string): Product[] {
  const asked = wordsOf(text);
  // Without this, every() on an empty list would be true and the whole catalogue would match.
  if (asked.length === 0) return [];
  const found = index.filter(({words}) =>
    asked.every(part => words.some(word => word.startsWith(part))),
  );
  const leads = ({words}: (typeof index)[number]) =>
    Number(words.join(' ').startsWith(asked.join(' ')));
  // The sort is stable, so within each group the best sellers stay first. It may work in place, as
  // filter has made a new array.
  return found.sort((one, other) => leads(other) - leads(one)).map(({product}) => product);
}
