// The posts on their way to the service, and the device permissions asked for so far.
import {createReducer} from '@reduxjs/toolkit';
import {logoutSuccess} from '../app/actions';
import {resetFeed} from '../feed/reminder';

export type UploadingPost = {
  /** The placeholder's id: the upload's start time in Unix seconds. */
  id: number;
  placeholder: Record<string, unknown>;
  post: Record<string, unknown>;
  assets: {uri: string}[];
  assetType: string;
};

const nothing: UploadingPost[] = [];

export const uploadingPosts = createReducer(nothing, builder => {
  builder.addCase(logoutSuccess, () => nothing).addCase(resetFeed, () => nothing);
});

export const permissions = createReducer<Record<string, boolean>>({}, () => {});
