// Lists that measure what users see. They take the properties of an ordinary list, and a name and
// traits for the events.
import Animated from 'react-native-reanimated';
import {FlashList} from '../FlashList';
import {withPostImpression} from './withPostImpression';
import {withProductImpression} from './withProductImpression';
import {withReviewImpression} from './withReviewImpression';

/** Its `onScroll` may be an animated scroll handler. */
const AnimatedList = Animated.createAnimatedComponent(FlashList) as typeof FlashList;

export const TrackPostList = withPostImpression(FlashList);
export const AnimatedTrackPostList = withPostImpression(AnimatedList);
export const TrackProductList = withProductImpression(FlashList);
export const AnimatedTrackProductList = withProductImpression(AnimatedList);
export const TrackReviewList = withReviewImpression(FlashList);
