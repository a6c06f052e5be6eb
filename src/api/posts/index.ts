// Posts and their comments: the records, the requests, and the cached post.
export {changePost, isVideoList, patchPost, postKeys, restartFetches} from './cache';
export type * from './records';
export * from './requests';
export {usePostCard, usePostDetail} from './usePost';
export {useSendLike} from './useSendLike';
