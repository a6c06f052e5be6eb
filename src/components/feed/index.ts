// The cards of the feed and what lies between and over them.
export {BannerCard} from './BannerCard';
export {FeedCourse} from './FeedCourse';
export {FeedReminder} from './FeedReminder';
export {FloatingAds} from './FloatingAds';
export {ItemSeparator} from './ItemSeparator';
export {VideoCard} from './VideoCard';
