// The cart, addresses and orders as the application reads them.

import {inDong} from '../../numbers';
import {giftOf, marketPriceOf, saleEndOf} from '../shop/offers';
import {imageOf, variantImageOf} from '../shop/records';
import {billOf, piecesOf, worthOf} from './bill';
import {findPlace, shippingTo} from './data/places';
import {type Address, type Buyer, chosenAddress, type Line, type Order} from './state';

/**
 * In milliseconds, the unit that Date counts in.
 */
const DAY = 24 * 3600 * 1000;

/**
 * Gives null when the product has no gift, and also when the line's chosen package isn't, or is no
 * longer, one of that gift's packages.
 */
function giftRecord({product, giftPackageId}: Line, origin: string) {
  const gift = giftOf(product);
  const chosen = gift?.packages.find(({id}) => id === giftPackageId);
  if (!gift || !chosen) return null;
  const item = chosen.items.map(one => ({
    id: one.id,
    name: one.name,
    image: imageOf(one, origin),
    numberItem: one.count,
    originPrice: one.worth,
  }));
  return {id: gift.id, name: gift.name, gifts: {productGift: {package: chosen.id, item}}};
}

/** The line's own product comes first. */
const itemRecords = (line: Line, origin: string) =>
  piecesOf(line).map(({id, product, variant, quantity, price}, index) => {
    const priceMarket = marketPriceOf(product, variant);
    // Index 0 is the line's own product, and it alone carries the gift and can be the key of a
    // bundle. The companions repeat the line's `adId` and `sourceScreen`. A bulk promotion is
    // named only outside bundles. Fields left undefined, such as `flashSale` without a running
    // sale, don't reach the JSON.
    return {
      id,
      productId: product.id,
      productName: product.name,
      cat_id: product.category.id,
      quantity,
      price,
      priceMarket,
      sku: variant && {name: variant.name, price, priceMarket},
      images: [{url: variantImageOf(product, origin, variant?.values)}],
      flashSale: product.sale === 'running' ? {endtAt: saleEndOf(product)} : undefined,
      promotionBulk: product.bulk && !line.bundle ? {name: product.bulk} : undefined,
      gifts: index === 0 ? giftRecord(line, origin) : null,
      adId: line.adId ?? null,
      sourceScreen: line.sourceScreen ?? null,
      isProductKey: line.bundle && index === 0,
    };
  });

/**
 * Counts from the moment of reading, so the date moves on while the cart waits. Hà Nội, province
 * 1, takes 2 days: a cart read on 30 May says 1/6, as Date carries over the end of the month.
 */
function expectedOn({provinceId}: Address) {
  const day = new Date(Date.now() + shippingTo(provinceId).days * DAY);
  // "thứ Hai" within a sentence, but "Chủ Nhật".
  const weekday = day.toLocaleDateString('vi-VN', {weekday: 'long'}).replace('Thứ', 'thứ');
  // `getMonth` counts from 0, hence the 1 added.
  return `Dự kiến giao ${weekday}, ${day.getDate()}/${day.getMonth() + 1}`;
}

/**
 * An address whose province and district don't fit together goes out without either field.
 */
const customerRecord = ({id, name, phone, address, provinceId, districtId}: Address) => ({
  fullname: name,
  phone,
  address,
  ...findPlace(provinceId, districtId),
  noteBookAddressId: id,
});

/** All of the cart, with the bill of the given lines. */
export function cartRecord(buyer: Buyer, billed: Line[], origin: string) {
  // The invoice, coupons and discounts cover just the billed lines, whereas `items` and `bundle`
  // below list the whole cart. The two need not add up to the same sum.
  const {subtotal, discount, fee, total, discounts, usedCoupons} = billOf(buyer, billed);
  const address = chosenAddress(buyer);
  return {
    id: buyer.cartId,
    items: buyer.lines.filter(({bundle}) => !bundle).flatMap(line => itemRecords(line, origin)),
    bundle: buyer.lines.flatMap(line =>
      line.bundle
        ? {id: line.bundle.id, name: line.bundle.name, products: itemRecords(line, origin)}
        : [],
    ),
    coupons: usedCoupons.map(({id, code, name, method, minOrder}) => ({
      id,
      code,
      name,
      description: minOrder ? `Cho đơn từ ${inDong(minOrder)}` : undefined,
      type: method === 'free_ship' ? 'free_ship' : 'discount',
    })),
    discounts,
    invoice: {subtotal, discount, fee, total, date: address ? expectedOn(address) : ''},
    customer: address ? customerRecord(address) : {},
    paymentMethod: buyer.paymentMethod,
  };
}

/**
 * The two bare ids are taken out and replaced by the `province` and `district` objects of
 * `findPlace`. `selected` goes out as 1 or 0, not as a boolean.
 */
export const addressRecord = ({provinceId, districtId, ...entry}: Address, buyer: Buyer) => ({
  ...entry,
  ...findPlace(provinceId, districtId),
  selected: Number(entry.id === buyer.addressId),
});

export function orderRecord({address, pieces, ...order}: Order, origin: string) {
  const place = findPlace(address.provinceId, address.districtId);
  // The total is worked out from the order's own pieces, fee and discount, so later changes in the
  // shop's prices don't touch it: goods worth 300,000 with a fee of 20,000 and a discount of
  // 30,000 make 290,000. The `vemaloId` is derived as well: order 10,001 reads VM250001. Routes
  // look orders up by the plain `id`.
  return {
    id: order.id,
    vemaloId: `VM${240_000 + order.id}`,
    createdAt: order.createdAt,
    status: order.status,
    payment: order.method === 1 ? 'Tiền mặt khi nhận hàng' : 'Chuyển khoản',
    address: [address.address, place?.district.name, place?.province.name].join(', '),
    productPrice: worthOf(pieces),
    fee: order.fee,
    totalPrice: worthOf(pieces) + order.fee - order.discount,
    user: {name: address.name, phone: address.phone},
    products: pieces.map(({product, variant, quantity, price}) => ({
      id: product.id,
      name: product.name,
      image: variantImageOf(product, origin, variant?.values),
      numberItem: quantity,
      price,
      total: price * quantity,
      variant: variant?.name,
    })),
  };
}
