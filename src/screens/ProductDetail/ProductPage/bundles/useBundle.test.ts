/*
 * Checks `useBundle` against the service's own cart code and against product data that changes
 * under it. The first test compares the hook's totals with what the cart charges for the same
 * deal, before and after variants and quantity change. The second renders the hook again with new
 * prices and expects the buyer's choices to survive. The request for a quote is mocked throughout,
 * so the totals checked here are those the hook adds up itself.
 */
import {act, waitFor} from '@testing-library/react';
import {listOf} from '@/api/records';
import {productKeys} from '@/api/shop/productQueries';
import {calculateBundlePrice} from '@/api/shop/productRequests';
import type {BundleLine, ProductRecord} from '@/api/shop/records';
import {renderScreenHook} from '@/testing/renderScreen';
import {piecesOf, worthOf} from '../../../../../service/domains/cart/bill';
import {type Product, products} from '../../../../../service/domains/shop/data/products';
import {bundleOf, variantsOf} from '../../../../../service/domains/shop/offers';
import {productDetailRecord} from '../../../../../service/domains/shop/records';
import {mainLineOf} from './lines';
import {useBundle} from './useBundle';

// Replaces the whole module, so any other export of it is undefined in these tests.
jest.mock('@/api/shop/productRequests', () => ({calculateBundlePrice: jest.fn()}));

/**
 * Opens the first deal of the product. `rerender` takes a new product record and keeps the hook's
 * state.
 */
const openDeal = (initialProps: ProductRecord) =>
  renderScreenHook(
    (product: ProductRecord) =>
      useBundle(mainLineOf(product), listOf(product.promotions?.infoBundle)[0] ?? {}),
    {initialProps},
  );

/** What the cart charges for a deal with the first or the last variant of each product. */
function chargedFor([product, ...others]: [Product, ...Product[]], quantity: number, at: 0 | -1) {
  // `at` is 0 for the first variant and -1 for the last. A product without variants gives
  // undefined.
  const pieceOf = (one: Product) => ({id: 0, product: one, variant: variantsOf(one).at(at)});
  const bundle = {id: 0, name: '', companions: others.map(pieceOf)};
  return worthOf(piecesOf({...pieceOf(product), quantity, bundle}));
}

// Each entry is the main product followed by its companions, the same order as `[main, ...lines]`,
// so one index serves both.
it('totals each deal of the shop as the cart does, in any variant and quantity', () => {
  const deals = products.flatMap(product => {
    const others = bundleOf(product)?.others;
    return others ? [[product, ...others] as [Product, ...Product[]]] : [];
  });
  // Keeps the loop from passing unnoticed on an empty or nearly empty list.
  expect(deals.length).toBeGreaterThan(50);
  for (const deal of deals) {
    const {result, unmount} = openDeal(productDetailRecord(deal[0], '') as ProductRecord);
    const totals = [result.current.totals.totalPrice];
    for (const [index, line] of [result.current.main, ...result.current.lines].entries()) {
      // The loop walks the lines as they were at the start, but `result.current.change` is read
      // afresh each time. An older `change` would build on an older list and lose the choices made
      // since.
      const variant = variantsOf(deal[index] as Product).at(-1);
      // The hook reads a variant's market price from `priceMarket`, while the service's data calls
      // it `marketPrice`.
      const variants = variant && {...variant, priceMarket: variant.marketPrice};
      if (variants) act(() => result.current.change({...line, variants, number: 3}));
    }
    const {main, totals: after} = result.current;
    totals.push(after.totalPrice);
    // Takes the quantity from the hook: without variants the main product is never changed, and
    // the deal stays at 1 instead of 3.
    expect(totals).toEqual([chargedFor(deal, 1, 0), chargedFor(deal, main.number ?? 0, -1)]);
    unmount();
  }
});

it('takes new prices and keeps the ticks and the variants', async () => {
  // The toggle below asks for a quote. As it fails, the totals fall back to the sum of the lines.
  jest.mocked(calculateBundlePrice).mockRejectedValue(undefined);
  const small = {id: 21, name: 'S', price: 50};
  const large = {id: 22, name: 'L', price: 70};
  const dealAt = (price: number): ProductRecord => {
    const line = (id: number): BundleLine => ({id, price, variants: {...small, price}});
    return {id: 1, price, promotions: {infoBundle: [{id: 9, products: [line(2), line(3)]}]}};
  };
  const {result, rerender, queryClient} = openDeal(dealAt(50));
  const pricesOf = () => [result.current.main, ...result.current.selected].map(one => one.price);
  act(() => result.current.change({...(result.current.lines[0] as BundleLine), variants: large}));
  // All companions start ticked, so this unticks product 3 and leaves the main product at 50 and
  // product 2 in variant L at 70.
  act(() => result.current.toggle({id: 3}));
  expect(pricesOf()).toEqual([50, 70]);

  rerender(dealAt(60));
  const matrix = {combination: [{...large, price: 80}]};
  // The new price of the chosen variant comes from the matrix cached for product 2, not from the
  // deal, whose lines know only variant S. The total is then 60 + 80 = 140.
  act(() => queryClient.setQueryData(productKeys.offers('infoVariants', 2), matrix));
  await waitFor(() => expect(pricesOf()).toEqual([60, 80]));
  expect(result.current.selected[0]?.variants?.name).toBe('L');
  expect(result.current.totals.totalPrice).toBe(140);
});
