// Routes a tapped ad or banner to its target.
import {ADS_TYPE} from '@/config/constants/ads';
import {URL_WEBVIEW} from '@/config/constants/web';
import {Storage} from '@/session/Storage';
import {isLink} from '@/utils/validators';
import {component} from '../layouts';
import {Navigation} from '../Navigation';
import {backButton, noBottomTabs} from '../options';
import {pushToUserProfile} from '../pushes';
import {Screens} from '../Screens';
import {directToCourseListing} from './courses';
import {openAnyPage, openBare, openOutside, openTitled} from './open';

export type AdTarget = {
  /** A code of ADS_TYPE. */
  type?: number | null;
  /**
   * Null, missing, zero and negative ids are treated alike: no target.
   */
  targetId?: number | null;
  /** A code of COURSE_TYPE, for a course listing. */
  courseType?: number;
  adName?: string | null;
  url?: string | null;
  /** For the screens of products and flash sales. */
  passProps?: Record<string, unknown>;
};

/**
 * Works in two passes. The first switch holds the types that open without a target id; then the id
 * is checked once, and the second switch holds the types that can't do without it. A new type has
 * to go into the right one: placed in the second, an ad with no targetId would stop at the check.
 */
export function directAds(target: AdTarget) {
  const {type, courseType = 0, passProps} = target;
  const targetId = target.targetId ?? 0;
  // Null is turned into undefined here and for the url, because the optional parameters further on
  // accept undefined but not null.
  const adName = target.adName ?? undefined;
  const url = target.url ?? undefined;
  switch (type) {
    case ADS_TYPE.topicReview:
      return openTitled(Screens.TopicReview, 'Review');
    case ADS_TYPE.pregnancyAssistance:
      return openTitled(Screens.PregnantAssistant, 'Trợ lý bầu');
    case ADS_TYPE.babyAssistance:
      return openTitled(Screens.NewbornAssistant, 'Trợ lý sơ sinh');
    case ADS_TYPE.flashSale:
      // passProps comes last, so an ad can override isCallData.
      return openTitled(Screens.FlashSale, 'Flash sale', {isCallData: true, ...passProps});
    case ADS_TYPE.website:
      return openWebsite(url);
  }

  if (!(targetId > 0)) return;
  switch (type) {
    case ADS_TYPE.courseContentListing:
      // An ad without a courseType has 0 here and opens nothing.
      if (courseType > 0) directToCourseListing(targetId, courseType);
      return;
    case ADS_TYPE.article:
      return openBare(Screens.PostDetail, {postId: targetId});
    case ADS_TYPE.product:
      return openProduct({productId: targetId, ...passProps});
    case ADS_TYPE.officialAccount:
      return pushToUserProfile({id: targetId});
    case ADS_TYPE.landingPage:
      return openTitled(Screens.LandingPage, adName, {pageId: targetId, pageName: adName});
  }
}

/**
 * A productId within passProps has already replaced the target's own id by the time the props
 * arrive here.
 */
function openProduct(props: {productId: number}) {
  const product = component(Screens.ProductDetail, {bottomTabs: noBottomTabs}, props);
  Navigation.push(Storage.currentScreenStackId, product).catch(() => {});
}

function openWebsite(url?: string) {
  if (!isLink(url)) return;
  // Tested before the tutor page, so an address that contains both texts goes outside the
  // application.
  if (url.includes('download')) {
    openOutside(url);
  } else if (url.includes(URL_WEBVIEW.bookingTutor)) {
    // Opens the fixed address and not the tapped one, so a query on the ad's link is not carried
    // along.
    const props = {uri: URL_WEBVIEW.bookingTutor};
    openTitled(Screens.WebViewTutorSchedule, 'Tư vấn trực tuyến với bác sĩ', props, {
      leftButtons: [backButton('tutor_go_back')],
    });
  } else {
    openAnyPage(url);
  }
}
