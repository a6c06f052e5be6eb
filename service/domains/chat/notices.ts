// The notifications of each user, and what in the community makes one.
import {type Comment, writtenAt} from '../../community';
import {demoAccount} from '../../data/people';
import {type Service, statePerService} from '../../service';
import {FOLLOWERS} from '../profiles/data/relations';
import {type Announcement, announcements} from './data/announcements';

/**
 * What `of` hands out are these stored objects themselves, so setting `isRead` on one changes what
 * later requests see.
 */
export type Notice = Announcement & {
  id: number;
  to: number;
  /** Who has done it; an announcement comes from the community's own account. */
  by: number;
  /** Unix seconds. */
  time: number;
  isRead: boolean;
};

/**
 * The type numbers below hold only within this group, so a reader has to test the group before the
 * type.
 */
export const SOCIAL = 0;
export const SOCIAL_TYPE = {follower: 0, comment: 1, mention: 2, like: 3};

const COMMUNITY = 12;
const HOUR = 3600;
/**
 * Matches `@[Lan]:user(5)`, capturing the name and then the id. The g flag is needed: `replace`
 * would otherwise change just the first mention, and `matchAll` would throw.
 */
const MENTION = /@\[([^\]]*)\]:user\((\d+)\)/g;
const LONGEST_QUOTE = 60;

const now = () => Math.floor(Date.now() / 1000);

/**
 * Ends the sentence of a notice. “Chào @[Lan]:user(5)” becomes `: “Chào Lan”`, and a text that is
 * blank gives a plain full stop. A text over 60 characters is cut at 60 and then back to its last
 * space, so no half word is left; without a space all 60 stay.
 */
function quote({text}: {text: string}) {
  const plain = text.replace(MENTION, '$1').replace(/\s+/g, ' ').trim();
  if (!plain) return '.';
  return `: “${plain.length > LONGEST_QUOTE ? `${plain.slice(0, LONGEST_QUOTE).replace(/ \S*$/, '')}…` : plain}”`;
}

function createNotices({accounts, community}: Service) {
  const notices: Notice[] = [];

  // The id is the new length of the list, which stays unique only as long as notices are never
  // removed.
  function add(to: number, notice: Announcement, by = COMMUNITY, time = now()) {
    notices.push({...notice, id: notices.length + 1, to, by, time, isRead: false});
  }

  /** Nobody hears of what she did herself, of somebody she has blocked, or of one deed twice. */
  function tell(
    to: number,
    by: number,
    type: number,
    objectId: number,
    deed: string,
    time?: number,
  ) {
    const message = `${accounts.get(by)?.name} ${deed}`;
    // The message holds the doer's name and the quote, so likes of two comments under one post
    // count as two deeds unless their quotes read the same.
    const isKnown = notices.some(
      old => old.to === to && old.objectId === objectId && old.data.message === message,
    );
    if (to === by || isKnown || accounts.get(to)?.blockedUsers.has(by)) return;
    add(to, {group: SOCIAL, type, objectId, data: {message}}, by, time);
  }

  const followed = (by: number, to: number, time?: number) =>
    tell(to, by, SOCIAL_TYPE.follower, by, 'đã bắt đầu theo dõi bạn.', time);

  // The title is quoted if there is one, otherwise the text. A post that can't be found makes no
  // notice.
  function likedPost(by: number, postId: number, time?: number) {
    const post = community.post(postId);
    if (!post) return;
    const deed = `đã thích bài viết của bạn${quote({text: post.title || post.text})}`;
    tell(post.by, by, SOCIAL_TYPE.like, postId, deed, time);
  }

  function likedComment(by: number, comment: Comment) {
    const deed = `đã thích bình luận của bạn${quote(comment)}`;
    tell(comment.by, by, SOCIAL_TYPE.like, comment.postId, deed);
  }

  /** Each person hears of a comment once, for the most personal reason. */
  function commented(comment: Comment) {
    const {by, postId, parentId, text, createdAt} = comment;
    // Keyed by the person to be told, so a later reason replaces an earlier one. Somebody who
    // wrote the post and is also mentioned ends up with the mention alone; the order of the three
    // steps is the order of precedence.
    const deeds = new Map<number | undefined, [type: number, deed: string]>();
    deeds.set(community.post(postId)?.by, [
      SOCIAL_TYPE.comment,
      'đã bình luận về bài viết của bạn',
    ]);
    // If no comment is found here, the key is undefined, which the last loop passes over.
    deeds.set(community.comment(parentId ?? 0)?.by, [
      SOCIAL_TYPE.comment,
      'đã trả lời bình luận của bạn',
    ]);
    for (const [, , id] of text.matchAll(MENTION)) {
      deeds.set(Number(id), [SOCIAL_TYPE.mention, 'đã nhắc đến bạn trong một bình luận']);
    }
    for (const [to, [type, deed]] of deeds) {
      if (to) tell(to, by, type, postId, deed + quote(comment), createdAt);
    }
  }

  function fillKnownAccount() {
    const {id} = demoAccount;
    const ago = (hours: number) => now() - Math.round(hours * HOUR);
    // Announcements are spaced nine hours apart: 1, 10, 19 and 28 hours ago, and so on.
    for (const [index, one] of announcements.entries()) add(id, one, COMMUNITY, ago(1 + index * 9));
    for (const [index, by] of FOLLOWERS.slice(0, 7).entries())
      followed(by, id, ago(0.3 + index * 17));
    const own = community.posts().filter(({by}) => by === id);
    own.slice(0, 6).forEach((post, index) => {
      // Each post takes the next two followers: the first post those at 0 and 1, the second those
      // at 2 and 3.
      for (const by of FOLLOWERS.slice(index * 2, index * 2 + 2)) {
        // The follower's id serves as the number of minutes between post and like, so the times
        // differ but stay the same for a post. The cap keeps a like of a fresh post out of the
        // future.
        likedPost(by, post.id, Math.min(writtenAt(post) + by * 60, now()));
      }
      community.comments(post.id).slice(0, 3).forEach(commented);
    });
    // Runs after everything is added, as `add` marks each notice unread. Whatever is older than a
    // day then counts as read.
    for (const notice of notices) notice.isRead = notice.time < ago(24);
  }
  // Has to stand below `followed`, a constant that can't be used before its line has run.
  fillKnownAccount();

  return {
    add,
    followed,
    likedPost,
    likedComment,
    commented,
    /** Newest first. */
    of: (userId: number) =>
      notices
        .filter(({to}) => to === userId)
        .sort((one, other) => other.time - one.time || other.id - one.id),
  };
}

export const notificationsOf = statePerService(createNotices);
