// Whom and what this device's user follows.
import {createReducer, type UnknownAction} from '@reduxjs/toolkit';
import {withoutRepeats} from '@/api/paging';
import type {FollowListUser} from '@/api/profiles/records';
import type {FeaturedTopicRecord} from '../topics/featuredTopics';

export type TopicListRecord = FeaturedTopicRecord;

export const FOLLOWING_SUCCESS = 'LOAD_USER_LIST_FOLLOWING_DATA_SUCCESS';
const TOPICS = {
  load: 'LOADING_FOLLOWED_GROUP',
  refresh: 'REFRESH_FOLLOWED_GROUP',
  success: 'LOAD_FOLLOWED_GROUP_DATA_SUCCESS',
  error: 'LOAD_FOLLOWED_GROUP_DATA_ERROR',
};

export const loadingFollowedTopicData = () => ({type: TOPICS.load});
export const refreshFollowedTopicData = () => ({type: TOPICS.refresh});
export const loadDataSuccess = (groupFollowedData: TopicListRecord[]) => ({
  type: TOPICS.success,
  groupFollowedData,
});
export const loadDataError = () => ({type: TOPICS.error});

type FollowingPage = {data: FollowListUser[]; offset: number; limit: number};

/** The followed users, as far as they were loaded. A comment offers them for its mentions. */
export const followingUsers = createReducer({data: [] as FollowListUser[]}, builder => {
  builder
    // A page takes its place among those that are known, and a short one ends them.
    .addCase(FOLLOWING_SUCCESS, ({data: known}, page: UnknownAction) => {
      const {data, offset, limit} = page as unknown as FollowingPage;
      const after = data.length < limit ? [] : known.slice(offset + limit);
      return {data: withoutRepeats([...known.slice(0, offset), ...data, ...after])};
    });
});

const idle = {isLoading: false, isRefresh: false};

export const topicFollowed = createReducer(
  {...idle, topicFollowedData: [] as TopicListRecord[]},
  builder => {
    builder
      .addCase(TOPICS.load, state => ({...state, isLoading: true}))
      .addCase(TOPICS.refresh, state => ({...state, isRefresh: true}))
      .addCase(TOPICS.success, (_state, {groupFollowedData}: UnknownAction) => ({
        ...idle,
        topicFollowedData: groupFollowedData as TopicListRecord[],
      }))
      .addCase(TOPICS.error, state => ({...state, ...idle}));
  },
);
