// The cards of the feed and what lies between and over them. The home feed, which opens first, imports
// each by its own file: through this one, all of them would load with it.
export {PostCard} from '@/components/PostCards/PostCard';
export {BannerCard} from './BannerCard';
export {FeedCourse} from './FeedCourse';
export {FeedReminder} from './FeedReminder';
export {FloatingAds} from './FloatingAds';
export {ItemSeparator} from './ItemSeparator';
export {VideoCard} from './VideoCard';
