// Action creators of new posts, and of the permissions that picking their media needs.
import {createAction} from '@reduxjs/toolkit';
import type {CreatePostPayload, UploadMediaAsset} from '@/api/composer/records';
import type {PostRecord} from '@/api/posts/records';
import type {PermissionStatus} from '@/platform/permissions';

type Assets = UploadMediaAsset[] | null | undefined;

/** Hears whether the post was created. A video that is uploaded in the background tells nobody. */
type UploadCallback = (ok: boolean, post?: PostRecord) => void;
/** What stood in a form, to be given back there. */
export type Written = {form: string; content: unknown};

type UploadOptions = {
  pushNotify?: boolean;
  /** Goes back to its form when the post is refused, or still waits at the second start. */
  written?: Written;
  /** Names a form that keeps what can't be sent: its next post takes the place of the failed one. */
  form?: string;
};
export type UploadType = 'foreground' | 'background';

/**
 * Hands a post to the worker, which uploads its media and creates it. `assetType` is "photo" or
 * "video". Posts don't wait for each other.
 */
export const uploadPost = createAction(
  'POST/CREATE_POST',
  (
    post: CreatePostPayload,
    assets?: Assets,
    assetType?: string,
    callback?: UploadCallback,
    uploadOptions?: UploadOptions,
    fakeIdToRetryUpload?: number,
  ) => ({payload: {post, assets, assetType, callback, uploadOptions, fakeIdToRetryUpload}}),
);

export const createFakeUploadingPost = createAction(
  'POST/CREATE_FAKE_UPLOADING_POST',
  (
    backgroundWorkId: number,
    uploadType: UploadType,
    postUpload: CreatePostPayload,
    assets?: Assets,
    assetType?: string,
    written?: Written,
  ) => ({payload: {postUpload, assets, assetType, uploadType, backgroundWorkId, written}}),
);

/** Takes a refused post out of the feed: sending the same again would change nothing. */
export const removeUploadingPost = createAction<number>('POST/REMOVE_UPLOADING_POST');

export const createPostSuccess = createAction<{newPost?: PostRecord}>('POST/CREATE_POST_SUCCESS');
export const createPostError = createAction<{data?: unknown}>('POST/CREATE_POST_ERROR');

export type Permissions = {
  cameraPermissionStatus: PermissionStatus;
  galleryPermissionStatus: PermissionStatus;
};

export const updatePermissionsStatus = createAction<Partial<Permissions>>(
  'PERMISSIONS/UPDATE_PERMISSIONS_STATUS',
);
