// Posts and comments as the application reads them: each user sees likes and follows of her own.
import type {FastifyRequest} from 'fastify';
import type {Account} from './accounts';
import {type Comment, writtenAt} from './community';
import {type ClipName, clips} from './data/clips';
import type {Post, Submitted} from './data/posts';
import {topics} from './data/topics';
import {products} from './domains/shop/data/products';
import {productRecord} from './domains/shop/records';
import {ratioOf, type Shape} from './pictures';
import {avatarOf, pictureUrl} from './records';
import {originOf, type Service} from './service';

const TEXT = 1;
const MARKDOWN = 2;
/**
 * Counts comments on the post itself; their replies come along inside them.
 */
const PREVIEWED_COMMENTS = 2;
const SHOWN_REPLIES = 3;

/**
 * Spread into the post's record by its kind, so these keys must match the kinds that posts use.
 */
const KINDS = {
  article: {type: 2, contentType: 1},
  question: {type: 1, contentType: 2},
  confide: {type: 6, contentType: 3},
  review: {type: 4, contentType: 4},
};

/**
 * The id is just the place in this list, counted from 1; what the tag points at goes into objId.
 */
const tagRecords = (tags: Post['tags'] = []) =>
  tags.map(({type, id, name, x, y}, index) => ({
    id: index + 1,
    objId: id,
    name,
    type,
    positionX: x,
    positionY: y,
  }));

function photoRecord(origin: string, icons: string, shape: Shape, tags?: Post['tags']) {
  // One drawn picture serves all three sizes, and its ratio follows from the shape: wide gives
  // 1080 / 720 = 1.5.
  const url = pictureUrl(origin, icons, shape);
  return {url, full_url: url, bigger_url: url, ratio: ratioOf(shape), tags: tagRecords(tags)};
}

function clipRecord(origin: string, clip: ClipName) {
  const {icons, shape} = clips[clip];
  const still = pictureUrl(origin, icons, shape);
  const url = `${origin}/clips/${clip}.mp4`;
  return {url, thumbnail: still, gifUrl: still, previewUrl: still, ratio: ratioOf(shape)};
}

/** Uploaded photos carry their size in their name. */
function ratioOfPhoto(address = ''): number {
  // A name ending in _1200x800.jpg gives 1200 / 800 = 1.5. Without such an ending both parts are
  // undefined, the division gives NaN, and the ratio falls back to 1. A comment without an image
  // takes the same path.
  const [, width, height] = /_(\d+)x(\d+)\.\w+$/.exec(address) ?? [];
  return Number(width) / Number(height) || 1;
}

/** The service can't look into a video, so a drawn picture stands for its first frame. */
function submittedFields(origin: string, {images, video, groupId, ...fields}: Submitted) {
  const still = pictureUrl(origin, 'mobile-phone+sparkles', 'square');
  // Sets images and videos even when they are empty, because post spreads this record over its own
  // and must not keep the drawn ones. The groupId is taken out of the fields and sent as a group
  // instead.
  return {
    ...fields,
    ...(groupId && {group: {id: groupId}}),
    images: images.map(url => ({
      url,
      full_url: url,
      bigger_url: url,
      ratio: ratioOfPhoto(url),
      tags: [],
    })),
    videos: video
      ? [{url: video, thumbnail: still, gifUrl: still, previewUrl: still, ratio: 1}]
      : [],
  };
}

/**
 * Finds lines that start with two or three marks and a space: "## Sleep" gives level 2 and the
 * title "Sleep", while one or four marks give nothing.
 */
const headingsOf = (markdown: string) =>
  [...markdown.matchAll(/^(#{2,3}) (.+)$/gm)].map(([, marks = '', title]) => ({
    level: marks.length,
    title,
  }));

