// Action creators of the topics: the trending ones, one topic, and its posts.

import type {PostRecord} from '@/api/posts/records';
import type {Id, Sent} from '@/api/records';
import {asyncAction} from '../actions';
import type {Callbacks} from '../serviceCall';
import * as types from './actionTypes';

type CallbackError = Callbacks['callbackError'];

export type Topic = Sent<{id: number; name?: string}>;

export const loadTrendingTopics = () => ({type: types.LOAD_TRENDING_TOPICS});
export const loadTrendingTopicsSuccess = (topics: Topic[]) => ({
  type: types.LOAD_TRENDING_TOPICS_SUCCESS,
  payload: {topics},
});
export const loadTrendingTopicsError = () => ({type: types.LOAD_TRENDING_TOPICS_ERROR});

/** The posts that a topic puts forward; with a course, those about it, sponsored ones among them. */
export const loadDataTopicHighlight = (
  id: Id,
  offset: number,
  limit: number,
  callbackSuccess?: (posts: PostRecord[]) => void,
  callbackError?: CallbackError,
  courseId?: Id,
) => ({
  type: types.LOAD_DATA_TOPIC_HIGHLIGHT,
  id,
  offset,
  limit,
  courseId,
  callbackSuccess,
  callbackError,
});
export const loadDataTopicHighlightSuccess = () => ({
  type: types.LOAD_DATA_TOPIC_HIGHLIGHT_SUCCESS,
});
export const loadDataTopicHighlightError = () => ({type: types.LOAD_DATA_TOPIC_HIGHLIGHT_ERROR});

export type TopicInfo = {topicInfo: unknown; topicFilters: unknown};

export const getTopicProfileInfo = asyncAction<
  {
    topicId: Id;
    callbackSuccess?: (topicInfo: unknown, topicFilters: unknown) => void;
    callbackError?: CallbackError;
  },
  TopicInfo
>(types.LOAD_DATA_TOPIC_INFO, types.LOAD_DATA_TOPIC_INFO_SUCCESS, types.LOAD_DATA_TOPIC_INFO_ERROR);

export const getTopicProfileTabData = asyncAction<
  {
    topicId: Id;
    /** Further parameters of the query. */
    filters?: Record<string, string | number>;
    /** A part of the path that narrows the posts down. */
    relative?: string;
    offset: number;
    limit: number;
    callbackSuccess?: (posts: PostRecord[]) => void;
    callbackError?: CallbackError;
  },
  PostRecord[]
>(types.LOAD_DATA_TOPIC_TAB, types.LOAD_DATA_TOPIC_TAB_SUCCESS, types.LOAD_DATA_TOPIC_TAB_ERROR);
