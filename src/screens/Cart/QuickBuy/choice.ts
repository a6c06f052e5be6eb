// What the buyer's choice among a product's variants amounts to.
import {listOf} from '@/api/records';
import type {ProductVariantMatrix, VariantCombination} from '@/api/shop/records';

/** The id of the chosen value in each of the two groups; 0 while there is none. */
export type Choice = readonly [first: number, second: number];

const SIDES = ['firstProductPropertyValue', 'secondProductPropertyValue'] as const;

export const groupsOf = (matrix?: ProductVariantMatrix) => listOf(matrix?.variant).slice(0, 2);

const combinationsOf = (matrix?: ProductVariantMatrix) => listOf(matrix?.combination);

export const combinationOf = (matrix: ProductVariantMatrix | undefined, choice: Choice) =>
  combinationsOf(matrix).find(({firstSecond}) => firstSecond === choice.join('-'));

/** A pair that the service doesn't list is sold out too. */
export const isInStock = (combination?: VariantCombination) => combination?.status === 1;

/** A value is out when no combination with it and the other group's choice is in stock. */
export function isOutOfStock(
  matrix: ProductVariantMatrix | undefined,
  choice: Choice,
  group: 0 | 1,
  valueId: number,
) {
  const other = group === 0 ? 1 : 0;
  return !combinationsOf(matrix).some(
    one =>
      isInStock(one) &&
      one[SIDES[group]] === valueId &&
      (!choice[other] || one[SIDES[other]] === choice[other]),
  );
}

/** What the buyer is told while her choice is incomplete. */
export function missingChoice(matrix: ProductVariantMatrix | undefined, choice: Choice) {
  const names = groupsOf(matrix).flatMap(({name}, index) => (choice[index] ? [] : [name ?? '']));
  if (names.length === 0) return undefined;
  return `Vui lòng chọn ${names.length === 2 ? `${names.join(' và ')} ` : names[0]}`;
}
