// Creates posts: the placeholder, then the media, then the post itself.
import {call, put} from 'redux-saga/effects';
import type {ApiResponse} from '@/api';
import type {CreatePostPayload} from '@/api/composer/records';
import {sendPost} from '@/api/composer/requests';
import type {NewComment, PostRecord} from '@/api/posts/records';
import {listOf} from '@/api/records';
import {type UploadedImage, uploadImagesAsset, uploadVideoAsset} from '@/api/uploadDriver';
import {POST_CONTENT_TYPES} from '@/config/constants/content';
import {requestUploadVideoPostConfigs} from '@/config/remoteConfig';
import {showToast} from '@/navigation';
import {crashReporter} from '@/platform/crashReporter';
import {platformName} from '@/platform/deviceInfo';
import type {PickedPhoto} from '@/platform/photoPicker';
import {onUserLeft} from '@/session/owner';
import {Storage} from '@/session/Storage';
import {countUnsent, withdrawUnsent} from '@/session/unsent';
import {isLink, isVideoAsset} from '@/utils/validators';
import {UPLOAD_BABY_AVATAR_SUCCESS} from '../family/actions';
import {on, type Workers} from '../workers';
import {
  createFakeUploadingPost,
  createPostError,
  createPostSuccess,
  removeUploadingPost,
  uploadPost,
  type Written,
} from './actions';
import {startInBackground} from './background';
import {
  emitProgress,
  giveBack,
  notifyFailure,
  notifyStart,
  notifySuccess,
  reportFailure,
  reportSubmission,
  reportSuccess,
} from './reports';
import {uploadStatusOf} from './status';
import {findStored, holdPost, releasePost} from './waiting';

type HandedIn = ReturnType<typeof uploadPost>;
type Upload = ReturnType<typeof uploadOf>;

const BABY_PHOTOS = {groupId: 2, topicId: 1774};

let lastId = 0;

/** The time in seconds. Two posts of the same second still get a placeholder each. */
function newPlaceholderId() {
  lastId = Math.max(lastId + 1, Math.floor(Date.now() / 1000));
  return lastId;
}

/** The placeholders whose posts stay in a form, or go back there, when they can't be sent. */
const formOf = new Map<number, string>();
onUserLeft(() => formOf.clear());

/** Sent again from the feed, a post no longer waits in its form too, unless it is refused there. */
function leaveForm(id: number, {desc = ''}: CreatePostPayload): Written | undefined {
  const form = formOf.get(id);
  formOf.delete(id);
  const isIt = (comment: unknown) => ((comment as NewComment | null)?.content ?? '') === desc;
  const content = form && withdrawUnsent(form, isIt);
  return content ? {form, content} : undefined;
}

const hasFailed = (id: number) => uploadStatusOf(id).uploadState === 'onFailure';

/** A form gives back the oldest first, so the next post from there takes the place of that one. */
const failedFrom = (form?: string) =>
  [...formOf].find(([id, itsForm]) => itsForm === form && hasFailed(id))?.[0];

function uploadOf({payload: {post, assets, fakeIdToRetryUpload, ...rest}}: HandedIn) {
  const {extraData} = post;
  const hasNoPicture = extraData && !isLink(extraData.image);
  const form = rest.uploadOptions?.form;
  const id = fakeIdToRetryUpload ?? failedFrom(form) ?? newPlaceholderId();
  if (form) formOf.set(id, form);
  const written = form ? undefined : (leaveForm(id, post) ?? rest.uploadOptions?.written);
  const isSentAgain = hasFailed(id);
  if (isSentAgain) emitProgress('onPrepare', id, 0);
  return {
    ...rest,
    id,
    written,
    isSentAgain,
    post: hasNoPicture ? {...post, extraData: {...extraData, image: ''}} : post,
    assets: listOf(assets),
  };
}

/** The switches for this video when `BackgroundUpload` is to send it; else nothing. */
async function backgroundSettingsOf({assets, assetType}: Upload) {
  if (platformName !== 'android' || !assets.length || !isVideoAsset(assetType)) return undefined;
  const android = (await requestUploadVideoPostConfigs().catch(() => undefined))?.android;
  return android?.enableUploadVideo ? android : undefined;
}

