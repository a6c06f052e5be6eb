// The bubble ad of the day, shown at most once a day, and the floating ad of the feed.

import {createAction, createReducer} from '@reduxjs/toolkit';
import dayjs from 'dayjs';
import type {Sent} from '@/api/records';
import type {APP_STACK_ID} from '@/config/constants';
import {isNullOrEmpty} from '@/utils/validators';
import {asyncAction} from '../actions';

export type BubbleAdRecord = Sent<{
  id: number;
  name?: string;
  content?: string;
  image?: string;
  type?: number;
  endPointType?: number;
  endPointId?: number;
  endPointUrl?: string;
}>;

export type TabKey = keyof typeof APP_STACK_ID;
export type BubblePlace = {location: number; position: TabKey};
export type BubbleAnswer = {bubble?: BubbleAdRecord | null; floating?: BubbleAdRecord | null};

type BubbleState = {
  bubbleAds: {data: BubbleAdRecord | null; lastDisplayDate: string; visible: boolean};
  floatingAds: BubbleAdRecord | null;
};

const initialState: BubbleState = {
  bubbleAds: {data: null, lastDisplayDate: '', visible: false},
  floatingAds: null,
};

/** The bubble belongs to the screen with this component id. */
type BubbleRequest = BubblePlace & {componentId: string};

export const getFeedBubbleAds = asyncAction<BubbleRequest, BubblePlace & {ads: BubbleAnswer}>(
  'ADS/GET_BUBBLE_FEED_ADS',
  'ADS/GET_BUBBLE_ADS_SUCCESS',
  'ADS/GET_BUBBLE_ADS_ERROR',
);
export const markBubbleAsDisplayed = createAction<TabKey | undefined>(
  'ADS/MARK_BUBBLE_AS_DISPLAYED',
);
/** The user had gone on when the bubble came. It still has its turn today. */
export const missBubble = createAction('ADS/MISS_BUBBLE');

export const bubble = createReducer(initialState, builder => {
  builder
    .addCase(getFeedBubbleAds.success, (state, {payload: {ads}}) => {
      const today = dayjs().format('DD/MM/YYYY');
      const visible = !isNullOrEmpty(ads.bubble) && state.bubbleAds.lastDisplayDate !== today;
      return {
        bubbleAds: {data: ads.bubble ?? null, lastDisplayDate: today, visible},
        floatingAds: ads.floating ?? null,
      };
    })
    .addCase(markBubbleAsDisplayed, state => {
      state.bubbleAds.visible = false;
    })
    .addCase(missBubble, state => {
      Object.assign(state.bubbleAds, {visible: false, lastDisplayDate: ''});
    });
});