/** Makes the records for the user who asks. */
export function readerOf({accounts, community}: Service, request: FastifyRequest) {
  const origin = originOf(request);
  // Bound to one request: likes, follows and hidden posts below are those of this user, so a
  // reader must not be kept for another request. Without a user, the follow flag is 0 and nothing
  // is hidden.
  const user = accounts.signedIn(request);

  const person = (id: number) => {
    // The cast takes for granted that the id belongs to an account, so whoever writes a post or
    // comment must have one.
    const account = accounts.get(id) as Account;
    return {
      id,
      name: account.name,
      avatar: avatarOf(account, origin),
      hasTick: account.hasTick ? 1 : 0,
      type: account.type,
      isFollow: user?.followedUsers.has(id) ? 1 : 0,
    };
  };

  // Likes are the number written with the comment plus those given in the service: 12 written and
  // 1 given make 13. The reply count of 0 is a default that commentWithReplies overwrites.
  const comment = (written: Comment) => ({
    id: written.id,
    user: person(written.by),
    content: written.text,
    image: written.image ?? '',
    imageRatio: ratioOfPhoto(written.image),
    createAt: written.createdAt,
    isLike: community.commentLikes.has(written.id, user?.id) ? 1 : 0,
    numberLike: written.likes + community.commentLikes.count(written.id),
    numberReply: 0,
    point: 0,
  });

  const commentWithReplies = (written: Comment) => {
    const all = community.comments(written.postId);
    const replies = all.filter(({parentId}) => parentId === written.id);
    // The count covers all replies, the list just the first three: with 5 replies, numberReply is
    // 5 and three records follow. Replies go through comment, so they carry no replies of their
    // own.
    return {
      ...comment(written),
      numberReply: replies.length,
      replies: replies.slice(0, SHOWN_REPLIES).map(comment),
    };
  };

  const post = (written: Post) => {
    // The post's own origin is renamed, since origin here already means the address of the
    // service.
    const {photos = [], origin: asked} = written;
    const comments = community.comments(written.id);
    // Takes the last two comments that aren't replies. Reversed below, comments 1 to 4 are sent as
    // 4, 3. The filter has made a new array, so reversing leaves the community's list alone.
    const newest = comments.filter(({parentId}) => !parentId).slice(-PREVIEWED_COMMENTS);
    // The order of the spreads matters. Submitted fields come after the drawn images and videos
    // and replace them, while likes, comments and url come later still and can't be replaced by
    // them. A summary is what makes a post Markdown, with headings and an seoTitle. Products
    // appear in the order of the catalogue, not in that of the post, and numberComment includes
    // replies.
    return {
      id: written.id,
      user: person(written.by),
      title: written.title ?? '',
      ...(written.summary && {seoTitle: written.title}),
      content: written.text,
      shortDescription: written.summary ?? '',
      sapo: written.summary ?? '',
      contentHeadings: written.summary ? headingsOf(written.text) : [],
      editMode: written.summary ? MARKDOWN : TEXT,
      ...KINDS[written.kind],
      createdAt: writtenAt(written),
      // A single photo may stand taller than those beside each other.
      images: photos.map((icons, index) =>
        photoRecord(
          origin,
          icons,
          photos.length > 1 ? 'square' : 'wide',
          index === 0 ? written.tags : undefined,
        ),
      ),
      videos: written.clip ? [clipRecord(origin, written.clip)] : [],
      sensitive: 0,
      topics: [{id: topics[written.topic].id, name: topics[written.topic].name}],
      products: products
        .filter(product => written.products?.includes(product.id))
        .map(product => productRecord(product, origin)),
      productLinks: (written.links ?? []).map(path => origin + path),
      ...(written.ads && {
        ads: {...written.ads, url: written.ads.url && origin + written.ads.url},
      }),
      ...(asked && {
        questionableId: asked.id,
        questionableType: asked.type,
        extraData: {
          title: asked.title,
          desc: asked.desc,
          image: pictureUrl(origin, asked.icons, 'square'),
          ...asked.inCourse,
        },
      }),
      ...(written.submitted && submittedFields(origin, written.submitted)),
      numberLike: written.likes + community.likes.count(written.id),
      isLikePost: community.likes.has(written.id, user?.id) ? 1 : 0,
      numberComment: comments.length,
      comments: newest.reverse().map(commentWithReplies),
      url: `${origin}/post/${written.id}`,
      hasDeleted: false,
      isSaved: 0,
      source: 'discovery',
    };
  };

  /** Leaves out what the user has hidden, people and posts. */
  const isShown = ({id, by}: Post) => !user?.hiddenPosts.has(id) && !user?.blockedUsers.has(by);

  // The post function doesn't consult isShown, so whoever builds a list has to filter it first.
  return {origin, user, person, comment, commentWithReplies, post, isShown};
}
