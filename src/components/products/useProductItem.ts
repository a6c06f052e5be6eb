// What the card of a product shows, worked out from the service's record.
import {getBestPrice, type PricedProduct} from '@/analytics/records';

type Named = {name?: string};

export type ProductRecord = PricedProduct & {
  /** Before any promotion. */
  priceMarket?: number;
  images?: string | readonly {url?: string}[] | null;
  voucherName?: string;
  /** How many were sold. */
  productBuy?: number;
  promotions?: {
    infoGift?: Named[];
    infoBulk?: Named[];
    infoBundle?: Named[];
    infoCoupon?: Named[];
  } | null;
};

const MARK_UP = 1.1;

export function useProductItem(product: ProductRecord) {
  const {price = 0, priceMarket, images} = product;
  const priceSale = getBestPrice(product) ?? 0;
  const priceStock = priceMarket && priceMarket !== price ? priceMarket : price * MARK_UP;
  const discount = ((priceStock - priceSale) * 100) / priceStock;
  return {
    priceSale,
    priceStock,
    discountPercent: Math.floor(discount) || 0,
    image: typeof images === 'string' ? images : (images?.[0]?.url ?? ''),
  };
}
