/*
 * Shows a thumbnail that gives way to a YouTube player on a tap, or the player at once with
 * autoPlay. When the video ends, the thumbnail returns. The screen's appear and disappear events
 * set a covered flag, which is handed to the player beside the playing flag that owners control
 * through the ref.
 */
import {type Ref, useImperativeHandle, useState} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import {Touchable} from '@/components/elements/Touchable';
import {Image} from '@/components/images/Image';
import {VideoIndicator} from '@/components/PostCards/VideoIndicator';
import {useComponentDidAppear, useComponentDidDisappear} from '@/navigation/hooks';
import {YouTubePlayer} from '@/platform/youtubePlayer';
import {Colors} from '@/theme';

const HEIGHT = 300;

/**
 * Both methods only change `playing`; neither puts the player in place of the thumbnail.
 */
export type YouTuHandle = {playVideo(): void; stopVideo(): void};

type YouTuComponentProps = {
  ref?: Ref<YouTuHandle>;
  /** The screen that it stands on. When that is covered, it falls silent. */
  componentId: string;
  videoId?: string;
  /** The picture shown before the video has been started and after its end. */
  thumbnail?: string;
  autoPlay?: boolean;
};

/** A YouTube video that plays in its place. */
export function YouTuComponent({
  ref,
  componentId,
  videoId,
  thumbnail,
  autoPlay = false,
}: YouTuComponentProps) {
  const {width} = useWindowDimensions();
  // True from the start, so a tap on the thumbnail is enough to begin playback.
  const [playing, setPlaying] = useState(true);
  // autoPlay gives only the first value; changing it later has no effect.
  const [playable, setPlayable] = useState(autoPlay);
  const [isCovered, setIsCovered] = useState(false);
  useComponentDidDisappear(() => setIsCovered(true), componentId);
  useComponentDidAppear(() => setIsCovered(false), componentId);
  useImperativeHandle(
    ref,
    () => ({playVideo: () => setPlaying(true), stopVideo: () => setPlaying(false)}),
    [],
  );

  // Stands below the hooks, which React needs to run in the same order at every render, with or
  // without a videoId.
  if (!videoId) return <View style={styles.empty} />;
  if (playable) {
    return (
      <YouTubePlayer
        videoId={videoId}
        playing={playing}
        isCovered={isCovered}
        height={HEIGHT}
        onEnded={() => setPlayable(false)}
      />
    );
  }
  return (
    <Touchable
      aria-label="Phát video"
      onPress={() => setPlayable(true)}
      style={{width, height: width}}
    >
      <Image source={thumbnail ? {uri: thumbnail} : null} style={styles.cover} />
      <VideoIndicator />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  empty: {flex: 1},
  cover: {flex: 1, backgroundColor: Colors.ink100},
});
