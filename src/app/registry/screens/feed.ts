// The screens of the home feed.
import {Screens} from '@/navigation/Screens';
import type {ScreenTable} from './table';

export const feedScreens = {
  [Screens.BubbleAds]: () => import('@/screens/Ads/BubbleAds').then(({BubbleAds}) => BubbleAds),
  [Screens.Feed]: () => import('@/screens/Feed/FeedV2').then(({FeedV2}) => FeedV2),
} satisfies ScreenTable;
