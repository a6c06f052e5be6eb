// Shows a web page inside a screen.
import {useImperativeHandle, useRef, useState} from 'react';
import {StyleSheet} from 'react-native';
import {WebView as SystemWebView} from 'react-native-webview';
import {isPageAddress, pageAddress} from './pageAddress';
import type {WebViewProps} from './types';

const SEND = 'const send = text => window.ReactNativeWebView.postMessage(text);';

/** In milliseconds: so long after she has lifted her finger a load may be what she tapped for. */
const TAP = 1000;

const CONTACT = /^(tel|mailto):/i;

const originOf = (address: string) => /^https?:\/\/[^/?#]+/i.exec(address)?.[0].toLowerCase() ?? '';

export function WebView({
  ref,
  uri,
  html = '',
  title,
  headers,
  userAgent,
  cache,
  isPrivate = false,
  isEmbedded = false,
  autoplay = false,
  scrollEnabled = true,
  loadedScript,
  shouldLoad,
  onNavigation,
  onLoadStart,
  onLoadEnd,
  onLoadFailed,
  onMessage,
  onScroll,
}: WebViewProps) {
  const view = useRef<SystemWebView>(null);
  const page = pageAddress(uri);
  const touchedAt = useRef(0);
  const refused = useRef<string>(undefined);
  const shown = useRef(page);
  /** Where own pages have led without encryption since her last touch. */
  const ledTo = useRef<string[]>([]);
  const [renewed, setRenewed] = useState({times: 0, page, address: page});
  const address = renewed.page === page ? renewed.address : page;
  const isOnItsSite = originOf(address) === originOf(page);
  useImperativeHandle(
    ref,
    () => ({
      goBack: () => view.current?.goBack(),
      stopLoading: () => view.current?.stopLoading(),
      reload: () => view.current?.reload(),
      postMessage: text => view.current?.postMessage(text),
      runScript(script, origin) {
        const isShown = originOf(origin) === originOf(shown.current);
        if (isShown) view.current?.injectJavaScript(script);
        return isShown;
      },
    }),
    [],
  );

  function leaveRefused(canGoBack: boolean) {
    if (canGoBack) view.current?.goBack();
    else view.current?.injectJavaScript(`location.replace('about:blank')`);
  }

  const load = (next: string, times: number) => setRenewed({times, page, address: next});

  /** Takes the place of an own page that was asked for without encryption. */
  function loadEncrypted(next: string) {
    if (renewed.page !== page) ledTo.current = [];
    // A page may lead to a sign-in and back. If it does so again, it always will.
    if (ledTo.current.includes(next)) {
      onLoadFailed?.();
      onLoadEnd?.();
      return;
    }
    ledTo.current.push(next);
    // A view does nothing when it is told what it was told last, or on Android what it shows. So a new
    // one takes its place.
    const isIdle = next === address || next === shown.current;
    load(next, isIdle ? renewed.times + 1 : renewed.times);
  }

  return (
    <SystemWebView
      // On Android a view whose process has ended stays white for good, on an iPhone until it reloads.
      key={renewed.times}
      onRenderProcessGone={() => load(pageAddress(shown.current), renewed.times + 1)}
      onContentProcessDidTerminate={() => view.current?.reload()}
      ref={view}
      source={address ? {uri: address, headers: isOnItsSite ? headers : undefined} : {html}}
      startInLoadingState={html !== ''}
      renderLoading={() => (
        <SystemWebView source={{html}} containerStyle={StyleSheet.absoluteFill} />
      )}
      aria-label={title}
      userAgent={userAgent}
      cacheEnabled={cache !== 'fresh'}
      cacheMode={cache === 'fresh' ? 'LOAD_NO_CACHE' : 'LOAD_DEFAULT'}
      mediaPlaybackRequiresUserAction={!autoplay}
      mixedContentMode="compatibility"
      downloadingMessage="Đang tải tệp xuống"
      lackPermissionToDownloadMessage="Chưa tải được tệp. Mẹ cho phép Vemalo lưu tệp trong phần cài đặt của máy rồi thử lại nhé!"
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      allowsBackForwardNavigationGestures
      scrollEnabled={scrollEnabled && !isEmbedded}
      incognito={isPrivate}
      androidLayerType={isEmbedded ? 'hardware' : 'none'}
      style={isEmbedded && styles.embedded}
      onScroll={onScroll && (({nativeEvent}) => onScroll(nativeEvent.contentOffset.y))}
      showsVerticalScrollIndicator={false}
      bounces={false}
      overScrollMode="never"
      // Links to a new window open in this one.
      setSupportMultipleWindows={false}
      // Without it the library itself hands unknown schemes to the system.
      originWhitelist={['*']}
      injectedJavaScript={loadedScript && `(() => {${SEND}${loadedScript}})();true;`}
      onShouldStartLoadWithRequest={({url, title, mainDocumentURL, isTopFrame, navigationType}) => {
        // On iOS a frame inside the page asks too, and so does the shown page when it reloads.
        const isInPage = mainDocumentURL !== undefined && !isTopFrame && !CONTACT.test(url);
        if (isInPage || navigationType === 'reload') return true;
        const isTapped = Date.now() - touchedAt.current < TAP;
        const isUnsafe = url.startsWith('http:') && pageAddress(url).startsWith('https:');
        const next = isUnsafe ? pageAddress(url) : url;
        const mayLoad = (shouldLoad?.({url: next, title, isTapped}) ?? true) && isPageAddress(next);
        refused.current = mayLoad ? undefined : url;
        if (mayLoad && isUnsafe) loadEncrypted(next);
        return mayLoad && !isUnsafe;
      }}
      onTouchEnd={() => {
        touchedAt.current = Date.now();
        ledTo.current = [];
      }}
      onNavigationStateChange={state => {
        // Android says of a refused load, too, that it has ended.
        if (state.url === refused.current) return;
        shown.current = state.url;
        // An iPhone tells of a load before it begins, and only then how it came about.
        onNavigation?.({...state, loading: state.loading || Boolean(state.navigationType)});
      }}
      onLoadStart={({nativeEvent: {url, canGoBack}}) => {
        // Android waits a quarter of a second for the answer, and then loads what may be refused.
        if (url === refused.current) leaveRefused(canGoBack);
        else onLoadStart?.();
      }}
      onLoadEnd={onLoadEnd}
      onError={onLoadFailed && (() => onLoadFailed())}
      onMessage={({nativeEvent: {data, url}}) => onMessage?.({text: data, origin: originOf(url)})}
    />
  );
}

const styles = StyleSheet.create({embedded: {backgroundColor: 'transparent'}});
