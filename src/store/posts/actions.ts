// Action creators of what users do with posts.
import {USER_LIKE_POST} from './actionTypes';

type Id = number | string;

/** `callback` hears, exactly once, whether the service took the new state. */
export const likePost = (
  postId: Id,
  isLike: boolean,
  callback?: (hasSucceeded: boolean) => void,
) => ({type: USER_LIKE_POST, payload: {postId, isLike, callback}});

/** The creators that components take bound to the store, as their `userActions`. */
export type UserActions = {likePost: (...args: Parameters<typeof likePost>) => unknown};
