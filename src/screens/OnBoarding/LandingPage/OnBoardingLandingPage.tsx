/*
 * Shows a web page with an offer and carries out what the page asks for. Messages from the page go
 * to `onPageMessage`, which gets the means to log, close and answer with a script; navigation
 * inside the page is logged here. A cover hides the page until its first load ends. Where closing
 * or failing leads depends on whether the onboarding stack is the current one.
 */
import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {Button, EmptyList, ProgressBar} from '@/components/elements';
import {useAndroidBackHandler} from '@/components/hooks/useAndroidBackHandler';
import {WebPage} from '@/components/WebPage';
import {decodeAddress, leaveDeadEnd, mayLoad} from '@/components/WebPage/rules';
import {APP_STACK_ID} from '@/config/constants/navigation';
import type {ScreenProps} from '@/navigation/params';
import {popScreen} from '@/navigation/popScreen';
import type {Screens} from '@/navigation/Screens';
import type {PageState, WebViewHandle} from '@/platform/webView/types';
import {Storage} from '@/session/Storage';
import type {AppDispatch, RootState} from '@/store';
import {Colors, Typography} from '@/theme';
import {finishOnBoarding} from '../ending';
import {createLandingLog} from './landingLog';
import {onPageMessage} from './onPageMessage';

/**
 * A page closes itself by going to this address. `shouldLoad` must let it through, or
 * `onNavigation` would never see it.
 */
const BLANK_PAGE = 'about:blank';

/**
 * A function and not a constant, because the stack is to be read at the moment of the tap or the
 * press.
 */
const isOnBoarding = () => Storage.currentScreenStackId === APP_STACK_ID.onBoarding;

/** The offer at the end of the onboarding, or of a course: a page that tells the application how to go on. */
export function OnBoardingLandingPage({
  uri = '',
  courseId,
  courseType,
  componentId,
}: ScreenProps<typeof Screens.OnBoardingLandingPage>) {
  const dispatch = useDispatch<AppDispatch>();
  const {phone, name} = useSelector((state: RootState) => state.app.user);
  const {version, selectedCategory} = useSelector((state: RootState) => state.onBoarding);
  const view = useRef<WebViewHandle>(null);
  // It starts with the first address because the effect below already logs that opening.
  const visited = useRef([uri]);
  const [isLoading, setIsLoading] = useState(true);

  const log = createLandingLog({uri, courseId, version, type: selectedCategory?.type});
  // The effect event uses the `log` of the latest render, which is a new function each time. As a
  // dependency, `log` would make every render count as an opening.
  const logOpening = useEffectEvent(() => log('landing_page_open'));
  // biome-ignore lint/correctness/useExhaustiveDependencies: a change of any of them is an opening.
  useEffect(() => {
    logOpening();
  }, [uri, courseId, version, selectedCategory]);

  // The page itself leads a new user on; without one the way back stays open.
  useAndroidBackHandler(() => isOnBoarding() && uri !== '', componentId);

  // This return has to stay below the hooks, which must run in the same order whether or not there
  // is an address.
  if (!uri) {
    return (
      <View style={styles.page}>
        <EmptyList type="picture" />
      </View>
    );
  }

  const close = () => void popScreen(componentId);

  /** A page that doesn't come holds nobody up: neither a new user nor one who looks at courses. */
  function skipFailedPage() {
    // A new user has no screen to go back to, so she goes on into the application; elsewhere the
    // screen is simply popped.
    if (isOnBoarding()) finishOnBoarding(dispatch);
    else close();
  }

  // Runs for each reported change of the page's state, which can name one address several times.
  // Only a change from the last one is logged: after A, the reports A, B, B, A log B and then A.
  // Going back therefore counts as an opening again.
  function onNavigation({url}: PageState) {
    const address = decodeAddress(url);
    if (!address) return;
    if (url === BLANK_PAGE) close();
    leaveDeadEnd(view.current, address);
    if (address === visited.current.at(-1)) return;
    log('landing_page_open', address);
    visited.current.push(address);
  }

  return (
    <View style={styles.page}>
      <WebPage
        ref={view}
        uri={uri}
        cache="fresh"
        autoplay
        shouldLoad={request => request.url === BLANK_PAGE || mayLoad(request, {toOwnPages: false})}
        onNavigation={onNavigation}
        onLoadEnd={() => setIsLoading(false)}
        onMessage={(message, origin) =>
          onPageMessage(message, {
            componentId,
            courseId,
            courseType,
            user: {phone, name},
            dispatch,
            log,
            close,
            // The origin is the one that came with this message. An answer may take a while, and
            // by then the view may show another page or be gone, hence the `?.`.
            runScript: script => view.current?.runScript(script, origin),
          })
        }
        failureFooter={
          <Button
            label="Để sau"
            labelStyle={styles.laterLabel}
            onPress={skipFailedPage}
            style={styles.later}
          />
        }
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
  later: {alignSelf: 'center', minHeight: 48, marginBottom: 24},
  laterLabel: {...Typography['16r'], color: Colors.ink400},
});
