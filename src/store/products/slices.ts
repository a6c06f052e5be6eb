// The products looked at on this device, whoever was signed in.
import type {UnknownAction} from '@reduxjs/toolkit';
import {listOf} from '@/api/records';
import {imagesOf, type ProductRecord} from '@/api/shop/records';
import {isNullOrEmpty} from '@/utils/validators';

/** The newest comes first. */
type History = {data: ProductRecord[]};

const UPDATE = 'UPDATE_PRODUCT_BROWSING_HISTORY';
const EMPTY: History = {data: []};

/** A full history takes no new product, and drops no old one for it. */
const MOST_PRODUCTS = 20;

/** As much of a product as its card shows and hands on. Its description alone can be very long. */
const cardOf = (product: ProductRecord): ProductRecord => ({
  id: product.id,
  name: product.name,
  images: imagesOf(product)[0],
  price: product.price,
  priceMarket: product.priceMarket,
  promotions: product.promotions,
  productVoteCount: product.productVoteCount,
  productVoteTotal: product.productVoteTotal,
  productBuy: product.productBuy,
  numberQa: product.numberQa,
  category: product.category,
  categoryId: product.categoryId,
  course: product.course,
  courseId: product.courseId,
});

export const updateProductBrowsingHistory = (product?: ProductRecord) => ({type: UPDATE, product});

export function productBrowsingHistory(state = EMPTY, action: UnknownAction): History {
  const product = action.product as ProductRecord;
  if (action.type !== UPDATE || isNullOrEmpty(product)) return state;
  const others = listOf(state.data).filter(({id}) => id !== product.id);
  return others.length < MOST_PRODUCTS ? {data: [product, ...others].map(cardOf)} : state;
}

export const selectViewedProducts = (state: {productBrowsingHistory: History}) =>
  state.productBrowsingHistory.data ?? EMPTY.data;
