// The two lists of the home feed, and the advertisements that the application puts between them.

import {advertisedPosts, communityPosts, expertQuestions} from '../../data/posts';
import {answer} from '../../envelope';
import {type PageQuery, pageOf} from '../../paging';
import {readerOf} from '../../postRecords';
import {pictureUrl} from '../../records';
import {type Domain, originOf} from '../../service';
import {banners, bubble, floating} from './data/advertisements';

/**
 * Query values arrive as text, so the tab is compared as text.
 */
const EXPERT_TAB = '2';
/** The type of posts that show with their product only. */
const PRODUCT_QUESTION = 9;

export const addFeed: Domain = service => {
  const {api, community} = service;

  api.get<{Querystring: PageQuery & {tab?: string}}>('/api/v1/feed/discoveryV2', async request => {
    const reader = readerOf(service, request);
    const isForExperts = request.query.tab === EXPERT_TAB;
    // Posts sent in by users, split between the tabs: questions go to the experts' tab, every
    // other kind to the community. Questions about a product are left out of both. A post without
    // `submitted` passes the first test.
    const fresh = community
      .submittedPosts()
      .filter(
        ({kind, submitted}) =>
          submitted?.type !== PRODUCT_QUESTION && (kind === 'question') === isForExperts,
      );
    // What users sent in stands before the prepared posts, on both tabs.
    const posts = [...fresh, ...(isForExperts ? expertQuestions : communityPosts)];
    // Posts that the community no longer returns, or that this reader is not shown, go before the
    // page is cut. Done afterwards, pages would come out short and offsets would count hidden
    // posts.
    const shown = posts.filter(post => community.post(post.id) && reader.isShown(post));
    return answer(pageOf(shown, request.query).map(reader.post));
  });

  api.get<{Querystring: PageQuery}>('/api/feeds/ads', async request => {
    const reader = readerOf(service, request);
    const start = Number(request.query.offset) || 0;
    const end = start + (Number(request.query.limit) || 20);
    // Chosen by place in the feed, not by place in this list. An offset of 20 and a limit of 20
    // take positions 20 to 39, so neighbouring pages never repeat an advertisement.
    const due = advertisedPosts.filter(({position}) => position >= start && position < end);
    return answer(due.map(({position, post}) => ({position, post: reader.post(post)})));
  });

  api.get('/api/feeds/ads/banner', async request => {
    const origin = originOf(request);
    // The icon names stay behind and only their picture is sent. A banner without a link keeps its
    // empty address and does not get the bare origin.
    return answer(
      banners.map(({icons, endPointUrl, ...banner}) => ({
        ...banner,
        image: pictureUrl(origin, icons, 'banner'),
        endPointUrl: endPointUrl && origin + endPointUrl,
      })),
    );
  });

  api.get('/api/shops/ads/bubble', async request => {
    // Serves both cards, which is why `floating` must have the shape of `bubble`.
    const withImage = ({icons, ...ad}: typeof bubble) => ({
      ...ad,
      image: pictureUrl(originOf(request), icons, 'wide'),
    });
    return answer({bubble: withImage(bubble), floating: withImage(floating)});
  });
};
