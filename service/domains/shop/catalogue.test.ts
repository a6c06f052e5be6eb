/*
 * Checks the real catalogue, which is built when its modules are imported, together with the
 * functions that search and price it. Some tests sweep all products for rules that new data could
 * break, others expect exact ids from the hand-written products. Nothing is mocked: the picture
 * tests look for icon files on disk and draw actual images.
 */
import {existsSync} from 'node:fs';
import {join} from 'node:path';
import sharp from 'sharp';
import {drawPicture} from '../../pictures';
import {categories} from './data/categories';
import {products} from './data/products';
import {filterProducts, productsIn, searchProducts, sortProducts} from './finding';
import {bundleOf, priceOf, variantsOf} from './offers';

it('holds over a thousand products, each with its own id and a picture that can be drawn', () => {
  expect(new Set(products.map(({id}) => id)).size).toBe(products.length);
  expect(products.length).toBeGreaterThan(1000);
  // A composed icon such as `t-shirt_45+star` becomes `t-shirt` and `star`, since the hue is no
  // part of a file name.
  const icons = [...products, ...categories].flatMap(({icon}) =>
    icon.replace(/_\d+/, '').split('+'),
  );
  const fileOf = (icon: string) => join(__dirname, '../../data/media/icons', `${icon}.webp`);
  expect([...new Set(icons)].filter(icon => !existsSync(fileOf(icon)))).toEqual([]);
});

it.each(['dress', 't-shirt', 'baby-bottle'])('shows %s in the colour of a variant', async icon => {
  /** The channels in the middle of the picture, the strongest first. */
  async function channelsOf(paint: string) {
    const middle = {left: 190, top: 200, width: 20, height: 20};
    const picture = sharp(await drawPicture(`${icon}_${paint}`, 'tile'));
    // Shrinking the square to one pixel averages it, so a single odd dot cannot decide the order.
    const pixel = await picture.extract(middle).resize(1, 1).raw().toBuffer();
    const strength = (channel: string) => pixel['rgb'.indexOf(channel)] ?? 0;
    return [...'rgb'].sort((one, other) => strength(other) - strength(one)).join('');
  }
  const seen = await Promise.all(['pink', 'blue', 'yellow'].map(channelsOf));
  expect(seen).toEqual(['rbg', 'bgr', 'rgb']);
});

it('leaves no category empty, and offers nothing above its list price', () => {
  expect(categories.filter(({id}) => productsIn(id).length === 0)).toEqual([]);
  const offers = products.flatMap(one => [{...one, price: priceOf(one)}, ...variantsOf(one)]);
  expect(offers.filter(({price, marketPrice}) => price > marketPrice)).toEqual([]);
  expect(products.filter(one => bundleOf(one)?.others.includes(one))).toEqual([]);
});

it('filters by all criteria at once, and sorts by the price to pay', () => {
  const found = filterProducts(productsIn(1), {
    categoryId: 16,
    star: 4,
    rangePrice: {from: 150000, to: 250000},
    attributes: [{attribute: 'brand', attributeValue: ['Vemalo']}],
  });
  // Only the hand-written goods have the brand Vemalo, and 101 is the one in shelf 16, with 4.8
  // stars and a best price of 199000.
  expect(found.map(({id}) => id)).toEqual([101]);
  const prices = sortProducts(productsIn(6), {product_price: 'desc'}).map(one => priceOf(one));
  // The copy matters: `sort` works in place and would otherwise compare the array with itself.
  expect(prices).toEqual([...prices].sort((one, other) => other - one));
});

it('finds products without their accents, and in any order of the words', () => {
  expect(searchProducts('CHONG SAC binh').map(({id}) => id)).toEqual([101]);
  expect(searchProducts('bình sữa')[0]?.name).toMatch(/^Bình sữa/);
  expect(searchProducts(' ')).toEqual([]);
});
