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

/**
 * Whether the page in the view gives way to another one. Android loads it unless it hears a "no". An
 * iPhone tells more about the load.
 */
export function givesWay(view: View | undefined, url: string, onPhone = {}): boolean {
  isAllowed = true;
  const nativeEvent = {url, title: '', lockIdentifier: 1, ...onPhone};
  view?.props.onShouldStartLoadWithRequest?.({nativeEvent});
  return isAllowed;
}
