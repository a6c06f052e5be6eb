// The web view draws no page here, and has no cookies.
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

/** Whether the page in the view gives way to another one. Android loads it unless it hears a "no". */
export function givesWay(view: View | undefined, url: string): boolean {
  isAllowed = true;
  view?.props.onShouldStartLoadWithRequest?.({nativeEvent: {url, title: '', lockIdentifier: 1}});
  return isAllowed;
}
