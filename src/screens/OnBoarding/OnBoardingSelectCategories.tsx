/*
 * Loads the categories on offer and lists them for the user to choose from. Until they arrive a
 * progress bar is shown; if there are none, the onboarding is finished instead of showing an empty
 * page. A press passes the category to chooseCategory, together with the screen's id, the dispatch
 * function, the onboarding version from the store and the review flag.
 */
import {useEffect, useState} from 'react';
import {ScrollView, StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {ProgressBar} from '@/components/elements';
import {NineMoons} from '@/components/feed/NineMoons';
import {useAndroidBackHandler} from '@/components/hooks/useAndroidBackHandler';
import type {OnBoardingCategory} from '@/config/remoteConfigDefaults';
import type {ScreenProps} from '@/navigation/params';
import type {Screens} from '@/navigation/Screens';
import type {RootState} from '@/store';
import {Colors, Typography} from '@/theme';
import {fetchCategories, isVersionUnderReview} from './categories';
import {chooseCategory} from './chooseCategory';
import {finishOnBoarding} from './ending';
import {OnBoardingCategoryItem} from './OnBoardingCategoryItem';

/** Above the offers. A small phone has less, so that all of them are in view. */
const roomAbove = (windowHeight: number) => Math.min(150, windowHeight * 0.18);

/** The first page of the onboarding: what the new user is here for. */
export function OnBoardingSelectCategories({
  componentId,
}: ScreenProps<typeof Screens.OnBoardingSelectCategories>) {
  const dispatch = useDispatch();
  const version = useSelector((state: RootState) => state.onBoarding.version);
  // Undefined means still loading. An empty result is never stored here, so a list that is set has
  // at least one entry.
  const [categories, setCategories] = useState<OnBoardingCategory[]>();
  const [isUnderReview, setIsUnderReview] = useState(false);
  // Follows the window, so the space above the box adapts: a height of 700 gives 126, while 900
  // would give 162 and is held at 150.
  const {height} = useWindowDimensions();

  useEffect(() => {
    // With nothing to offer, the progress bar stays in place while finishOnBoarding takes over.
    fetchCategories().then(found => {
      if (found.length > 0) setCategories(found);
      else finishOnBoarding(dispatch);
    });
    // Asked for separately, so the list doesn't wait for this answer.
    isVersionUnderReview().then(setIsUnderReview);
  }, [dispatch]);
  // The questions can't be left by going back.
  useAndroidBackHandler(() => true, componentId);

  if (!categories) {
    return (
      <NineMoons>
        <ProgressBar color={Colors.primaryA500} />
      </NineMoons>
    );
  }
  return (
    <NineMoons>
      <ScrollView
        bounces={false}
        contentContainerStyle={[styles.content, {paddingTop: roomAbove(height)}]}
      >
        <View style={styles.box}>
          <Text role="heading" style={styles.title}>
            Chọn khóa học
          </Text>
          {categories.map(category => (
            <OnBoardingCategoryItem
              key={category.id}
              category={category}
              onPress={chosen =>
                chooseCategory(chosen, {componentId, dispatch, version, isUnderReview})
              }
            />
          ))}
        </View>
      </ScrollView>
    </NineMoons>
  );
}

const styles = StyleSheet.create({
  content: {paddingHorizontal: 16, paddingBottom: 32},
  box: {padding: 16, paddingTop: 20, borderRadius: 20, backgroundColor: Colors.white500},
  title: {...Typography['24b'], color: Colors.ink900, textAlign: 'center'},
});
