// What the buyer's choice among a product's variants amounts to.
import {listOf} from '@/api/records';
import type {ProductVariantMatrix} from '@/api/shop/records';

/** The id of the chosen value in each of the two groups; 0 while there is none. */
export type Choice = readonly [first: number, second: number];

const SIDES = ['firstProductPropertyValue', 'secondProductPropertyValue'] as const;

export const groupsOf = (matrix?: ProductVariantMatrix) => listOf(matrix?.variant).slice(0, 2);

const combinationsOf = (matrix?: ProductVariantMatrix) => listOf(matrix?.combination);

export const combinationOf = (matrix: ProductVariantMatrix | undefined, choice: Choice) =>
  combinationsOf(matrix).find(({firstSecond}) => firstSecond === choice.join('-'));

/** A value is out when it is never in stock, or is sold out together with the other group's choice. */
export function isOutOfStock(
  matrix: ProductVariantMatrix | undefined,
  choice: Choice,
  group: 0 | 1,
  valueId: number,
) {
  const other = group === 0 ? 1 : 0;
  const own = combinationsOf(matrix).filter(one => one[SIDES[group]] === valueId);
  return (
    !own.some(({status}) => status === 1) ||
    (choice[other] > 0 && own.some(one => one[SIDES[other]] === choice[other] && one.status === 0))
  );
}

/** What the buyer is told while her choice is incomplete. */
export function missingChoice(matrix: ProductVariantMatrix | undefined, choice: Choice) {
  const names = groupsOf(matrix).flatMap(({name}, index) => (choice[index] ? [] : [name ?? '']));
  if (names.length === 0) return undefined;
  return `Vui lòng chọn ${names.length === 2 ? `${names.join(' và ')} ` : names[0]}`;
}
