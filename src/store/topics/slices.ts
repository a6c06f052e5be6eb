// Topics and people that the community is offered. All of them outlive a logout.
import {createReducer} from '@reduxjs/toolkit';
import type {Topic} from './actions';
import {
  LOAD_SUGGEST_TOPIC_SUCCESS,
  LOAD_TRENDING_TOPICS_ERROR,
  LOAD_TRENDING_TOPICS_SUCCESS,
} from './actionTypes';

export {topicFeature} from './featuredTopics';
export {suggestUsers} from './suggestedUsers';

type Loaded = {type: string; payload?: {topics?: Topic[]}};

/**
 * `isLoading` is true from the start, before anything has been asked for, and the success is the
 * one action that ends it. A success without topics empties the list.
 */
export const suggestTopic = createReducer(
  {isLoading: true, isRefresh: false, isLoadMore: false, data: [] as Topic[]},
  builder => {
    builder.addCase(LOAD_SUGGEST_TOPIC_SUCCESS, (state, {payload}: Loaded) => {
      state.isLoading = false;
      state.data = payload?.topics ?? [];
    });
  },
);

/**
 * A success replaces the whole state, while an error changes just the flag and so keeps the topics
 * already shown. Starting another load has no case here: `isLoading` stays as it was.
 */
export const trendingTopics = createReducer({isLoading: true, topics: [] as Topic[]}, builder => {
  builder
    .addCase(LOAD_TRENDING_TOPICS_SUCCESS, (_state, {payload}: Loaded) => ({
      isLoading: false,
      topics: payload?.topics ?? [],
    }))
    .addCase(LOAD_TRENDING_TOPICS_ERROR, state => {
      state.isLoading = false;
    });
});
