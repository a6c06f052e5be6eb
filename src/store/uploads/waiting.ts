// The posts that the service doesn't have yet. The device keeps them too, so that the next start of the
// application shows them again.
import type {Store} from '@reduxjs/toolkit';
import {findPost} from '@/api/composer/requests';
import {listOf} from '@/api/records';
import {EVENT} from '@/config/constants/events';
import {onUserLeft} from '@/session/owner';
import {Services} from '@/session/services';
import {countUnsent, holdUnsent, takeUnsent} from '@/session/unsent';
import {isImageAsset, isVideoAsset} from '@/utils/validators';
import type {RootState} from '../reducer';
import {createFakeUploadingPost, removeUploadingPost} from './actions';
import {emitProgress, giveBack, notifySuccess, type UploadPostProgressEvent} from './reports';
import type {UploadingPostEntry} from './slices';
import {uploadStatusOf} from './status';

type WaitingPost = Pick<
  UploadingPostEntry,
  'id' | 'postUpload' | 'assets' | 'assetType' | 'written'
>;

const FORM = 'posts on their way';
const SHAPE = {
  id: 0,
  postUpload: {title: '', desc: '', topicId: [0]},
  assets: [{uri: '', width: 0, height: 0}],
  assetType: '',
  written: {form: ''},
};

const held = new Map<number, () => void>();
onUserLeft(() => held.clear());

export function releasePost(id: number) {
  held.get(id)?.();
  held.delete(id);
}

export function holdPost({id, postUpload, assets, assetType, written}: WaitingPost) {
  releasePost(id);
  held.set(id, holdUnsent(FORM, {id, postUpload, assets, assetType, written}));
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

/** Without its film, or with nothing at all, a post can't be sent again. */
const isIncomplete = ({postUpload, assets, assetType}: WaitingPost) =>
  listOf(assets).length === 0 && (isVideoAsset(assetType) || !postUpload.desc);

async function takeUp({dispatch, getState}: Store<RootState>, post: WaitingPost) {
  const {id, postUpload, assets, assetType, written} = post;
  const {uploadState} = uploadStatusOf(id);
  if (!id || !postUpload || uploadState === 'onSuccess') return;
  holdPost(post);
  // A film that is uploaded in the background goes on by itself.
  const running = getState().uploadingPosts.data.find(entry => entry.id === id);
  const {uploadType, assets: media} = running ?? {uploadType: 'foreground', assets};
  dispatch(createFakeUploadingPost(id, uploadType, postUpload, media, assetType, written));
  if (running && uploadState !== 'onFailure') return;

  if (await findStored(post)) return;
  if (!isIncomplete(post)) return emitProgress('onFailure', id, 0);
  releasePost(id);
  dispatch(removeUploadingPost(id));
  if (written) giveBack(written);
}

export const countWaiting = () => countUnsent(FORM);

/** Shows what was waiting when the application was closed, and offers another try. */
export function takeUpWaiting(store: Store<RootState>) {
  for (let post = takeNext(); post; post = takeNext()) takeUp(store, post);
}

const takeNext = () => takeUnsent<WaitingPost>(FORM, SHAPE);
