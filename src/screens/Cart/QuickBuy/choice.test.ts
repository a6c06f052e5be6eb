/*
 * Checks the rules for stock, missing choices and cart parameters on plain data, without
 * rendering. The matrix has three colours and two sizes, and status 1 marks a pair in stock.
 */
import {additionOf} from '@/components/products/addition';
import {type Choice, combinationOf, isOutOfStock, missingChoice} from './choice';

const pair = (id: number, first: number, second: number, status: number) => ({
  id,
  status,
  firstSecond: `${first}-${second}`,
  firstProductPropertyValue: first,
  secondProductPropertyValue: second,
});

/** It lacks the pair of 13 and 21. */
const matrix = {
  variant: [{name: 'Màu'}, {name: 'Cỡ'}],
  combination: [
    pair(501, 12, 21, 1),
    pair(502, 12, 22, 0),
    pair(504, 13, 22, 1),
    pair(505, 14, 21, 0),
  ],
};

// With 13 chosen, size 21 is out because no pair 13-21 is listed; with 12 chosen, 22 is out
// because its status is 0. Colour 14 is out in each row, as its single pair has status 0.
it.each<[Choice, number[], number[]]>([
  [[0, 0], [14], []],
  [[12, 0], [14], [22]],
  [[0, 22], [12, 14], []],
  [[13, 0], [14], [21]],
  [[0, 21], [13, 14], []],
])('with the choice %j the colours %j and the sizes %j are out', (choice, colours, sizes) => {
  expect([12, 13, 14].filter(id => isOutOfStock(matrix, choice, 0, id))).toEqual(colours);
  expect([21, 22].filter(id => isOutOfStock(matrix, choice, 1, id))).toEqual(sizes);
});

it.each<[Choice, string | undefined]>([
  [[0, 0], 'Vui lòng chọn Màu và Cỡ '],
  [[12, 0], 'Vui lòng chọn Cỡ'],
  [[0, 21], 'Vui lòng chọn Màu'],
  [[12, 21], undefined],
])('asks for what %j lacks', (choice, message) => {
  expect(missingChoice(matrix, choice)).toBe(message);
});

// The second id stays 0 with one group, so the key looked up is 12-0.
it('finds the combination of a product with one group', () => {
  expect(combinationOf({combination: [pair(7, 12, 0, 1)]}, [12, 0])?.id).toBe(7);
});

// toStrictEqual also rejects extra keys that hold undefined, so the left-out referral must be
// absent, not merely undefined.
it('adds the gift, and a referral only when it is whole', () => {
  const data = {id: 11};
  const promotionInfoGift = {id: 5, giftPackage: [{id: 9}]};
  const plain = {adId: null, sourceScreen: null, productId: 11, numberProductIncrement: 2};
  expect(additionOf({data, referPostId: 3}, 2)).toStrictEqual(plain);
  expect(
    additionOf({data, promotionInfoGift, referPostId: 3, referUserId: 4}, 2, 501),
  ).toStrictEqual({
    ...plain,
    productVariant: 501,
    promotionGiftId: 5,
    giftPackage: 9,
    referPostId: 3,
    referUserId: 4,
  });
  // Index 1 points past the single gift package, which gives 0.
  expect(additionOf({data, promotionInfoGift, selectedGiftIndex: 1}, 2).giftPackage).toBe(0);
});
