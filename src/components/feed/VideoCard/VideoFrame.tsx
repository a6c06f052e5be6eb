/*
 * Sizes the video to the window and layers a spinner, the controls and the end overlay over it.
 * Playing is steered by shared values: `useAutoplay` says whether the video may play, and `sound`
 * comes in from outside. When the video ends, `end` fades the controls out and the overlay in, and
 * `replay` takes that back and rewinds. The small `Player` turns the shared values into plain
 * props, so that their changes do not redraw the whole frame.
 */
import {type Ref, useImperativeHandle, useRef, useState} from 'react';
import {StyleSheet, useWindowDimensions, View} from 'react-native';
import Animated, {
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withDelay,
  withTiming,
} from 'react-native-reanimated';
import type {PostProduct, PostVideo} from '@/api/posts';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {Touchable} from '@/components/elements/Touchable';
import {useSharedFlag} from '@/components/hooks/useSharedFlag';
import type {CardTraits} from '@/components/PostCards/types';
import {showToast} from '@/navigation';
import {Video, type VideoHandle, type VideoProps} from '@/platform/video';
import {Colors} from '@/theme';
import {EndOverlay} from './EndOverlay';
import {frameRatio} from './frameRatio';
import {ProductChip} from './ProductChip';
import type {ListSignals} from './types';
import {useAutoplay} from './useAutoplay';
import {Volume} from './Volume';

type VideoFrameProps = ListSignals & {
  video: PostVideo;
  postId: number;
  products: readonly PostProduct[];
  listName: string;
  analyticsTraits: CardTraits;
  /** Hears the position in seconds while the video plays. */
  getTimeVideo: (seconds: number) => void;
  refPlayer: Ref<VideoHandle>;
  onPress: () => void;
  onPressShare: () => void;
  /** Takes the name of what the user did with a product. */
  onPressItem: (action: string) => void;
};

/**
 * In milliseconds; the strip of products begins to rise this long after the fade has begun.
 */
const PRODUCTS_WAIT = 300;

