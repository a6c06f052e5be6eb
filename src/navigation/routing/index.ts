// Turns what the user tapped into a screen. Nothing here reports a failure to its caller.
export {
  directCoursePractice,
  directNormalCourseLesson,
  directToCourseExercise,
  directToCourseListing,
} from './courses';
export {deepLinkDirectToScreen} from './deepLinkDirectToScreen';
export {type AdTarget, directAds} from './directAds';
export {directMentionAndTag} from './directMentionAndTag';
export {directNotify} from './directNotify';
export {handleDeeplinkNavigation} from './handleDeeplinkNavigation';
