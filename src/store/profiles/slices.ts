// Whom and what this device's user follows. Both outlive a logout.
import {createReducer} from '@reduxjs/toolkit';

export const followingUsers = createReducer<{id: number; name?: string}[]>([], () => {});
export const topicFollowed = createReducer<{id: number; name?: string}[]>([], () => {});
