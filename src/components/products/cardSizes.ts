// Cards come in three sizes: 108 and 128 in rows, and 180, which grows with the window, in grids.
import {Typography} from '@/theme';
import {scale} from '@/utils/scaling';

export const SMALL_CARD = 108;
export const MEDIUM_CARD = 128;
export const LARGE_CARD = 180;

/** `proofSize` is the size of the stars and of the number sold. */
export function getVirtualizedProductStyle(size: number) {
  if (size === SMALL_CARD) return {width: size, padding: 4, proofSize: 8};
  if (size === LARGE_CARD) return {width: scale(size), padding: 8, proofSize: 12};
  return {width: size, padding: 5, proofSize: 10};
}

const SMALL = {
  padding: 5,
  promotion: {height: 10, bottom: 6, left: 4, right: 32},
  promotionName: {...Typography['8b'], lineHeight: 10},
  lineNumber: 1,
  timer: {right: 2, bottom: 3},
  textCount: {...Typography['8r'], lineHeight: 8, width: 26},
  counter: {...Typography['10b'], lineHeight: 10, width: 26},
};
const MEDIUM = {
  padding: 5,
  promotion: {height: 20, bottom: 4, left: 4, right: 38},
  promotionName: {...Typography['8b'], lineHeight: 10},
  lineNumber: 2,
  timer: {right: 2, bottom: 4},
  textCount: {...Typography['8r'], lineHeight: 8, width: 30},
  counter: {...Typography['10b'], lineHeight: 12, width: 30},
};
const LARGE = {
  padding: 8,
  promotion: {height: 24, bottom: 6, left: 6, right: 54},
  promotionName: {...Typography['10b'], lineHeight: 12},
  lineNumber: 2,
  timer: {right: 2, bottom: 6},
  textCount: {...Typography['8r'], lineHeight: 10, width: 38},
  counter: {...Typography['12b'], lineHeight: 14, width: 38},
};

/** The picture of a card, and the places of a promotion's name and time left on it. */
export function getProductImageStyle(size: number) {
  const {width} = getVirtualizedProductStyle(size);
  const layout = {[SMALL_CARD]: SMALL, [LARGE_CARD]: LARGE}[size] ?? MEDIUM;
  return {width, height: width, ...layout};
}
