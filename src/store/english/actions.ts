// Action creators of the English course, and of the guides that a device shows once.
import {createAction} from '@reduxjs/toolkit';
import type {EnglishPracticeProgress} from '@/api/english/records';
import type {Id} from '@/api/records';
import type {OnError, OnSuccess} from '../serviceCall';

/**
 * The reducer in slices turns four of these into a changed flag and the popup's into a date.
 */
export const FIRST_OPEN_ENGLISH_VOCABULARY = 'COURSE/FIRST_OPEN_ENGLISH_VOCABULARY';
export const FIRST_OPEN_LISTEN_AND_REPEAT = 'COURSE/FIRST_OPEN_LISTEN_AND_REPEAT';
/**
 * The text ends in CHAT_BOX while the constant ends in CHATBOX, so refer to the constant.
 */
export const FIRST_OPEN_ENGLISH_PRACTICE_CHATBOX = 'COURSE/FIRST_OPEN_ENGLISH_PRACTICE_CHAT_BOX';
export const FIRST_ONPRESS_BUTTON_LESSON = 'COURSE/FIRST_ONPRESS_BUTTON_LESSON';
export const LAST_OPEN_PRACTICE_SUCCESS_POPUP = 'COURSE/LAST_OPEN_PRACTICE_SUCCESS_POPUP';

export const firstOpenEnglishVocabulary = createAction(FIRST_OPEN_ENGLISH_VOCABULARY);
export const firstOpenListenAndRepeat = createAction(FIRST_OPEN_LISTEN_AND_REPEAT);
export const firstOpenEnglishChatBox = createAction(FIRST_OPEN_ENGLISH_PRACTICE_CHATBOX);
export const firstOnPressButtonLesson = createAction(FIRST_ONPRESS_BUTTON_LESSON);
/**
 * Carries no date: the reducer stamps the local day itself while it handles the action.
 */
export const openPracticeSuccessPopup = createAction(LAST_OPEN_PRACTICE_SUCCESS_POPUP);

export const GET_ENGLISH_PRACTICE_STATISTIC = 'ENGLISH_PRACTICE/GET_ENGLISH_PRACTICE_STATISTIC';
/**
 * Both outcomes are built from the request's type, so a change of that text moves all three
 * together.
 */
export const GET_ENGLISH_PRACTICE_STATISTIC_SUCCESS = `${GET_ENGLISH_PRACTICE_STATISTIC}_SUCCESS`;
export const GET_ENGLISH_PRACTICE_STATISTIC_ERROR = `${GET_ENGLISH_PRACTICE_STATISTIC}_ERROR`;

/**
 * The fields lie on the action itself, where the worker reads them. An answer without data reaches
 * callbackSuccess as {}, not as null.
 */
export const getEnglishPracticeStatistic = (
  courseId: Id | undefined,
  callbackSuccess?: OnSuccess<EnglishPracticeProgress>,
  callbackError?: OnError,
) => ({type: GET_ENGLISH_PRACTICE_STATISTIC, courseId, callbackSuccess, callbackError});
export const getEnglishPracticeStatisticSuccess = () => ({
  type: GET_ENGLISH_PRACTICE_STATISTIC_SUCCESS,
});
export const getEnglishPracticeStatisticError = () => ({
  type: GET_ENGLISH_PRACTICE_STATISTIC_ERROR,
});
