// Products and coupons as the application reads them.
import {pictureUrl} from '../../records';
import {waterMarkUrl} from './banners';
import {type OptionValue, options} from './data/options';
import type {Product} from './data/products';
import {type Coupon, WEEK_SALE} from './data/promotions';
import {descriptionOf, sellingPointsOf} from './descriptions';
import {
  bundleOf,
  couponsOf,
  dealNumberOf,
  dealPriceOf,
  giftOf,
  priceOf,
  saleEndOf,
  saleStockOf,
  type Variant,
  variantsOf,
} from './offers';

/**
 * In milliseconds, to be added to Date.now(). The times in offers.ts are in seconds.
 */
const COUPON_LASTS = 14 * 24 * 3600 * 1000;
/**
 * Keyed by a product's sale field. There is no entry for 'coming', so productRecord has to rule
 * that out before it looks here.
 */
const PROMOTIONS = {
  running: {id: 1, type: 1, name: 'Flash sale'},
  week: {id: 2, type: 6, name: WEEK_SALE},
};

/** The small picture of a product, for cards and for the lines of a cart. */
export const imageOf = ({icon}: {icon: string}, origin: string) => pictureUrl(origin, icon, 'tile');

/**
 * Cuts at the first plus or underscore, so "dress_pink+bow" gives "dress". That drops the colour
 * as well as the added pictures, and leaves a bare name to which another colour can be attached.
 */
const mainIconOf = ({icon}: Product) => icon.split(/[+_]/)[0] ?? icon;

/** The small picture of a product in the colour that was chosen, if any. */
export function variantImageOf(product: Product, origin: string, chosen: OptionValue[] = []) {
  // Takes the first chosen value that has a paint, so values such as sizes are passed over. With
  // "blue", the icon "dress_pink+bow" becomes "dress_blue". Without a paint the product's full
  // icon is kept.
  const paint = chosen.find(value => value.paint)?.paint;
  return imageOf(paint ? {icon: `${mainIconOf(product)}_${paint}`} : product, origin);
}

/**
 * Leaves out the stock, which matrixRecord adds as status.
 */
const variantRecord = ({id, name, price, marketPrice}: Variant) => ({
  id,
  name,
  price,
  priceMarket: marketPrice,
});

/**
 * A product has at most one gift, but the answer is a list of none or one. bundleRecords does the
 * same for deals.
 */
function giftRecords(product: Product, origin: string) {
  const gift = giftOf(product);
  if (!gift) return [];
  const giftPackage = gift.packages.map(({id, items}) => ({
    id,
    products: items.map(item => ({
      id: item.id,
      name: item.name,
      image: imageOf(item, origin),
      numberItem: item.count,
      importPrice: 0,
      originPrice: item.worth,
    })),
  }));
  return [{id: gift.id, name: gift.name, giftPackage}];
}

function bundleRecords(product: Product, origin: string) {
  const bundle = bundleOf(product);
  if (!bundle) return [];
  const lines = bundle.others.map(other => {
    // The first combination stands for a product with options. Without options it is undefined:
    // the picture is then the product's own, and dealPriceOf takes 15% off. With options the price
    // is the variant's, without that cut.
    const [variant] = variantsOf(other);
    return {
      id: other.id,
      name: other.name,
      image: variantImageOf(other, origin, variant?.values),
      price: dealPriceOf(other, variant),
      originPrice: other.marketPrice,
      number: dealNumberOf(other),
      variants: variant && variantRecord(variant),
    };
  });
  return [{id: bundle.id, name: bundle.name, products: lines}];
}

