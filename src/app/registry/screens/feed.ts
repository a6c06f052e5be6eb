// The screens of the home feed.
import {Screens} from '@/navigation/Screens';
import type {ScreenTable} from './table';

export const feedScreens = {
  [Screens.BubbleAds]: () => import('@/screens/Ads/BubbleAds').then(({BubbleAds}) => BubbleAds),
  // The first screen of a signed-in user comes with the application itself.
  [Screens.Feed]: () => require('@/screens/Feed/FeedV2').FeedV2,
} satisfies ScreenTable;
