// Features change what is shown through this one place.

export {createComponentByName, type DeepLinkTarget, getStackComponentByDeepLink} from './deepLinks';
export {isGuest, isLogin, requireLogin, showLogin} from './guards';
export {component, layoutAuthenticate, stack} from './layouts';
export {addLayoutProcessors, addOptionsProcessors} from './listeners';
export {pushModal, showLoading, showPopUpLogin, showToast} from './modals';
export {Navigation} from './Navigation';
export {
  defaultPushComponentOptions,
  opShowHeader,
  setDefaultOptions,
  singleScreen,
} from './options';
export type {ParamsOf, ScreenProps} from './params';
export {
  pushSingleScreen,
  pushToPostDetail,
  pushToProductDetail,
  pushToTopicProfile,
  pushToUserProfile,
  pushToVideoPosts,
  showEcCart,
  showWebview,
} from './pushes';
export {startLogin, startOnBoarding} from './roots';
export {followSignIn, returnFromSignIn} from './signInAgain';
export {startApp} from './startApp';
export {
  backToTabRoot,
  getStackIdFromStackIndex,
  getStackIndexFromStackId,
  setBadge,
} from './tabs';
export {whileBusy} from './whileBusy';
