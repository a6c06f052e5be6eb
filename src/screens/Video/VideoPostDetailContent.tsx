import {LinearGradient} from 'expo-linear-gradient';
import {memo, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import Animated, {
  interpolate,
  interpolateColor,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import type {ListTraits} from '@/analytics';
import type {AdRecord} from '@/api/feed/records';
import type {PostRecord} from '@/api/posts';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {useTimer} from '@/components/hooks/useTimer';
import {useOpenSponsor} from '@/components/PostCards';
import {Colors, Typography} from '@/theme';
import {Dimens} from '@/utils/scaling';
import {FullCaption, ShortCaption} from './Captions';
import {ListProductVideoScene} from './ListProductVideoScene';
import {VideoPostDetailForm} from './VideoPostDetailForm';

export type VideoPostDetailContentProps = {
  post?: PostRecord | null;
  /** Nothing can be done yet with a post that is known by its id only. */
  isComing: boolean;
  analyticsTraits: ListTraits;
  /** For what opens over the video. */
  pauseVideo: () => void;
  /** For a sheet that closes: a video that its viewer had paused stays so. */
  resumeVideo: () => void;
  /** Hears whether the whole text is open. */
  onReading: (isReading: boolean) => void;
  isOpenComment: boolean;
};

const COLLAPSED_HEIGHT = 200;
const LARGEST_HEIGHT = 400;
/** For what stands above and below the text. */
const TEXT_MARGIN = 100;
const MOTION = {duration: 300};
const SHADE = ['transparent', 'rgba(0, 0, 0, 0.6)', 'rgba(0, 0, 0, 0.8)'] as const;

/** What a video post says and offers, over the lower part of the video. */
export const VideoPostDetailContent = memo(function VideoPostDetailContent({
  post,
  ...page
}: VideoPostDetailContentProps) {
  if (!post) return null;
  return (
    <View style={styles.layer}>
      <View style={styles.caption}>
        <CaptionPanel
          post={post}
          analyticsTraits={page.analyticsTraits}
          onReading={page.onReading}
        />
        {!page.isComing && <VideoPostDetailForm post={post} {...page} />}
      </View>
      <ListProductVideoScene
        data={post.products ?? []}
        postId={post.id}
        post={post}
        analyticsTraits={page.analyticsTraits}
      />
    </View>
  );
});

type CaptionPanelProps = Pick<VideoPostDetailContentProps, 'analyticsTraits' | 'onReading'> & {
  post: PostRecord;
};

function CaptionPanel({post, analyticsTraits, onReading}: CaptionPanelProps) {
  const [isExpanded, setIsExpanded] = useState(false);
  /** 0 is collapsed, 1 is open. */
  const opening = useSharedValue(0);
  const contentHeight = useSharedValue(0);
  const timer = useTimer();

  const expand = () => {
    timer.stop();
    setIsExpanded(true);
    onReading(true);
    opening.value = withTiming(1, MOTION);
  };
  const collapse = () => {
    onReading(false);
    opening.value = withTiming(0, MOTION);
    timer.start(() => setIsExpanded(false), MOTION.duration);
  };

  const ground = useAnimatedStyle(() => ({
    height: interpolate(opening.value, [0, 1], [COLLAPSED_HEIGHT, Dimens.height]),
    backgroundColor: interpolateColor(
      opening.value,
      [0, 1],
      ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.8)'],
    ),
  }));
  const panel = useAnimatedStyle(() => ({
    height: interpolate(opening.value, [0, 1], [COLLAPSED_HEIGHT, contentHeight.value]),
  }));
  const fullText = useAnimatedStyle(() => ({
    opacity: opening.value,
    transform: [{translateY: 80 * (1 - opening.value)}],
  }));

  return (
    <>
      <Animated.View style={[styles.ground, ground]}>
        {!isExpanded && <LinearGradient colors={SHADE} style={StyleSheet.absoluteFill} />}
      </Animated.View>
      <View style={styles.texts}>
        <Animated.View pointerEvents="box-none" style={[styles.panel, panel]}>
          {isExpanded ? (
            <Animated.View style={[styles.fullText, fullText]}>
              <FullCaption
                post={post}
                onPressLess={collapse}
                onMeasure={height => {
                  contentHeight.value = Math.min(height + TEXT_MARGIN, LARGEST_HEIGHT);
                }}
              />
            </Animated.View>
          ) : (
            <ShortCaption post={post} onPressMore={expand} />
          )}
        </Animated.View>
        {post.ads?.content && post.ads.action ? (
          <SponsorButton ad={post.ads} post={post} analyticsTraits={analyticsTraits} />
        ) : null}
      </View>
    </>
  );
}

type SponsorButtonProps = {ad: AdRecord; post: PostRecord; analyticsTraits: ListTraits};

function SponsorButton({ad, post, analyticsTraits}: SponsorButtonProps) {
  const [traits] = useState(() => ({
    ...analyticsTraits,
    post_id: String(post.id),
    ad_id: String(ad.id),
    ad_type: String(ad.type),
  }));
  const landingTraits = {ad_type: traits.ad_type};
  const press = usePressDebounce(
    useOpenSponsor({ad, post, analyticsTraits: traits, landingTraits}),
  );
  return (
    <Touchable role="link" onPress={() => press()} style={styles.sponsor}>
      <Text numberOfLines={1} style={styles.action}>
        {ad.action}
      </Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  // Leaves the header free, however long the text is.
  layer: {
    ...StyleSheet.absoluteFill,
    top: 48,
    justifyContent: 'flex-end',
    pointerEvents: 'box-none',
  },
  caption: {flexShrink: 1, flexDirection: 'row', pointerEvents: 'box-none'},
  texts: {
    flex: 1,
    justifyContent: 'flex-end',
    paddingLeft: 12,
    paddingBottom: 8,
    pointerEvents: 'box-none',
  },
  ground: {position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'none'},
  panel: {flexShrink: 1, justifyContent: 'flex-end'},
  fullText: {flex: 1},
  sponsor: {
    height: 37,
    marginTop: 12,
    paddingHorizontal: 12,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
    backgroundColor: '#FD5E79',
  },
  action: {...Typography['14m'], color: Colors.white500},
});
