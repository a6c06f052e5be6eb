// The web view draws no page here, and has no cookies.
import {act} from 'react';

let isAllowed: boolean;

jest.doMock('react-native-webview/src/NativeRNCWebViewModule', () => ({
  __esModule: true,
  default: {
    shouldStartLoadWithLockIdentifier(shouldStart: boolean) {
      isAllowed = shouldStart;
    },
  },
}));
jest.doMock('@preeternal/react-native-cookie-manager', () => ({
  __esModule: true,
  default: {clearAllStores: async () => true},
}));

type View = {props: Record<string, (event: object) => void>};

/**
 * Whether the page in the view gives way to another one, to which it links or redirects. Android asks
 * neither about posted forms nor about web pages in frames, loads what it hears no "no" to in time, and
 * says of a refused page too that its load has ended.
 */
export function givesWay(view: View | undefined, url: string): boolean {
  const nativeEvent = {url, title: '', canGoBack: true};
  act(() => {
    if (!mayLoad(view, nativeEvent)) view?.props.onLoadingFinish?.({nativeEvent});
  });
  return isAllowed;
}

/** An iPhone asks about everything, and says more about it. */
export function givesWayOnIPhone(view: View | undefined, url: string, {isInFrame = false} = {}) {
  const mainDocumentURL = isInFrame ? 'https://a.vn/' : url;
  const nativeEvent = {url, title: '', mainDocumentURL, isTopFrame: !isInFrame};
  act(() => void mayLoad(view, nativeEvent));
  return isAllowed;
}

function mayLoad(view: View | undefined, request: object): boolean {
  isAllowed = true;
  view?.props.onShouldStartLoadWithRequest?.({nativeEvent: {...request, lockIdentifier: 1}});
  return isAllowed;
}
