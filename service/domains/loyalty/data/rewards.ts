// The coupons that points buy or win. Amounts are in đồng, prices in community points.
import type {Coupon} from '../../shop/data/promotions';

/**
 * A reward is a template: code and endsAt are missing because they come into being only when the
 * wallet gives a coupon to an owner.
 */
export type Reward = Omit<Coupon, 'code' | 'endsAt'> & {
  /**
   * Picture names joined by "+", as pictureUrl receives them.
   */
  icons: string;
  /**
   * Charged only by the exchange of community points. The wheel gives the same rewards without
   * looking at this price.
   */
  price: number;
  /** The product that "Sử dụng" leads to. */
  productId?: number;
};

// biome-ignore format: a table
const rewards = {
  off20: {id: 701, name: 'Voucher giảm 20.000đ', icons: 'label+sparkles', price: 100, method: 'discount_value', value: 20000, minOrder: 100000},
  off50: {id: 702, name: 'Voucher giảm 50.000đ', icons: 'shopping-bags+label', price: 250, method: 'discount_value', value: 50000, minOrder: 300000},
  off100: {id: 703, name: 'Voucher giảm 100.000đ', icons: 'wrapped-gift+label', price: 450, method: 'discount_value', value: 100000, minOrder: 600000},
  off300: {id: 704, name: 'Voucher giảm 300.000đ', icons: 'trophy+party-popper', price: 5000, method: 'discount_value', value: 300000, minOrder: 1000000},
  shipping: {id: 705, name: 'Miễn phí giao hàng', icons: 'delivery-truck', price: 80, method: 'free_ship', value: 35000, minOrder: 0},
  toys: {id: 706, name: 'Giảm 10% đồ chơi và sách', icons: 'books+drum', price: 120, method: 'discount_percent', value: 10, maxValue: 60000, minOrder: 0, categoryId: 4, landingPageId: 3},
  weaning: {id: 707, name: 'Giảm 20% sữa và ăn dặm', icons: 'bowl-with-spoon+carrot', price: 200, method: 'discount_percent', value: 20, maxValue: 100000, minOrder: 150000, categoryId: 1, landingPageId: 1},
  bear: {id: 708, name: 'Giảm 35.000đ gấu bông', icons: 'teddy-bear+ribbon', price: 150, method: 'discount_value', value: 35000, minOrder: 0, categoryId: 411, productId: 102},
  cream: {id: 709, name: 'Giảm 40.000đ dưỡng da cho mẹ', icons: 'lotion-bottle+tulip', price: 180, method: 'discount_value', value: 40000, minOrder: 0, categoryId: 521, productId: 108},
} satisfies Record<string, Reward>;

/**
 * Takes the id as a string from a URL or as a number. A missing id becomes NaN, which equals
 * nothing, so the result is undefined.
 */
export const findReward = (id: unknown): Reward | undefined =>
  Object.values(rewards).find(reward => reward.id === Number(id));

/**
 * The tables below share these objects, so a change to one reward shows in the exchange, the known
 * wallet and the wheel at once.
 */
const {off20, off50, off100, off300, shipping, toys, weaning, bear, cream} = rewards;

/**
 * The groups of the exchange screen, in the order shown. Their ids number the groups only and are
 * unrelated to a reward's categoryId: the toys voucher stands in group 2 but carries categoryId 4.
 * A reward left out of this list can't be seen there, though findReward still finds it and it can
 * be exchanged by id.
 */
export const categories: {id: number; name: string; rewards: Reward[]}[] = [
  {id: 1, name: 'Mua gì cũng giảm', rewards: [off20, off50, off100, off300]},
  {id: 2, name: 'Dành cho bé', rewards: [toys, weaning, bear]},
  {id: 3, name: 'Dành cho mẹ', rewards: [shipping, cream]},
];

/** The known account's wallet, with the days that each coupon has left. */
export const knownWallet: {reward: Reward; days: number; isUsed?: boolean}[] = [
  {reward: off100, days: -40},
  {reward: shipping, days: -6},
  {reward: off50, days: 9, isUsed: true},
  {reward: off20, days: 3},
  {reward: bear, days: 12},
  {reward: toys, days: 24},
];

/**
 * Paid in learning points, unlike the prices of the rewards above, which are in community points.
 * The wheel refuses a spin when the total is lower; a total of exactly 100 still buys one.
 */
export const SPIN_PRICE = 100;

/** The fields of the wheel, clockwise. Their chances add up to 100; without a reward it is a wish. */
export const wheelFields: {label: string; icon: string; chance: number; reward?: Reward}[] = [
  {label: 'Giảm 20K', icon: 'label', chance: 24, reward: off20},
  {label: 'May mắn', icon: 'sparkles', chance: 10},
  {label: 'Giảm 50K', icon: 'shopping-bags', chance: 10, reward: off50},
  {label: 'Freeship', icon: 'delivery-truck', chance: 20, reward: shipping},
  {label: 'Giảm 100K', icon: 'wrapped-gift', chance: 3, reward: off100},
  {label: 'May mắn', icon: 'balloon', chance: 10},
  {label: 'Giảm 10%', icon: 'books', chance: 13, reward: toys},
  {label: 'Giảm 35K', icon: 'teddy-bear', chance: 10, reward: bear},
];
