/*
 * Shows the day-by-day course card with the service's data, then its panels and lecture with fixed
 * data. The live card chains two requests into one query result and hands both parts to
 * FeedCourseV3, along with a variant picked by button. The fixed samples build on one factory for
 * a day's record, which each overrides where it differs, and on one set of shared panel props.
 */
import {useQuery} from '@tanstack/react-query';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {getCourseV5, getPregnantAssistant} from '@/api/courses/requests';
import {UserInLectureAnimated} from '@/components/course/UserInLectureAnimated';
import {Button} from '@/components/elements';
import {FeedCourseAds} from '@/components/feed/FeedCourseAds';
import {FeedCourseV3} from '@/components/feed/FeedCourseCard';
import {FeedCourseEdu} from '@/components/feed/FeedCourseCard/FeedCourseEdu';
import {FeedCourseFetal} from '@/components/feed/FeedCourseCard/FeedCourseFetal';
import {Lecture} from '@/components/feed/FeedCourseCard/Lecture';
import type {FeedCourseDay} from '@/components/feed/FeedCourseCard/types';
import {PRACTICE_COURSE_STATUS} from '@/config/constants/courses';
import {PUBSUB_TOPIC, publish} from '@/session/bus';
import {Colors} from '@/theme';
import {Row} from '../Row';
import {samplePictures} from '../samplePictures';
import type {Section} from '../section';

const {avatar, wide} = samplePictures;

/** The card as the feed shows it, with the days that the service sends. */
function Card() {
  const [configFeedCourse, setConfig] = useState('A');
  // A staleTime of 0 makes the result stale at once, so a new mount fetches again. With
  // structuralSharing off, each refetch delivers new object references even when the content is
  // equal.
  const {data, refetch} = useQuery({
    queryKey: ['gallery', 'course-days'],
    // The requests run in sequence because the second needs the course id from the first; without
    // a course it sends 0. Each day gets an id joined from week and day: week 12, day 3 becomes
    // "123". If no days come back, items is undefined and the card receives that.
    queryFn: async () => {
      const courseData = (await getCourseV5()).data.data;
      const {data: days} = (await getPregnantAssistant(courseData?.course?.id ?? 0)).data;
      const items = days?.items?.map(day => ({
        ...day,
        id: `${day.queryParam?.week}${day.queryParam?.day}`,
      }));
      return {courseData, items};
    },
    staleTime: 0,
    structuralSharing: false,
  });
  return (
    <>
      <Row>
        {['A', 'B'].map(config => (
          <Button key={config} label={`variant ${config}`} onPress={() => setConfig(config)} />
        ))}
        <Button label="refresh" onPress={() => refetch()} />
        <Button label="seen" onPress={() => publish(PUBSUB_TOPIC.FEED_COURSE_IMPRESSION)} />
      </Row>
      <View style={styles.wide}>
        <FeedCourseV3
          data={data?.items}
          courseData={data?.courseData}
          configFeedCourse={configFeedCourse}
        />
      </View>
    </>
  );
}

const users = [
  {id: 1, name: 'Lan', action: 'vừa học xong bài hôm nay'},
  {id: 2, name: 'Châu', action: 'đang nghe bài giảng về giấc ngủ của con trong ba tháng đầu đời'},
  {id: 3, name: 'Hà', action: 'vừa đặt một câu hỏi'},
];

/**
 * Days 0 to 8 of week 12, with ids "120" to "128" in the same form as the live card's. Only day 3
 * is active.
 */
const days = Array.from({length: 9}, (_, day) => ({
  id: `12${day}`,
  title: `12 tuần ${day} ngày`,
  queryParam: {week: 12, day},
  active: day === 3,
}));

/**
 * Builds a full record from a partial one. The course is merged separately, after the spread;
 * otherwise a change such as {course: {status}} would replace the whole course and lose its id and
 * pictures. A key passed as undefined still overrides its default, which is how a sample removes
 * the photo.
 */
