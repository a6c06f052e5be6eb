// Community points: what a user's posts and comments have earned, what she has spent, and her place.
import {type Comment, writtenAt} from '../../community';
import {demoAccount, type Person} from '../../data/people';
import type {Post} from '../../data/posts';
import {statePerService} from '../../service';
import {POINTS, periods, rivals} from './data/programme';

/**
 * In seconds, like the times of posts and comments that it is compared with.
 */
const DAY = 24 * 60 * 60;
/** Each rival has so many times the points of the next. */
const LEAD = 1.04;

type Ranked = {member: Pick<Person, 'id' | 'name' | 'picture' | 'avatar'>; point: number};

/**
 * Only spending is stored. Earnings are computed afresh from the community on each call, so new
 * likes and removed posts count at once.
 */
export const standingsOf = statePerService(({community, accounts}) => {
  const spent = new Map<number, number>();

  // Likes stored with the post and likes given since are added up. With 12 likes and 3 comments
  // the post earns 50 + 12 + 3 * 2 = 68.
  function earnedByPost(post: Post) {
    const likes = post.likes + community.likes.count(post.id);
    const responses = community.comments(post.id).length;
    const point = POINTS.post + likes * POINTS.like + responses * POINTS.response;
    return {post, point, at: writtenAt(post)};
  }

  function earnedByComment(comment: Comment, post: Post) {
    const likes = comment.likes + community.commentLikes.count(comment.id);
    // Only direct replies to this comment count. With 4 likes and 2 replies it earns 10 + 4 + 2 *
    // 2 = 18.
    const replies = community.comments(post.id).filter(one => one.parentId === comment.id);
    const point = POINTS.comment + likes * POINTS.like + replies.length * POINTS.response;
    return {comment, post, point, at: comment.createdAt};
  }

  /** The newest comes first. */
  function historyOf(userId: number) {
    const all = community.posts();
    const isHers = ({by}: {by: number}) => by === userId;
    const posts = all.filter(isHers).map(earnedByPost);
    const comments = all.flatMap(post =>
      community
        .comments(post.id)
        .filter(isHers)
        .map(comment => earnedByComment(comment, post)),
    );
    // Sorting in place is fine here: both lists were newly made by map, so the community's own
    // order isn't touched.
    for (const list of [posts, comments]) list.sort((one, other) => other.at - one.at);
    return {posts, comments};
  }

  // Points belong to the time when the post or comment was written, so a like given today to an
  // old post doesn't count for the week. For "total" the limit is minus infinity and everything
  // counts; an unknown period has 0 days and counts nothing from the past.
  function earnedBy(userId: number, period = 'total') {
    const since = Date.now() / 1000 - (periods[period]?.days ?? 0) * DAY;
    const {posts, comments} = historyOf(userId);
    return [...posts, ...comments].reduce((sum, {at, point}) => sum + (at > since ? point : 0), 0);
  }

  /** The rivals' points are laid out around those of the known account, and then stay. */
  const fields = new Map(
    Object.entries(periods).map(([period, {knownPlace}]) => {
      // Read once, when the state is first built. Later her points move while the rivals' stay.
      const known = earnedBy(demoAccount.id, period);
      const field = rivals.map((_rival, index): Ranked => {
        // Positive for rivals above the known account. With knownPlace 5 and 1000 points, index 0
        // is 4 ahead and gets 1000 * 1.04^4, rounded up to 1170; index 4 is 0 ahead and gets 1000
        // / 1.04, rounded down to 961. Rounding away from her score avoids ties.
        const ahead = knownPlace - 1 - index;
        return {
          member: rivals[(index + knownPlace) % rivals.length] as Ranked['member'],
          point:
            ahead > 0 ? Math.ceil(known * LEAD ** ahead) : Math.floor(known * LEAD ** (ahead - 1)),
        };
      });
      return [period, field];
    }),
  );

  function ranking(period: string): Ranked[] {
    // Real users join the fixed field with their live points. Accounts that are rivals are
    // skipped, or they would appear twice, and so are those with neither phone nor provider.
    const users = accounts
      .all()
      .filter(({id}) => !rivals.some(rival => rival.id === id))
      .filter(({phone, provider}) => phone || provider)
      .map(member => ({member, point: earnedBy(member.id, period)}));
    return [...(fields.get(period) ?? []), ...users]
      .filter(({point}) => point > 0)
      .sort((one, other) => other.point - one.point);
  }

  return {
    historyOf,
    earnedBy,
    ranking,
    /** 0 when she has earned nothing in the period. */
    rankOf: (userId: number, period: string) =>
      ranking(period).findIndex(({member}) => member.id === userId) + 1,
    // Earnings can shrink below what was spent when a post is removed, so the balance stops at 0.
    balanceOf: (userId: number) => Math.max(earnedBy(userId) - (spent.get(userId) ?? 0), 0),
    // Adds to the sum without checking the balance; the caller does that beforehand.
    spend: (userId: number, points: number) => spent.set(userId, (spent.get(userId) ?? 0) + points),
  };
});
