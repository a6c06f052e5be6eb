// Gifts, coupons and flash sales. Amounts are in đồng.

type Gift = {
  id: number;
  name: string;
  /** The buyer gets one of the packages. */
  packages: {id: number; items: GiftItem[]}[];
};
type GiftItem = {id: number; name: string; icon: string; count: number; worth: number};

const TOWEL = {id: 31, name: 'Khăn sữa sợi tre', icon: 'scarf', count: 2, worth: 25000};
const SPOON = {id: 32, name: 'Thìa silicone', icon: 'spoon', count: 1, worth: 30000};
const DUCK = {id: 33, name: 'Vịt tắm cho bé', icon: 'duck', count: 1, worth: 35000};
const SOCKS = {id: 34, name: 'Tất sơ sinh', icon: 'socks', count: 2, worth: 15000};
const BEAR = {id: 35, name: 'Gấu bông nhỏ', icon: 'teddy-bear', count: 1, worth: 79000};
const CRAYONS = {id: 36, name: 'Hộp sáp màu', icon: 'crayon', count: 1, worth: 28000};

export const gifts: Gift[] = [
  {id: 5, name: 'Quà cho bé', packages: [{id: 12, items: [TOWEL, SPOON]}]},
  {id: 6, name: 'Tặng gấu bông', packages: [{id: 13, items: [BEAR]}]},
  {
    id: 7,
    name: 'Hộp quà yêu thương',
    packages: [
      {id: 14, items: [DUCK, TOWEL, SOCKS, SPOON, CRAYONS]},
      {id: 15, items: [BEAR, CRAYONS]},
    ],
  },
];

export type Coupon = {
  id: number;
  code: string;
  name: string;
  method: 'free_ship' | 'discount_percent' | 'discount_value';
  /** A percentage or an amount; of free shipping the most that it pays. */
  value: number;
  maxValue?: number;
  minOrder: number;
  /** Only for the products of this category. */
  categoryId?: number;
  /** The landing page that lists those products. */
  landingPageId?: number;
  /** When a buyer's own coupon expires, in milliseconds. */
  endsAt?: number;
};

// biome-ignore format: a table
export const coupons: Coupon[] = [
  {id: 41, code: 'SHIP0', name: 'Miễn phí vận chuyển', method: 'free_ship', value: 30000, minOrder: 199000},
  {id: 42, code: 'MEYEU10', name: 'Giảm 10% cho mẹ', method: 'discount_percent', value: 10, maxValue: 50000, minOrder: 0},
  {id: 43, code: 'GIAM30K', name: 'Giảm 30.000đ', method: 'discount_value', value: 30000, minOrder: 300000},
  {id: 44, code: 'GIAM150K', name: 'Giảm 150.000đ', method: 'discount_value', value: 150000, minOrder: 2000000},
  {id: 45, code: 'ANDAM15', name: 'Giảm 15% sữa và ăn dặm', method: 'discount_percent', value: 15, maxValue: 80000, minOrder: 150000, categoryId: 1, landingPageId: 1},
  {id: 46, code: 'VUICHOI', name: 'Giảm 20.000đ đồ chơi và sách', method: 'discount_value', value: 20000, minOrder: 100000, categoryId: 4, landingPageId: 3},
];

/** The name of the promotion that lasts for days. */
export const WEEK_SALE = 'Tuần lễ của mẹ';

const HOUR = 3600;
const SALE_HOURS = 6;

/** The times of the running and of the coming flash sale. The first always has an hour left. */
export function saleTimes() {
  const span = SALE_HOURS * HOUR;
  const end = Math.ceil((Date.now() / 1000 + HOUR) / span) * span;
  return {
    running: {startTime: end - span - HOUR, endTime: end},
    coming: {startTime: end, endTime: end + span},
  };
}
