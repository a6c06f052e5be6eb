// The video of a sponsor above the sponsor's page.
import {useRef, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import Animated from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Touchable} from '@/components/elements/Touchable';
import {useHasWaited} from '@/components/hooks/useHasWaited';
import {ContextVideo} from '@/components/video/ContextVideo';
import {WebPage} from '@/components/WebPage';
import {EVENT} from '@/config/constants/events';
import {standsApart, webPageAddress} from '@/navigation/addresses';
import type {ScreenProps} from '@/navigation/params';
import {popScreen} from '@/navigation/popScreen';
import {openAnyPage} from '@/navigation/routing/open';
import type {Screens} from '@/navigation/Screens';
import {settings} from '@/platform/settings';
import {Services} from '@/session/services';
import {Colors, Typography} from '@/theme';
import {Icon, IconAssets} from '@/theme/IconAssets';
import {Dimens} from '@/utils/scaling';
import {ProgressLine} from './ProgressLine';
import {useLandingPanel} from './useLandingPanel';

const LOADING_SHOWN_FOR = 700;

export function VideoAds({
  componentId,
  post,
  timeVideo,
  getTimeVideo,
}: ScreenProps<typeof Screens.VideoAds>) {
  const player = useRef<ContextVideo>(null);
  const isLoadingWebView = !useHasWaited(LOADING_SHOWN_FOR);
  const {place, panHandlers, scrollEnabled, collapse, onScroll} = useLandingPanel({
    playVideo: () => player.current?.playVideo(),
    pauseVideo: () => player.current?.pauseVideo(),
  });
  const [hasPageFailed, setHasPageFailed] = useState(false);
  const url = webPageAddress(post?.ads?.url ?? undefined);
  const isApart = standsApart(url);
  const host = url ? new URL(url).hostname : settings.webDomain;

  const onPressBack = () => {
    if (scrollEnabled) return collapse();
    player.current?.pauseVideo();
    // The player that opened this one goes on from here.
    if (timeVideo?.current) Services.EventEmitter.emit(EVENT.updateTimeVideoAds, post.id);
    popScreen(componentId);
  };

  const sponsor = (
    <View style={styles.row}>
      <Icon source={IconAssets.link} width={40} height={40} fill={Colors.white500} />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.content}>
          {post?.ads?.content}
        </Text>
        {url ? <Text style={styles.host}>{host}</Text> : null}
      </View>
    </View>
  );

  const {top, bottom} = useSafeAreaInsets();
  return (
    <View style={[styles.screen, {paddingTop: top, paddingBottom: bottom}]}>
      <View style={styles.area}>
        <ContextVideo
          ref={player}
          videoUrl={post?.videos?.[0]?.url ?? undefined}
          useAndroidFullscreenModal
          shouldAlertVideoError={false}
          showSkipBackward
          showSkipForward
          playVideoAfterOpen
          handleBack={onPressBack}
          timeVideo={timeVideo}
          getTimeVideo={getTimeVideo}
          style={styles.video}
        />
        {isApart ? (
          <Touchable role="link" onPress={() => openAnyPage(url)} style={styles.sponsor}>
            {sponsor}
          </Touchable>
        ) : isLoadingWebView ? (
          <View style={styles.sponsor}>
            {sponsor}
            <ProgressLine duration={500} widthProgress={Dimens.width - 40} />
          </View>
        ) : (
          <Animated.View {...panHandlers} style={[styles.panel, place]}>
            <View style={styles.strip}>
              <Icon source={IconAssets.link} width={12} height={12} fill={Colors.white500} />
              <Text style={styles.stripText}>{host}</Text>
            </View>
            {url ? (
              <View style={[styles.page, hasPageFailed && !scrollEnabled && styles.inView]}>
                <WebPage
                  isClearOfBar
                  uri={url}
                  title={post.ads?.content ?? undefined}
                  scrollEnabled={scrollEnabled}
                  sharesDrags
                  onScroll={onScroll}
                  onLoadStart={() => setHasPageFailed(false)}
                  onLoadFailed={() => setHasPageFailed(true)}
                />
              </View>
            ) : null}
          </Animated.View>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.black},
  area: {flex: 1, overflow: 'hidden'},
  video: {width: Dimens.width, height: Dimens.width},
  sponsor: {overflow: 'hidden', paddingTop: 12, paddingHorizontal: 20},
  row: {flexDirection: 'row', alignItems: 'flex-end', marginBottom: 8},
  texts: {flex: 1, minWidth: 0, marginLeft: 8},
  content: {...Typography['14m'], color: Colors.white500},
  host: {...Typography['10r'], color: '#A5ADBB'},
  // A drag with the mouse would select the text.
  panel: {...StyleSheet.absoluteFill, backgroundColor: Colors.black, userSelect: 'none'},
  strip: {height: 18, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4},
  stripText: {...Typography['12r'], color: Colors.white500},
  // Fully opaque web views crash some Android phones when a screen with one is animated.
  page: {flex: 1, opacity: 0.99},
  /** The lower end of the panel lies below the screen. */
  inView: {marginBottom: Dimens.width},
});
