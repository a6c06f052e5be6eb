import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import type {Id} from '@/api/records';
import {ProgressBar} from '@/components/elements';
import {WebPage} from '@/components/WebPage';
import {identityHeaders} from '@/components/WebPage/identityHeaders';
import {type PageMessage, pageName} from '@/components/WebPage/messages';
import {URL_WEBVIEW} from '@/config/constants/web';
import {pushSingleScreen, pushToUserProfile} from '@/navigation';
import {backButton} from '@/navigation/options';
import type {ScreenProps} from '@/navigation/params';
import {popScreen} from '@/navigation/popScreen';
import {Screens} from '@/navigation/Screens';
import {logEvent} from '@/platform/analytics';
import {Storage} from '@/session/Storage';
import {Colors} from '@/theme';
import {EmptyPage} from './EmptyPage';
import {useTitledPage} from './useTitledPage';

/** A page that is told who looks at it, and that can ask the application for a few things. */
export function WebViewScreen({uri, componentId}: ScreenProps<typeof Screens.WebViewScreen>) {
  const {goUrl, rules} = useTitledPage(uri, componentId);
  const [isLoading, setIsLoading] = useState(true);
  if (!goUrl) return <EmptyPage />;

  function onMessage({type, userId, data}: PageMessage) {
    const page = {url_landing_page: pageName(data?.url)};
    switch (type) {
      case 'openProfilePage':
        if (userId) pushToUserProfile({id: userId as Id});
        return;
      case 'skipLandingPage':
        logEvent('landing_page_skip', page);
        popScreen(componentId);
        return;
      case 'registerTutorSchedule':
        logEvent('landing_page_submit', page);
        openTutorSchedule();
    }
  }

  return (
    <View style={styles.page}>
      <WebPage
        {...rules}
        uri={goUrl}
        headers={identityHeaders(goUrl)}
        cache="fresh"
        onLoadEnd={() => setIsLoading(false)}
        onMessage={onMessage}
      />
      {isLoading && (
        <View style={styles.cover}>
          <ProgressBar style={styles.spinner} />
        </View>
      )}
    </View>
  );
}

function openTutorSchedule() {
  pushSingleScreen(
    Storage.currentScreenStackId,
    Screens.WebViewTutorSchedule,
    'Tư vấn trực tuyến với bác sĩ',
    {uri: URL_WEBVIEW.bookingTutor},
    true,
    {leftButtons: [backButton('tutor_go_back')]},
  );
}

const styles = StyleSheet.create({
  page: {flex: 1, backgroundColor: Colors.white500},
  cover: {...StyleSheet.absoluteFill, backgroundColor: Colors.white500},
  spinner: {height: 30},
});
