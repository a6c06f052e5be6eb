// Action creators of the post detail.
import type {Callbacks} from '../serviceCall';

export const GET_POST_EXTRA_DATA_INFO = 'POST_DETAIL/GET_POST_EXTRA_DATA_INFO';
/** The answer of that request goes by this name, whether it succeeded or not. */
export const GET_RELATED_POST_VIDEO_SUCCESS = 'POST_DETAIL/GET_RELATED_POST_VIDEO_SUCCESS';

/** What a question was asked from. */
export type QuestionableType = 'lesson' | 'practice' | 'exercise_item';

/** Of a refusal, the data may name what to offer instead. */
type OnError = (reason?: unknown, message?: string) => void;

export const getPostExtraDataInfo = <Data = unknown>(
  questionableId: number | string,
  questionableType: string,
  callbackSuccess?: Callbacks<Data | null>['callbackSuccess'],
  callbackError?: OnError,
) => ({
  type: GET_POST_EXTRA_DATA_INFO,
  payload: {questionableId, questionableType, callbackSuccess, callbackError},
});
