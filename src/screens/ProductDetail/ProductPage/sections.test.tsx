/*
 * Checks the sections of the product page mostly by the text they render, so a wrong price, count
 * or order shows up as a different string. Tables of cases feed small product records to the
 * components. The last test instead drives the like hook against a real query cache and a request
 * whose end it controls.
 */
import {act, screen, waitFor} from '@testing-library/react';
import type {ReactElement} from 'react';
import {productKeys} from '@/api/shop/productQueries';
import {likeProduct} from '@/api/shop/productRequests';
import type {ProductRecord} from '@/api/shop/records';
import {deferred} from '@/testing/builders';
import {renderScreen, renderScreenHook} from '@/testing/renderScreen';
import {ProductInfoDetail} from './description/ProductInfoDetail';
import {ProductInfo} from './ProductInfo';
import {ProductSelectVariant} from './ProductSelectVariant';
import {ProductDetailGifts} from './promotions/ProductDetailGifts';
import {FlashSale2, FlashSaleBar} from './promotions/saleStrips';
import {useLikeProduct} from './useLikeProduct';

// The request is replaced, so no test reaches a server and the like test can decide when it
// finishes.
jest.mock('@/api/shop/productRequests', () => ({likeProduct: jest.fn()}));

const nothing = () => {};
/** Without the glyphs of the icon font. */
const textOf = (element: ReactElement) =>
  renderScreen(element).container.textContent?.replace(/[\ue000-\uf8ff]/g, '');
/**
 * Passes the index to make, which lets the options below get distinct ids and names.
 */
const many = <Item,>(count: number, make: (index: number) => Item) =>
  Array.from({length: count}, (_, index) => make(index));

// With equal prices the struck one is set 10% higher: 100.000 becomes 110.000, and 10.000 of
// 110.000 is 9%. A best price of 90.000 against 150.000 gives 40%. A market price below the price
// is left out, and with promotion type 1 no prices appear here.
it.each([
  [{price: 100000, priceMarket: 100000}, '100.000đ110.000đ-9%'],
  [
    {price: 100000, priceMarket: 150000, promotions: {infoBestPrice: {bestPrice: 90000}}},
    '90.000đ150.000đ-40%',
  ],
  [{price: 100000, priceMarket: 80000}, '100.000đ'],
  [{price: 100000, promotions: {infoBestPrice: {promotionElement: {type: 1}}}}, ''],
])('prices %j as "%s"', (fields, prices) => {
  const info = (
    <ProductInfo
      product={{id: 1, ...fields}}
      onPressScrollToReview={nothing}
      logEngagementEvent={nothing}
    />
  );
  // Compares only what stands before the reviews, so the rest of the component may change freely.
  expect(textOf(info)?.split('10 đánh giá')[0]).toBe(prices);
});

// Both strips are rendered together, and each type must bring out one of them or neither.
it.each([
  [1, /^FLASH SALE220.000đ 200.000đCòn 0 sản phẩmKết thúc sau7[67]:/],
  [6, /^Tuần lễ 200.000đ 220.000đKết thúc sau03 ngày$/],
  [2, /^$/],
])('shows the strip of promotion type %d', (type, text) => {
  // 77 hours show as 77 or 76 on the first strip, depending on whether a second has passed, and as
  // 03 days on the other.
  const promotionElement = {type, name: 'Tuần lễ', endtAt: Date.now() / 1000 + 77 * 3600};
  const product = {
    id: 1,
    price: 200000,
    priceMarket: 200000,
    promotions: {infoBestPrice: {promotionElement}},
    flashSale: {productTotal: 5, productNumberBuy: 5},
  };
  expect(
    textOf(
      <>
        <FlashSaleBar product={product} />
        <FlashSale2 product={product} />
      </>,
    ),
  ).toMatch(text);
});

// Five were bought but no total is given, so a number of pieces left would be made up.
it('counts the pieces of a flash sale only when it is told how many there are', () => {
  const promotionElement = {type: 1, endtAt: Date.now() / 1000 + 3600};
  const promotions = {infoBestPrice: {promotionElement}};
  const strip = <FlashSaleBar product={{id: 1, promotions, flashSale: {productNumberBuy: 5}}} />;
  expect(textOf(strip)).not.toContain('Còn');
});

// Each item is worth 2 x 50.000, so five make 500.000 in both cases. Only the count and the tiles
// depend on how the items are spread over promotions.
it.each([
  [[5], '(5) Trị giá 500.000đ', 3],
  [[2, 3], '(2) Trị giá 500.000đ', 2],
])('announces gift packages of %j items', (sizes, header, previewed) => {
  const gift = () => ({name: 'Yếm', numberItem: 2, originPrice: 50000});
  const data = sizes.map(size => ({giftPackage: [{products: many(size, gift)}]}));
  expect(textOf(<ProductDetailGifts data={data} />)).toContain(header);
  expect(screen.getAllByText('2 x Yếm')).toHaveLength(previewed);
});

// Without pictures, five names are followed by the number of the rest, even for a single one. With
// pictures the names are not written, and six options all fit; a seventh turns the last tile into
// +2.
it.each([
  [7, '', 'n0n1n2n3n4+2'],
  [6, '', 'n0n1n2n3n4+1'],
  [7, 'https://shop.vn/a.png', '+2'],
  [6, 'https://shop.vn/a.png', ''],
])('previews %d options with the picture "%s"', (count, image, tiles) => {
  const variant = [
    {name: 'Màu', items: many(count, id => ({id, name: `n${id}`, image}))},
    {name: 'Cỡ'},
  ];
  expect(textOf(<ProductSelectVariant data={{variant}} onPressVariant={nothing} />)).toBe(
    `CHỌN LOẠI HÀNG (${count} Màu)${tiles}`,
  );
});

it.each([
  [{hook: ' ', image: 'no link'}, ''],
  [{hook: 'Mở đầu'}, 'Chi tiếtMở đầu'],
  [{hook: 'Mở đầu', desc: 'Thân bài', typeData: 2}, 'Chi tiếtMở đầuXem chi tiết'],
])('lays out the description %j', (content, text) => {
  expect(
    textOf(
      <ProductInfoDetail
        title="Chi tiết"
        content={content}
        onCollapse={nothing}
        logEngagementEvent={nothing}
      />,
    ),
  ).toBe(text);
});

// The first request hangs until the test resolves it. Meanwhile the cache must already follow both
// taps, while the second request waits its turn.
it('sends an unlike only after the like before it', async () => {
  const like = deferred<unknown>();
  jest.mocked(likeProduct).mockReturnValueOnce(like.promise).mockResolvedValue(null);
  const {result, rerender, queryClient} = renderScreenHook(useLikeProduct, {
    initialProps: {id: 1} as ProductRecord,
  });
  const cached = () => queryClient.getQueryData(productKeys.one(1)) as ProductRecord;
  queryClient.setQueryData(productKeys.one(1), {id: 1, isLike: 0});
  for (const isLike of [1, 0]) {
    await act(async () => void result.current.toggleLiked());
    expect(cached().isLike).toBe(isLike);
    // Hands the hook the updated product, as the page would; the next toggle starts from this
    // state.
    rerender(cached());
  }
  // Still one call after two taps: the unlike is held back until the like is done.
  expect(likeProduct).toHaveBeenCalledTimes(1);
  like.resolve(null);
  await waitFor(() => expect(likeProduct).toHaveBeenLastCalledWith(1, 0));
  expect(cached().isLike).toBe(0);
});
