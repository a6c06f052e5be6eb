// Sample props for the screens of the home feed.
import {Screens} from '@/navigation/Screens';
import type {SampleTable} from './table';

export const feedSamples = {
  [Screens.Feed]: {},
  [Screens.BubbleAds]: {position: 'feed', location: 1},
} satisfies SampleTable;
