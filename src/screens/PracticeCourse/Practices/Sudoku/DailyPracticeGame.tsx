/*
 * Lays the sudoku in a scroll view beneath two layers fixed to the top: the rules with the card's
 * header, and a bar with the back and complete buttons. The scroll position drives both layers
 * through useCollapsingGuide, which also needs their measured heights. The ways to complete or
 * leave come from useGameEnd. When the practice is locked, a dark layer with its own back button
 * and an upgrade banner covers everything.
 */
import {StyleSheet, View} from 'react-native';
import Animated from 'react-native-reanimated';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {UpgradeCoursePremiumBanner} from '@/components/course/banners/UpgradeCoursePremiumBanner';
import {RoundBackButton} from '@/components/course/RoundBackButton';
import {Button} from '@/components/elements/Button';
import {Reminder} from '@/components/loyalty/Reminder';
import {useDetailBannerContent} from '@/components/loyalty/useBannerContent';
import {SudokuCard, SudokuCardHeader, SudokuRules} from '@/components/sudoku/SudokuGuide';
import {PRACTICE_TYPE} from '@/config/constants/practices';
import type {ScreenProps} from '@/navigation';
import type {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';
import {GameOrMenu} from './GameOrMenu';
import {useCollapsingGuide} from './useCollapsingGuide';
import {useGameEnd} from './useGameEnd';

/**
 * The height without the safe area; the top inset is added wherever the bar's full height is
 * needed.
 */
const BAR_HEIGHT = 48;

/** The sudoku as a practice of the day. It may be completed at any time, solved or not. */
export function DailyPracticeGame(props: ScreenProps<typeof Screens.DailyPracticeGame>) {
  const {courseId, practiceId, isCompleted = false, isPremiumLocked = false} = props;
  const {top} = useSafeAreaInsets();
  const bannerContent = useDetailBannerContent(courseId, PRACTICE_TYPE.game);
  const {complete, onPressBack, close} = useGameEnd(props);
  // The inset has to be included, or the card's header would stop behind the bar. With an inset of
  // 44, a guide 400 high and a header of 50, the guide moves up by 400 - 92 - 50 = 258.
  const guide = useCollapsingGuide(BAR_HEIGHT + top);

  // The game mounts only after the guide has been measured, because that height is the padding
  // that places the card below the rules. The guide and the bar come after the scroll view so that
  // they paint over it. While locked, aria-hidden takes the covered content from screen readers;
  // the lock is a sibling outside it and stays readable. The empty View then stands in for the
  // back button, so that space-between keeps the pill on the right.
  return (
    <View style={styles.screen}>
      <View aria-hidden={isPremiumLocked} style={styles.screen}>
        <Animated.ScrollView
          bounces={false}
          showsVerticalScrollIndicator={false}
          scrollEventThrottle={16}
          onScroll={guide.onScroll}
          contentContainerStyle={guide.contentStyle}
        >
          {guide.height > 0 && (
            <SudokuCard>
              <GameOrMenu gameId={`practice ${practiceId}`} disabled={isPremiumLocked} />
            </SudokuCard>
          )}
        </Animated.ScrollView>
        <Animated.View
          onLayout={guide.measureGuide}
          style={[styles.atTop, styles.guide, guide.guideStyle]}
        >
          <SudokuRules top={BAR_HEIGHT + 8 + top}>
            {!isCompleted && !isPremiumLocked && <Reminder bannerContent={bannerContent} />}
          </SudokuRules>
          <SudokuCardHeader hasMarker onLayout={guide.measureHeader} style={guide.headerStyle} />
        </Animated.View>
        <Animated.View
          style={[styles.atTop, styles.bar, {height: BAR_HEIGHT + top}, guide.barStyle]}
        >
          {isPremiumLocked ? <View /> : <RoundBackButton onPress={onPressBack} />}
          <Animated.View style={[styles.pill, guide.pillStyle]}>
            <Button
              label="Hoàn thành"
              disabled={isPremiumLocked}
              onPress={complete}
              style={styles.complete}
              labelStyle={Typography['14b']}
            />
          </Animated.View>
        </Animated.View>
      </View>
      {isPremiumLocked ? (
        <View style={[styles.lock, {paddingTop: top}]}>
          <RoundBackButton onPress={close} />
          <UpgradeCoursePremiumBanner data={{courseId}} />
        </View>
      ) : null}
    </View>
  );
}

/**
 * Both top layers are out of the scroll view's layout, which is why its content needs the guide's
 * height as padding.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, overflow: 'hidden', backgroundColor: Colors.white500},
  atTop: {position: 'absolute', top: 0, left: 0, right: 0},
  // The game slides under it, and a finger on it scrolls the game.
  guide: {pointerEvents: 'none'},
  bar: {flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between'},
  pill: {marginRight: 16, marginBottom: 8, borderRadius: 16},
  complete: {height: 32, paddingHorizontal: 16},
  lock: {...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.65)'},
});