/** A product in a list, a search result or a post. */
export function productRecord(product: Product, origin: string) {
  const {id, sale, courseId, bulk} = product;
  // Falsy for no sale and for one that is still to come, which makes promotionElement null below.
  const promotion = sale && sale !== 'coming' && PROMOTIONS[sale];
  // Only the week's sale lays a mark over the picture.
  const waterMark = sale === 'week' ? waterMarkUrl(origin) : undefined;
  // Coupons for the whole shop are passed over, since only one bound to a category counts. It
  // shows on products whose id divides by 5: 25 may have one, 26 doesn't.
  const ownCoupon = couponsOf(product).find(({categoryId}) => categoryId && id % 5 === 0);
  // A product without a best price reports 0, so readers must take 0 as none and not as free. The
  // vote total is a sum of stars: 10 votes at 4.7 make 47, and numberQa is then 2. The flashSale
  // field is undefined unless the sale is running.
  return {
    id,
    name: product.name,
    images: [{id: 1, url: imageOf(product, origin)}],
    price: product.price,
    priceMarket: product.marketPrice,
    promotions: {
      infoBestPrice: {
        bestPrice: product.bestPrice ?? 0,
        promotionElement: promotion ? {...promotion, endtAt: saleEndOf(product), waterMark} : null,
      },
      infoGift: giftRecords(product, origin),
      infoBundle: bundleRecords(product, origin),
      infoBulk: bulk ? [{name: bulk}] : [],
    },
    voucherName: ownCoupon && `Mã ${ownCoupon.code}`,
    flashSale: saleStockOf(product),
    category: product.category,
    categoryId: product.category.id,
    partner: {name: product.brand, shop: {name: `${product.brand} chính hãng`}},
    productVoteCount: product.votes,
    productVoteTotal: Math.round(product.votes * product.stars),
    numberStar: product.stars,
    numberQa: Math.floor(product.votes / 4),
    productBuy: product.sold,
    courseId,
    landingpage: product.hasOwnPage ? `${origin}/gioi-thieu/${id}` : undefined,
    url: `${origin}/san-pham/san-pham-${product.webId}.html`,
  };
}

/** A product on its own page. */
export function productDetailRecord(product: Product, origin: string, isLiked = false) {
  // The first combination is shown as chosen when the page opens. It is undefined for a product
  // without options, whose sku list is then empty.
  const [variant] = variantsOf(product);
  // Cuts at the plus only, so unlike mainIconOf it keeps the colour: "dress_pink+bow" gives
  // "dress_pink". The second and third photos add other pictures to it.
  const [shown = ''] = product.icon.split('+');
  const photos = [product.icon, `${shown}+sparkles`, `${shown}+wrapped-gift+two-hearts`];
  // The list record is spread first, so that the three square photos replace its single tile.
  // Putting the spread later would bring the tile back.
  return {
    ...productRecord(product, origin),
    images: photos.map((icons, index) => ({
      id: index + 1,
      url: pictureUrl(origin, icons, 'square'),
    })),
    video: product.clip && {
      videoId: `clips/${product.clip}.mp4`,
      thumb: pictureUrl(origin, `baby-light+${mainIconOf(product)}`, 'square'),
    },
    brand: {name: product.brand},
    numberReview: product.votes,
    sku: variantsOf(product).map(variantRecord),
    variant: variant && variantRecord(variant),
    usp: sellingPointsOf(product),
    content: descriptionOf(product, origin),
    buyNowButtonSubtext: product.courseId ? 'Học ngay sau khi thanh toán' : 'Giao trong 2-4 ngày',
    course: product.courseId ? {id: product.courseId} : undefined,
    isLike: Number(isLiked),
  };
}

/** The options of a product with their combinations. */
export const matrixRecord = (product: Product, origin: string) => ({
  name: product.name,
  image: imageOf(product, origin),
  price: priceOf(product),
  priceMarket: product.marketPrice,
  variant: product.options.map(option => ({
    name: options[option].name,
    items: options[option].values.map(value => ({
      id: value.id,
      name: value.name,
      image: 'paint' in value ? variantImageOf(product, origin, [value]) : '',
    })),
  })),
  combination: variantsOf(product).map(variant => {
    // A product with one option has no second value, and 0 fills its place: value 12 gives the key
    // "12-0". These ids are those of the items listed under variant above, which ties a pair of
    // choices to its combination.
    const [first = 0, second = 0] = variant.values.map(({id}) => id);
    return {
      ...variantRecord(variant),
      firstProductPropertyValue: first,
      secondProductPropertyValue: second,
      firstSecond: `${first}-${second}`,
      status: Number(variant.inStock),
    };
  }),
});

/**
 * Each method but free_ship is reported as a discount, while meta_data keeps the exact one. A
 * coupon without an end gets one 14 days from the moment of the call, so its endTime moves on with
 * each request.
 */
export const couponRecord = (coupon: Coupon, origin: string) => ({
  id: coupon.id,
  code: coupon.code,
  name: coupon.name,
  type: coupon.method === 'free_ship' ? 'free_ship' : 'discount',
  image: pictureUrl(origin, coupon.method === 'free_ship' ? 'delivery-truck' : 'label'),
  endTime: new Date(coupon.endsAt ?? Date.now() + COUPON_LASTS).toISOString(),
  available: 1,
  number_use_per_user: 1,
  meta_data: {
    discount: {method: coupon.method, value: coupon.value, max_value: coupon.maxValue},
    min_amount_order: coupon.minOrder,
  },
  redirect: coupon.landingPageId
    ? {type: 'landingPage', id: coupon.landingPageId, name: coupon.name}
    : undefined,
});
