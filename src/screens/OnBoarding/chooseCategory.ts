// Where a tap on a category leads: by the onboarding's version, the category, and the review state.
import type {Dispatch} from '@reduxjs/toolkit';
import {getRequestUrl, url} from '@/api';
import {request} from '@/api/request';
import {APP_BOTTOM_TAB_INDEX} from '@/config/constants/navigation';
import {ON_BOARDING_CATEGORY_KEY} from '@/config/constants/storedKeys';
import {USER_BEARING_STATUS} from '@/config/constants/users';
import type {OnBoardingCategory} from '@/config/remoteConfigDefaults';
import {Navigation, singleScreen, whileBusy} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {logEvent} from '@/platform/analytics';
import {AsyncStore} from '@/platform/keyValueStore';
import {host} from '@/platform/navigation';
import {selectOnBoardingCategory} from '@/store/onBoarding';
import {askForLandingLink, finishOnBoarding, openLandingPage} from './ending';

type Situation = {
  componentId: string;
  dispatch: Dispatch;
  version: number;
  isUnderReview: boolean;
};

/** This one only narrows the course suggestions; nobody is asked about her child. */
const SUGGESTIONS_CATEGORY = 99;
/**
 * Both versions are matched exactly, so a version 6 would go by the category's type, as version 1
 * does.
 */
const VERSION_WITH_LANDING_PAGES = 4;
const VERSION_WITH_STUDY_TAB = 5;

const landingPageOf = ({
  linkLandingPage,
  urlLandingPage,
  courseId,
  courseType,
}: OnBoardingCategory) => ({uri: linkLandingPage || urlLandingPage, courseId, courseType});

/**
 * The order of the branches decides. Category 99 comes first unless the app is under review; then
 * the review state beats the version, and the version beats the type. So version 4 under review
 * ends on the feed tab, and weightLoss in version 4 opens the category's own page without asking
 * the service for a link.
 */
export function chooseCategory(category: OnBoardingCategory, situation: Situation) {
  const {componentId, dispatch, version, isUnderReview} = situation;
  // Under review category 99 goes the common way: it is followed, logged and selected, and ends on
  // the feed tab.
  if (category.id === SUGGESTIONS_CATEGORY && !isUnderReview) {
    // Kept on the device and not in the store. Nothing waits for the write, and a failed one does
    // not hold up the navigation.
    AsyncStore.setItem(ON_BOARDING_CATEGORY_KEY, JSON.stringify(category)).catch(() => {});
    if (category.urlLandingPage) openLandingPage(componentId, landingPageOf(category));
    else finishOnBoarding(dispatch, APP_BOTTOM_TAB_INDEX.feed);
    return;
  }

  follow(category);
  logEvent('onboarding_select_category', {
    id: String(category.id),
    type: category.type,
    version: String(version),
  });
  // Comes before the branches, so the store knows the category whichever way is taken.
  dispatch(selectOnBoardingCategory(category));

  if (isUnderReview) finishOnBoarding(dispatch, APP_BOTTOM_TAB_INDEX.feed);
  else if (version === VERSION_WITH_LANDING_PAGES) {
    openLandingPage(componentId, landingPageOf(category));
  } else if (version === VERSION_WITH_STUDY_TAB) {
    finishOnBoarding(dispatch, APP_BOTTOM_TAB_INDEX.study);
  } else if (category.type === 'weightLoss') offerWeightLoss(situation);
  else askForStatus(category, componentId);
}

/** The user need not wait for it, nor hear of a failure. */
function follow({id, type}: OnBoardingCategory) {
  request(getRequestUrl(url.multiFollowCate), 'POST', {ids: [id], type}).catch(() => {});
}

async function offerWeightLoss({componentId, dispatch, version}: Situation) {
  const link = await whileBusy(() => askForLandingLink(dispatch, {productLine: 'loseWeight'}));
  // An earlier answer may have led her on.
  if (!(await host.whenFree(componentId))) return;
  // With {url: 'a', courseId: 46, landingPageUrl: 'b'} the page is 'a' with course 46. Without url
  // it is 'b' and has no course. A null link leaves uri undefined, and the onboarding ends right
  // here.
  const page = link?.url ? {uri: link.url, courseId: link.courseId} : {uri: link?.landingPageUrl};
  if (page.uri) return openLandingPage(componentId, page);
  logEvent('onboarding_success', {version: String(version)});
  finishOnBoarding(dispatch);
}

function askForStatus({type}: OnBoardingCategory, componentId: string) {
  // A type that is no key of the table gives undefined, and the next page then asks without a
  // focus.
  const focus = USER_BEARING_STATUS[type as keyof typeof USER_BEARING_STATUS];
  Navigation.push(componentId, singleScreen(Screens.OnBoardingSelectStatusV1, {focus})).catch(
    () => {},
  );
}
