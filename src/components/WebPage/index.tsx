import {type ReactNode, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {BottomInset} from '@/components/elements/BottomInset';
import {Notice} from '@/components/placeholders/Notice';
import {standsApart, webPageAddress} from '@/navigation/addresses';
import {followOutsideLink} from '@/navigation/outsideLinks';
import {WebView} from '@/platform/webView';
import {openApart} from '@/platform/webView/openApart';
import type {PageRequest, WebViewProps} from '@/platform/webView/types';
import {isTrustedSender, type PageMessage, readPageMessage} from './messages';
import {isForSystem} from './rules';

type WebPageProps = Omit<WebViewProps, 'onMessage'> & {
  /** Takes what the page, or another one of the service's own, wants from the application. */
  onMessage?: (message: PageMessage, origin: string) => void;
  /** Takes what the application's own script in the page sends, wherever the page comes from. */
  onText?: (text: string) => void;
  /** Something below the page, or around it, keeps it clear of the system's bar already. */
  isClearOfBar?: boolean;
  /** Stands under the words about a page that could not be loaded. */
  failureFooter?: ReactNode;
  /** She wants to try again after a failure. */
  onRetry?: () => void;
};

const CAUSES = {
  connection: 'Mẹ kiểm tra kết nối mạng rồi thử lại nhé!',
  lastUser:
    'Trình duyệt còn giữ phiên đăng nhập của người dùng trước. Mẹ đăng nhập rồi mở lại trang này nhé!',
};

/** A page of the web. Over a weak connection it may not come; then the user can try again. */
export function WebPage({
  onMessage,
  onText,
  failureFooter,
  onRetry,
  isClearOfBar = false,
  ...page
}: WebPageProps) {
  const [failure, setFailure] = useState<{uri: string; cause: keyof typeof CAUSES}>();
  if (failure?.uri === page.uri) {
    return (
      <Notice
        title="Chưa mở được trang này"
        text={CAUSES[failure.cause]}
        button="Thử lại"
        onPress={() => {
          setFailure(undefined);
          onRetry?.();
        }}
        footer={failureFooter}
      />
    );
  }

  /** An own page never gives way to a foreign one that would have to stand apart. */
  function shouldLoad(request: PageRequest) {
    if (isForSystem(request)) {
      followOutsideLink(request.url);
      return false;
    }
    if (page.shouldLoad?.(request) === false) return false;
    const address = webPageAddress(request.url);
    if (!standsApart(address) || standsApart(webPageAddress(page.uri))) return true;
    openApart(address);
    return false;
  }

  return (
    <View style={styles.fill}>
      <WebView
        {...page}
        shouldLoad={shouldLoad}
        onLoadFailed={reason => {
          setFailure({uri: page.uri, cause: reason ?? 'connection'});
          page.onLoadFailed?.(reason);
        }}
        onMessage={({text, origin}) => {
          onText?.(text);
          const message = readPageMessage(text);
          if (message && isTrustedSender(origin, page.uri)) onMessage?.(message, origin);
        }}
      />
      {!isClearOfBar && <BottomInset />}
    </View>
  );
}

const styles = StyleSheet.create({fill: {flex: 1}});
