// What the assistants read without a worker. Every call runs to its end, and the last answer counts.
import type {Dispatch, UnknownAction} from '@reduxjs/toolkit';
import type {ApiResponse} from '@/api';
import type {PregnancyInfo, PregnancyTopic} from '@/api/family/records';
import {
  fetchAssistantPosts,
  fetchPregnancy,
  fetchPregnancyKnowledge,
  fetchPregnancyPreview,
  fetchPregnancyTopics,
} from '@/api/family/requests';
import type {PostRecord} from '@/api/posts/records';
import {listOf} from '@/api/records';
import {Storage} from '@/session/Storage';
import {isNullOrEmpty} from '@/utils/validators';
import type {OnError, OnSuccess} from '../serviceCall';
import {
  getInfoPregnantError,
  getInfoPregnantSuccess,
  getTopicPregnantError,
  getTopicPregnantSuccess,
  savePregnancyKnowledge,
} from './actions';

type Read<Sent, Data> = {
  send: () => Promise<ApiResponse<Sent> | undefined>;
  isAccepted?: (answer: ApiResponse<Sent>) => boolean;
  dataOf: (sent?: Sent | null) => Data;
  onSuccess?: OnSuccess<Data>;
  onError?: OnError;
  success: (data: Data) => UnknownAction | undefined;
  failure: UnknownAction;
};

/** The screen hears first, then the store. An answer for a user who has gone counts as a failure. */
const read =
  <Sent, Data>({send, isAccepted = ({status}) => status === 1, ...steps}: Read<Sent, Data>) =>
  async (dispatch: Dispatch) => {
    const {accessToken} = Storage;
    const answer = await send().catch(() => undefined);
    if (!answer || !isAccepted(answer) || accessToken !== Storage.accessToken) {
      steps.onError?.();
      dispatch(steps.failure);
      return;
    }
    const data = steps.dataOf(answer.data);
    steps.onSuccess?.(data);
    const action = steps.success(data);
    if (action) dispatch(action);
  };

const recordOf = (sent?: PregnancyInfo | null): PregnancyInfo => sent ?? {};

/** Without an id it reads and stores the user's own pregnancy; with one it only reads that week. */
export const getInfoPregnant = (
  onSuccess?: OnSuccess<PregnancyInfo>,
  onError?: OnError,
  id?: number,
) =>
  read({
    send: () => fetchPregnancy(id),
    dataOf: recordOf,
    onSuccess,
    onError,
    success: pregnant => (id ? undefined : getInfoPregnantSuccess({pregnant})),
    failure: getInfoPregnantError(),
  });

/** Stores a guest's pregnancy, as the service works it out from the due date "DD/MM/YYYY". */
export const getInfoPregnantFromLocal = (
  dueDate?: string,
  onSuccess?: OnSuccess<PregnancyInfo>,
  onError?: OnError,
) =>
  read({
    send: () => fetchPregnancyPreview(dueDate),
    isAccepted: ({status, data}) => status === 1 && !isNullOrEmpty(data),
    dataOf: recordOf,
    onSuccess,
    onError,
    success: pregnant => getInfoPregnantSuccess({pregnant}),
    failure: getInfoPregnantError(),
  });

export const getDataKnowledge = (
  id?: number,
  save = true,
  onSuccess?: OnSuccess<PostRecord[]>,
  onError?: OnError,
) =>
  read({
    send: () => fetchPregnancyKnowledge(id),
    dataOf: listOf<PostRecord>,
    onSuccess,
    onError,
    success: knowledge =>
      save ? savePregnancyKnowledge({knowledge}) : {type: 'GET_DATA_KNOWLEDGE_SUCCESS'},
    failure: {type: 'GET_DATA_KNOWLEDGE_ERROR'},
  });

export const getListTopicPregnant = (onSuccess?: OnSuccess<PregnancyTopic[]>, onError?: OnError) =>
  read({
    send: fetchPregnancyTopics,
    dataOf: listOf<PregnancyTopic>,
    onSuccess,
    onError,
    success: data => getTopicPregnantSuccess({data}),
    failure: getTopicPregnantError(),
  });

/** Reads what the community has written in the topic of a week. */
export const loadAssistantGroupPostData = (
  parentId: number,
  offset: number,
  limit: number,
  onSuccess?: OnSuccess<PostRecord[]>,
  onError?: OnError,
) =>
  read({
    send: () => fetchAssistantPosts(parentId, offset, limit),
    isAccepted: ({status}) => status > 0,
    dataOf: listOf<PostRecord>,
    onSuccess,
    onError,
    success: () => ({type: 'LOAD_ASSISTANT_GROUP_POST_DATA_SUCCESS'}),
    failure: {type: 'LOAD_ASSISTANT_GROUP_POST_DATA_ERROR'},
  });
