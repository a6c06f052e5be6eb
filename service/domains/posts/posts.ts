// Single posts, what is related to them, and what users do with them.
import type {FastifyRequest} from 'fastify';
import type {Post} from '../../data/posts';
import {answer, notFound, refuse} from '../../envelope';
import {type PageQuery, pageOf} from '../../paging';
import {readerOf} from '../../postRecords';
import type {Domain} from '../../service';
import {notificationsOf} from '../chat/notices';

type One = {Params: {id: string}};

export const addPosts: Domain = service => {
  const {api, accounts, community} = service;
  // Gives no post for an unknown id, so each handler that uses it answers notFound before going
  // on.
  const postOf = (request: FastifyRequest<One>) => community.post(Number(request.params.id));

  for (const path of ['/api/v1/posts/:id', '/api/posts/:id']) {
    api.get<One>(path, async request => {
      const post = postOf(request);
      return post ? answer(readerOf(service, request).post(post)) : notFound;
    });
  }

  /** Lists of other posts that go with one, those of its topic first. */
  const serveOthers = (path: string, belongs: (other: Post, post: Post) => boolean) =>
    api.get<One & {Querystring: PageQuery}>(`/api/posts/:id/${path}`, async request => {
      const post = postOf(request);
      if (!post) return notFound;
      const reader = readerOf(service, request);
      // The filters make a new array, so the sort leaves the community's list alone. If only a
      // shares the post's topic, the comparison is 0 - 1 = -1 and a goes first; ties keep their
      // order.
      const others = community
        .posts()
        .filter(other => other.id !== post.id && !other.ads && belongs(other, post))
        .filter(reader.isShown)
        .sort((a, b) => Number(b.topic === post.topic) - Number(a.topic === post.topic));
      return answer(pageOf(others, request.query).map(reader.post));
    });
  // Here the test already demands the same topic, so the sort changes nothing.
  serveOthers('relate', (other, post) => other.topic === post.topic);
  // Posts with a clip pass whatever their topic, and the sort puts those of the same topic first.
  serveOthers('postWithVideoInSameClub', other => !!other.clip);

  api.post<One & {Body: {isLike?: number}}>('/api/v1/posts/:id/like', async request => {
    const user = accounts.require(request);
    const post = postOf(request);
    if (!post) return notFound;
    const isLiked = request.body.isLike === 1;
    community.likes.set(post.id, user.id, isLiked);
    // Taking a like back sends no notice.
    if (isLiked) notificationsOf(service).likedPost(user.id, post.id);
    return answer(null);
  });

  api.post<One>('/api/v1/posts/:id/hide', async request => {
    const user = accounts.require(request);
    const post = postOf(request);
    if (!post) return notFound;
    // Kept on the user's account, so the post itself stays as it is.
    user.hiddenPosts.add(post.id);
    return answer(null);
  });

  api.delete<One>('/api/posts/:id', async request => {
    const user = accounts.require(request);
    const post = postOf(request);
    if (!post) return notFound;
    // Must stand before removePost: only the writer may delete a post.
    if (post.by !== user.id) return refuse('Bạn không thể xoá bài viết của người khác');
    community.removePost(post.id);
    return answer(null);
  });

  api.post<{Querystring: {objectType?: string; objectId?: string}}>(
    '/api/reports',
    async ({query}) => {
      const id = Number(query.objectId);
      // Both lookups run with the same id, and objectType picks the one that counts: "question"
      // the post, "comment" the comment. A missing type finds nothing.
      const reported = {question: community.post(id), comment: community.comment(id)};
      return reported[query.objectType as keyof typeof reported] ? answer(null) : notFound;
    },
  );
};
