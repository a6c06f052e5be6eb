/*
 * Covers the shop's cards from the figures up to the tap. The first tests call the helpers for
 * prices, counts and time left directly. The later ones render the cards and check the visible
 * texts, the rating's label, the reported event and the page that opens. Navigation is mocked for
 * the whole file, so a tap only records which function was called and with what.
 */
import {fireEvent, screen} from '@testing-library/react';
import type {ProductRecord} from '@/api/shop/records';
import {pushToProductDetail, showWebview} from '@/navigation';
import {builderOf} from '@/testing/builders';
import {renderScreen} from '@/testing/renderScreen';
import {saleOf} from './listItems/saleOf';
import {VerticalProductItem as SellerCard} from './listItems/VerticalProductItem';
import {numberToNotation} from './numberToNotation';
import {timeLeftUntil} from './ProductImage';
import {useProductItem} from './useProductItem';
import {VerticalProductItem} from './VerticalProductItem';

jest.mock('@/navigation', () => ({pushToProductDetail: jest.fn(), showWebview: jest.fn()}));
// Drops the recorded calls between tests. Without it the counts and exact call lists below would
// include earlier taps.
afterEach(() => jest.clearAllMocks());

const aProduct = builderOf<ProductRecord>({
  id: 5,
  name: 'Bỉm dán',
  price: 200000,
  category: {id: 3},
});
const best = (bestPrice: number) => ({promotions: {infoBestPrice: {bestPrice}}});
/**
 * The index counts from 0, while the event and the opened page are expected to carry position 2.
 */
const place = {
  listName: '',
  index: 1,
  analyticsTraits: {box_name: 'Hôm nay có gì', tab_name: null},
};
/**
 * Worth 100,000 + 2 × 50,000 = 200,000. The card tests use it twice, which makes the 400.000đ they
 * look for.
 */
const gift = {
  giftPackage: [
    {
      products: [
        {originPrice: 100000, numberItem: 1},
        {originPrice: 50000, numberItem: 2},
      ],
    },
  ],
};

// Each row gives the sale price, the struck price and the percent, then the percent of `saleOf`.
// Percents are cut, not rounded: 250,000 against 400,000 is 37.5% off and gives 37. Without a list
// price above 0 discount, the card strikes 220,000 for a price of 200,000, which is 9%, while
// `saleOf` reports 0.
it.each([
  ['a best price', {price: 300000, priceMarket: 400000, ...best(250000)}, [250000, 400000, 37], 37],
  ['no list price', {}, [200000, 220000, 9], 0],
  ['a best price of 0', {priceMarket: 200000, ...best(0)}, [200000, 220000, 9], 0],
  ['a list price below the price', {priceMarket: 150000}, [200000, 150000, 0], 0],
  ['no price', {price: null}, [0, 0, 0], 0],
])('works out the figures of %s', (_, fields, figures, discountOfListItem) => {
  // Calling this outside a component works only as long as `useProductItem` uses no React hook
  // inside.
  const {priceSale, priceStock, discountPercent} = useProductItem(aProduct(fields));
  expect([priceSale, priceStock, discountPercent]).toEqual(figures);
  expect(saleOf(aProduct(fields)).pricePercentDiscount).toBe(discountOfListItem);
});

it('shortens counts, with halves going up', () => {
  // The edges of the notation: 1049 loses its remainder, 1,450,000 goes up to 1Tr5, 999,950 stays
  // in thousands as 1000k, and a negative count loses its sign.
  const counts = [999, 1049, 1500, 999950, 1450000, 2345678901, -1500];
  expect(counts.map(numberToNotation).join(' ')).toBe('999 1k 1k5 1000k 1Tr5 2T3 1k5');
});

// The second argument is the current time, set to 0 here, so the first is the time left. Half a
// minute still gives 0 minutes, whereas an end that has been reached gives undefined.
it.each([
  [30, {count: 0, unit: 'phút'}],
  [2 * 3600, {count: 2, unit: 'giờ'}],
  [29 * 3600, {count: 1, unit: 'ngày'}],
  [0, undefined],
])('names %i seconds left in their largest unit', (seconds, left) => {
  expect(timeLeftUntil(seconds, 0)).toEqual(left);
});

describe('the vertical card', () => {
  const promotions = {infoGift: [gift, gift], infoBundle: [{name: 'Deal sốc'}]};

  // Each row lists the texts that must show and those that must not. In the second one 7 of 5
  // pieces are bought, so the stock must stop at 0 instead of showing -2.
  it.each([
    ['adds up all gifts', {promotions}, true, ['400.000đ', 'Deal sốc'], []],
    [
      'shows stock in place of gifts',
      {promotions, flashSale: {productTotal: 5, productNumberBuy: 7}},
      true,
      ['Còn 0'],
      ['400.000đ'],
    ],
    ['keeps its tags without promotions', {promotions}, false, ['Deal sốc'], ['400.000đ']],
  ])('%s', (_, fields, withPromotions, shown, hidden) => {
    renderScreen(
      <VerticalProductItem {...place} product={aProduct(fields)} withPromotions={withPromotions} />,
    );
    // Keeps the texts that were found, so one comparison fails both for a missing text and for one
    // that should be hidden.
    expect([...shown, ...hidden].filter(text => screen.queryByText(text))).toEqual(shown);
  });

  // 17 / 4 is 4.25 and shows as 4.3. Votes without a total fall back to 4.5.
  it.each([
    [{productVoteCount: 4, productVoteTotal: 17}, '4.3 sao'],
    [{productVoteCount: 3}, '4.5 sao'],
  ])('rates %j', (votes, name) => {
    renderScreen(<VerticalProductItem {...place} product={aProduct(votes)} />);
    expect(screen.getByRole('img').getAttribute('aria-label')).toBe(name);
  });

  it('reports a burst of taps once, and opens the product', () => {
    const product = jest.fn();
    renderScreen(<VerticalProductItem {...place} product={aProduct(best(150000))} />, {
      analytics: {product},
    });
    fireEvent.click(screen.getByRole('link'));
    fireEvent.click(screen.getByRole('link'));
    // The price is the best price of 150,000, not the product's own 200,000, and the ids are
    // expected as strings.
    const item = {item_id: '5', item_name: 'Bỉm dán', item_category: '3', price: 150000, index: 2};
    expect(product.mock.calls).toEqual([
      [
        'select_item',
        {
          ...place.analyticsTraits,
          item_list_name: '>>Hôm nay có gì',
          content_type: 'product',
          items: [item],
        },
      ],
    ]);
    expect(jest.mocked(pushToProductDetail).mock.calls).toEqual([
      [5, {analyticsTraits: {...place.analyticsTraits, position: 2}}],
    ]);
  });
});

// The second address contains a host name but has a scheme that isn't a web page's, so the
// product's own page must open instead.
it.each([
  ['https://example.com/bim', showWebview, pushToProductDetail],
  ['javascript:alert(1)//example.com', pushToProductDetail, showWebview],
])('opens a landing page only when it is a web page: %s', (landingpage, opened, unopened) => {
  renderScreen(<SellerCard {...place} data={aProduct({landingpage})} />);
  fireEvent.click(screen.getByRole('link'));
  expect(opened).toHaveBeenCalledTimes(1);
  expect(unopened).not.toHaveBeenCalled();
});
