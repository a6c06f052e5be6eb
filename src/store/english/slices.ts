// Which guides this device has shown. A logout keeps them.
import {createReducer} from '@reduxjs/toolkit';
import dayjs from 'dayjs';
import * as actions from './actions';

const initialState = {
  firstOpenChatBox: true,
  firstOpenVocabulary: true,
  firstOpenListenAndRepeat: true,
  /** The local day on which the advertisement after a practice was last shown. */
  lastOpenPracticeSuccessPopupDate: '',
  /** 1 once the lesson button of a practice course has been pressed. */
  pointHighlight: 0,
};

type WithToolTip = {toolTip: typeof initialState};

const today = () => dayjs().format('DD/MM/YYYY');

export const toolTip = createReducer(initialState, builder =>
  builder
    .addCase(actions.firstOpenEnglishVocabulary, state => ({...state, firstOpenVocabulary: false}))
    .addCase(actions.firstOpenListenAndRepeat, state => ({
      ...state,
      firstOpenListenAndRepeat: false,
    }))
    .addCase(actions.firstOpenEnglishChatBox, state => ({...state, firstOpenChatBox: false}))
    .addCase(actions.firstOnPressButtonLesson, state => ({...state, pointHighlight: 1}))
    .addCase(actions.openPracticeSuccessPopup, state => ({
      ...state,
      lastOpenPracticeSuccessPopupDate: today(),
    })),
);

export const selectToolTip = (state: WithToolTip) => state.toolTip;

export const selectWasSuccessPopupShownToday = (state: WithToolTip) =>
  state.toolTip.lastOpenPracticeSuccessPopupDate === today();
