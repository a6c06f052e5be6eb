// The user's courses in the older layout, in which one of them can be pinned to the top.

import {useQueryClient} from '@tanstack/react-query';
import {useEffect, useEffectEvent, useRef} from 'react';
import {FlatList, StyleSheet, View} from 'react-native';
import {useDispatch, useSelector} from 'react-redux';
import type {CourseRecord} from '@/api/courses/records';
import {EmptyList} from '@/components/elements/EmptyList';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {SafeAreaView} from '@/components/elements/SafeAreaView';
import {feedCourseKeys} from '@/components/feed/FeedCourse/useFeedCourse';
import {PullToRefresh} from '@/components/lists/PullToRefresh';
import {LoadFailed} from '@/components/placeholders/LoadFailed';
import {showToast, whileBusy} from '@/navigation';
import type {RootState} from '@/store';
import {askWorker} from '@/store/askWorker';
import {getUserCourses, pinCourseAction, refreshUserCourses} from '@/store/courses/actions';
import {Colors} from '@/theme';
import {isNullOrEmpty} from '@/utils/validators';
import {inventoryKey} from '../openCourse';
import {Backdrop} from './Backdrop';
import {CourseActiveItem} from './CourseActiveItem';
import {CoursePinItem} from './CoursePinItem';

/**
 * What is shown comes from the courses state in the store. The first load, the pull and the pin
 * each dispatch an action, and their results come back through the selector, not through return
 * values.
 */
export function CourseList() {
  const dispatch = useDispatch();
  const queryClient = useQueryClient();
  const {isLoading, isRefresh, inventory, isInventoryKnown, stickyCourse} = useSelector(
    (state: RootState) => state.courses,
  );
  // Held so that pinning can scroll to the top, where the pinned card stands in the list's header.
  const list = useRef<FlatList<CourseRecord>>(null);

  // The flags are saved with the courses: one that is set now may be left from the last run.
  const load = () => dispatch(inventory.length > 0 ? refreshUserCourses() : getUserCourses());
  // As an effect event it reads the inventory of the latest render without being a dependency.
  // With 3 saved courses the mount dispatches a refresh, with none a full load, and later changes
  // of the list start nothing.
  const loadFirst = useEffectEvent(load);
  useEffect(() => {
    loadFirst();
  }, []);

  // A ref changes at once, where state would wait for the next render, so a second tap that comes
  // right after the first is already turned away.
  const isPinning = useRef(false);
  // The promise settles with the boolean that the request passes to its callback, which is what
  // lets this function wait for a dispatched action.
  async function pin({id: courseId}: CourseRecord) {
    if (isPinning.current) return;
    isPinning.current = true;
    const isPinned = await whileBusy(() =>
      askWorker<boolean>(({callbackSuccess: callback}) =>
        dispatch(pinCourseAction.request({courseId, callback})),
      ),
    );
    isPinning.current = false;
    // A refusal shows a message but does not end the function: the feed's entry, the scroll and
    // the refresh follow in both cases, so the list is read again whatever the answer was.
    if (!isPinned) showToast({message: 'Đã xảy ra lỗi. Vui lòng thử lại sau!'});
    // With exact set, just the entry under this very key goes stale, and not those whose keys
    // merely begin with it.
    queryClient.invalidateQueries({queryKey: feedCourseKeys.today, exact: true});
    list.current?.scrollToOffset({offset: 0, animated: true});
    dispatch(refreshUserCourses());
  }

  // This return must stay below the hooks, since React needs the same hooks to run on each render.
  if (isLoading) return <ProgressBar style={styles.loading} />;
  const pinned = isNullOrEmpty(stickyCourse) ? null : stickyCourse;
  // With a pinned course and an empty inventory the header is enough, and no empty message
  // appears. Without one, a retry is offered only when the inventory is explicitly marked as not
  // known.
  return (
    <SafeAreaView style={styles.screen}>
      <FlatList
        ref={list}
        data={inventory}
        keyExtractor={inventoryKey}
        renderItem={({item}) => <CourseActiveItem course={item} onPressPin={pin} />}
        ListHeaderComponent={
          <View style={styles.header}>
            <Backdrop />
            {pinned && <CoursePinItem course={pinned} />}
          </View>
        }
        ListEmptyComponent={
          pinned ? null : isInventoryKnown === false ? (
            <LoadFailed onRetry={load} style={styles.empty} />
          ) : (
            <EmptyList type="product" label="Bạn chưa đăng ký khoá học nào!" style={styles.empty} />
          )
        }
        refreshControl={
          <PullToRefresh
            refreshing={isRefresh}
            onRefresh={() => void (isRefresh || dispatch(refreshUserCourses()))}
          />
        }
        removeClippedSubviews={false}
        updateCellsBatchingPeriod={20}
        windowSize={41}
        contentContainerStyle={styles.content}
      />
    </SafeAreaView>
  );
}

/**
 * The content grows to the full height, so the dark ground also fills the screen under a short
 * list.
 */
const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.white500},
  loading: {height: 300},
  header: {paddingTop: 16},
  content: {flexGrow: 1, backgroundColor: Colors.backgroundDark},
  empty: {marginHorizontal: 16, borderRadius: 12, backgroundColor: Colors.white500},
});
