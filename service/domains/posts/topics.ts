// Topics that users follow, and the posts of each.
import {type TopicName, topics} from '../../data/topics';
import {answer, notFound, refuse} from '../../envelope';
import {type PageQuery, pageOf} from '../../paging';
import {readerOf} from '../../postRecords';
import {pictureUrl} from '../../records';
import {type Domain, originOf} from '../../service';

type One = {Params: {id: string}};
type Page = {Querystring: PageQuery};

const all = Object.entries(topics).map(([name, topic]) => ({
  ...topic,
  name: name as TopicName,
  title: topic.name,
}));

export const addTopics: Domain = service => {
  const {api, accounts, community} = service;
  const topicOf = (id: string) => all.find(topic => topic.id === Number(id));

  api.get<Page>('/api/clubs/features', async request => {
    const user = accounts.signedIn(request);
    const everyone = accounts.all();
    return answer(
      pageOf(all, request.query).map(({id, name, title, icons}) => {
        const posts = community.posts().filter(({topic}) => topic === name);
        const followers = everyone.filter(({followedTopics}) => followedTopics.has(id));
        const image = pictureUrl(originOf(request), icons, 'square');
        return {
          id,
          name: title,
          brand: {},
          image,
          subImages: {bigger: image},
          countMembers: posts.reduce((sum, {likes}) => sum + likes, 0) + followers.length,
          countPosts: posts.length,
          isUserLiked: user?.followedTopics.has(id) ? 1 : 0,
        };
      }),
    );
  });

  api.post<{Body: {clubId?: unknown; isFollow?: number}}>(
    '/api/clubs/updateFollow',
    async request => {
      const {followedTopics} = accounts.require(request);
      const ids = [request.body.clubId].flat().map(Number);
      if (!ids.every(id => topicOf(String(id)))) return refuse('Không tìm thấy chủ đề này');
      for (const id of ids) {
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
