/*
 * Shows the two video players in the gallery, with working, locked, missing and broken addresses.
 * InPlace measures where its frame stands before it mounts VideoPlayer, while ContextVideo is
 * rendered directly.
 */
import {useRef, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {VideoPlayer} from '@/components/VideoPlayer';
import {ContextVideo} from '@/components/video/ContextVideo';
import {useNavigationContext} from '@/navigation/NavigationContext';
import {settings} from '@/platform/settings';
import type {Section} from '../section';

const clip = (name: string) => `${settings.mainWebSite}/clips/${name}.mp4`;

/** Full screen needs to know where in the window the player stands. */
function InPlace({isLocked = false, data = clip('lesson')}: {isLocked?: boolean; data?: string}) {
  const {componentId} = useNavigationContext();
  const place = useRef<View>(null);
  // Stays undefined until the first measurement. A test for falsiness would not do, because 0 is a
  // valid offset at the top of the window.
  const [top, setTop] = useState<number>();
  // The outer View is drawn even while empty: its layout event triggers the measuring, and only
  // then does the player mount with a known offsetTop. A later layout event measures again and
  // updates the offset.
  return (
    <View
      ref={place}
      onLayout={() => place.current?.measureInWindow((_x, y) => setTop(y))}
      style={styles.wide}
    >
      {top === undefined ? null : (
        <VideoPlayer
          data={data}
          componentId={componentId}
          offsetTop={top}
          isLocked={isLocked}
          dataVideoAds={isLocked ? {url: clip('bath')} : null}
        />
      )}
    </View>
  );
}

export const VideoPlayers: Section = {VideoPlayer: () => <InPlace />};

/**
 * Being locked also brings an advertisement clip, since InPlace passes dataVideoAds only when
 * isLocked is set.
 */
export const LockedVideo: Section = {
  'VideoPlayer, locked': () => <InPlace isLocked data={clip('walk')} />,
};

/**
 * The three entries cover a full set of controls, no address at all, and an address with the error
 * alert turned off.
 */
export const ContextVideos: Section = {
  ContextVideo: () => (
    <View style={styles.wide}>
      <ContextVideo
        videoUrl={clip('lesson')}
        videoName="Tắm cho bé sơ sinh đúng cách tại nhà trong những ngày đầu tiên"
        handleBack={() => {}}
        showSkipBackward
        showSkipForward
      />
    </View>
  ),
  'ContextVideo, no address yet': () => (
    <View style={styles.wide}>
      <ContextVideo />
    </View>
  ),
  'ContextVideo, broken address': () => (
    <View style={styles.wide}>
      <ContextVideo videoUrl={clip('missing')} shouldAlertVideoError={false} />
    </View>
  ),
};

const styles = StyleSheet.create({wide: {marginHorizontal: -16}});
