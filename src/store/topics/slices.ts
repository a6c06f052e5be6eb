// Topics and people that the community is offered. All of them outlive a logout.
import {createReducer} from '@reduxjs/toolkit';

type Topic = {id: number; name?: string};
type SuggestedUser = {id: number; name?: string; avatar?: string};

export const suggestTopic = createReducer<Topic[]>([], () => {});
export const topicFeature = createReducer<Topic[]>([], () => {});
export const suggestUsers = createReducer<SuggestedUser[]>([], () => {});
export const trendingTopics = createReducer<Topic[]>([], () => {});
