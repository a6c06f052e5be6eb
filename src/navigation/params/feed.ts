// The props of the screens of the home feed.
import type {BubblePlace} from '@/store/feed/bubble';
import type {Screens} from '../Screens';
import type {NoParams} from './shared';

export type FeedParams = {
  [Screens.Feed]: NoParams;
  [Screens.BubbleAds]: Partial<BubblePlace>;
};
