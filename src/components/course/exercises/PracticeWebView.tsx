import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {useAppEvent} from '@/components/hooks/useAppEvent';
import {WebPage} from '@/components/WebPage';
import {identityHeaders} from '@/components/WebPage/identityHeaders';
import {useSitePage} from '@/components/WebPage/useSitePage';
import {EVENT} from '@/config/constants/events';
import {webPageAddress} from '@/navigation/addresses';
import {Colors} from '@/theme';

/** A page of the web site stops its sound when it gets this message. */
const STOP_MUSIC = 'webviewunload';

/** A practice that is a page of the web site. */
export function PracticeWebView({uri}: {uri?: string | null}) {
  const address = webPageAddress(uri ?? '');
  return <View style={styles.fill}>{address ? <Page key={address} uri={address} /> : null}</View>;
}

function Page({uri}: {uri: string}) {
  // A browser sends no headers for a frame: there the page knows the user by the shared sign-in.
  const {goUrl, rules} = useSitePage(uri);
  const [isLoading, setIsLoading] = useState(true);
  useAppEvent(EVENT.courseExerciseChange, () => rules.ref.current?.postMessage(STOP_MUSIC));
  return (
    <>
      <WebPage
        {...rules}
        uri={goUrl}
        headers={identityHeaders(goUrl)}
        cache="fresh"
        sharesDrags
        isClearOfBar
        onLoadEnd={() => setIsLoading(false)}
      />
      {isLoading && <ProgressBar size={30} style={styles.loading} />}
    </>
  );
}

const styles = StyleSheet.create({
  fill: {flex: 1},
  loading: {...StyleSheet.absoluteFill, backgroundColor: Colors.white500},
});
