// Where the pictures and the button of a banner card lead. The codes are the banners' own: other
// ads have a table of theirs.
import type {FeedBanner} from '@/api/feed/records';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {CONTENT_TYPES} from '@/config/constants/content';
import {pushSingleScreen, showWebview} from '@/navigation';
import {openOutside} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {logEvent} from '@/platform/analytics';
import {Storage} from '@/session/Storage';

const OUTSIDE = 100;
const IN_APPLICATION = 11;

type BannerTarget = Pick<FeedBanner, 'title' | 'endPointType' | 'endPointUrl'>;

/** Without an address, or of another type, a banner invites to write a post. */
export function openTarget({title, endPointType, endPointUrl}: BannerTarget) {
  if (endPointUrl && endPointType === OUTSIDE) openOutside(endPointUrl);
  else if (endPointUrl && endPointType === IN_APPLICATION) showWebview(endPointUrl);
  else {
    logEvent(FIREBASE_LOG_EVENT.editorOpen);
    // The button under a banner without a title offers a question to the experts.
    const props = title ? undefined : {contentType: CONTENT_TYPES.question};
    pushSingleScreen(Storage.currentScreenStackId, Screens.Post, '', props, false);
  }
}

type AdClick = {banner?: FeedBanner; position: string; boxName: string};

export const logAdClick = ({banner, position, boxName}: AdClick) =>
  logEvent(FIREBASE_LOG_EVENT.vmlAdClick, {
    tab_name: null,
    ad_id: banner ? String(banner.id) : null,
    ad_type: banner ? String(banner.type) : null,
    position,
    box_name: boxName,
  });
