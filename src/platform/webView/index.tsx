// Shows a web page inside a screen.
import {useImperativeHandle, useRef} from 'react';
import {Platform, StyleSheet} from 'react-native';
import {WebView as SystemWebView} from 'react-native-webview';
import {isPageAddress, pageAddress} from './pageAddress';
import type {WebViewProps} from './types';

const SEND = 'const send = text => window.ReactNativeWebView.postMessage(text);';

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
  const shownOrigin = useRef('');
  useImperativeHandle(
    ref,
    () => ({
      goBack: () => view.current?.goBack(),
      stopLoading: () => view.current?.stopLoading(),
      reload: () => view.current?.reload(),
      postMessage: text => view.current?.postMessage(text),
      runScript(script, origin) {
        const isShown = originOf(origin) === shownOrigin.current;
        if (isShown) view.current?.injectJavaScript(script);
        return isShown;
      },
    }),
    [],
  );

  return (
    <SystemWebView
      ref={view}
      source={page ? {uri: page, headers} : {html}}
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
      onShouldStartLoadWithRequest={request => {
        // On iOS a frame inside the page asks too: what counts is the page that it stands in.
        const url = (Platform.OS === 'ios' && request.mainDocumentURL) || request.url;
        return isPageAddress(url) && (shouldLoad?.({url, title: request.title}) ?? true);
      }}
      onNavigationStateChange={state => {
        shownOrigin.current = originOf(state.url);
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