const day = (change: Partial<FeedCourseDay> = {}): FeedCourseDay => ({
  title: 'Con ở tuần thai thứ 12 và đã biết duỗi tay',
  content:
    'Hôm nay mẹ đặt con nằm sấp vài phút khi con vừa thức dậy, rồi nằm đối diện để gọi con. Con sẽ ngẩng đầu tìm mẹ, và cổ con khoẻ hơn mỗi ngày.',
  description: 'Da\u0300i: 5.4cm - N\u0103\u0323ng: 14gam',
  pregnancyInfo: {height: 5.4, weight: 14},
  photo: avatar,
  week: 12,
  day: 3,
  postDetail: null,
  postComment: null,
  hasVideo: true,
  isPremium: true,
  watching: [],
  ...change,
  course: {id: 31, babyImage: avatar, defaultPracticeCover: wide, ...change.course},
});

const course = {
  id: 31,
  name: 'Thai giáo 280 ngày cho mẹ bầu bận rộn',
  banner: wide,
  feed_ad_title: 'Học thử miễn phí bài giảng mỗi ngày',
  feed_ad_cta: 'Học thử',
};

/**
 * Returns a component, not an element: the outer call fixes the status and the section renders the
 * inner function. The record counts as premium when no status is given or when it is at least
 * PRACTICE_COURSE_STATUS.own. The large student total and the long question try the layout with
 * wide content.
 */
const lecture = (status?: number) => () => (
  <View style={styles.wide}>
    <Lecture
      course={course}
      record={day({
        course: {status, totalStudent: 1234567, numberLike: 1280},
        isPremium: status === undefined || status >= PRACTICE_COURSE_STATUS.own,
        practices: [{id: 900, name: 'Trò chuyện với con qua thành bụng'}],
        postComment: {
          user: {name: 'Trần Ngọc Lan', avatar},
          content:
            'Em bầu 12 tuần mà chưa thấy con đạp thì có sao không ạ? Mẹ nào có kinh nghiệm chỉ em với, em lo quá không ngủ được',
        },
      })}
      watching={users}
      isLoading={false}
    />
  </View>
);

/**
 * Props shared by the fetal and edu panels. The active entry is the very object flagged in the
 * list, so the two agree. onChange does nothing, so day 3 stays the chosen one.
 */
const panel = {data: days, enable: true, active: days[3], onChange: () => {}};

export const FeedCourseDays: Section = {FeedCourseV3: Card};

export const FeedCourseDayBlocks: Section = {
  // A full record, one without a photo and with the lecture hidden, and a panel with no record at
  // all.
  FeedCourseFetal: () => (
    <View style={styles.wide}>
      <FeedCourseFetal {...panel} dataFetal={day()} />
      <FeedCourseFetal {...panel} dataFetal={day({photo: undefined})} hideLecture />
      <FeedCourseFetal {...panel} />
    </View>
  ),
  // The same record twice; the second hides both the animation and the lecture.
  FeedCourseEdu: () => (
    <View style={styles.wide}>
      <FeedCourseEdu {...panel} dataFetal={day()} />
      <FeedCourseEdu {...panel} dataFetal={day()} hideGif hideLecture />
    </View>
  ),
  'Lecture, on trial': lecture(PRACTICE_COURSE_STATUS.trial),
  'Lecture, owned': lecture(PRACTICE_COURSE_STATUS.own),
  // The full list of three, then slice(1, 2), which leaves only the second user, the one with the
  // longest text.
  UserInLectureAnimated: () => (
    <View style={styles.dark}>
      <UserInLectureAnimated data={users} />
      <UserInLectureAnimated data={users.slice(1, 2)} />
    </View>
  ),
};

export const FeedCourseAd: Section = {
  FeedCourseAds: () => (
    <View style={styles.wide}>
      <FeedCourseAds />
    </View>
  ),
};

const styles = StyleSheet.create({
  wide: {marginHorizontal: -16},
  dark: {gap: 16, backgroundColor: Colors.ink400},
});
