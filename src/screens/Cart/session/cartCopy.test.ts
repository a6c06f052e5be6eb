/*
 * Checks a copy of the cart against a mocked request: reads that overlap, answers without a cart,
 * and when the bill counts as unknown.
 */
import {request} from '@/api/request';
import {initializeStore} from '@/store';
import {anAnswer} from '@/testing/builders';
import {sleep} from '@/utils/timing';
import {createCartCopy} from './cartCopy';

jest.mock('@/api/request');

const items = [
  {id: 101, quantity: 3},
  {id: 102, quantity: 1},
];

function someCopies(count: number) {
  jest.mocked(request).mockImplementation(async () => {
    await sleep(5);
    return anAnswer({id: 7, items});
  });
  const {dispatch} = initializeStore();
  const selection = {selectedProductIds: [102], selectedBundleIds: []};
  return Array.from({length: count}, () => createCartCopy(dispatch, {selection}));
}

it('reads the cart for several screens at once', async () => {
  const copies = someCopies(3);
  // The reads start about 1 ms apart and an answer takes 5, so the later ones pass over the
  // earlier, which must wait and read again.
  const reads = copies.map((copy, index) => sleep(index).then(copy.read));
  await Promise.all(reads);
  expect(copies.map(copy => copy.get().cart?.id)).toEqual([7, 7, 7]);
});

it.each([null, []])(
  'takes %p for an empty cart, also once the last product is removed',
  async data => {
    const [copy] = someCopies(1);
    // Fills the copy first, so the next answer has to replace cart 7 and not just an empty view.
    await copy?.read();
    jest.mocked(request).mockResolvedValue(anAnswer(data));
    await copy?.read();
    expect(copy?.get()).toMatchObject({isLoading: false, cart: {items: [], bundle: []}});
  },
);

it('has no bill while a selected line shows a quantity that the service does not hold', async () => {
  const [copy] = someCopies(1);
  await copy?.read();
  const isUnknownWith = (counts: Record<number, number>) => {
    copy?.set({counts});
    return copy?.get().isBillUnknown;
  };
  expect(isUnknownWith({101: 4})).toBe(false);
  expect(isUnknownWith({102: 3})).toBe(true);
  expect(isUnknownWith({102: 1})).toBe(false);
});
