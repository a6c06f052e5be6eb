// How far the signed-in user has come with the onboarding, and what was chosen there.
import {createReducer} from '@reduxjs/toolkit';
import type {OnBoardingCategory} from '@/config/remoteConfigDefaults';
import {
  logOnBoardingSuccessStatus,
  selectOnBoardingCategory,
  selectOnBoardingDate,
  selectOnBoardingVersion,
  setOnBoardingStatus,
} from './actions';

type OnBoardingState = {
  /** Decides what a tap on a category does. */
  version: number;
  /** "idle": the onboarding is due, and the next start begins with it. */
  status: 'none' | 'idle' | 'success';
  selectedCategory: OnBoardingCategory | null;
  selectedDate: unknown;
  selectedCoach?: unknown;
  selectedClass?: unknown;
};

const initialState: OnBoardingState = {
  version: 0,
  status: 'none',
  selectedCategory: null,
  selectedDate: -1,
};

const nobodyChosen = {selectedCoach: null, selectedClass: null};

export const onBoarding = createReducer(initialState, builder => {
  builder
    .addCase(setOnBoardingStatus, (state, {payload}) => ({
      ...state,
      status: payload ? 'success' : 'idle',
    }))
    .addCase(logOnBoardingSuccessStatus, state => ({...state, status: 'success'}))
    .addCase(selectOnBoardingVersion, (state, {payload}) => ({...state, version: payload}))
    .addCase(selectOnBoardingCategory, (state, {payload}) => ({
      ...state,
      ...nobodyChosen,
      selectedCategory: payload,
      selectedDate: -1,
    }))
    .addCase(selectOnBoardingDate, (state, {payload}) => ({
      ...state,
      ...nobodyChosen,
      selectedDate: payload,
    }));
});
