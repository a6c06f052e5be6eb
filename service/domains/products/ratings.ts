// What a product's page reads about it: ratings, reviews with their photos, and questions.
import type {FastifyRequest} from 'fastify';
import {answer, notFound} from '../../envelope';
import {type PageQuery, pageOf} from '../../paging';
import {readerOf} from '../../postRecords';
import type {Domain} from '../../service';
import {buyerOf} from '../cart/state';
import {findProduct, type Product} from '../shop/data/products';
import {type Review, talkAbout} from './state';

type OfProduct = {Params: {id: string}; Querystring: PageQuery & {filter?: string}};
type Reading = {
  product: Product;
  query: FastifyRequest<OfProduct>['query'];
  reader: ReturnType<typeof readerOf>;
  /** Without what has been deleted, and what the user has hidden. */
  reviews: Review[];
};

const PRODUCT_QUESTION = 9;

/** "newest|1" changes nothing: the reviews are in that order already. */
function fits({star, post}: Review, filter = '') {
  const [kind, value] = filter.split('|');
  if (kind === 'star') return star === Number(value);
  return kind !== 'haveImage' || Boolean((post.submitted?.images ?? post.photos)?.length);
}

export const addRatings: Domain = service => {
  const {api, community} = service;

  const about = (path: string, read: (reading: Reading) => unknown) =>
    api.get<OfProduct>(`/api/shops/products/:id/${path}`, async request => {
      const product = findProduct(request.params.id);
      if (!product) return notFound;
      const reader = readerOf(service, request);
      const reviews = talkAbout(service, product).reviews.filter(
        ({post}) => community.post(post.id) && reader.isShown(post),
      );
      return answer(read({product, query: request.query, reader, reviews}));
    });

  about('ratings', ({product, reviews, reader: {user}}) => {
    const sum = reviews.reduce((total, {star}) => total + star, 0);
    const counts = [1, 2, 3, 4, 5].map(star => [
      star,
      reviews.filter(one => one.star === star).length,
    ]);
    return {
      average: Math.round((sum * 10) / reviews.length) / 10 || 0,
      detail: Object.fromEntries(counts),
      isShowBoxReview: Boolean(user && !buyerOf(service, user).reviews.has(product.id)),
    };
  });

  about('reviews', ({reviews, query, reader}) =>
    pageOf(
      reviews.filter(review => fits(review, query.filter)),
      query,
    ).map(({star, post}) => ({id: post.id, star, post: reader.post(post)})),
  );

  about('imagesOfReviews', ({reviews, query, reader}) =>
    pageOf(
      reviews.flatMap(({star, post}) => {
        const {id, user, content, createdAt, numberComment, images} = reader.post(post);
        const brief = {id, user, content, createdAt, numberComment};
        return images.map(({url}) => ({url, post: brief, review: {star}}));
      }),
      query,
    ),
  );

  about('qnas', ({product, query, reader}) => {
    const asked = community
      .submittedPosts()
      .filter(
        post => post.submitted?.type === PRODUCT_QUESTION && post.products?.includes(product.id),
      );
    const questions = [...asked, ...talkAbout(service, product).questions];
    return pageOf(questions.filter(reader.isShown), query).map(reader.post);
  });
};
