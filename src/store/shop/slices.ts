// What the shop's home shows. None of it belongs to a user, so all of it outlives a logout.
import {createReducer} from '@reduxjs/toolkit';

export const shopMenu = createReducer<Record<string, unknown>>({}, () => {});
export const shopCategories = createReducer<Record<string, unknown>>({}, () => {});
export const flashSale = createReducer<Record<string, unknown>>({}, () => {});
