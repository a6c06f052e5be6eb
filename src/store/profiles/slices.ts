// Whom and what this device's user follows. Both outlive a logout.
import {createReducer} from '@reduxjs/toolkit';

type FollowedUser = {id: number; name?: string; image?: string};

export const followingUsers = createReducer<{data: FollowedUser[]}>({data: []}, () => {});
export const topicFollowed = createReducer<{id: number; name?: string}[]>([], () => {});
