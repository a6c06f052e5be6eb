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
    refused.current = undefined;
    if (canGoBack) view.current?.goBack();
    else view.current?.injectJavaScript(`location.replace('about:blank')`);
  }

  return (
    <SystemWebView
      // On Android a view whose process has ended stays white for good, on an iPhone until it reloads.
      key={renewed.times}
      onRenderProcessGone={() =>
        setRenewed(({times}) => ({times: times + 1, page, address: shown.current}))
      }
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
      lackPermissionToDownloadMessage="Chưa tải được tệp: Vemalo chưa được phép lưu tệp vào máy."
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
        const mayLoad = (shouldLoad?.({url, title, isTapped}) ?? true) && isPageAddress(url);
        refused.current = mayLoad ? undefined : url;
        return mayLoad;
      }}
      onTouchEnd={() => {
        touchedAt.current = Date.now();
      }}
      onNavigationStateChange={state => {
        // Android waits a quarter of a second for the answer, and then loads what may be refused.
        if (state.url === refused.current) return leaveRefused(state.canGoBack);
        shown.current = state.url;
        onNavigation?.(state);
      }}
      onLoadStart={onLoadStart}
      onLoadEnd={onLoadEnd}
      onError={onLoadFailed && (() => onLoadFailed())}
      onMessage={({nativeEvent: {data, url}}) => onMessage?.({text: data, origin: originOf(url)})}
    />
  );
}

const styles = StyleSheet.create({embedded: {backgroundColor: 'transparent'}});
