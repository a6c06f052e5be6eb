// What everybody may see of a user, and the lists of whom the signed-in one follows.
import type {FastifyRequest} from 'fastify';
import type {Account} from '../../accounts';
import {demoAccount} from '../../data/people';
import {answer, notFound} from '../../envelope';
import {sum} from '../../numbers';
import {type PageQuery, pageOf} from '../../paging';
import {readerOf} from '../../postRecords';
import {avatarOf, userRecord} from '../../records';
import {type Domain, originOf, type Service} from '../../service';
import {bestSellers} from '../shop/finding';
import {productRecord} from '../shop/records';
import {FOLLOWED, FOLLOWED_TOPICS, FOLLOWERS} from './data/relations';
import {SUPPORT} from './data/support';

type One = {Params: {id: string}};
type Page = {Querystring: PageQuery & {contentType?: string}};

/**
 * The user type that has products to show; other types get an empty page.
 */
const SHOP = 2;
const SHOWN_PRODUCTS = 40;
/** The label of an official account, by the user's type. */
const LABELS: Record<number, string> = {
  1: 'Mẹ nổi bật',
  2: 'Chính hãng',
  3: 'Bác sĩ',
  4: 'Bác sĩ',
  6: 'Giảng viên',
  7: 'Hỗ trợ',
};

/**
 * A follow is kept only in the set of the one who follows, so followers are found by going through
 * all accounts.
 */
const followersOf = ({accounts}: Service, id: number) =>
  accounts.all().filter(({followedUsers}) => followedUsers.has(id));

/**
 * Likes have two parts: the number a post or comment carries itself, and those counted in the
 * community's store. A post that carries 5 and has 2 counted adds 7. Comments are reached through
 * their posts, so this walks through the whole community on each call.
 */
function statisticOf(service: Service, {id, followedUsers, followedTopics}: Account) {
  const {community} = service;
  const posts = community.posts().filter(({by}) => by === id);
  const comments = community
    .posts()
    .flatMap(post => community.comments(post.id))
    .filter(({by}) => by === id);
  return {
    numberFollowing: followedUsers.size,
    numberFollower: followersOf(service, id).length,
    numberFollowTopic: followedTopics.size,
    numberQuestion: posts.length,
    numberLikeQuestion: sum(posts.map(post => post.likes + community.likes.count(post.id))),
    numberLikeAnswer: sum(comments.map(one => one.likes + community.commentLikes.count(one.id))),
  };
}

/**
 * The demo account must already exist, since the cast hides an undefined that the next line would
 * fail on. Its own follows come from the fixed lists, and it is left out of the formula for the
 * others.
 */
function fillRelations({accounts}: Service) {
  const known = accounts.get(demoAccount.id) as Account;
  for (const id of FOLLOWED) known.followedUsers.add(id);
  for (const id of FOLLOWED_TOPICS) known.followedTopics.add(id);
  const others = accounts.all().filter(account => account !== known);
  for (const {id, followedUsers} of others) {
    if (FOLLOWERS.includes(id)) followedUsers.add(known.id);
    // Everybody follows the official accounts, and a few of the members.
    for (const other of others) {
      // The same ids give the same result at every start. Depending on the followed id, between
      // one in two and one in eight follow: for 21 the divisor is 2, so user 9 follows (30 is
      // even) and user 8 does not.
      const isFollowed = other.hasTick || (id + other.id) % (2 + (other.id % 7)) === 0;
      if (isFollowed && other.id !== id) followedUsers.add(other.id);
    }
  }
}

export const addProfiles: Domain = service => {
  const {api, accounts, community} = service;
  // This comes before the support accounts are added, so the formula, which makes everybody follow
  // accounts with a tick, does not reach the ones added here.
  fillRelations(service);
  for (const person of Object.values(SUPPORT)) accounts.add({...person, onboardingSuccess: true});

  // A deleted account counts as missing, so each route that uses this answers notFound for it.
  function ownerOf(request: FastifyRequest<One>) {
    const owner = accounts.get(Number(request.params.id));
    return owner?.isDeleted ? undefined : owner;
  }

  api.get<One>('/api/users/:id/getUserProfile', async request => {
    const owner = ownerOf(request);
    if (!owner) return notFound;
    const {user, origin, person} = readerOf(service, request);
    // A type without a label, such as 5, gets an empty one. The record is sent only if the owner
    // has the tick.
    const officialAccount = {label: LABELS[owner.type] ?? '', description: '', hasTick: 1};
    // Spreading false adds nothing, which is how the optional parts drop out. The public fields
    // follow the private record, so they win where both have the same key.
    return answer({
      // Her phone and her family are for her own eyes.
      ...(owner === user && userRecord(owner, origin)),
      ...person(owner.id),
      introduction: owner.introduction,
      ...(owner.hasTick && {officialAccount}),
      statistic: statisticOf(service, owner),
    });
  });

  api.get<One & Page>('/api/user/:id/posts', async request => {
    const owner = ownerOf(request);
    if (!owner) return notFound;
    const reader = readerOf(service, request);
    // An absent or non-numeric type becomes NaN, which is falsy like 0, and then every kind is
    // kept.
    const kind = Number(request.query.contentType);
    // The sort works on the new array that filter returns, so the community's own order stays. The
    // kind is checked last because contentType belongs to the finished record, not to the post.
    const posts = community
      .posts()
      .filter(post => post.by === owner.id && reader.isShown(post))
      .sort((one, other) => one.hours - other.hours || other.id - one.id)
      .map(reader.post)
      .filter(({contentType}) => !kind || contentType === kind);
    return answer(pageOf(posts, request.query));
  });

  api.get<One & Page>('/api/user/:id/products', async request => {
    const owner = ownerOf(request);
    if (!owner) return notFound;
    const products = owner.type === SHOP ? bestSellers.slice(0, SHOWN_PRODUCTS) : [];
    return answer(
      pageOf(products, request.query).map(one => productRecord(one, originOf(request))),
    );
  });

  // Registers one list of people for the signed-in user. The page is cut before the records are
  // built, so the costly counts are made only for the people on it.
  const servePeople = (path: string, peopleOf: (user: Account) => Account[]) =>
    api.get<Page>(`/api/user/profile/${path}`, async request => {
      const user = accounts.require(request);
      return answer(
        pageOf(peopleOf(user), request.query).map(other => ({
          id: other.id,
          name: other.name,
          image: avatarOf(other, originOf(request)),
          countFollower: followersOf(service, other.id).length,
          countPosts: community.posts().filter(({by}) => by === other.id).length,
          isFollowed: Number(user.followedUsers.has(other.id)),
        })),
      );
    });
  servePeople('listFollower', ({id}) => followersOf(service, id));
  // A set keeps the order of insertion, so the reversed copy shows the latest follow first. Ids
  // without an account are dropped by the empty array.
  servePeople('listFollowing', ({followedUsers}) =>
    [...followedUsers].reverse().flatMap(id => accounts.get(id) ?? []),
  );
};
