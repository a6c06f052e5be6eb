// What the journeys over the product page have in common.
import type {ProductRecord} from '../../src/api/shop/records';
import {type App, Screens} from '../fixtures';

/** It has gift 5 with package 12, and a deal with products 103 and 104. It has no variants. */
export const BOTTLE = 101;
/** It has 135 reviews, many with photos. */
export const WIPES = 103;
/** It has a video. */
export const OATS = 105;
/** It has a promotion with a watermark. */
export const GOAT_MILK = 1023;
/** It has two groups of variants. */
export const DRESS = 107;

export const READ = /^GET \S*products\/v2\/\d+\?/;
export const ADD = 'POST /addProductVariantToCart';
export const REVIEW = /^POST \S*\/reviews(\?|$)/;

export const buyNow = (app: App) => app.button(/^MUA NGAY .+/);

export async function openProduct(app: App, productId: number, changes?: Partial<ProductRecord>) {
  if (changes) await app.calls.change<ProductRecord>(READ, product => ({...product, ...changes}));
  await app.openScreen(Screens.ProductDetail, {productId});
}
