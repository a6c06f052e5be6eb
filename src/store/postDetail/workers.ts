// Loads what the post detail shows beside the post.
import {call, put} from 'redux-saga/effects';
import {type ApiResponse, getRequestUrl, url} from '@/api';
import {request} from '@/api/request';
import {on} from '../workers';
import {
  GET_POST_EXTRA_DATA_INFO,
  GET_RELATED_POST_VIDEO_SUCCESS,
  type getPostExtraDataInfo,
  type QuestionableType,
} from './actions';

const paths = new Map<string, string>([
  ['lesson', url.lesson],
  ['practice', url.practices],
  ['exercise_item', url.exerciseItems],
] satisfies [QuestionableType, string][]);

type Asked = ReturnType<typeof getPostExtraDataInfo>['payload'];

/** Runs on when a newer request has replaced its worker, so that whoever asked always hears back. */
async function load(path: string, asked: Asked): Promise<unknown> {
  const {questionableId, callbackSuccess, callbackError} = asked;
  let answer: ApiResponse;
  try {
    answer = await request(getRequestUrl(path, {parentId: questionableId}));
  } catch (error) {
    callbackError?.(error);
    return;
  }
  const data = answer?.data ?? null;
  if (answer?.status !== 1) {
    callbackError?.(data, answer?.msg ?? '');
    return;
  }
  callbackSuccess?.(data);
  return data;
}

function* onGetPostExtraDataInfo({payload}: ReturnType<typeof getPostExtraDataInfo>) {
  const path = paths.get(payload.questionableType);
  if (!path) return;
  const data: unknown = yield call(load, path, payload);
  yield put({
    type: GET_RELATED_POST_VIDEO_SUCCESS,
    ...(data !== undefined && {payload: {posts: data}}),
  });
}

export const postDetailWorkers = {
  watchGetPostExtraDataInfo: on(GET_POST_EXTRA_DATA_INFO, onGetPostExtraDataInfo),
};
