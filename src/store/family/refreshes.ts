// What is read again after a parent has changed a record.
import {put} from 'redux-saga/effects';
import type {ApiResponse} from '@/api';
import type {BabyInfo, ChildRecord} from '@/api/family/records';
import {fetchBaby, fetchChildren, fetchNewbornKnowledge} from '@/api/family/requests';
import type {PostRecord} from '@/api/posts/records';
import {listOf} from '@/api/records';
import {queryClient} from '@/session/queryCache';
import {
  GET_INFO_BABY_ERROR,
  GET_LIST_CHILD_ERROR,
  getListChildSuccess,
  saveInfoBaby,
  saveNewbornKnowledge,
} from './actions';

const FEED_COURSE = ['feed', 'course'];

/** The course card of the home feed is read again when it shows a course of this type. */
export async function refreshFeedCourse(courseType: number) {
  const shown = queryClient.getQueryData<{course?: {type?: number}}>(FEED_COURSE);
  if (shown?.course?.type !== courseType) return;
  await queryClient.invalidateQueries({queryKey: FEED_COURSE, exact: true});
}

/** What can't be reached counts as refused: the record itself was stored. */
const answerOf = <Answer>(sending: Promise<Answer>) => sending.catch(() => undefined);

export function* refreshChildren() {
  const answer: ApiResponse<ChildRecord[]> | undefined = yield answerOf(fetchChildren());
  yield put(
    answer?.status ? getListChildSuccess({children: answer.data}) : {type: GET_LIST_CHILD_ERROR},
  );
}

export function* refreshBaby() {
  const baby: ApiResponse<BabyInfo> | undefined = yield answerOf(fetchBaby());
  if (!baby?.status) {
    yield put({type: GET_INFO_BABY_ERROR});
    return;
  }
  const data = baby.data ?? {};
  const posts: ApiResponse<PostRecord[]> | undefined = yield answerOf(
    fetchNewbornKnowledge(data.assistance?.id ?? 0),
  );
  if (posts?.status === 1) yield put(saveNewbornKnowledge({knowledge: listOf(posts.data)}));
  yield put(saveInfoBaby({data}));
}
