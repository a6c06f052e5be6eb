// The records that several domains send, as the application reads them.
import type {Account} from './accounts';
import {weekOfPregnancy} from './calendar';
import type {Person} from './data/people';
import type {Product} from './domains/shop/data/products';
import type {Shape} from './pictures';

export const pictureUrl = (origin: string, icons: string, shape: Shape = 'avatar') =>
  `${origin}/pictures/${shape}/${icons}.webp`;

/** A stored photo has an address of its own; other people have a drawn one. */
export const avatarOf = (person: Person, origin: string) =>
  person.avatar ?? pictureUrl(origin, person.picture);

export const userRecord = (account: Account, origin: string) => ({
  id: account.id,
  name: account.name,
  phone: account.phone ?? null,
  avatar: avatarOf(account, origin),
  type: account.type,
  createdAt: account.createdAt,
  babies: account.babies.map(({id, birthdate, gender}) => ({id, info: {birthdate, gender}})),
  userPregnancy: account.dueDate
    ? {...weekOfPregnancy(account.dueDate), dueDate: account.dueDate}
    : null,
  isMaster: false,
  isTrialStudent: false,
  onboardingSuccess: account.onboardingSuccess,
  statistic: {numberFollowTopic: account.followedTopics.size},
});

export const productRecord = (product: Product, origin: string) => ({
  id: product.id,
  name: product.name,
  images: [{url: pictureUrl(origin, product.icon, 'square')}],
  price: product.price,
  priceMarket: product.price,
  promotions: {infoBestPrice: {bestPrice: product.bestPrice ?? 0}},
  category: product.category,
  numberStar: product.stars,
  productBuy: product.sold,
  url: `${origin}/san-pham/san-pham-${product.webId}.html`,
});
