// Actions about the children and the pregnancy of the signed-in parent. Except in the three groups
// with a `request`, the fields stand on the action itself, not in a payload.
import {createAction, type UnknownAction} from '@reduxjs/toolkit';
import type {
  BabyInfo,
  ChildEdit,
  ChildRecord,
  NewbornTopic,
  PregnancyInfo,
  PregnancyTopic,
} from '@/api/family/records';
import type {PostRecord} from '@/api/posts/records';
import type {PickedPhoto} from '@/platform/photoPicker';
import {asyncAction} from '../actions';
import type {Callbacks, OnError, OnSuccess} from '../serviceCall';

/** Makes a creator whose action carries the given fields. They can't change its type. */
function withFields<Fields extends object>(type: string) {
  // The type is written after the fields so that it wins over a field of the same name.
  // Object.assign hangs type and match on the function, which lets reducers pass creator.match to
  // addMatcher and lets others compare creator.type.
  return Object.assign((fields: Fields) => ({...fields, type}), {
    type,
    // Compares the type alone. The fields are taken on trust, so a plain object dispatched with
    // this type must carry them.
    match: (action: UnknownAction): action is Fields & UnknownAction => action.type === type,
  });
}

// The user

export const updateUserAssistant = withFields<{
  /**
   * The reducer replaces the whole pregnancy with this, so leaving it out empties the stored one.
   */
  pregnant?: PregnancyInfo | null;
  /**
   * Replaces the stored list as well; null or a missing field leaves no children.
   */
  children?: ChildRecord[] | null;
  posts?: unknown[];
}>('USER-ASSISTANT/UPDATE_USER_ASSISTANT');
/**
 * Empties the family's records and both assistants. The topics don't listen to it and stay.
 */
export const purgeUserAssistant = createAction('USER-ASSISTANT/PURGE_USER_ASSISTANT');
/**
 * Resets the pregnancy assistant but keeps its data, apart from the due date, which becomes an
 * empty text.
 */
export const setDefaultPersistAssistant = createAction('SET_DEFAULT_DATA_PERSIST_ASSISTANT');

/** Takes the whole answer of the daily pregnancy practice. */
export const getDailyPracticePregnancySuccess = createAction<
  {pregnancyInfo?: PregnancyInfo | null} | null | undefined
>('USER-ASSISTANT/GET_DAILY_PRACTICE_PREGNANCY_SUCCESS');

// The pregnancy

/** The date is "DD-MM-YYYY". */
export const setPregnancyDueDate = asyncAction<
  {date: string; isDueDate?: number; isSave?: number} & Callbacks<PregnancyInfo | undefined>,
  PregnancyInfo | undefined
>(
  'PREGNANT-ASSISTANT/SET_DUE_DATE',
  'PREGNANT-ASSISTANT/SET_DUE_DATE_SUCCESS',
  'PREGNANT-ASSISTANT/SET_DUE_DATE_ERROR',
);

/**
 * On success the user's pregnancy becomes an empty record, not null, so readers can still take
 * fields from it.
 */
export const deletePregnancyInfo = asyncAction<Callbacks>(
  'PREGNANT-ASSISTANT/DELETE_PREGNANT_INFO',
  'PREGNANT-ASSISTANT/DELETE_PREGNANT_INFO_SUCCESS',
  'PREGNANT-ASSISTANT/DELETE_PREGNANT_INFO_ERROR',
);

/**
 * Two reducers take this: the user's own record and the pregnancy assistant's data. Both replace
 * what they had, so a missing pregnancy clears them.
 */
export const getInfoPregnantSuccess = withFields<{pregnant?: PregnancyInfo | null}>(
  'GET_INFO_PREGNANT_SUCCESS',
);
/**
 * Ends the assistant's loading and leaves its data as it was.
 */
