// The screens of overlays and web views.
import {Screens} from '@/navigation/Screens';
import type {ScreenTable} from './table';

export const commonScreens = {
  // These must also show when the connection is lost, so they come with the application itself.
  [Screens.BusyBox]: () => require('@/screens/Overlays/BusyBox').BusyBox,
  [Screens.Toast]: () => require('@/screens/Overlays/Toast').Toast,

  [Screens.ImageViewModal]: () =>
    import('@/screens/Overlays/ImageViewModal').then(({ImageViewModal}) => ImageViewModal),
  [Screens.ModalVideo]: () =>
    import('@/screens/Overlays/ModalVideo').then(({ModalVideo}) => ModalVideo),
  [Screens.BaseWebView]: () =>
    import('@/screens/WebView/BaseWebView').then(({BaseWebView}) => BaseWebView),
  [Screens.WebViewScreen]: () =>
    import('@/screens/WebView/WebViewScreen').then(({WebViewScreen}) => WebViewScreen),
  [Screens.WebViewLandingPage]: () =>
    import('@/screens/WebView/WebViewLandingPage').then(
      ({WebViewLandingPage}) => WebViewLandingPage,
    ),
} satisfies ScreenTable;
