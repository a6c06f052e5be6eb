/*
 * Shows the film of a practice in a fixed 16:9 box, with whatever belongs there before, after or
 * instead of it. The link drives it all: undefined shows progress, an address mounts the player,
 * and an empty text means that there is no film. In that last case a locked user sees the offer
 * and others a row to try again. When the player reports an error, giveUp empties the link, which
 * leads to the same two outcomes.
 */
import {type Ref, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {FadeIn} from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import type {PracticeFields} from '@/api/practice/records';
import {UpgradeCoursePremiumBanner} from '@/components/course/banners/UpgradeCoursePremiumBanner';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {LoadFailedRow} from '@/components/placeholders/LoadFailed';
import {type PracticeVideoHandle, VideoPlayer} from '@/components/VideoPlayer';
import type {WatchClock} from '@/components/video/ContextVideo/WatchClock';
import {Colors} from '@/theme';
import {useVideoAd, useVideoLink} from './useVideoLink';

export type PracticeVideoProps = {
  refVideoPlayer?: Ref<PracticeVideoHandle>;
  clock?: WatchClock;
  componentId: string;
  /** From the top of the screen's content to the player. */
  offsetTop: number;
  onPressFullscreen?: (isFullscreen: boolean) => void;
};

/**
 * The fields of PracticeVideoProps other than refVideoPlayer pass through to the player unchanged.
 */
type KnowledgePracticePostMediaProps = PracticeVideoProps & {
  content: PracticeFields;
  courseId?: number | null;
  vemaloCourseId?: number | null;
  thumbnail: string;
  isPremiumLocked: boolean;
};

/** The film of a practice. For a locked user an advertisement follows, and then the offer. */
export function KnowledgePracticePostMedia({
  content,
  courseId,
  vemaloCourseId,
  thumbnail,
  isPremiumLocked,
  refVideoPlayer,
  ...player
}: KnowledgePracticePostMediaProps) {
  const {top, bottom} = useSafeAreaInsets();
  // The film is looked up with vemaloCourseId, while the advertisement and the offer go by
  // courseId. The two are not interchangeable.
  const {link, giveUp, findAgain} = useVideoLink(content, vemaloCourseId, player.componentId);
  const ad = useVideoAd(courseId, isPremiumLocked);
  // Remembers which link has ended instead of a plain yes or no, so a new link starts without the
  // offer and nothing has to be reset.
  const [endedLink, setEndedLink] = useState<string>();
  // If 'a' has ended, the offer shows while the link is 'a' and goes when it becomes 'b'. The test
  // against undefined is needed because both values start as undefined and would count as equal
  // before any film was found.
  const showsOffer = isPremiumLocked && link !== undefined && (link === '' || endedLink === link);
  return (
    <View style={styles.box}>
      {link === undefined && <ProgressBar color={Colors.white500} />}
      {link ? (
        <VideoPlayer
          {...player}
          key={link}
          ref={refVideoPlayer}
          data={link}
          dataVideoAds={ad}
          top={top}
          bottom={bottom}
          poster={thumbnail}
          isLocked={isPremiumLocked}
          onVideoEnd={() => setEndedLink(link)}
          onError={giveUp}
        />
      ) : null}
      {link === '' && !isPremiumLocked && (
        <LoadFailedRow onRetry={findAgain} style={styles.failed} />
      )}
      {showsOffer && (
        <Animated.View entering={FadeIn} style={styles.offer}>
          <UpgradeCoursePremiumBanner data={{courseId}} />
        </Animated.View>
      )}
    </View>
  );
}

/**
 * The box takes its height from the width, so 360 gives 202.5 and the page keeps its layout in
 * each state. The offer fills the box and is stacked above the player.
 */
const styles = StyleSheet.create({
  // In full screen the player reaches over all that follows.
  box: {zIndex: 1, width: '100%', aspectRatio: 16 / 9, backgroundColor: Colors.black},
  failed: {flex: 1, backgroundColor: Colors.white500},
  offer: {...StyleSheet.absoluteFill, zIndex: 10001},
});
