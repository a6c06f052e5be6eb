// The one catalogue that the shop, the cart, the search and the posts read. Prices are in đồng.
import {courses} from '../../courses/data/courses';
import {COURSES, childId, findCategory} from './categories';
import {type Department, departments, type Kind} from './departments';
import type {OptionName} from './options';

export type Product = {
  id: number;
  name: string;
  /** The small pictures that its photo is composed of, the product first. */
  icon: string;
  price: number;
  marketPrice: number;
  /** The price during a promotion. */
  bestPrice?: number;
  category: {id: number; name: string};
  brand: string;
  origin: string;
  stars: number;
  votes: number;
  sold: number;
  /** How many days ago it came into the shop. */
  age: number;
  /** The number of the same product on the web site. */
  webId: number;
  options: OptionName[];
  giftId?: number;
  /** The products that are cheaper when bought with this one. */
  bundleWith?: number[];
  /** The name of what a larger order earns. */
  bulk?: string;
  /** `running` and `coming` are the flash sales; `week` is the promotion that lasts for days. */
  sale?: 'running' | 'coming' | 'week';
  courseId?: number;
  /** The name of its video among the clips. */
  clip?: string;
  /** Its cards lead to a web page of its own. */
  hasOwnPage?: boolean;
};

const ORIGINS = ['Việt Nam', 'Nhật Bản', 'Hàn Quốc', 'Đức'];
const FIRST_GENERATED = 1001;

export const toThousands = (amount: number) => Math.round(amount / 1000) * 1000;

/** A number from 0 to 1 that looks random, and is the same at every start. */
function chance(id: number, question: number) {
  const wave = Math.sin(id * 12.9898 + question * 78.233) * 43758.5453;
  return wave - Math.floor(wave);
}
const pick = <Item>(items: readonly Item[], share: number) =>
  items[Math.floor(share * items.length)] as Item;

type Known = Pick<Product, 'id' | 'name' | 'icon' | 'price'> & Partial<Product>;

function complete(categoryId: number, known: Known): Product {
  const {id, price} = known;
  const sold = known.sold ?? Math.round(12 + chance(id, 1) ** 4 * 4800);
  return {
    marketPrice: price,
    category: {id: categoryId, name: findCategory(categoryId)?.name ?? ''},
    brand: 'Vemalo',
    origin: 'Việt Nam',
    stars: Math.round(50 - chance(id, 2) ** 2 * 18) / 10,
    votes: Math.ceil(sold / 40),
    sold,
    age: Math.floor(chance(id, 3) * 700),
    webId: 5000 + id,
    options: [],
    ...known,
  };
}

/** The products that posts recommend. */
// biome-ignore format: a table
const recommended = [
  complete(161, {id: 101, name: 'Bình sữa cổ rộng chống sặc 240 ml', icon: 'baby-bottle', price: 229000, marketPrice: 245000, bestPrice: 199000, stars: 4.8, sold: 1250, giftId: 5, bundleWith: [103, 104]}),
  complete(411, {id: 102, name: 'Gấu bông ôm ngủ vải cotton 35 cm', icon: 'teddy-bear', price: 189000, stars: 4.9, sold: 860}),
  complete(221, {id: 103, name: 'Khăn ướt không mùi, lốc 5 gói', icon: 'wet-wipes', price: 129000, marketPrice: 135000, bestPrice: 119000, stars: 4.7, sold: 5400}),
  complete(322, {id: 104, name: 'Bộ 3 đôi tất sơ sinh', icon: 'socks', price: 59000, marketPrice: 69000, stars: 4.6, sold: 2100, options: ['colour']}),
  complete(131, {id: 105, name: 'Bột yến mạch ăn dặm hữu cơ 250 g', icon: 'bowl-with-spoon', price: 98000, stars: 4.5, sold: 930, clip: 'spoon'}),
  complete(441, {id: 106, name: 'Sách tranh "Ngủ ngon, mặt trăng nhỏ"', icon: 'crescent-moon', price: 69000, marketPrice: 75000, bestPrice: 65000, stars: 5, sold: 640, clip: 'story'}),
  complete(511, {id: 107, name: 'Váy bầu hai lớp tiện cho con bú', icon: 'dress', price: 299000, marketPrice: 320000, bestPrice: 279000, stars: 4.4, sold: 410, options: ['colour', 'size'], bundleWith: [108]}),
  complete(521, {id: 108, name: 'Kem dưỡng da cho mẹ bầu 150 ml', icon: 'lotion-bottle', price: 265000, marketPrice: 295000, stars: 4.7, sold: 780}),
  complete(621, {id: 109, name: 'Nhiệt kế điện tử đo trán', icon: 'thermometer', price: 429000, marketPrice: 450000, bestPrice: 389000, stars: 4.6, sold: 520, sale: 'running'}),
  complete(421, {id: 110, name: 'Bộ xếp hình gỗ 36 chi tiết', icon: 'puzzle-piece', price: 210000, stars: 4.8, sold: 350, giftId: 7}),
];

