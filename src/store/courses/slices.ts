// The courses of the signed-in user.
import {createReducer} from '@reduxjs/toolkit';
import {logoutSuccess} from '../app/actions';

/**
 * Holds two slices that start empty and handle one action, the logout, by going back to that same
 * empty object.
 */
const noCourses: Record<string, unknown> = {};
export const courses = createReducer(noCourses, builder => {
  builder.addCase(logoutSuccess, () => noCourses);
});

const noProducts: Record<string, unknown> = {};
export const courseCategoryProduct = createReducer(noProducts, builder => {
  builder.addCase(logoutSuccess, () => noProducts);
});