export const getInfoPregnantError = createAction('GET_INFO_PREGNANT_ERROR');
export const getTopicPregnantSuccess = withFields<{data: PregnancyTopic[]}>(
  'GET_INFO_PREGNANT_TOPIC_SUCCESS',
);
export const getTopicPregnantError = createAction('GET_INFO_PREGNANT_TOPIC_ERROR');
/**
 * The posts replace the earlier ones, so the list has to be complete.
 */
export const savePregnancyKnowledge = withFields<{knowledge: PostRecord[]}>(
  'PREGNANT-ASSISTANT/SAVE_DATA_KNOWLEDGE_SUCCESS',
);
/**
 * In spite of its name the date ends up as dueDate of the pregnancy assistant. It doesn't touch
 * the due date inside the record that the service sent.
 */
export const dateOfBirthSet = withFields<{date: string}>('SET_DATE_OF_BIRTH_PREGNANT_SUCCESS');

/** The date is "DD/MM/YYYY". */
export const setDateOfBirthPregnant = (date: string) => dateOfBirthSet({date});

// The children

/** The birthday is "DD-MM-YYYY". */
export const createNewChild = asyncAction<
  {birthday: string; gender: number} & Callbacks<ChildRecord>,
  ChildRecord
>(
  'ASSISTANT_NEWBORN/CREATE_NEW_CHILD',
  'ASSISTANT_NEWBORN/CREATE_NEW_CHILD_SUCCESS',
  'ASSISTANT_NEWBORN/CREATE_NEW_CHILD_ERROR',
);

/**
 * These types start a request. Their outcomes are separate texts below, not derived from them, so
 * a renamed request doesn't rename its outcomes.
 */
export const GET_LIST_CHILD = 'ASSISTANT_NEWBORN/GET_LIST_CHILD';
export const REMOVE_CHILD = 'ASSISTANT_NEWBORN/REMOVE_CHILD';
/**
 * This text ends in _CHILD, which the texts of its success and error lack.
 */
export const EDIT_INFO_BABY = 'ASSISTANT_NEWBORN/EDIT_INFO_BABY_CHILD';
export const GET_LIST_TOPIC_NEWBORN = 'ASSISTANT_NEWBORN/GET_LIST_TOPIC_NEWBORN';
export const GET_LIST_KNOWLEDGE = 'ASSISTANT_NEWBORN/GET_LIST_KNOWLEDGE';
export const GET_INFO_BABY = 'ASSISTANT_NEWBORN/GET_INFO_BABY';
export const UPLOAD_BABY_AVATAR = 'ASSISTANT_NEWBORN/UPLOAD_BABY_AVATAR';

/**
 * Outcomes that need no fields have just a type here; those that bring data into the store have
 * creators further down.
 */
export const GET_LIST_CHILD_ERROR = 'ASSISTANT_NEWBORN/GET_LIST_CHILD_ERROR';
export const REMOVE_CHILD_ERROR = 'ASSISTANT_NEWBORN/REMOVE_CHILD_ERROR';
export const EDIT_INFO_BABY_ERROR = 'ASSISTANT_NEWBORN/EDIT_INFO_BABY_ERROR';
export const GET_LIST_TOPIC_NEWBORN_ERROR = 'ASSISTANT_NEWBORN/GET_LIST_TOPIC_NEWBORN_ERROR';
export const GET_LIST_KNOWLEDGE_SUCCESS = 'ASSISTANT_NEWBORN/GET_LIST_KNOWLEDGE_SUCCESS';
export const GET_LIST_KNOWLEDGE_ERROR = 'ASSISTANT_NEWBORN/GET_LIST_KNOWLEDGE_ERROR';
export const GET_INFO_BABY_SUCCESS = 'ASSISTANT_NEWBORN/GET_INFO_BABY_SUCCESS';
export const GET_INFO_BABY_ERROR = 'ASSISTANT_NEWBORN/GET_INFO_BABY_ERROR';
export const UPLOAD_BABY_AVATAR_SUCCESS = 'ASSISTANT_NEWBORN/UPLOAD_BABY_AVATAR_SUCCESS';
export const UPLOAD_BABY_AVATAR_ERROR = 'ASSISTANT_NEWBORN/UPLOAD_BABY_AVATAR_ERROR';

