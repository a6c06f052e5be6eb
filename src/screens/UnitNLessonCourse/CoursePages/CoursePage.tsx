import {type RefObject, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {EmptyList} from '@/components/elements/EmptyList';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {WebPage} from '@/components/WebPage';
import type {PageMessage} from '@/components/WebPage/messages';
import {decodeAddress, leaveDeadEnd} from '@/components/WebPage/rules';
import type {PageRequest, PageState, WebViewHandle} from '@/platform/webView/types';
import {Colors} from '@/theme';

type CoursePageProps = {
  view: RefObject<WebViewHandle | null>;
  uri?: string;
  headers?: Record<string, string>;
  /** Decides on the links that the page follows. The page itself, and its redirects, pass freely. */
  mayFollow: (request: PageRequest) => boolean;
  onAddress?: (address: string) => void;
  onLoadEnd?: () => void;
  onMessage: (message: PageMessage, origin: string) => void;
  /** The page has gone blank, which is how it asks to be closed. */
  onClose: () => void;
};

const BLANK_PAGE = 'about:blank';

/** A page of the service that fills its screen and talks to the application. */
export function CoursePage({
  view,
  uri,
  mayFollow,
  onAddress,
  onLoadEnd,
  onClose,
  ...page
}: CoursePageProps) {
  const [isLoading, setIsLoading] = useState(true);
  const hasLoaded = useRef(false);
  if (!uri) return <EmptyList type="picture" />;

  function onNavigation({url}: PageState) {
    const address = decodeAddress(url) ?? url;
    if (address === BLANK_PAGE) return onClose();
    leaveDeadEnd(view.current, address);
    onAddress?.(address);
  }

  return (
    <View style={styles.page}>
      <WebPage
        {...page}
        ref={view}
        uri={uri}
        cache="fresh"
        autoplay
        shouldLoad={request =>
          !hasLoaded.current || [uri, BLANK_PAGE].includes(request.url) || mayFollow(request)
        }
        onNavigation={onNavigation}
        onLoadEnd={() => {
          hasLoaded.current = true;
          setIsLoading(false);
          onLoadEnd?.();
        }}
      />
      {isLoading && (
        <View style={styles.cover}>
          <ProgressBar />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.white500},
  cover: {...StyleSheet.absoluteFill, backgroundColor: Colors.white500},
});
