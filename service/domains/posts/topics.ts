// Topics that users follow, and the posts of each.
import type {FastifyRequest} from 'fastify';
import {type TopicName, topics} from '../../data/topics';
import {answer, notFound, refuse} from '../../envelope';
import {type PageQuery, pageOf} from '../../paging';
import {readerOf} from '../../postRecords';
import {pictureUrl} from '../../records';
import {type Domain, originOf, type Service} from '../../service';

type One = {Params: {id: string}};
type Page = {Querystring: PageQuery};

/**
 * The order of the fields matters: name must come after the spread to become the key in topics,
 * which is what posts hold as their topic. The display name lives on as title. With the spread
 * last, postsOf would compare posts with display names.
 */
export const allTopics = Object.entries(topics).map(([name, topic]) => ({
  ...topic,
  name: name as TopicName,
  title: topic.name,
}));

type Topic = (typeof allTopics)[number];

const describe = (title: string) =>
  `Nơi các bố mẹ hỏi đáp, chia sẻ kinh nghiệm và tâm sự về chủ đề “${title}”. Không có câu hỏi nào là ngây ngô cả: ai cũng từng lần đầu làm bố mẹ.\n\n` +
  'Mẹ nhớ ghi tuần thai hoặc tháng tuổi của bé khi đặt câu hỏi, nói lời tử tế với nhau và không đăng bài bán hàng nhé. Lời khuyên ở đây không thay thế việc đi khám.';

/**
 * Advertised posts are included; callers that don't want them filter by ads themselves.
 */
const postsOf = ({community}: Service, {name}: Topic) =>
  community.posts().filter(({topic}) => topic === name);

export function topicRecord(service: Service, topic: Topic, request: FastifyRequest) {
  const {accounts} = service;
  const {id, title, icons} = topic;
  const posts = postsOf(service, topic);
  // Followers are counted from the accounts on each call, so following and unfollowing have no
  // counter to keep in step.
  const followers = accounts.all().filter(({followedTopics}) => followedTopics.has(id));
  const image = pictureUrl(originOf(request), icons, 'square');
  // countMembers adds the likes of the topic's posts, ads included, to its followers: posts with
  // 30 and 12 likes and 5 followers give 47. countPosts leaves ads out. Without a signed-in user
  // isUserLiked is 0.
  return {
    id,
    name: title,
    brand: {},
    image,
    subImages: {bigger: image},
    countMembers: posts.reduce((sum, {likes}) => sum + likes, 0) + followers.length,
    countPosts: posts.filter(({ads}) => !ads).length,
    isUserLiked: accounts.signedIn(request)?.followedTopics.has(id) ? 1 : 0,
  };
}

export const addTopics: Domain = service => {
  const {api, accounts, community} = service;
  const topicOf = (id: string) => allTopics.find(topic => topic.id === Number(id));

  // The page is cut first, so posts and accounts are scanned only for the topics on it.
  api.get<Page>('/api/clubs/features', async request =>
    answer(pageOf(allTopics, request.query).map(topic => topicRecord(service, topic, request))),
  );

  api.get('/api/clubs/followed', async request => {
    const {followedTopics} = accounts.require(request);
    return answer(
      allTopics
        .filter(({id}) => followedTopics.has(id))
        .map(one => topicRecord(service, one, request)),
    );
  });

  // Fastify prefers fixed paths to parameters, so "features" and "followed" don't arrive here as
  // an id.
  api.get<One>('/api/clubs/:id', async request => {
    const topic = topicOf(request.params.id);
    if (!topic) return notFound;
    return answer({
      ...topicRecord(service, topic, request),
      coverImage: pictureUrl(originOf(request), `${topic.icons}+sparkles+cloud`, 'wide'),
      description: describe(topic.title),
      countPost: postsOf(service, topic).filter(({ads}) => !ads).length,
    });
  });

  api.get<One & {Querystring: PageQuery & {contentType?: string}}>(
    '/api/topics/:id/post',
    async request => {
      const topic = topicOf(request.params.id);
      if (!topic) return notFound;
      const reader = readerOf(service, request);
      // A missing contentType becomes NaN, which like 0 lets every kind through.
      const kind = Number(request.query.contentType);
      // The kind is compared on the finished record, so that filter follows the map. Paging comes
      // last, so pages are cut from matching posts only.
      const posts = postsOf(service, topic)
        .filter(post => !post.ads && reader.isShown(post))
        .sort((one, other) => one.hours - other.hours)
        .map(reader.post)
        .filter(({contentType}) => !kind || contentType === kind);
      return answer(pageOf(posts, request.query));
    },
  );

  api.post<{Body: {clubId?: unknown; isFollow?: number}}>(
    '/api/clubs/updateFollow',
    async request => {
      const {followedTopics} = accounts.require(request);
      // Takes one id or a list: 7 becomes [7], and [3, 7] stays as it is. A missing clubId turns
      // into NaN and is refused below.
      const ids = [request.body.clubId].flat().map(Number);
      // All ids are checked before the first change, so one unknown id leaves the followed topics
      // untouched.
      if (!ids.every(id => topicOf(String(id)))) return refuse('Không tìm thấy chủ đề này');
      for (const id of ids) {
        // Any value but the number 1 unfollows.
        if (request.body.isFollow === 1) followedTopics.add(id);
        else followedTopics.delete(id);
      }
      return answer({numberFollowTopic: followedTopics.size});
    },
  );

  for (const list of ['getPostSourceEditor', 'postHightLight']) {
    api.get<One & Page>(`/api/clubs/:id/${list}`, async request => {
      const asked = topicOf(request.params.id);
      if (!asked) return notFound;
      const reader = readerOf(service, request);
      const posts = community.posts().filter(post => post.topic === asked.name && !post.ads);
      return answer(pageOf(posts.filter(reader.isShown), request.query).map(reader.post));
    });
  }
};
