/*
 * Calls the browsing history's reducer directly, without a store, and compares the ids or cards
 * that come out, newest first.
 */
import type {ProductRecord} from '@/api/shop/records';
import {productBrowsingHistory, updateProductBrowsingHistory} from './slices';

/**
 * Ids 1 to 20, as many as the history holds.
 */
const twenty = Array.from({length: 20}, (_, index) => index + 1);

// The limit is compared with the products other than the one viewed: 21 leaves 20 others and is
// refused, while 20 leaves 19 and moves to the front.
it.each([
  ['a new product goes first', [3, 5], {id: 7}, [7, 3, 5]],
  ['a known one moves to the front', [3, 7, 5], {id: 7}, [7, 3, 5]],
  ['a full history takes no new one', twenty, {id: 21}, twenty],
  ['a full history still moves a known one', twenty, {id: 20}, [20, ...twenty.slice(0, 19)]],
  ['no product adds nothing', [3], undefined, [3]],
])('%s', (_, before, product, after) => {
  const state = {data: before.map(id => ({id}))};
  const {data} = productBrowsingHistory(state, updateProductBrowsingHistory(product));
  expect(data.map(({id}) => id)).toEqual(after);
});

it('keeps no descriptions, neither of a new product nor of those that an older version kept', () => {
  const product = (id: number): ProductRecord => ({
    id,
    name: 'Bỉm',
    images: [{url: 'a.png'}, {url: 'b.png'}],
    content: {desc: '<p>Mềm</p>'},
  });
  const state = {data: [product(3)]};
  const {data} = productBrowsingHistory(state, updateProductBrowsingHistory(product(7)));
  // Passing through JSON drops undefined fields, so what is compared is what would be written out.
  expect(JSON.parse(JSON.stringify(data))).toEqual([
    {id: 7, name: 'Bỉm', images: 'a.png'},
    {id: 3, name: 'Bỉm', images: 'a.png'},
  ]);
});