const courseProducts = courses.map(({id, name, icons, productId, price, students}) => {
  const offer = {price, marketPrice: price + 300000, giftId: id % 2 ? undefined : 6};
  return complete(COURSES.id, {
    id: productId,
    name,
    icon: icons,
    courseId: id,
    votes: students > 0 ? 20 + id : 0,
    ...offer,
  });
});

/** The booking page sells it. */
export const PAID_SESSION = complete(COURSES.id, {
  id: 301,
  name: 'Buổi tư vấn 45 phút với bác sĩ',
  icon: 'stethoscope+mobile-phone',
  price: 250000,
});

function promotionsOf(id: number, price: number): Partial<Product> {
  const less = (part: number) => toThousands(price * (1 - part));
  if (id % 47 === 0) return {sale: 'running', bestPrice: less(0.3)};
  if (id % 47 === 20) return {sale: 'coming'};
  if (id % 31 === 0) return {sale: 'week', bestPrice: less(0.15)};
  if (id % 7 === 0 && price > 150000) return {giftId: 5 + (id % 3)};
  if (id % 11 === 0) return {bundleWith: [id - 17, id - 35, 103].filter(isInCatalogue)};
  if (id % 13 === 0) return {bulk: 'Mua 2 giảm 5%'};
  return {};
}
const isInCatalogue = (id: number) =>
  id >= FIRST_GENERATED || recommended.some(one => one.id === id);

/** What all products of a kind have, by the name of the kind. */
const EXTRAS: Record<string, Partial<Product>> = {
  'Chậu tắm': {clip: 'bath'},
  'Cầu trượt': {hasOwnPage: true},
};

type Place = {department: Department; categoryId: number; kind: Kind; brand: string; style: string};

function generate({department, categoryId, kind, brand, style}: Place, index: number): Product {
  const id = FIRST_GENERATED + index;
  const [name, icon, usualPrice, ...options] = kind;
  const price = toThousands(usualPrice * 1000 * (0.8 + chance(id, 5) * 0.5));
  const {props, colourful, brands} = department;
  // No two products of a kind have the same things beside them.
  const beside = [
    props[index % 6],
    ...(index % 16 < 6 ? [] : [props[(index + 1 + (index % 16 < 12 ? 0 : 2)) % 6]]),
  ];
  const hue = colourful ? (index % 8) * 45 : 0;
  return complete(categoryId, {
    id,
    name: `${name} ${brand} ${style}`,
    icon: [hue ? `${icon}_${hue}` : icon, ...beside].join('+'),
    price,
    marketPrice: toThousands(price * (1.1 + chance(id, 6) * 0.35)),
    brand,
    origin: pick(ORIGINS, chance(brands.indexOf(brand), categoryId)),
    options,
    ...EXTRAS[name],
    ...promotionsOf(id, price),
  });
}

const places = departments.flatMap((department, departmentIndex) =>
  department.shelves.flatMap(({kinds, styles}, shelfIndex) =>
    kinds.flatMap((kind, kindIndex) => {
      const categoryId = [departmentIndex, shelfIndex, kindIndex].reduce(childId, 0);
      return department.brands.flatMap(brand =>
        styles.map(style => ({department, categoryId, kind, brand, style})),
      );
    }),
  ),
);

export const products: Product[] = [
  ...recommended,
  ...courseProducts,
  PAID_SESSION,
  ...places.map(generate),
];

const byId = new Map(products.map(product => [product.id, product]));

export const findProduct = (id: unknown) => byId.get(Number(id));
