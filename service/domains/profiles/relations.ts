// Whom users follow and block, and the people that are suggested to them.
import type {FastifyRequest} from 'fastify';
import {answer, notFound, refuse} from '../../envelope';
import {type PageQuery, pageOf} from '../../paging';
import {readerOf} from '../../postRecords';
import type {Domain} from '../../service';
import {isPhone} from '../auth/signIn';
import {notificationsOf} from '../chat/notices';

type One = {Params: {id: string}};

/**
 * An absent list counts the same as an empty one.
 */
const isOnlyText = ({images, videos}: {images?: unknown[]; videos?: unknown[]}) =>
  !images?.length && !videos?.length;

export const addRelations: Domain = service => {
  const {api, accounts, community} = service;

  /** A relation of the signed-in user to another one. */
  function setRelation(
    request: FastifyRequest<One>,
    relation: 'followedUsers' | 'blockedUsers',
    isOn: boolean,
  ) {
    const user = accounts.require(request);
    // The path holds a string while accounts are found by number, hence the conversion.
    const other = accounts.get(Number(request.params.id));
    if (!other) return notFound;
    if (other === user) return refuse('Bạn không thể làm điều này với chính mình');
    // Both relations are sets of ids, so repeating a request leaves them as they are, and removing
    // somebody who is not there does no harm.
    if (isOn) user[relation].add(other.id);
    else user[relation].delete(other.id);
    // Only a follow gives notice; blocking, unblocking and unfollowing are silent.
    if (isOn && relation === 'followedUsers') notificationsOf(service).followed(user.id, other.id);
    return answer(null);
  }

  // Only the number 1 switches the relation on. Anything else, an absent flag included, switches
  // it off.
  api.post<One & {Body: {isFollow?: number}}>('/api/v1/users/:id/follow', async request =>
    setRelation(request, 'followedUsers', request.body.isFollow === 1),
  );
  api.post<One & {Body: {isBlock?: number}}>('/api/v1/users/:id/block', async request =>
    setRelation(request, 'blockedUsers', request.body.isBlock === 1),
  );

  type Suggestions = {Querystring: PageQuery & {limitPost?: string}};
  // Suggests those who have written something, the most productive first.
  api.get<Suggestions>('/api/users/features', async request => {
    const reader = readerOf(service, request);
    const followers = (id: number) =>
      accounts.all().filter(({followedUsers}) => followedUsers.has(id)).length;
    // Without a signed-in user, both conditions hold for everybody and nobody is left out.
    // Otherwise the reader and those she has blocked are removed.
    const writers = accounts
      .all()
      .filter(({id}) => id !== reader.user?.id && !reader.user?.blockedUsers.has(id))
      .map(({id}) => ({id, posts: community.posts().filter(({by}) => by === id)}))
      .filter(({posts}) => posts.length > 0)
      .sort((one, other) => other.posts.length - one.posts.length);
    // An absent, zero or non-numeric limit becomes 6.
    const postLimit = Number(request.query.limitPost) || 6;
    // The page is cut first, so followers are counted and posts turned into records only for the
    // writers on it. False sorts as 0 and true as 1, and the sort is stable, so posts with
    // pictures keep their order among themselves.
    return answer(
      pageOf(writers, request.query).map(({id, posts}) => ({
        ...reader.person(id),
        statistic: {
          numberQuestion: posts.length,
          numberFollower: followers(id),
        },
        // The tiles are pictures, so posts that are only text come last.
        posts: posts
          .map(reader.post)
          .sort((one, other) => Number(isOnlyText(one)) - Number(isOnlyText(other)))
          .slice(0, postLimit),
      })),
    );
  });

  // A name of nothing but spaces trims to an empty string and is refused like an absent one.
  api.post<{Body: {name?: string; phone?: string}}>('/api/users/registerAdvice', async ({body}) =>
    body.name?.trim() && isPhone(body.phone ?? '')
      ? answer(null)
      : refuse('Vui lòng nhập tên và số điện thoại'),
  );
};