/**
 * The list is taken as the full one: a child that is missing from it disappears from the store. It
 * also makes the middleware report has_baby again.
 */
export const getListChildSuccess = withFields<{children?: ChildRecord[] | null}>(
  'ASSISTANT_NEWBORN/GET_LIST_CHILD_SUCCESS',
);
/**
 * The id is compared strictly, so it must be a number like the stored ones. An unknown id leaves
 * the children as they are.
 */
export const removeChildSuccess = withFields<{babyId: number}>(
  'ASSISTANT_NEWBORN/REMOVE_CHILD_SUCCESS',
);
/**
 * Adds or replaces by id and leaves the other children alone. An absent record is allowed because
 * an accepted edit may come back without one.
 */
export const editInfoBabySuccess = withFields<{children: (ChildRecord | undefined)[]}>(
  'ASSISTANT_NEWBORN/EDIT_INFO_BABY_SUCCESS',
);
export const getListTopicSuccess = withFields<{data: NewbornTopic[]}>(
  'ASSISTANT_NEWBORN/GET_LIST_TOPIC_NEWBORN_SUCCESS',
);
export const saveNewbornKnowledge = withFields<{knowledge: PostRecord[]}>(
  'ASSISTANT_NEWBORN/SAVE_DATA_KNOWLEDGE_TO_STORE',
);
/**
 * Replaces the baby's data as a whole, so fields that are missing here are lost.
 */
export const saveInfoBaby = withFields<{data: BabyInfo}>(
  'ASSISTANT_NEWBORN/SAVE_INFO_BABY_TO_STORE',
);

export const getListChild = (
  callbackSuccess?: OnSuccess<ChildRecord[]>,
  callbackError?: OnError,
) => ({type: GET_LIST_CHILD, callbackSuccess, callbackError});

/**
 * The id stands apart from the changes, so editInfo needs to hold just the fields that are to
 * change.
 */
export const editInfoBaby = (
  babyId: number,
  editInfo: ChildEdit,
  callbackSuccess?: OnSuccess<ChildRecord | undefined>,
  callbackError?: OnError,
) => ({type: EDIT_INFO_BABY, babyId, editInfo, callbackSuccess, callbackError});

export const removeChild = (
  babyId: number,
  callbackSuccess?: OnSuccess<unknown>,
  callbackError?: OnError,
) => ({type: REMOVE_CHILD, babyId, callbackSuccess, callbackError});

export const getListTopic = (
  callbackSuccess?: OnSuccess<NewbornTopic[]>,
  callbackError?: OnError,
) => ({type: GET_LIST_TOPIC_NEWBORN, callbackSuccess, callbackError});

/**
 * The flag stands before the callbacks, so a caller that passes a callback must state it too.
 */
export const fetchPostsKnowledge = (
  topicId: number,
  saveToStore = false,
  callbackSuccess?: OnSuccess<PostRecord[]>,
  callbackError?: OnError,
) => ({type: GET_LIST_KNOWLEDGE, topicId, saveToStore, callbackSuccess, callbackError});

/** Without an id it reads and stores the user's own baby; with one it only reads that week. */
export const getInfoBaby = (
  id?: number,
  callbackSuccess?: OnSuccess<BabyInfo>,
  callbackError?: OnError,
) => ({type: GET_INFO_BABY, id, callbackSuccess, callbackError});

/** The callback hears whether the photo is now the child's. */
export const uploadBabyAvatar = (
  image: PickedPhoto,
  babyId: number,
  callback?: (isStored: boolean) => void,
) => ({type: UPLOAD_BABY_AVATAR, image, babyId, callback});
