// What opened the application may lead to a screen, which goes on top of the root that start-up chose:
// a link such as `/post/3001`, or, in a browser, `?screen=<id>&props=<JSON>` for the screens to which
// no control leads. The second works only with a service on this machine. On a phone, links are
// followed for as long as the application runs.
import {launchLink, onLink, pageQuery} from '@/platform/pageOrigin';
import {isLocalService, settings} from '@/platform/settings';
import {Storage} from '@/session/Storage';
import {pushModal, showToast} from './modals';
import {Navigation} from './Navigation';
import {singleScreen} from './options';
import {deepLinkDirectToScreen} from './routing/deepLinkDirectToScreen';
import {type ScreenId, Screens} from './Screens';

/** Shown as modals although their ids don't begin with "modal_". */
const OTHER_MODALS: ScreenId[] = [
  Screens.BubbleAds,
  Screens.CommentEditModal,
  Screens.FeedBackCartModal,
  Screens.ListCommentsVideo,
  Screens.ListVoucher,
  Screens.ModalInputDatetime,
  Screens.ModalPregnantFirstUpdateInfo,
  Screens.ModalUpdateInfoBaby,
  Screens.ModalVideoContextLandscape,
  Screens.PickerModal,
  Screens.PopUpAlertLoginFail,
  Screens.ProductElementPickerModal,
  Screens.ProductFilter,
  Screens.ProductGifts,
  Screens.ProvincePicker,
  Screens.WordScoreList,
];

const isModal = (id: ScreenId) => /^modal_/i.test(id) || OTHER_MODALS.includes(id);

/** Opens a screen the way its usual openers do. In `json`, "{origin}" stands for the service. */
export async function openWithProps(screenId: ScreenId, json: string) {
  const given = JSON.parse(json.replaceAll('{origin}', new URL(settings.apiHostRoot).origin));
  const props = Object(given) === given ? given : {};
  if (screenId === Screens.Toast) showToast(props);
  else if (isModal(screenId)) await pushModal(screenId, props);
  else await Navigation.push(Storage.currentScreenStackId, singleScreen(screenId, props));
}

export async function openByAddress() {
  onLink(deepLinkDirectToScreen);
  const link = await launchLink().catch(() => undefined);
  if (link) return deepLinkDirectToScreen({url: link});
  if (!isLocalService) return;
  // For the browser's console, and for the journey that opens one screen after the other.
  Object.assign(globalThis, {openWithProps});
  const query = new URLSearchParams(pageQuery());
  const screenId = Object.values(Screens).find(id => id === query.get('screen'));
  // A mistyped address starts the application as usual.
  if (screenId) await openWithProps(screenId, query.get('props') || '{}').catch(() => {});
}
