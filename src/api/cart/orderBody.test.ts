/*
 * Checks how `orderBody` turns an order in the cart's shape into what the service is sent: gifts
 * are flattened and wrapped by where they stand, and the coupon gets its value from its type.
 */
import {type NewOrder, orderBody} from './orderBody';

const gifts = {
  id: 5,
  name: 'Quà hè',
  gifts: {productGift: {package: 9, item: [{id: 31, numberItem: 2}]}},
};
const orderedGift = {
  id: 5,
  name: 'Quà hè',
  gift_package: 9,
  products: [{productId: 31, numberItem: 2}],
};
const order: NewOrder = {
  items: [],
  bundle: [],
  customer: {provinceId: 1, districtId: 11, customer_note: ''},
  customer_note: '',
  methodPayment: 1,
  discountValue: 30000,
};

it('sends the gift of a line in a list, that of a bundle bare, and unknown fields along', () => {
  const line = {id: 101, productId: 11, warehouse: 'HN'};
  const lines = [
    {...line, gifts},
    {...line, gifts: {}},
    {...line, gifts: null},
  ];
  const body = orderBody({...order, items: lines, bundle: [{id: 201, products: lines}]});
  // Strict equality also fails on a `gifts` key that is left as undefined, so empty and null gifts
  // must vanish from the line.
  expect(body.items).toStrictEqual([{...line, gifts: [orderedGift]}, line, line]);
  expect(body.bundle).toStrictEqual([
    {id: 201, products: [{...line, gifts: orderedGift}, line, line]},
  ]);
});

// Free shipping is sent as a word, any other type as the order's discount of 30000.
it.each([
  [
    {id: 41, code: 'A', type: 'free_ship'},
    {id: 41, code: 'A', value: 'freeship'},
  ],
  [
    {id: 42, code: 'B', type: 'discount'},
    {id: 42, code: 'B', value: 30000},
  ],
  [undefined, undefined],
])('names the coupon %j as %j', (coupon, named) => {
  expect(orderBody({...order, coupon}).coupon).toEqual(named);
});