/** Returns the post with its uploaded media, or nothing when none of them has arrived. */
function* uploadMedia({id, post, assets, assetType, uploadOptions}: Upload) {
  if (!assets.length) return post;
  if (uploadOptions?.pushNotify) notifyStart(assetType);
  if (isVideoAsset(assetType)) {
    const name: string | undefined = yield call(uploadVideoAsset, assets, id);
    return name ? {...post, videos: [{name, tags: assets[0]?.tags ?? []}]} : undefined;
  }
  const images: UploadedImage[] = yield uploadImagesAsset(assets).catch(() => []);
  if (!images.length) return undefined;
  if (images.length < assets.length) showToast({message: 'Không thể tải ảnh lên'});
  return {...post, images};
}

/** A fault of the screen that asked must not stop the posts that wait. */
function tell({callback}: Upload, ok: boolean, post?: PostRecord) {
  try {
    callback?.(ok, post);
  } catch (error) {
    crashReporter.recordError(error);
  }
}

function* fail(upload: Upload, refusal?: ApiResponse<PostRecord>) {
  const {id, post, written, callback, uploadOptions: {form} = {}} = upload;
  tell(upload, false, refusal?.data ?? undefined);
  reportFailure(id, post);
  // What its form gives back after the next start must not wait in the feed too.
  if (form && countUnsent(form) > 0) releasePost(id);
  // A text that no form would keep stays for another try.
  if (refusal && (written || callback || !post.desc)) {
    releasePost(id);
    yield put(removeUploadingPost(id));
  }
  if (refusal && written) giveBack(written, refusal.msg);
  else notifyFailure(refusal?.msg);
  yield put(createPostError({data: refusal}));
}

function* createPost(upload: Upload) {
  const {id, post, assets, assetType, uploadOptions, written} = upload;
  const background: {allowCompression: boolean} | undefined = yield backgroundSettingsOf(upload);
  const uploadType = background ? 'background' : 'foreground';
  yield put(createFakeUploadingPost(id, uploadType, post, assets, assetType, written));
  const stored: PostRecord | undefined = upload.isSentAgain
    ? yield findStored({id, postUpload: post, assets, assetType})
    : undefined;
  if (stored) return tell(upload, true, stored);
  if (background) {
    const isTaken: boolean = yield startInBackground({
      ...background,
      id,
      post,
      uri: assets[0]?.uri,
    });
    if (!isTaken) yield* fail(upload);
    return;
  }

  const complete: CreatePostPayload | undefined = yield* uploadMedia(upload);
  if (!complete) return yield* fail(upload);
  reportSubmission(complete);
  const answer: ApiResponse<PostRecord> | undefined = yield sendPost(complete).catch(
    () => undefined,
  );
  if (answer?.status !== 1) return yield* fail(upload, answer);

  const newPost = answer.data ?? undefined;
  tell(upload, true, newPost);
  if (uploadOptions?.pushNotify) notifySuccess();
  reportSuccess(id, newPost);
  yield put(createPostSuccess({newPost}));
}

/** The placeholders of the posts on their way. */
const underWay = new Set<number>();

function* onUploadPost(action: HandedIn) {
  const upload = uploadOf(action);
  // A retry of a post that is still on its way would create it twice.
  if (underWay.has(upload.id)) return;
  underWay.add(upload.id);
  const {post: postUpload, assets, uploadOptions} = upload;
  const written = upload.written ?? uploadOptions?.written;
  holdPost({...upload, postUpload, assetCount: assets.length, written});
  try {
    yield call(createPost, upload);
  } finally {
    underWay.delete(upload.id);
  }
}

function* postBabyAvatar({image}: {type: string; image: PickedPhoto}) {
  const post = {
    contentType: POST_CONTENT_TYPES[1].type,
    groupId: BABY_PHOTOS.groupId,
    title: ['Mẹ', Storage.user?.name, 'chia sẻ ảnh của con'].filter(Boolean).join(' '),
    products: [],
    topicId: [BABY_PHOTOS.topicId],
  };
  yield put(uploadPost(post, [image], 'photo', undefined, {pushNotify: false}));
}

export const uploadWorkers = {
  watchUserUploadBabyAvatar: on(UPLOAD_BABY_AVATAR_SUCCESS, postBabyAvatar),
  watchUserUploadPost: on(uploadPost, onUploadPost),
} satisfies Workers;
