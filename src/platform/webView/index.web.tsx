// Shows a web page inside a screen, in a frame.
import {
  type CSSProperties,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import {ownSites} from '../settings';
import {driveFrame, type FrameDriver, type FrameEvents} from './driveFrame';
import {pageAddress} from './pageAddress';
import {shareDrags} from './shareDrags';
import type {WebViewProps} from './types';
import {isLeftSignedIn, webSessionReplaced} from './webSession.web';

/** Such a frame keeps the browser's cookies from its pages. Not every browser has it. */
type Frame = HTMLIFrameElement & {credentialless?: boolean};

const ownOrigins = [...new Set(ownSites.map(site => new URL(site).origin))].join(' ');
const RIGHTS = ['autoplay', 'camera', 'clipboard-write', 'fullscreen', 'microphone']
  .map(right => `${right} ${ownOrigins}`)
  .join('; ');

const style: CSSProperties = {display: 'block', flex: 1, width: '100%', minHeight: 0, border: 0};
const heldStill: CSSProperties = {...style, pointerEvents: 'none', touchAction: 'none'};

export function WebView({
  ref,
  uri,
  html,
  title = 'Trang web',
  headers,
  isPrivate = false,
  signsIn = false,
  isPublic = false,
  scrollEnabled = true,
  sharesDrags = false,
  loadedScript,
  onMessage,
  ...listeners
}: WebViewProps) {
  const frame = useRef<Frame>(null);
  const driver = useRef<FrameDriver>(undefined);
  // The methods look into the refs when they are called, so one handle serves for the component's
  // whole life. Until there is a driver, runScript answers false.
  useImperativeHandle(
    ref,
    () => ({
      goBack: () => driver.current?.goBack(),
      stopLoading: () => driver.current?.stopLoading(),
      reload: () => driver.current?.reload(),
      postMessage: text => frame.current?.contentWindow?.postMessage(text, '*'),
      runScript: (script, origin) => driver.current?.runScript(script, origin) ?? false,
    }),
    [],
  );

  // The driver is made once and keeps the functions it was given. As effect events, these still
  // reach the listeners of the latest render.
  const shouldLoad = useEffectEvent<FrameEvents['shouldLoad']>(
    request => listeners.shouldLoad?.(request) ?? true,
  );
  const onNavigation = useEffectEvent<FrameEvents['onNavigation']>(state =>
    listeners.onNavigation?.(state),
  );
  const onLoadStart = useEffectEvent(() => listeners.onLoadStart?.());
  const onLoadFailed = useEffectEvent(() => listeners.onLoadFailed?.());
  const onLoadEnd = useEffectEvent(() => {
    if (signsIn) webSessionReplaced();
    // An address that is no web page gives an empty text here, so the URL below is only built from
    // one that parses.
    if (isPrivate && headers && pageAddress(uri)) {
      // The browser drops the message when the frame has been led to another origin.
      const message = {type: 'requestHeaders', headers};
      frame.current?.contentWindow?.postMessage(message, new URL(uri).origin);
    }
    if (loadedScript) {
      // The function around the script keeps `send` out of the page's globals. With no origin
      // given, the script runs in whatever page can be read; for a page of another origin the
      // driver returns false and nothing runs.
      const send = `const send = text => parent.postMessage(text, ${JSON.stringify(location.origin)});`;
      driver.current?.runScript(`(() => {${send}${loadedScript}})()`);
    }
    listeners.onLoadEnd?.();
  });
  const onScroll = useEffectEvent((offset: number) => listeners.onScroll?.(offset));
  // Made once, since a page may be announced repeatedly: the browser ignores a listener that it
  // already has, but only if it is the very same function.
  const [listenToDrags] = useState(() => shareDrags(frame));
  const onPage = useEffectEvent((page: Window) => {
    if (sharesDrags) listenToDrags(page);
  });
  const showFirst = useEffectEvent(() => html && driver.current?.showMeanwhile(html));
  // Any window may post here, so the sender must be the frame's own window. The null check keeps a
  // message without a source from matching a frame without a window.
  const receive = useEffectEvent(({source, origin, data}: MessageEvent) => {
    const isFromPage = source !== null && source === frame.current?.contentWindow;
    if (isFromPage && typeof data === 'string') onMessage?.({text: data, origin});
  });

  // Runs before the effect that opens the address, which needs the driver to be there.
  useEffect(() => {
    if (!frame.current) return;
    const events = {
      shouldLoad,
      onNavigation,
      onLoadStart,
      onLoadEnd,
      onLoadFailed,
      onScroll,
      onPage,
    };
    driver.current = driveFrame(frame.current, events);
    showFirst();
    window.addEventListener('message', receive);
    return () => {
      driver.current?.release();
      window.removeEventListener('message', receive);
    };
  }, []);
  // Decides how to open a page while the browser may still be signed in as the last user. Unless
  // the address signs in anew, the frame should go without cookies. Where the browser can't do
  // that, a public page opens all the same, and any other ends at once with `lastUser`.
  const open = useEffectEvent((isOfLastUser: boolean) => {
    if (!frame.current) return;
    const needsNoCookies = isOfLastUser && !signsIn;
    if (needsNoCookies && !isPublic && !('credentialless' in frame.current)) {
      listeners.onLoadFailed?.('lastUser');
      listeners.onLoadEnd?.();
      return;
    }
    // Set before opening, because it counts for loads that begin afterwards.
    frame.current.credentialless = needsNoCookies;
    driver.current?.open(uri);
  });
  useEffect(() => {
    // The answer may come after the address has changed. As `open` reads the latest address, a
    // late answer would otherwise open the new page by what was found for the old one.
    let isWanted = true;
    isLeftSignedIn(uri).then(isOfLastUser => isWanted && open(isOfLastUser));
    return () => {
      isWanted = false;
    };
  }, [uri]);

  return (
    <iframe
      ref={frame}
      title={title}
      // A page can only be held still by keeping touches from it.
      style={scrollEnabled ? style : heldStill}
      // A page must not take the place of the application around it. One of another origin opens its
      // links to a new window, to a phone or to a chat by itself.
      sandbox="allow-scripts allow-same-origin allow-forms allow-modals allow-downloads allow-popups allow-popups-to-escape-sandbox"
      allow={RIGHTS}
    />
  );
}
