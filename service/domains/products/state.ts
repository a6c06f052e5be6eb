// The reviews and questions of products. Each is a post of the community, so that it can be opened
// and discussed. With so many products, those of each are written when it is first asked for.
import {members} from '../../data/members';
import type {Post} from '../../data/posts';
import {inTurn} from '../../numbers';
import {type Service, statePerService} from '../../service';
import type {Product} from '../shop/data/products';
import {
  APOLOGY,
  COURSE_QUESTIONS,
  COURSE_REVIEWS,
  GOODS_QUESTIONS,
  GOODS_REVIEWS,
  SURROUNDINGS,
  THANKS,
} from './data/words';

export type Review = {star: number; post: Post};
type Talk = {reviews: Review[]; questions: Post[]};

const SHOP = 12;
const FIRST_POST = 10_000_000;
/** Each product has this many post ids: its reviews come first, then its questions. */
const POSTS_PER_PRODUCT = 200;
const FIRST_QUESTION = 180;
/** A prime above every number of votes, so that its steps reach each review. */
const STRIDE = 181;
const DISAPPOINTMENTS = [1, 1, 2, 1, 1, 3, 1, 1, 4];

/** The stars of each review. They add up to what the lists of the shop show. */
function starsOf({votes, stars: mean}: Product) {
  const stars = Array<number>(votes).fill(5);
  let surplus = 5 * votes - Math.round(votes * mean);
  for (let step = 0; surplus > 0; step++) {
    const place = (2 + step * STRIDE) % votes;
    const star = stars[place] ?? 5;
    const less = Math.min(inTurn(DISAPPOINTMENTS, step), star - 1, surplus);
    stars[place] = star - less;
    surplus -= less;
  }
  return stars;
}

const postAbout = (product: Product, place: number) => ({
  id: FIRST_POST + product.id * POSTS_PER_PRODUCT + place,
  by: inTurn(members, product.id + place * 7).id,
  topic: 'reviews' as const,
  products: [product.id],
  isOnProductPage: true,
});

function reviewsAbout(product: Product): Review[] {
  const texts = product.courseId ? COURSE_REVIEWS : GOODS_REVIEWS;
  const [icon] = product.icon.split('+');
  return starsOf(product).map((star, place) => ({
    star,
    post: {
      ...postAbout(product, place),
      kind: 'review',
      text: inTurn(texts[star] ?? [], place),
      photos: Array.from(
        {length: inTurn([2, 0, 1, 0, 0], place)},
        (_, photo) => `${icon}+${inTurn(SURROUNDINGS, place + photo)}`,
      ),
      hours: 5 + place * 41,
      likes: (product.id + place * 3) % 11,
      comments: star < 3 || place % 4 === 0 ? [[SHOP, star < 3 ? APOLOGY : THANKS]] : [],
    },
  }));
}

const questionsAbout = (product: Product): Post[] =>
  (product.courseId ? COURSE_QUESTIONS : GOODS_QUESTIONS)
    .slice(0, Math.floor(product.votes / 4))
    .map(([text, answer], place) => ({
      ...postAbout(product, FIRST_QUESTION + place),
      kind: 'question',
      text,
      hours: 9 + place * 70,
      likes: 0,
      comments: answer ? [[SHOP, answer]] : [],
    }));

const talksOf = statePerService(() => new Map<number, Talk>());

/** The newest comes first. */
export function talkAbout(service: Service, product: Product): Talk {
  const talks = talksOf(service);
  const known = talks.get(product.id);
  if (known) return known;
  const talk = {reviews: reviewsAbout(product), questions: questionsAbout(product)};
  for (const post of [...talk.reviews.map(({post}) => post), ...talk.questions]) {
    service.community.keepPost(post);
  }
  talks.set(product.id, talk);
  return talk;
}

const reviewedPractices = statePerService(() => new Set<string>());

export const practiceReviewsOf = (service: Service, userId?: number) => ({
  has: (practiceId: number) => reviewedPractices(service).has(`${userId} ${practiceId}`),
  add: (practiceId: number) => reviewedPractices(service).add(`${userId} ${practiceId}`),
});
