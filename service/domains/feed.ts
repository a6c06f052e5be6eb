// The two lists of the home feed, and the advertisements that the application puts between them.
import type {FastifyRequest} from 'fastify';
import {banners, bubble, floating, sponsoredPosts} from '../data/advertisements';
import {communityPosts, expertQuestions, type Post} from '../data/posts';
import {answer} from '../envelope';
import {pictureUrl, postRecord} from '../records';
import {type Domain, originOf} from '../service';

type Page = {offset?: string; limit?: string; tab?: string};

const EXPERT_TAB = '2';
const SPONSOR = 12;

/**
 * Turns the query texts into bounds for a slice, with the end left out. Missing, zero or
 * unreadable values give the first twenty entries, and a negative offset starts at 0. An offset of
 * 20 with a limit of 100 gives 20 to 70, since a page holds at most fifty.
 */
function pageOf({offset, limit}: Page) {
  const start = Math.max(Number(offset) || 0, 0);
  return {start, end: start + Math.min(Number(limit) || 20, 50)};
}

export const addFeed: Domain = ({api, accounts, likes}) => {
  // What `postRecord` needs to write a post for this reader. Without a signed-in user, `userId` is
  // undefined.
  const readerOf = (request: FastifyRequest) => ({
    origin: originOf(request),
    accounts,
    likes,
    userId: accounts.signedIn(request)?.id,
  });

  api.get<{Querystring: Page}>('/api/v1/feed/discoveryV2', async request => {
    const {start, end} = pageOf(request.query);
    // Any other tab, or none, gets the community posts.
    const posts = request.query.tab === EXPERT_TAB ? expertQuestions : communityPosts;
    const reader = readerOf(request);
    return answer(posts.slice(start, end).map(post => postRecord(post, reader)));
  });

  api.get<{Querystring: Page}>('/api/feeds/ads', async request => {
    const {start, end} = pageOf(request.query);
    const reader = readerOf(request);
    // Positions count in the whole feed, so the window is the same as that of the page of posts.
    // With twenty to a page, position 20 belongs to the second page only.
    const due = sponsoredPosts.filter(({position}) => position >= start && position < end);
    return answer(
      due.map(({position, ads, photo, id, title, text}) => {
        // The advertisement is dressed as an ordinary post, so that `postRecord` can write it like
        // the others.
        const post: Post = {
          id,
          title,
          text,
          photos: [photo],
          by: SPONSOR,
          topic: 'pregnancy',
          kind: 'article',
          hours: 24,
          likes: 40,
        };
        // An empty address stays empty; otherwise it would become the bare origin and look like a
        // link.
        const url = ads.url && reader.origin + ads.url;
        return {position, post: {...postRecord(post, reader), ads: {...ads, url}}};
      }),
    );
  });

  api.get('/api/feeds/ads/banner', async request => {
    const origin = originOf(request);
    return answer(
      banners.map(({icons, endPointUrl, ...banner}) => ({
        ...banner,
        image: pictureUrl(origin, icons, 'banner'),
        endPointUrl: endPointUrl && origin + endPointUrl,
      })),
    );
  });

  api.get('/api/shops/ads/bubble', async request => {
    // Takes out the icon names and puts the address of their picture in their place.
    const withImage = ({icons, ...ad}: typeof bubble) => ({
      ...ad,
      image: pictureUrl(originOf(request), icons, 'wide'),
    });
    return answer({bubble: withImage(bubble), floating: withImage(floating)});
  });
};
