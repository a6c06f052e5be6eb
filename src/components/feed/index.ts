// The cards of the feed and what lies between and over them.
export {BannerCard} from './BannerCard';
export {FeedCourse} from './FeedCourse';
export {FloatingAds} from './FloatingAds';
export {ItemSeparator} from './ItemSeparator';
