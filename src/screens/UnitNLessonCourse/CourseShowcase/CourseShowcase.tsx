// A course of lessons: where the user stopped, its units, and the exercises at its end.
import {useEffect, useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import Animated, {useAnimatedScrollHandler, useSharedValue} from 'react-native-reanimated';
import {useDispatch} from 'react-redux';
import type {CourseRecord} from '@/api/courses/records';
import {toldReason} from '@/api/envelope';
import {type Id, listOf} from '@/api/records';
import {CustomerServices} from '@/components/course/CustomerServices';
import {ExercisesShowcase} from '@/components/course/courseShowcase/ExercisesShowcase';
import {
  BAR_HEIGHT,
  HEADER_HEIGHT,
  HeaderShowcase,
} from '@/components/course/courseShowcase/HeaderShowcase';
import {UnitShowcaseItem} from '@/components/course/courseShowcase/UnitShowcaseItem';
import {ActionButton} from '@/components/elements/ActionButton';
import {EmptyList} from '@/components/elements/EmptyList';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {SafeAreaView} from '@/components/elements/SafeAreaView';
import {useAppEvent} from '@/components/hooks/useAppEvent';
import {useLoaded} from '@/components/hooks/useLoaded';
import {COURSE_TYPE} from '@/config/constants/courses';
import {EVENT} from '@/config/constants/events';
import {type ScreenProps, showToast} from '@/navigation';
import {goBack} from '@/navigation/goBack';
import {useComponentDidAppear} from '@/navigation/hooks';
import type {Screens} from '@/navigation/Screens';
import {useSignIns} from '@/session/endedSignIn';
import {Storage} from '@/session/Storage';
import {askWorker} from '@/store/askWorker';
import {getListUnitCourse} from '@/store/courses/actions';
import {Colors} from '@/theme';
import {Dimens} from '@/utils/scaling';
import {ResumeBlock} from './ResumeBlock';

function useCourse(courseId: Id) {
  const dispatch = useDispatch();
  useEffect(
    () => () => {
      Storage.selectedCourseStatistic = {};
    },
    [],
  );
  return useLoaded(async () => {
    try {
      const course = await askWorker<CourseRecord | null>(callbacks =>
        dispatch(getListUnitCourse.request({courseId, ...callbacks})),
      );
      return course ?? {};
    } catch (reason) {
      const message = toldReason(reason, '');
      if (message) showToast({message});
      throw reason;
    }
  }, `${courseId} ${useSignIns()}`);
}

export function CourseShowcase({
  componentId,
  courseId,
  courseType,
}: ScreenProps<typeof Screens.CourseShowcase>) {
  const {data: course, isLoading, hasFailed, retry} = useCourse(courseId);
  // The practices of a school lesson complete it, when the service says so.
  const hasPractised = useRef(false);
  useAppEvent(EVENT.completeDailyPractice, () => {
    hasPractised.current = true;
  });
  useComponentDidAppear(() => {
    if (hasPractised.current) retry();
    hasPractised.current = false;
  }, componentId);

  const scrollValue = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({contentOffset}) => {
    scrollValue.value = contentOffset.y;
  });

  const inCourse = {
    courseId,
    courseName: course?.name ?? '',
    courseStatus: course?.status ?? 0,
    courseVemaloId: course?.vemaloId ?? 0,
  };
  return (
    <SafeAreaView style={styles.screen}>
      <View style={styles.page}>
        {isLoading && !course && <ProgressBar />}
        {hasFailed && !course && (
          <EmptyList
            type="product"
            label="Đã xảy ra lỗi, vui lòng thử lại sau!'"
            labelStyle={styles.failureLabel}
            style={styles.failure}
          >
            <ActionButton title="Thử lại" onPress={retry} style={styles.retry} />
          </EmptyList>
        )}
        {course && (
          <Animated.FlatList
            data={listOf(course.units)}
            keyExtractor={(_unit, index) => String(index)}
            renderItem={({item}) => (
              <UnitShowcaseItem {...inCourse} courseType={courseType} data={item} />
            )}
            ListHeaderComponent={
              courseType === COURSE_TYPE.k12 ? null : <ResumeBlock {...inCourse} />
            }
            ListFooterComponent={
              <ExercisesShowcase
                courseId={courseId}
                courseStatus={inCourse.courseStatus}
                name={inCourse.courseName}
                numberExercise={course.numberExercise}
                numberTest={course.numberTest}
              />
            }
            onScroll={onScroll}
            scrollEventThrottle={16}
            bounces={false}
            showsVerticalScrollIndicator={false}
            initialNumToRender={5}
            maxToRenderPerBatch={5}
            updateCellsBatchingPeriod={20}
            contentContainerStyle={styles.content}
          />
        )}
        <HeaderShowcase
          title={inCourse.courseName}
          image={course?.image ?? ''}
          courseType={courseType}
          isLoading={isLoading && !course}
          scrollValue={scrollValue}
          onPressBack={() => goBack(componentId)}
        />
        {course && <CustomerServices isInBar styleSticker={styles.sticker} />}
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: Colors.white500},
  page: {flex: 1, overflow: 'hidden', backgroundColor: Colors.gray6},
  failure: {
    margin: 24,
    marginTop: HEADER_HEIGHT + 24,
    paddingBottom: 24,
    borderRadius: 12,
    backgroundColor: Colors.white500,
  },
  failureLabel: {marginBottom: 0},
  retry: {width: 160},
  // However short the course is, its header can be scrolled down to the bar.
  content: {paddingTop: HEADER_HEIGHT, minHeight: Dimens.height + HEADER_HEIGHT - BAR_HEIGHT},
  sticker: {position: 'absolute', top: (BAR_HEIGHT - 40) / 2, right: 0},
});
