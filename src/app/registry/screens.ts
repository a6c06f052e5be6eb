// The screens that are built, one line each. An id without a line shows a page that says so.
// No import but of plain data: scripts outside the application load this file as it is.
import {type ScreenId, Screens} from '@/navigation/Screens';
import type {LoadScreen} from './deferScreen';
import {WRAPPER_SETS} from './wrapperSets';

/**
 * Maps a screen id to a function that loads its component, so building this table loads no screen.
 * Most lines use `import()`, whose promise is narrowed to the one component; the first two use
 * `require`, which returns it at once. The component behind an id may bear another name than the
 * id. The table is `Partial`, so a lookup can give undefined and callers must handle that;
 * `screensLeft` counts such gaps.
 */
export const SCREENS: Partial<Record<ScreenId, LoadScreen>> = {
  // These must also show when the connection is lost, so they come with the application itself.
  [Screens.BusyBox]: () => require('@/screens/Overlays/BusyBox').BusyBox,
  // `require` runs when the function is called, not when the table is built, so a script can read
  // the ids without loading the overlay.
  [Screens.Toast]: () => require('@/screens/Overlays/Toast').Toast,

  // From here on the loader gives a promise; `then` picks the named export, because the module
  // object itself is not a component.
  [Screens.ImageViewModal]: () =>
    import('@/screens/Overlays/ImageViewModal').then(({ImageViewModal}) => ImageViewModal),
  [Screens.ModalVideo]: () =>
    import('@/screens/Overlays/ModalVideo').then(({ModalVideo}) => ModalVideo),
  // The id says `Landscape`, but the file and its export say `LandScape`. Property names are
  // case-sensitive, so the id's spelling in the destructuring would give undefined.
  [Screens.ModalVideoContextLandscape]: () =>
    import('@/screens/Overlays/ModalVideoContextLandScape').then(
      ({ModalVideoContextLandScape}) => ModalVideoContextLandScape,
    ),
  // The sign-in loaders import the same module, which is evaluated once and then shared.
  [Screens.LogIn]: () => import('@/screens/Auth').then(({Login}) => Login),
  [Screens.OtpAndPassword]: () =>
    import('@/screens/Auth').then(({OtpAndPassword}) => OtpAndPassword),
  [Screens.PopUpAlertLoginFail]: () =>
    import('@/screens/Auth').then(({PopUpAlertLoginFail}) => PopUpAlertLoginFail),
  [Screens.ModalLoginSuccess]: () =>
    import('@/screens/Auth').then(({ModalLoginSuccess}) => ModalLoginSuccess),
  [Screens.OnBoardingSelectCategories]: () =>
    import('@/screens/OnBoarding').then(screens => screens.OnBoardingSelectCategories),
  // The `V1` belongs to the id alone; the export is `OnBoardingSelectStatus`.
  [Screens.OnBoardingSelectStatusV1]: () =>
    import('@/screens/OnBoarding').then(screens => screens.OnBoardingSelectStatus),
  [Screens.NewUserInfoUpdate]: () =>
    import('@/screens/OnBoarding/NewUserInfoUpdate/NewUserInfoUpdate').then(
      ({NewUserInfoUpdate}) => NewUserInfoUpdate,
    ),
  [Screens.VerifyPhoneNumber]: () =>
    import('@/screens/OnBoarding/VerifyPhoneNumber/VerifyPhoneNumber').then(
      ({VerifyPhoneNumber}) => VerifyPhoneNumber,
    ),
  [Screens.BaseWebView]: () =>
    import('@/screens/WebView/BaseWebView').then(({BaseWebView}) => BaseWebView),
  [Screens.WebViewScreen]: () =>
    import('@/screens/WebView/WebViewScreen').then(({WebViewScreen}) => WebViewScreen),
  [Screens.WebViewLandingPage]: () =>
    import('@/screens/WebView/WebViewLandingPage').then(
      ({WebViewLandingPage}) => WebViewLandingPage,
    ),
  [Screens.OnBoardingLandingPage]: () =>
    import('@/screens/OnBoarding/LandingPage/OnBoardingLandingPage').then(
      ({OnBoardingLandingPage}) => OnBoardingLandingPage,
    ),
  [Screens.PostDetail]: () =>
    import('@/screens/Post/PostDetail/PostDetail').then(({PostDetail}) => PostDetail),
  [Screens.BubbleAds]: () => import('@/screens/Ads/BubbleAds').then(({BubbleAds}) => BubbleAds),
  [Screens.PickerModal]: () =>
    import('@/screens/Post/PickerModal').then(({PickerModal}) => PickerModal),
  [Screens.Report]: () =>
    import('@/screens/Post/ReportUserPost').then(({ReportUserPost}) => ReportUserPost),
  [Screens.ModalReviewSuccess]: () =>
    import('@/screens/Cart/ModalReviewSuccess').then(({ModalReviewSuccess}) => ModalReviewSuccess),
  [Screens.UnfollowModal]: () =>
    import('@/screens/Post/UnFollowModal').then(({UnFollowModal}) => UnFollowModal),
  [Screens.Suggestion]: () =>
    import('@/screens/Suggestion/Suggestion').then(({Suggestion}) => Suggestion),
  [Screens.CommentModal]: () =>
    import('@/screens/Post/CommentModal').then(({CommentModal}) => CommentModal),
  [Screens.CommentEditModal]: () =>
    import('@/screens/Post/CommentEditModal').then(({CommentEditModal}) => CommentEditModal),
  [Screens.ModalCommentsFilter]: () =>
    import('@/screens/Post/ModalCommentsFilter').then(
      ({ModalCommentsFilter}) => ModalCommentsFilter,
    ),
  [Screens.ListCommentsVideo]: () =>
    import('@/screens/Post/ListComments').then(({ListComments}) => ListComments),
  [Screens.DetailComment]: () =>
    import('@/screens/Post/DetailComment').then(({DetailComment}) => DetailComment),
  [Screens.Videos]: () => import('@/screens/Video/Videos').then(({Videos}) => Videos),
  [Screens.VideoAds]: () => import('@/screens/Video/VideoAds').then(({VideoAds}) => VideoAds),
  // `Feed` is served by `FeedV2`: swapping the implementation changes this line and leaves the id,
  // and whatever navigates by it, alone.
  [Screens.Feed]: () => import('@/screens/Feed/FeedV2').then(({FeedV2}) => FeedV2),
};

/** How many of the registered screens are still to be built. */
export function screensLeft(): number {
  // The sets are flattened in order without removing duplicates, so an id listed in two sets would
  // count twice.
  const all = WRAPPER_SETS.flatMap(({screens}) => screens);
  // An id counts when it has no loader here: with five ids and loaders for three of them the
  // result is 2, and with no ids it is 0. Loaders for ids outside the sets do not affect the
  // number.
  return all.filter(id => !SCREENS[id]).length;
}
