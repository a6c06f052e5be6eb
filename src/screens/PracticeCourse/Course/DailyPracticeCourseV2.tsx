/*
 * Sells a practice course around the practices of its days. The sales details (trailer, texts,
 * product) and the days load apart from each other; the loaded day then decides which community
 * posts and which practice's questions are shown. A gate comes first, and a course that she
 * already owns is handed to DailyPracticeCourse. Otherwise the trailer stands above the blocks and
 * the sales footer below them.
 */
import {useRef, useState} from 'react';
import {ScrollView, StyleSheet, Text, View} from 'react-native';
import {getCourseV6} from '@/api/courses/requests';
import {accepted} from '@/api/envelope';
import {fetchCourseSalesInfo} from '@/api/practice/requests';
import {type Id, listOf} from '@/api/records';
import {CourseGate} from '@/components/course/CourseGate';
import {ButtonDailyLesson} from '@/components/course/coursePractice/ButtonDailyLesson';
import {DailyPracticeExpert} from '@/components/course/coursePractice/DailyPracticeExpert';
import {DailyPracticeInfoV2} from '@/components/course/coursePractice/DailyPracticeInfoV2';
import {DailyPracticeSocial} from '@/components/course/coursePractice/DailyPracticeSocial';
import {FeedCourseDetailQnA} from '@/components/course/coursePractice/FeedCourseDetailQnA';
import {DailyPracticeListingV2} from '@/components/course/coursePractice/listing/DailyPracticeListingV2';
import {PAGE_COLOR} from '@/components/course/coursePractice/look';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {useLoaded} from '@/components/hooks/useLoaded';
import {dragHidesKeyboard} from '@/components/lists/dragHidesKeyboard';
import {LoadFailed} from '@/components/placeholders/LoadFailed';
import {
  COURSE_TYPE,
  FULL_PREGNANCY_COURSE_ID,
  PRACTICE_COURSE_STATUS,
} from '@/config/constants/courses';
import type {ScreenProps} from '@/navigation';
import {goBack} from '@/navigation/goBack';
import type {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';
import {isNullOrEmpty} from '@/utils/validators';
import {CourseReviews} from './CourseReviews';
import {DailyPracticeCourse} from './DailyPracticeCourse';
import {FirstPracticeQuestions} from './FirstPracticeQuestions';
import {BusyCover, GradientBand} from './pageParts';
import {SalesFooter} from './SalesFooter';
import {Trailer} from './Trailer';
import {useCommunityPosts} from './useCommunityPosts';
import {useCourseDays} from './useCourseDays';
import {useCourseSteps} from './useCourseSteps';

const POSTS_ASKED = 15;
const POSTS_SHOWN = 5;

async function readSalesInfo(courseId: Id) {
  const info = accepted(await fetchCourseSalesInfo(courseId));
  // An answer without a course is made a failure, so that the footer gets a retry rather than an
  // empty sale.
  if (isNullOrEmpty(info?.course)) throw new Error('The answer names no course');
  return info;
}

/** The page that sells a practice course, around the practices of its days. */
export function DailyPracticeCourseV2({
  componentId,
  courseId,
  courseType,
  practiceId,
}: ScreenProps<typeof Screens.DailyPracticeCourseV2>) {
  const course = {courseId, courseType};
  const page = useRef<ScrollView>(null);
  // Unset until the days have loaded, so no questions are read before it is known which practice
  // they belong to.
  const [askedAbout, setAskedAbout] = useState<Id>();
  const info = useLoaded(() => readSalesInfo(courseId), courseId);
  const community = useCommunityPosts(courseId, POSTS_ASKED);
  const days = useCourseDays(course, {
    onLoaded(day) {
      community.load(day?.qaTopic?.id);
      // The first practice of the loaded day is the one asked about: with practices 7 and 8 it is
      // 7. A day without practices leaves the one that the user came from, if there is one.
      setAskedAbout(listOf(day?.practices)[0]?.id ?? practiceId);
    },
    // Changes only the posts; the practice asked about stays as onLoaded set it.
    onDayLoaded: day => community.load(day?.qaTopic?.id),
  });
  const {strip, blocks} = useCourseSteps(componentId, courseId, days, () =>
    page.current?.scrollTo({y: 0}),
  );
  const {gate} = days;
  // Nothing is fetched while a gate stands. The gate is handed to useLoaded as well, as the value
  // that this load depends on.
  const faq = useLoaded(async () => (gate ? null : (await getCourseV6()).data?.data), gate);
  const close = () => goBack(componentId);
  // Offered where the days have failed, so they are loaded again in any case. The sales details
  // join in only if they failed too, which spares a second request for details already here.
  function retry() {
    if (info.hasFailed) info.retry();
    days.retry();
  }

  if (gate) {
    // An id may be text, such as '9', and would then never be strictly equal to a number.
    const isFull = Number(courseId) === FULL_PREGNANCY_COURSE_ID;
    const title = isFull ? 'Khóa học Thai giáo' : 'Thực hành mỗi ngày';
    return <CourseGate gate={gate} title={title} onBack={close} onSaved={days.load} />;
  }

  // Notifications and ads lead here without knowing whether the course is hers.
  if (blocks.listing.courseStatus === PRACTICE_COURSE_STATUS.own)
    return <DailyPracticeCourse componentId={componentId} {...course} />;

  // Missing while the sales details load, after they fail, or when the course names no product;
  // the reviews are then left out.
  const productId = info.data?.course?.ecom_product_id;
  // Early childhood courses show community posts, at most 5 of the 15 asked for, and the
  // invitation below them only if there are posts. Other courses show the questions of one
  // practice, or nothing until askedAbout is set. The key gives each practice its own instance, so
  // a change of practice starts a new read.
  const questions =
    courseType === COURSE_TYPE.earlyChildhood ? (
      <DailyPracticeSocial
        posts={community.posts.slice(0, POSTS_SHOWN)}
        isLoading={community.isLoading}
        onRetry={community.retry}
        showTitle={false}
        showFooter={false}
        renderFooter={community.posts.length > 0 ? invitation : null}
      />
    ) : askedAbout ? (
      <FirstPracticeQuestions
        key={askedAbout}
        practiceId={askedAbout}
        fallbackId={practiceId}
        courseStatus={blocks.listing.courseStatus}
      />
    ) : null;

  // The trailer stands outside the choice between progress, failure and content, so it and its
  // onBack are there in all three. When the days fail the footer goes, and the one retry in the
  // page serves both loads. When only the sales details fail, the footer carries their retry.
  return (
    <View style={styles.screen}>
      <ScrollView ref={page} bounces={false} {...dragHidesKeyboard}>
        <Trailer
          uri={info.data?.trailer}
          isLoading={info.isLoading}
          componentId={componentId}
          onBack={close}
        />
        {days.isLoading ? (
          <ProgressBar style={styles.loading} />
        ) : days.hasFailed ? (
          <LoadFailed onRetry={retry} />
        ) : (
          <View>
            <GradientBand />
            <DailyPracticeInfoV2 title={info.data?.course?.name} description={info.data?.desc} />
            <DailyPracticeListingV2
              {...blocks.listing}
              strip={strip}
              url={info.data?.practiceConversionURL}
            />
            <ButtonDailyLesson {...blocks.lessons} />
            <DailyPracticeExpert {...blocks.experts} showButton={false} />
            {questions}
            {productId ? <CourseReviews productId={productId} /> : null}
            <FeedCourseDetailQnA data={faq.data} />
          </View>
        )}
      </ScrollView>
      {!days.hasFailed && (
        <SalesFooter
          courseId={courseId}
          course={info.data?.course}
          onRetry={info.hasFailed ? info.retry : undefined}
        />
      )}
      {days.isBusy && <BusyCover />}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: PAGE_COLOR},
  loading: {height: 200},
  invitation: {
    ...Typography['14r'],
    padding: 12,
    textAlign: 'center',
    fontStyle: 'italic',
    color: Colors.ink400,
  },
});

/**
 * Built once, as it depends on no props. It must stand below styles, which it reads while the
 * module loads; the component above can use it because it runs later.
 */
const invitation = (
  <Text style={styles.invitation}>Kích hoạt VIP để được đặt câu hỏi cho chuyên gia</Text>
);
