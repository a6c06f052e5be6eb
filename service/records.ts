// The records that several domains send, as the application reads them.
import type {Account, Accounts} from './accounts';
import {weekOfPregnancy} from './calendar';
import {type ClipName, clips} from './data/clips';
import type {Person} from './data/people';
import type {Post} from './data/posts';
import {type Product, products} from './data/products';
import {topics} from './data/topics';
import type {Likes} from './likes';
import {ratioOf, type Shape} from './pictures';

export const pictureUrl = (origin: string, icons: string, shape: Shape = 'avatar') =>
  `${origin}/pictures/${shape}/${icons}.webp`;

/** A stored photo has an address of its own; other people have a drawn one. */
export const avatarOf = (person: Person, origin: string) =>
  person.avatar ?? pictureUrl(origin, person.picture);

export const authorRecord = (person: Person, origin: string) => ({
  id: person.id,
  name: person.name,
  avatar: avatarOf(person, origin),
  hasTick: person.hasTick ? 1 : 0,
  type: person.type,
  isFollow: 0,
});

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
  statistic: {numberFollowTopic: 0},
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

const HOUR = 60 * 60;
/** Ages of posts count from the start of the service. */
const START = Math.floor(Date.now() / 1000);

const KINDS = {
  article: {type: 2, contentType: 1},
  question: {type: 1, contentType: 2},
  confide: {type: 6, contentType: 3},
  review: {type: 4, contentType: 4},
};

function photoRecord(origin: string, icons: string, shape: Shape) {
  const url = pictureUrl(origin, icons, shape);
  return {url, full_url: url, bigger_url: url, ratio: ratioOf(shape), tags: []};
}

function clipRecord(origin: string, clip: ClipName) {
  const still = pictureUrl(origin, clips[clip], 'wide');
  const url = `${origin}/clips/${clip}.mp4`;
  return {url, thumbnail: still, gifUrl: still, previewUrl: still, ratio: ratioOf('wide')};
}

type Reader = {origin: string; accounts: Accounts; likes: Likes; userId?: number};

export function postRecord(post: Post, {origin, accounts, likes, userId}: Reader) {
  const writer = (id: number) => authorRecord(accounts.get(id) as Account, origin);
  const createdAt = START - Math.round(post.hours * HOUR);
  const {photos = [], comments = []} = post;
  return {
    id: post.id,
    user: writer(post.by),
    title: post.title ?? '',
    content: post.text,
    editMode: 1,
    ...KINDS[post.kind],
    createdAt,
    // A single photo may stand taller than those beside each other.
    images: photos.map(icons => photoRecord(origin, icons, photos.length > 1 ? 'square' : 'wide')),
    videos: post.clip ? [clipRecord(origin, post.clip)] : [],
    sensitive: 0,
    topics: [topics[post.topic]],
    products: products
      .filter(product => post.products?.includes(product.id))
      .map(product => productRecord(product, origin)),
    numberLike: post.likes + likes.count(post.id),
    isLikePost: likes.has(post.id, userId) ? 1 : 0,
    numberComment: comments.length,
    comments: comments.map(([by, content], index) => ({
      id: post.id * 100 + index,
      user: writer(by),
      content,
      image: '',
      createAt: createdAt + Math.round((post.hours * HOUR * (index + 1)) / (comments.length + 1)),
      isLike: 0,
      numberLike: 0,
      numberReply: 0,
      replies: [],
      point: 0,
    })),
    url: `${origin}/question/show/${post.id}.html`,
    hasDeleted: false,
    isSaved: 0,
    source: 'discovery',
  };
}
