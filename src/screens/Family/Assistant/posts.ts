// What both assistants do with posts.
import {listedPosts} from '@/api/posts/listed';
import type {PostRecord} from '@/api/posts/records';
import {pushSingleScreen} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {Storage} from '@/session/Storage';

export const COMMUNITY_POSTS = 10;

/** Makes the handler of a read that begins now. */
export function listInto(keep: (posts: PostRecord[]) => void) {
  const readAt = Date.now();
  return (posts: PostRecord[]) => keep(listedPosts(posts, readAt));
}

export const openComposer = (place: {group: object; topic: object}) =>
  pushSingleScreen(Storage.currentScreenStackId, Screens.Post, '', place, false);
