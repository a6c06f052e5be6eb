import {useCallback, useRef, useState} from 'react';
import {View} from 'react-native';
import {WebPage} from '@/components/WebPage';
import {APPLICATION_NAME_FOR_USER_AGENT} from '@/config/constants/web';
import {webPageAddress} from '@/navigation/addresses';
import {showWebview} from '@/navigation/pushes';
import {Dimens} from '@/utils/scaling';

const HEIGHT_AT_FIRST = 20_000;

const REPORT_HEIGHT = `
document.head.insertAdjacentHTML('beforeend', '<meta name="viewport" content="width=device-width, user-scalable=no">');
const root = document.documentElement;
new ResizeObserver(() => send(String(Math.ceil(root.getBoundingClientRect().height)))).observe(root);`;

/** A web page in place of a practice's text. It is as high as its content: the practice scrolls. */
export function LandingPage({url}: {url: string}) {
  const [height, setHeight] = useState<number>();
  const hasLoaded = useRef(false);
  /** The view that tries again after a failure is a new one. */
  const begin = useCallback(() => {
    hasLoaded.current = false;
  }, []);
  const uri = webPageAddress(url);
  return (
    <View style={{height: height ?? HEIGHT_AT_FIRST}}>
      <WebPage
        ref={begin}
        uri={uri}
        userAgent={APPLICATION_NAME_FOR_USER_AGENT}
        loadedScript={REPORT_HEIGHT}
        isClearOfBar
        onText={text => Number(text) > 0 && setHeight(Number(text))}
        onLoadEnd={() => {
          hasLoaded.current = true;
          // In a browser, the page of another site can't report: it scrolls by itself.
          setHeight(reported => reported ?? Dimens.height);
        }}
        shouldLoad={request => {
          const isPage = !hasLoaded.current || request.url === uri;
          if (isPage || !webPageAddress(request.url)) return true;
          showWebview(request.url);
          return false;
        }}
      />
    </View>
  );
}
