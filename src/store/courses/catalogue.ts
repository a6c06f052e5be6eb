// The catalogue of courses as the shop sells them, read page by page.
import {createReducer} from '@reduxjs/toolkit';
import {select} from 'redux-saga/effects';
import {getRequestUrl, url} from '@/api';
import type {CourseCategoryProductRecord} from '@/api/courses/records';
import {coursesOf} from '@/api/courses/requests';
import {listOf} from '@/api/records';
import {asyncAction} from '../actions';
import {on, type Workers} from '../workers';
import type {getUserCoursesSuccess} from './actions';
import {types} from './actionTypes';
import {callCourses, read} from './workers/calls';

/**
 * Keeps the paged list of courses on sale in one slice and fills it with one worker. A request
 * reaches the reducer first, which sets the flags and moves the offset back to 0 unless more is
 * being loaded. The worker then reads that offset from the store and asks for the page. The
 * success action brings `isLoadMore` back, which decides whether the page is appended or replaces
 * the list.
 */
export const ITEM_CATEGORRY_PRODUCT_PAGE = 100;

export const GET_COURSE_CATEGORY_PRODUCTS = 'COURSE/GET_COURSE_CATEGORY_PRODUCTS';
export const GET_COURSE_CATEGORY_SUCCESS = 'COURSE/GET_COURSE_CATEGORY_SUCCESS';
export const GET_COURSE_CATEGORY_ERROR = 'COURSE/GET_COURSE_CATEGORY_ERROR';

export const getCourseCategoryProduct = asyncAction<
  {isRefresh: boolean; isLoadMore: boolean},
  {data?: CourseCategoryProductRecord[] | null; isLoadMore: boolean}
>(GET_COURSE_CATEGORY_PRODUCTS, GET_COURSE_CATEGORY_SUCCESS, GET_COURSE_CATEGORY_ERROR);

const initial = {
  isRefresh: false,
  isLoadMore: false,
  /** True until the first request has ended. */
  isLoading: true,
  courseCategoryProducts: [] as CourseCategoryProductRecord[],
  hasFailed: false,
  offset: 0,
  noMoreData: false,
};

/**
 * Spread into both outcomes, so a page that fails ends the loading flags just as one that arrives
 * does.
 */
const atRest = {isRefresh: false, isLoadMore: false, isLoading: false};

export const courseCategoryProduct = createReducer(initial, builder => {
  builder
    .addCase(getCourseCategoryProduct.request, (state, {payload: {isRefresh, isLoadMore}}) => ({
      ...state,
      isRefresh,
      isLoadMore,
      offset: isLoadMore ? state.offset : 0,
      noMoreData: !isRefresh,
    }))
    .addCase(getCourseCategoryProduct.success, (state, {payload: {data, isLoadMore}}) => {
      const page = listOf(data);
      // A failed refresh leaves the offset at 0, and the page after it is the first one again.
      const before = isLoadMore && state.offset > 0 ? state.courseCategoryProducts : [];
      // With 100 rows and offset 100, a next page of 40 gives 140 rows, offset 140 and
      // `noMoreData` true, since 40 is below 100. If there are exactly 100 courses, only a second,
      // empty page ends the list.
      return {
        ...atRest,
        hasFailed: false,
        courseCategoryProducts: [...before, ...page],
        offset: state.offset + page.length,
        noMoreData: page.length < ITEM_CATEGORRY_PRODUCT_PAGE,
      };
    })
    .addCase(getCourseCategoryProduct.failure, state => ({...state, ...atRest, hasFailed: true}))
    // A course that she has just begun is not offered again.
    .addCase(
      types.GET_USER_COURSES_SUCCESS,
      (state, {data}: ReturnType<typeof getUserCoursesSuccess>) => {
        // Changes the draft in place and returns nothing, which Immer allows as long as a case
        // does not do both. A row whose course the user does not have keeps its status.
        const statuses = new Map(coursesOf(data).map(({id, status}) => [id, status]));
        for (const row of state.courseCategoryProducts)
          row.courseStatus = statuses.get(row.courseId) ?? row.courseStatus;
      },
    );
});

function* onGetPage({payload: {isLoadMore}}: ReturnType<typeof getCourseCategoryProduct.request>) {
  // The reducer has already handled this same request, so this is 0 unless more is being loaded.
  const offset: number = yield select(state => state.courseCategoryProduct.offset);
  const query = {offset, limit: ITEM_CATEGORRY_PRODUCT_PAGE};
  const address = getRequestUrl(url.dailyCourse, {partial: 'categoryProducts'}, query);
  yield* callCourses(() => read<CourseCategoryProductRecord[]>(address), {
    success: data => getCourseCategoryProduct.success({data, isLoadMore}),
    failure: getCourseCategoryProduct.failure,
  });
}

export const catalogueWorkers = {
  watchGetCourseCategory: on(getCourseCategoryProduct.request, onGetPage),
} satisfies Workers;
