/*
 * Lists the user's courses under a loyalty banner and keeps them current from the store: a load on
 * mount, a reread when the screen appears again, and a refresh on pull. The store's state then
 * decides between progress, the cards, a retry and an invitation to the catalogue. Opening the
 * catalogue is left to the parent through a callback, used by the empty list's button and by the
 * banner when there is no course to open.
 */
import {useCallback, useEffect} from 'react';
import {FlatList, StyleSheet} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import {ActionButton} from '@/components/elements/ActionButton';
import {EmptyList} from '@/components/elements/EmptyList';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {PullToRefresh} from '@/components/lists/PullToRefresh';
import {BannerLoyalty} from '@/components/loyalty/BannerLoyalty';
import {LoadFailed} from '@/components/placeholders/LoadFailed';
import {LOCATION_LOYALTY} from '@/config/constants/ads';
import {LOG_EVENT_LOYALTY_WITH_SCREEN} from '@/config/constants/analytics';
import {POINT_POLICY_LOYALTY} from '@/config/constants/web';
import {useComponentDidAppear} from '@/navigation/hooks';
import {useNavigationContext} from '@/navigation/NavigationContext';
import {openTitled} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {logEvent} from '@/platform/analytics';
import type {RootState} from '@/store';
import {getUserCourses, refreshUserCourses, rereadUserCourses} from '@/store/courses/actions';
import {inventoryKey} from '../openCourse';
import {CourseActiveItemV2, openCourse} from './CourseActiveItemV2';

/**
 * The click is logged before the screen opens, with the type as a string like the other event
 * parameters here.
 */
function openGifts() {
  logEvent('select_loyalty', {type: String(LOG_EVENT_LOYALTY_WITH_SCREEN.Course)});
  openTitled(Screens.ExchangeGifts, 'Học tập - đổi quà');
}

const openPolicy = () =>
  openTitled(Screens.PointsPolicy, 'Nội dung chương trình', {uri: POINT_POLICY_LOYALTY});

/** The user's courses, under her learning points. */
export function CourseActiveListV2({onOpenCatalogue}: {onOpenCatalogue: () => void}) {
  const dispatch = useDispatch();
  // The id ties the appear handler below to the screen that holds this list.
  const {componentId} = useNavigationContext();
  const {isLoading, isRefresh, inventory, isInventoryKnown} = useSelector(
    (state: RootState) => state.courses,
  );
  // This one serves the retry button. It is a new function on each render, so the effect
  // dispatches for itself and depends on the dispatcher alone; depending on this function would
  // load again after each render.
  const load = () => dispatch(getUserCourses());
  useEffect(() => {
    dispatch(getUserCourses());
  }, [dispatch]);
  // What she has learned meanwhile shows when she is back.
  const reread = useCallback(() => dispatch(rereadUserCourses()), [dispatch]);
  // The handler is memoised, so the hook gets the same function from one render to the next.
  useComponentDidAppear(reread, componentId);

  /** They are earned with lessons: in the course that stands first, or in one yet to be found. */
  function earnPoints() {
    // With courses 9 and 12 in this order, course 9 opens by the same rule as a tap on its card.
    // An empty inventory leaves first undefined, and the catalogue opens instead.
    const [first] = inventory;
    if (first) openCourse(first);
    else onOpenCatalogue();
  }

  // The known flag has three values: undefined before there is an answer, false after a failure,
  // true otherwise. Waiting on undefined keeps the message about having no courses from showing
  // before that is known.
  if (isLoading || isInventoryKnown === undefined)
    return <ProgressBar size={36} style={styles.loading} />;
  // The retry stands in the empty slot, so courses already at hand stay visible even when the flag
  // is false. A pull during a running refresh dispatches nothing.
  return (
    <FlatList
      data={inventory}
      keyExtractor={inventoryKey}
      renderItem={({item}) => <CourseActiveItemV2 course={item} />}
      ListHeaderComponent={
        <BannerLoyalty
          location={LOCATION_LOYALTY.Course}
          onPressPolicyLoyalty={openPolicy}
          onPressScouceHunting={earnPoints}
          onPressExchangeGifts={openGifts}
        />
      }
      ListHeaderComponentStyle={styles.header}
      ListEmptyComponent={
        isInventoryKnown === false ? (
          <LoadFailed onRetry={load} />
        ) : (
          <EmptyList
            type="course"
            label="Bạn chưa đăng ký khoá học nào!"
            labelStyle={styles.emptyLabel}
            style={styles.empty}
          >
            <ActionButton
              title="Khám phá danh mục khóa học"
              onPress={onOpenCatalogue}
              style={styles.explore}
            />
          </EmptyList>
        )
      }
      refreshControl={
        <PullToRefresh
          refreshing={isRefresh}
          onRefresh={() => void (isRefresh || dispatch(refreshUserCourses()))}
        />
      }
      initialNumToRender={5}
      maxToRenderPerBatch={5}
      updateCellsBatchingPeriod={10}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  loading: {height: 300},
  header: {marginBottom: 12},
  // The last card scrolls clear of the sticker.
  content: {paddingBottom: 76},
  // The room above its picture reaches over the menu, which takes the taps.
  empty: {marginTop: -60, pointerEvents: 'box-none'},
  emptyLabel: {marginBottom: 12},
  explore: {width: 260},
});
