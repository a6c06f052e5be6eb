import {getPostContent, setSourceEvent, useAnalytics} from '@/analytics';
import type {AdRecord} from '@/api/feed/records';
import type {PostRecord} from '@/api/posts';
import {largestUrlOf} from '@/api/posts/largestUrlOf';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {POST_EDIT_MODE} from '@/config/constants/content';
import {
  component,
  Navigation,
  pushModal,
  pushToUserProfile,
  pushToVideoPosts,
  showToast,
} from '@/navigation';
import {noBottomTabs, noTopBar} from '@/navigation/options';
import type {SharedPosition} from '@/navigation/params';
import {openBare} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {Storage} from '@/session/Storage';
import {isNullOrEmpty} from '@/utils/validators';
import type {CardTraits} from './types';

/**
 * The ways out of a post. `index` is its place in its list, from 0, and `campaign` what pays for that
 * place. `timeVideo` and `getTimeVideo` hand on the position of a video that plays in the list.
 */
export function usePostDirection(
  index: number,
  post: PostRecord | null | undefined,
  traits?: CardTraits | null,
  campaign?: AdRecord | null,
  timeVideo?: SharedPosition['timeVideo'],
  getTimeVideo?: SharedPosition['getTimeVideo'],
) {
  const analytics = useAnalytics();

  const directToUserProfile = () => {
    const id = post?.user?.id;
    if (id) pushToUserProfile({id});
  };

  const reportClick = (clicked: PostRecord) => {
    const ad = {
      box_name: null,
      tab_name: null,
      ...traits,
      position: String(index + 1),
      post_id: String(clicked.id ?? null),
      ad_id: String(campaign?.id ?? clicked.ads?.id ?? null),
      ad_type: String(campaign?.type ?? clicked.ads?.type ?? null),
    };
    analytics.post?.(FIREBASE_LOG_EVENT.postClick, {...ad, ...getPostContent(clicked)});
    if (!isNullOrEmpty(campaign) || !isNullOrEmpty(clicked.ads))
      analytics.ads?.(FIREBASE_LOG_EVENT.vmlAdClick, ad);
  };

  const pushToDetailScreen = (extra?: Record<string, unknown>) => {
    if (!post) return;
    reportClick(post);
    const analyticsTraits = setSourceEvent(traits);
    if (post.videos?.[0]?.url && post.editMode === POST_EDIT_MODE.text) {
      const props = {initialItem: post, analyticsTraits, timeVideo, getTimeVideo, ...extra};
      pushToVideoPosts(props).catch(() => {});
      return;
    }
    openBare(Screens.PostDetail, {
      postId: post.id,
      post_position: index,
      color: post.colorBackground,
      analyticsTraits,
      ...extra,
    });
  };

  const openVideoAd = (sponsored: PostRecord) => {
    analytics.ads?.(FIREBASE_LOG_EVENT.vmlAdClick, {
      box_name: null,
      position: null,
      tab_name: null,
      post_id: String(sponsored.id),
      ...traits,
      ad_id: String(sponsored.ads?.id),
      ad_type: String(sponsored.ads?.type),
      ...getPostContent(sponsored),
    });
    const options = {topBar: noTopBar, bottomTabs: noBottomTabs};
    const screen = component(Screens.VideoAds, options, {post: sponsored});
    Navigation.push(Storage.currentScreenStackId, screen).catch(() => {});
  };

  const viewImages = (photoIndex: number) => {
    if (!post) return;
    if (post.videos?.[0]?.url && post.ads?.id) return openVideoAd(post);
    const images = (post.images ?? []).map(image => ({url: largestUrlOf(image)}));
    // A video whose address didn't come has only its picture.
    if (images.length === 0) return showToast({message: 'Đã xảy ra lỗi!'});
    pushModal(Screens.ImageViewModal, {images, index: photoIndex}).catch(() => {});
  };

  return {directToUserProfile, pushToDetailScreen, viewImages};
}
