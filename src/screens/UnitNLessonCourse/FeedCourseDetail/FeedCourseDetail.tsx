// The landing page of the course that the feed advertises.
import {useEffect, useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {FeedCourseDetailQnA} from '@/components/course/coursePractice/FeedCourseDetailQnA';
import {RoundBackButton} from '@/components/course/RoundBackButton';
import {Image} from '@/components/images/Image';
import {VideoPlayerAds} from '@/components/VideoPlayerAds';
import {requestConfigCourseAdsCTA} from '@/config/remoteConfig';
import type {ScreenProps} from '@/navigation';
import {goBack} from '@/navigation/goBack';
import type {Screens} from '@/navigation/Screens';
import {Colors} from '@/theme';
import {Dimens} from '@/utils/scaling';
import {CourseRatings} from './CourseRatings';
import {type CallsToAction, FeedCourseDetailFooter} from './FeedCourseDetailFooter';
import {FeedCourseDetailHeader} from './FeedCourseDetailHeader';
import {FeedCourseDetailProgram} from './FeedCourseDetailProgram';

/**
 * Holds the two pieces of state the parts of the page depend on: whether the trailer failed, and
 * the button configuration that both the program and the footer receive. The footer stands outside
 * the ScrollView, so it stays in place while the rest scrolls.
 */
export function FeedCourseDetail({
  componentId,
  data = {},
}: ScreenProps<typeof Screens.FeedCourseDetail>) {
  const {top} = useSafeAreaInsets();
  // The page can be opened without data or without a course. Both names are then undefined, and
  // the bundled thumbnail is shown.
  const {trailer, banner} = data.course ?? {};
  // Set by the player's error and never reset here, so after one failure the banner replaces the
  // player for as long as the page is mounted.
  const [isBroken, setIsBroken] = useState(false);
  // Kept here rather than in the footer because the lesson list needs the same value.
  const [configCTA, setConfigCTA] = useState<CallsToAction>(null);
  useEffect(() => {
    // Runs once per mount. A failed request is swallowed and leaves configCTA at null, so the
    // children must keep handling null beyond the first render.
    requestConfigCourseAdsCTA().then(setConfigCTA, () => {});
  }, []);

  return (
    <View style={styles.screen}>
      <ScrollView bounces={false} showsVerticalScrollIndicator={false}>
        <View style={styles.trailer}>
          {trailer && !isBroken ? (
            <View style={styles.player}>
              <VideoPlayerAds
                data={trailer}
                componentId={componentId}
                onError={() => setIsBroken(true)}
              />
            </View>
          ) : (
            <Image
              source={banner || require('@assets/imgs/course/img_exercise_thumbnail.webp')}
              style={StyleSheet.absoluteFill}
            />
          )}
          <RoundBackButton onPress={() => goBack(componentId)} style={[styles.back, {top}]} />
        </View>
        <FeedCourseDetailHeader data={data} />
        <FeedCourseDetailProgram data={data} configCTA={configCTA} />
        <CourseRatings productId={data.course?.ecomProductId} />
        <FeedCourseDetailQnA data={data} />
      </ScrollView>
      <FeedCourseDetailFooter data={data} configCTA={configCTA} />
    </View>
  );
}

/**
 * The trailer area is a square as wide as the screen, and the banner fills it absolutely. The back
 * button is absolute too, with its top taken from the safe area inset so that it clears the status
 * bar.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.gray6},
  trailer: {width: Dimens.width, height: Dimens.width, backgroundColor: Colors.black},
  // The player raises itself above its siblings, which would hide the way back.
  player: {zIndex: 0},
  back: {position: 'absolute', left: 0},
});
