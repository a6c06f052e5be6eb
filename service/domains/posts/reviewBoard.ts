// The board of review posts: who reviews most, the categories, and their posts.
import {advertisedPosts, type Post} from '../../data/posts';
import {answer} from '../../envelope';
import {type PageQuery, pageOf} from '../../paging';
import {readerOf} from '../../postRecords';
import type {Domain} from '../../service';

/** A review belongs to the categories whose words stand in its beginning. */
const categories = [
  {id: 1, name: 'Bỉm và vệ sinh', words: /khăn ướt|bỉm|tã/i},
  {id: 2, name: 'Ăn dặm và bình sữa', words: /ghế ăn|ăn dặm|bình sữa/i},
  {id: 3, name: 'Sách và đồ chơi', words: /sách|xếp hình|đồ chơi/i},
  {id: 4, name: 'Quần áo', words: /váy|tất (sơ sinh|dùng)|quần áo/i},
  {id: 5, name: 'Chăm sóc mẹ', words: /kem dưỡng|váy bầu/i},
  {id: 6, name: 'Xe đẩy', words: /xe đẩy/i},
];

/**
 * The id must be that of a post in advertisedPosts, or the ad route answers an empty list.
 */
const SPONSORED = {postId: 9002, position: 3};

/**
 * The title decides, or the first 60 characters of the text when there is no title. A review can
 * belong to several categories: "váy bầu" matches both 4 and 5. An unknown category gives
 * undefined, which a filter takes as no.
 */
const isIn = ({title, text}: Post, categoryId: string) =>
  categories.find(({id}) => id === Number(categoryId))?.words.test(title || text.slice(0, 60));

export const addReviewBoard: Domain = service => {
  const {api, community} = service;
  // A function, so that each request works on the posts of that moment.
  const reviews = () => community.posts().filter(({kind, ads}) => kind === 'review' && !ads);

  api.get('/api/v1/reviews', async request => {
    const {person, origin} = readerOf(service, request);
    const likes = new Map<number, number>();
    // Adds up likes per writer: two reviews with 40 and 25 likes give 65.
    for (const post of reviews()) likes.set(post.by, (likes.get(post.by) ?? 0) + post.likes);
    // Writers with equal sums stay in the order in which their first review came up; fewer than
    // three writers give a shorter list.
    const best = [...likes].sort(([, one], [, other]) => other - one).slice(0, 3);
    return answer({
      ranks: best.map(([id]) => ({user: person(id)})),
      title: 'Mẹ dùng thật, review thật',
      desc: 'Kể về món đồ mẹ đã dùng để các mẹ khác chọn đúng ngay từ đầu.',
      showMore: `${origin}/edu/users/reviewCommission`,
    });
  });

  api.get('/api/v1/reviews/child', async () =>
    answer(categories.map(({id, name}) => ({id, name}))),
  );

  api.get<{Querystring: PageQuery & {cateIds?: string}}>('/api/v1/reviews/posts', async request => {
    const reader = readerOf(service, request);
    const {cateIds} = request.query;
    const posts = reviews().filter(post => !cateIds || isIn(post, cateIds));
    return answer(pageOf(posts.filter(reader.isShown), request.query).map(reader.post));
  });

  api.get<{Querystring: PageQuery}>('/api/ads/pageReview', async request => {
    const reader = readerOf(service, request);
    const post = advertisedPosts.find(({post}) => post.id === SPONSORED.postId)?.post;
    // The ad goes with the first page only. A missing offset becomes NaN, which is not above 0, so
    // it counts as the first page.
    if (Number(request.query.offset) > 0 || !post || !reader.isShown(post)) return answer([]);
    return answer([{position: SPONSORED.position, post: reader.post(post)}]);
  });
};