/** The video in its place, what can be done with it, and what it offers when it has ended. */
export function VideoFrame({
  video,
  postId,
  products,
  listName,
  analyticsTraits,
  getTimeVideo,
  refPlayer,
  onPress,
  onPressShare,
  onPressItem,
  videoAudioPlaybackEnabled: sound,
  ...signals
}: VideoFrameProps) {
  // A ratio that is missing or 0 counts as 1 and gives a square. At a width of 390, a ratio of 1.3
  // is taken as 1.25 and gives a height of 312.
  const {width} = useWindowDimensions();
  // A part of a point would show as a black line under the video.
  const height = Math.round(width / frameRatio(video.ratio || 1));
  // `replay` needs the player here and the card needs it too, for its own seek. The ref stays in
  // the frame and the same handle is passed up; without a dependency list this is renewed after
  // each render.
  const player = useRef<VideoHandle>(null);
  useImperativeHandle(refPlayer, () => player.current as VideoHandle);

  const {playable, expanded} = useAutoplay({...signals, postId, hasProducts: products.length > 0});
  // 0 shows the spinner, 1 hides it.
  const readyForPlayback = useSharedValue(0);
  // 0 while the video plays, 1 once the overlay is fully there. The controls take the opposite
  // value, so the two cross-fade.
  const contentVisibility = useSharedValue(0);
  const productsY = useSharedValue(0);
  // Kept as React state beside the animated values because it pauses the player.
  const [hasEnded, setHasEnded] = useState(false);

  const spinner = useAnimatedStyle(() => ({opacity: 1 - readyForPlayback.value}));
  const controls = useAnimatedStyle(() => ({opacity: 1 - contentVisibility.value}));
  // True at exactly 1. Controls of opacity 0 would still take presses, so they are then removed
  // from the layout; during the fade they remain.
  const isCovered = useSharedFlag(useDerivedValue(() => contentVisibility.value === 1));

  const end = () => {
    setHasEnded(true);
    contentVisibility.value = withTiming(1);
    productsY.value = withDelay(PRODUCTS_WAIT, withTiming(1));
  };
  const replay = () => {
    // Presses during a fade are ignored, which also keeps a second quick press from rewinding
    // again.
    if (contentVisibility.value !== 1) return;
    contentVisibility.value = withTiming(0);
    // Set without an animation, which also stops a rise that is still waiting or running.
    productsY.value = 0;
    // Rewinds before `hasEnded` lets the player go, so that it resumes from the beginning and not
    // at its end.
    player.current?.seek(0);
    setHasEnded(false);
  };
  const place = {listName, postId, analyticsTraits};

  // Later children lie on top: first the video with its press area, then the controls, then the
  // overlay. The `box-none` of the controls lets presses between the chip and the volume button
  // reach the video.
  return (
    <View style={[styles.frame, {width, height}]}>
      <Touchable
        aria-label="Mở video"
        activeOpacity={1}
        onPress={onPress}
        style={StyleSheet.absoluteFill}
      >
        <Player
          ref={player}
          uri={video.url ?? ''}
          poster={video.thumbnail}
          playable={playable}
          sound={sound}
          hasEnded={hasEnded}
          onReadyForDisplay={() => {
            readyForPlayback.value = withTiming(1);
          }}
          onBuffer={({isBuffering}) => {
            // The spinner returns when the video stalls in the middle, not just before the first
            // picture.
            readyForPlayback.value = withTiming(isBuffering ? 0 : 1);
          }}
          onProgress={({currentTime}) => getTimeVideo(currentTime)}
          onEnd={end}
          onError={() => showToast({message: 'Đã xảy ra lỗi!'})}
          // Nobody has touched the page yet: it may play without a sound.
          onPlayRefused={() => {
            // Writes to the value handed in from outside, so whatever else reads the same value
            // goes silent too. The volume button below writes to it in the same way.
            sound.value = false;
          }}
        />
        <Animated.View style={[styles.spinner, spinner]}>
          <ProgressBar color={Colors.white500} />
        </Animated.View>
      </Touchable>
      <Animated.View
        pointerEvents="box-none"
        style={[styles.controls, controls, isCovered && styles.gone]}
      >
        {products.length > 0 && (
          <ProductChip
            {...place}
            products={products}
            expanded={expanded}
            onPressItem={onPressItem}
          />
        )}
        <Volume
          volume={sound}
          onPress={() => {
            sound.value = !sound.value;
          }}
          style={styles.volume}
        />
      </Animated.View>
      <EndOverlay
        {...place}
        products={products}
        visibility={contentVisibility}
        productsY={productsY}
        onPressReplay={replay}
        onPressShare={onPressShare}
        onPressItem={onPressItem}
      />
    </View>
  );
}

/**
 * `paused` and `muted` are left out because the player works them out from the three values here.
 */
type PlayerProps = Omit<VideoProps, 'paused' | 'muted'> & {
  playable: SharedValue<number>;
  sound: SharedValue<boolean>;
  hasEnded: boolean;
};

/** The only part that draws anew when the list moves on or the sound goes off. */
function Player({playable, sound, hasEnded, ...video}: PlayerProps) {
  // Being out of view and having ended both pause the video, but only the first is also reported
  // as `isOutOfView`.
  const isPlayable = useSharedFlag(playable);
  const hasSound = useSharedFlag(sound);
  return (
    <Video
      {...video}
      paused={!isPlayable || hasEnded}
      isOutOfView={!isPlayable}
      muted={!hasSound}
      fit="cover"
      posterFit="cover"
      style={StyleSheet.absoluteFill}
    />
  );
}

const styles = StyleSheet.create({
  frame: {overflow: 'hidden', backgroundColor: Colors.black},
  spinner: {...StyleSheet.absoluteFill, pointerEvents: 'none'},
  controls: StyleSheet.absoluteFill,
  gone: {display: 'none'},
  volume: {position: 'absolute', right: 12, bottom: 12},
});
