// Learning points, and the users who lead by them.
import {createReducer} from '@reduxjs/toolkit';

export const loyalty = createReducer<Record<string, unknown>>({}, () => {});
export const loyaltyListUser = createReducer<Record<string, unknown>>({}, () => {});
