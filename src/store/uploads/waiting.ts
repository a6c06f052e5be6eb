// The posts that the service doesn't have yet. The device keeps them too, so that the next start of the
// application shows them again.
import type {Store} from '@reduxjs/toolkit';
import {findPost} from '@/api/composer/requests';
import {listOf} from '@/api/records';
import {EVENT} from '@/config/constants/events';
import {claimForPage} from '@/platform/pageClaims';
import {onUserLeft, untilUserLeaves} from '@/session/owner';
import {Services} from '@/session/services';
import {countUnsent, holdUnsent, takeUnsent} from '@/session/unsent';
import {isImageAsset, isVideoAsset} from '@/utils/validators';
import type {RootState} from '../reducer';
import {createFakeUploadingPost, removeUploadingPost} from './actions';
import {
  emitProgress,
  giveBack,
  notifyFailure,
  notifySuccess,
  type UploadPostProgressEvent,
} from './reports';
import type {UploadingPostEntry} from './slices';
import {uploadStatusOf} from './status';

type WaitingPost = Pick<
  UploadingPostEntry,
  'id' | 'postUpload' | 'assets' | 'assetType' | 'written'
> & {
  /** How many photos or films she chose. The version before didn't save it. */
  assetCount?: number;
  /** An earlier start has offered another try. */
  isOffered?: boolean;
};

const FORM = 'posts on their way';
const SHAPE = {
  id: 0,
  postUpload: {title: '', desc: '', topicId: [0]},
  assets: [{uri: '', width: 0, height: 0}],
  assetType: '',
  written: {form: ''},
  assetCount: 0,
  isOffered: false,
};

const held = new Map<number, {isOffered?: boolean; release: () => void}>();
onUserLeft(() => held.clear());

export function releasePost(id: number) {
  held.get(id)?.release();
  held.delete(id);
}

const claimPost = (id: number) => claimForPage(`post ${id}`);

export function holdPost({id, postUpload, assets, assetType, written, ...rest}: WaitingPost) {
  // Another try doesn't make it a new post.
  const {assetCount, isOffered = held.get(id)?.isOffered} = rest;
  releasePost(id);
  claimPost(id);
  const post = {id, postUpload, assets, assetType, written, assetCount, isOffered};
  held.set(id, {isOffered, release: holdUnsent(FORM, post)});
}

Services.EventEmitter.on(EVENT.uploadPostProcess, (...[state, id]: UploadPostProgressEvent) => {
  if (state === 'onSuccess') releasePost(id);
});

/**
 * Resolves with the post if the service has it although no answer said so. The list below shows it
 * already if it was read since the post was stored.
 */
export async function findStored({id, postUpload, assets, assetType}: WaitingPost) {
  const photos = isImageAsset(assetType) ? listOf(assets).length : 0;
  const stored = await findPost(postUpload, photos, id);
  if (stored) {
    notifySuccess();
    emitProgress('onSuccess', id, 100, stored, Number(stored.createdAt) * 1000);
  }
  return stored;
}

/** The device has dropped some of its photos, or its film. */
function isIncomplete({postUpload, assets, assetType, written, assetCount}: WaitingPost) {
  const hadAssets = written ? isImageAsset(assetType) || isVideoAsset(assetType) : !postUpload.desc;
  return listOf(assets).length < (assetCount ?? Number(hadAssets));
}

async function takeUp({dispatch, getState}: Store<RootState>, post: WaitingPost) {
  const {id, postUpload, assets, assetType, written} = post;
  const {uploadState} = uploadStatusOf(id);
  if (!id || !postUpload || uploadState === 'onSuccess') return;
  holdPost(post);
  // Another page may still be sending it.
  await untilUserLeaves(claimPost(id));
  // A film that is uploaded in the background goes on by itself.
  const running = getState().uploadingPosts.data.find(entry => entry.id === id);
  const {uploadType, assets: media} = running ?? {uploadType: 'foreground', assets};
  dispatch(createFakeUploadingPost(id, uploadType, postUpload, media, assetType, written));
  if (running && uploadState !== 'onFailure') return;

  const stored = await findStored(post);
  if (stored) return;
  // While the service can't tell, it may have the post: from its form that would be sent twice.
  if ((!post.isOffered || stored === null) && !isIncomplete(post)) {
    holdPost({...post, isOffered: true});
    return emitProgress('onFailure', id, 0);
  }
  releasePost(id);
  dispatch(removeUploadingPost(id));
  if (written && (postUpload.desc || listOf(assets).length > 0)) giveBack(written);
  else notifyFailure();
}

export const countWaiting = () => countUnsent(FORM);

/**
 * Shows what was waiting when the application was closed, and offers another try. The next start gives
 * it back to its form.
 */
export function takeUpWaiting(store: Store<RootState>) {
  for (let post = takeNext(); post; post = takeNext()) takeUp(store, post);
}

const takeNext = () => takeUnsent<WaitingPost>(FORM, SHAPE);
