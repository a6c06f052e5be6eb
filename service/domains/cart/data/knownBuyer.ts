// What the known account has in the shop from the start: a cart with every kind of line, two
// addresses, and orders in every state.
import {demoAccount} from '../../../data/people';
import {type Product, products} from '../../shop/data/products';
import {bundleOf, giftOf, priceOf, variantsOf} from '../../shop/offers';
import type {Address, Buyer, Line, Order, Piece} from '../state';

const DAY = 24 * 3600;

function firstThat(fits: (product: Product) => unknown): Product {
  const product = products.find(fits);
  if (!product) throw new Error('The catalogue lacks a product for the known cart');
  return product;
}

const piece = (id: number, product: Product): Piece => ({
  id,
  product,
  variant: variantsOf(product)[0],
});

const hasOptions = ({options}: Product) => options.length > 0;

function lines(): Line[] {
  const withGift = firstThat(product => giftOf(product) && hasOptions(product));
  const key = firstThat(
    product => hasOptions(product) && bundleOf(product)?.others.some(hasOptions),
  );
  const {name = '', others = []} = bundleOf(key) ?? {};
  const companions = others.map((other, index) => piece(302 + index, other));
  return [
    {
      ...piece(
        101,
        firstThat(({id}) => id === 102),
      ),
      quantity: 3,
      sourceScreen: 'home',
    },
    {...piece(102, withGift), quantity: 1, giftPackageId: giftOf(withGift)?.packages[0]?.id},
    {
      ...piece(
        103,
        firstThat(({sale}) => sale === 'running'),
      ),
      quantity: 1,
    },
    {
      ...piece(
        104,
        firstThat(({bulk}) => bulk),
      ),
      quantity: 2,
    },
    {...piece(301, key), quantity: 2, bundle: {id: 201, name, companions}},
  ];
}

const home: Address = {
  id: 61,
  name: 'Nguyễn Thu Hà',
  phone: demoAccount.phone,
  address: '12 Phố Huế',
  provinceId: 1,
  districtId: 101,
  note: '',
};
const grandparents: Address = {
  id: 62,
  name: 'Bà ngoại Minh',
  phone: '0983456120',
  address: '48 Trần Phú',
  provinceId: 3,
  districtId: 301,
  note: 'Giao giờ hành chính',
};

/** Newest first. More are delivered than fit on one page. */
const STATUSES = [0, 1, 2, 2, 6, 6, 9, -9, 6, -1, 9, 9, -3, 6, 9, -5, 9, 9, -4, 9, -8, 9, 9, 9];

function order(status: number, index: number): Order {
  const id = 900 - index;
  const pieces = Array.from({length: [2, 1, 5, 1, 3][index % 5] ?? 1}, (_, place) => {
    const product = products.at(-1 - ((index * 61 + place * 137) % 600)) as Product;
    const bought = piece(id * 10 + place, product);
    return {
      ...bought,
      quantity: 1 + ((index + place) % 2),
      price: priceOf(product, bought.variant),
    };
  });
  return {
    id,
    createdAt: Math.floor(Date.now() / 1000) - 5000 - index * index * 0.4 * DAY,
    status,
    method: 1 + (index % 2),
    address: index % 6 === 5 ? grandparents : home,
    pieces,
    fee: index % 3 ? 20000 : 0,
    discount: 0,
  };
}

export function knownBuyer(): Partial<Buyer> {
  const orders = STATUSES.map(order);
  const reviewed = orders.find(({status}) => status === 6)?.pieces[0]?.product.id ?? 0;
  const review = {star: 4, text: 'Hàng giống mô tả, đóng gói cẩn thận, giao nhanh.', images: []};
  return {
    lines: lines(),
    addresses: [{...home}, {...grandparents}],
    addressId: home.id,
    orders,
    reviews: new Map([[reviewed, review]]),
  };
}
