// The posts on their way to the service, and the device permissions asked for so far.
import {createReducer} from '@reduxjs/toolkit';
import type {CreatePostPayload, UploadMediaAsset} from '@/api/composer/records';
import {composeFakeUploadingPost} from '@/utils/helpers/optimistic';
import {resetFeed} from '../feed/reminder';
import {
  createFakeUploadingPost,
  type Permissions,
  removeUploadingPost,
  type UploadType,
  updatePermissionsStatus,
  type Written,
} from './actions';

export type UploadingPostEntry = {
  /** The placeholder's id: the upload's start time in Unix seconds. */
  id: number;
  /** The post as its writer handed it in; a retry sends it again. */
  postUpload: CreatePostPayload;
  assets?: UploadMediaAsset[] | null;
  assetType?: string;
  uploadType: UploadType;
  written?: Written;
  /** The post as it will look. */
  expectOutput: ReturnType<typeof composeFakeUploadingPost>;
};

const nothing = {data: [] as UploadingPostEntry[]};

export const uploadingPosts = createReducer(nothing, builder => {
  builder
    .addCase(createFakeUploadingPost, (state, {payload: {backgroundWorkId: id, ...upload}}) => {
      const {postUpload, assets, assetType} = upload;
      const expectOutput = composeFakeUploadingPost(id, postUpload, assets, assetType);
      const earlier = state.data.find(entry => entry.id === id);
      if (earlier) Object.assign(earlier, upload, {expectOutput});
      else state.data.unshift({...upload, id, expectOutput});
    })
    .addCase(removeUploadingPost, (state, {payload}) => {
      state.data = state.data.filter(({id}) => id !== payload);
    })
    .addCase(resetFeed, () => nothing);
});

const notAsked: Permissions = {cameraPermissionStatus: 'denied', galleryPermissionStatus: 'denied'};

export const permissions = createReducer(notAsked, builder => {
  builder.addCase(updatePermissionsStatus, (state, {payload}) => ({...state, ...payload}));
});
