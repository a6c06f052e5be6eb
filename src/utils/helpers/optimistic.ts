// Placeholders for what a user just sent, shown until the service has answered, and the changes of
// the lists that hold them. The lists are changed in place: their screens keep them.

import type {CommentRecord} from '@/api/posts/records';
import type {Id} from '@/api/records';
import {CONTENT_TYPES, POST_EDIT_MODE, POST_TYPE} from '@/config/constants/content';
import {Storage} from '@/session/Storage';
import {isImageAsset, isVideoAsset} from '@/utils/validators';

type CommentInput = {content?: string; image?: string; imageRatio?: number};

/**
 * Takes the author from `Storage.user` at the moment of the call; with nobody signed in the author
 * has id 0 and empty texts. `replies` is left out on purpose of the caller: `composeNewComment`
 * adds it for top-level comments only. `createAt` is in whole seconds, while an id taken from the
 * clock is in milliseconds.
 */
export function fakeANewComment(id: number, input: CommentInput): CommentRecord {
  const {id: userId = 0, name = '', avatar = '', type = 0} = Storage.user ?? {};
  return {
    id,
    isDisabled: true,
    user: {id: userId, name, avatar, type},
    point: 0,
    isLike: 0,
    numberLike: 0,
    numberReply: 0,
    content: input.content ?? '',
    image: input.image ?? '',
    imageRatio: input.imageRatio ?? 1,
    createAt: Math.floor(Date.now() / 1000),
  };
}

/** Puts a new comment first or, with `append`, last: in the list, or in its parent's replies. */
export function composeNewComment(
  input: CommentInput,
  parentId: Id | null,
  currentComments: CommentRecord[] | null,
  append: boolean,
  id: number = Date.now(),
): CommentRecord[] {
  // A null list becomes a new array, so callers must use the returned list and not rely on their
  // own.
  const comments = currentComments ?? [];
  const comment = fakeANewComment(id, input);
  const put = (list: CommentRecord[]) => (append ? list.push(comment) : list.unshift(comment));
  // Any falsy id, 0 included, means the top level. Only such a comment gets its own `replies`; a
  // reply goes without.
  if (!parentId) {
    comment.replies = [];
    put(comments);
    return comments;
  }
  // Ids are compared strictly, so 1 and "1" differ. Without a match the list comes back unchanged
  // and the comment appears nowhere.
  const parent = comments.find(candidate => candidate.id === parentId);
  if (parent) {
    // A missing count starts from 0: the first reply makes it 1, and 2 becomes 3.
    parent.numberReply = (parent.numberReply ?? 0) + 1;
    parent.replies ??= [];
    put(parent.replies);
  }
  return comments;
}

/** Counts stay as they are: callers keep their own. */
export function removeOldComment(
  commentId: Id,
  parentId: Id | null,
  comments: CommentRecord[],
): CommentRecord[] {
  // `filter` builds a new array. A removed top-level comment therefore yields a new outer list and
  // leaves the given one intact, whereas a removed reply keeps the outer list and replaces the
  // parent's `replies`. Code that compares lists by identity sees only the first case as a change.
  const without = (list: CommentRecord[]) => list.filter(({id}) => id !== commentId);
  if (!parentId) return without(comments);
  const parent = comments.find(({id}) => id === parentId);
  if (parent?.replies) parent.replies = without(parent.replies);
  return comments;
}

/**
 * The placeholder's mark is `isDisable` here but `isDisabled` in a comment, so the two can't be
 * read by the same code.
 */
export type CommentaryPost = {
  id: Id;
  title: string;
  content: string;
  type: number;
  user: {id: number; name: string; avatar?: string};
  isDisable?: boolean;
};

/** Puts a question or answer under a practice or lesson first in its list. */
export function composeFakeCommentaryPost(
  input: {desc?: string; type?: number},
  currentPosts: CommentaryPost[] = [],
  id: Id = Date.now(),
): CommentaryPost[] {
  const {id: userId = 0, name, avatar} = Storage.user ?? {};
  // Changes the caller's own array and returns it; only when the argument is left out does a new
  // one arise.
  currentPosts.unshift({
    id,
    title: '',
    content: input.desc ?? '',
    type: input.type ?? 0,
    user: {id: userId, name: name ?? '', avatar: avatar ?? undefined},
    isDisable: true,
  });
  return currentPosts;
}

type UploadingPost = {
  desc?: string;
  color?: unknown[];
  backgroundId?: number;
  contentType?: number;
  type?: number;
  productLinks?: unknown[];
};

type PickedAsset = {uri: string; width: number; height: number; tags?: unknown[]};

/** The post that the feed shows while the real one is uploaded. */
export function composeFakeUploadingPost(
  id: Id,
  upload: UploadingPost,
  pickedAssets: PickedAsset[] | null | undefined,
  assetType: string | undefined,
) {
  const {id: userId = 0, name, avatar} = Storage.user ?? {};
  // Anything but an array counts as no assets, so the `map` calls below can't fail on null.
  const assets = Array.isArray(pickedAssets) ? pickedAssets : [];
  // `contentType` and `type` use `||`, so 0 falls back to a question too, while `backgroundId`
  // keeps a 0. The asset kind decides which list is filled: an unknown kind leaves both `images`
  // and `videos` empty, even when assets were picked. `createdAt` simply repeats the id.
  return {
    id,
    createdAt: id,
    user: {id: userId, name, avatar},
    content: upload.desc ?? '',
    contentType: upload.contentType || CONTENT_TYPES.question,
    type: upload.type || POST_TYPE.question,
    color: upload.color ?? [],
    backgroundId: upload.backgroundId ?? 0,
    productLinks: upload.productLinks ?? [],
    images: isImageAsset(assetType) ? assets.map(imageOf) : [],
    videos: isVideoAsset(assetType) ? assets.map(videoOf) : [],
    editMode: POST_EDIT_MODE.text,
    stageFilterValueId: 0,
    numberLike: 0,
    numberComment: 0,
    collectionId: 0,
    isAds: 0,
    title: '',
    url: '',
    sapo: '',
    seoTitle: '',
    shortDescription: '',
    metaDescription: '',
    metaKeywords: '',
    contentHeadings: [],
    topics: [],
    products: [],
    comments: [],
    group: {},
    ads: null,
  };
}

/**
 * The local file serves for all three sizes. The ratio is width over height, so 1080 x 1920 gives
 * 0.5625, and a height of 0 would give Infinity.
 */
const imageOf = ({uri, width, height, tags = []}: PickedAsset) => ({
  url: uri,
  full_url: uri,
  bigger_url: uri,
  ratio: width / height,
  tags,
});

/**
 * The video file also stands in for its preview and thumbnail, and its measured size is ignored in
 * favour of a square.
 */
const videoOf = ({uri}: PickedAsset) => ({
  ratio: 1,
  url: uri,
  previewUrl: uri,
  gifUrl: uri,
  thumbnail: uri,
});
