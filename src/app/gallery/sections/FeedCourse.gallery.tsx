/*
 * Shows the feed's course card live, then its parts with fixed data. The live card is driven by
 * buttons: a choice is posted to the local service, the cached answers are dropped, and the card's
 * query is fetched again. Two further buttons send the signals "seen" and "practice completed"
 * through the app's bus and event emitter. The fixed samples need no service and keep at most a
 * selected tab as state.
 */
import {useQueryClient} from '@tanstack/react-query';
import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Button} from '@/components/elements';
import {FeedCourse} from '@/components/feed';
import {FeedCourseLesson} from '@/components/feed/FeedCourse/FeedCourseLesson';
import {FeedCourseMetadata} from '@/components/feed/FeedCourse/FeedCourseMetadata';
import {FeedCourseTabs} from '@/components/feed/FeedCourse/FeedCourseTabs';
import {feedCourseKeys} from '@/components/feed/FeedCourse/useFeedCourse';
import {COURSE_TYPE, PRACTICE_COURSE_STATUS} from '@/config/constants/courses';
import {EVENT} from '@/config/constants/events';
import {requestConfigFeedCourseButton} from '@/config/remoteConfig';
import {settings} from '@/platform/settings';
import {PUBSUB_TOPIC, publish} from '@/session/bus';
import {Services} from '@/session/services';
import {Colors} from '@/theme';
import {Row} from '../Row';
import {samplePictures} from '../samplePictures';
import type {Section} from '../section';

const {avatar, wide} = samplePictures;
const COURSES = ['pregnancy', 'infancy', 'english', 'school'];
/** The third practice of the checklist under the pregnancy course. */
const HIDDEN_PRACTICE = 310053;

/** The card as the service fills it. The local service lets one choose the course and its state. */
function Card() {
  const queryClient = useQueryClient();
  const [isReady, setIsReady] = useState(false);
  // The card is mounted only once this request resolves, so its first render cannot run ahead of
  // the button configuration.
  useEffect(() => {
    requestConfigFeedCourseButton().then(() => setIsReady(true));
  }, []);

  const [choice, setChoice] = useState({course: 'pregnancy', status: 0});
  // Merges the change into the current choice, so course and status can be picked separately: from
  // {pregnancy, 0}, choose({course: 'english'}) posts {english, 0}.
  const choose = async (change: Partial<typeof choice>) => {
    const next = {...choice, ...change};
    setChoice(next);
    // Must finish before the queries are touched below; a refetch sent earlier could still bring
    // the previous course or state.
    await fetch(`${settings.apiHostRoot}dev/feedCourse`, {
      method: 'POST',
      headers: {'Content-Type': 'application/json'},
      body: JSON.stringify(next),
    });
    // With exact set to false the key matches as a prefix, so this also drops longer keys that
    // begin with it. Queries in use by a mounted component are not inactive and stay.
    queryClient.removeQueries({queryKey: feedCourseKeys.today, exact: false, type: 'inactive'});
    // Refetches the one query with exactly this key. Entries removed above are fetched anew when a
    // component next asks for them.
    await queryClient.refetchQueries({queryKey: feedCourseKeys.today, exact: true});
  };

  return (
    <>
      <Row>
        {COURSES.map(course => (
          <Button
            key={course}
            label={course}
            style={styles.choice}
            onPress={() => choose({course})}
          />
        ))}
        {Object.entries(PRACTICE_COURSE_STATUS).map(([name, status]) => (
          <Button key={name} label={name} style={styles.choice} onPress={() => choose({status})} />
        ))}
        <Button
          label="seen"
          style={styles.choice}
          onPress={() => publish(PUBSUB_TOPIC.FEED_COURSE_IMPRESSION)}
        />
        <Button
          label="practice completed"
          style={styles.choice}
          onPress={() => Services.EventEmitter.emit(EVENT.completeDailyPractice, HIDDEN_PRACTICE)}
        />
      </Row>
      <View style={styles.wide}>{isReady && <FeedCourse />}</View>
    </>
  );
}

/**
 * The selected prop only seeds the state; after that, presses alone move the tab. onPressTab is
 * called with an index and must return the press handler, hence the two arrows. A start of -1
 * matches no index, so no tab is selected.
 */
function Tabs({titles, selected = 0}: {titles: string[]; selected?: number}) {
  const [tabIndex, setTabIndex] = useState(selected);
  return (
    <View style={[styles.wide, styles.pink]}>
      <FeedCourseTabs
        tabs={titles.map(title => ({title}))}
        tabIndex={tabIndex}
        onPressTab={index => () => setTabIndex(index)}
      />
    </View>
  );
}

/**
 * Shared by the lesson samples, which spread it and add their own mark. The const assertion keeps
 * '60%' as a literal type instead of widening it to string.
 */
const lesson = {
  title: 'Phép cộng có nhớ trong phạm vi hai mươi',
  content: 'Con cùng mẹ đếm kẹo, xếp que tính và tìm cách cộng nhanh hơn mà không cần đếm lại',
  completion: '60%',
} as const;
/**
 * Eight pictures against a count of 128, so the total is larger than the list of featured
 * students.
 */
const students = {feature: Array.from({length: 8}, () => ({avatar})), count: 128};

export const FeedCourseCard: Section = {FeedCourse: Card};

/**
 * The tab samples cover one tab, no selection, a week, and a row of 18. Indexes start at 0, so
 * selected={11} picks the tab titled "12".
 */
export const FeedCourseBlocks: Section = {
  // Three mixes of optional props: content with a picture, a long description without one, and a
  // picture with neither text. Only the earlyChildhood samples pass a babyId.
  FeedCourseMetadata: () => (
    <View style={styles.wide}>
      <FeedCourseMetadata
        title="Tuần thai thứ 24"
        content="Con dài khoảng 30 cm"
        image={wide}
        courseType={COURSE_TYPE.pregnancyPractice}
        courseId={31}
      />
      <FeedCourseMetadata
        title="Con được 5 tháng"
        description="Mỗi ngày nằm sấp vài lần giúp cổ và lưng con khoẻ hơn, và con được nhìn ngắm mọi thứ từ một góc mới"
        courseType={COURSE_TYPE.earlyChildhood}
        courseId={41}
        babyId={1}
      />
      <FeedCourseMetadata
        title="Con được 5 tháng"
        image={avatar}
        courseType={COURSE_TYPE.earlyChildhood}
        courseId={41}
        babyId={1}
      />
    </View>
  ),
  'FeedCourseTabs, one': () => <Tabs titles={['1']} />,
  'FeedCourseTabs, none selected': () => <Tabs titles={['T2', 'T4', 'T6']} selected={-1} />,
  'FeedCourseTabs, a week': () => (
    <Tabs titles={['T2', 'T3', 'T4', 'T5', 'T6', 'T7', 'CN']} selected={2} />
  ),
  'FeedCourseTabs, more than fit': () => (
    <Tabs titles={Array.from({length: 18}, (_, index) => String(index + 1))} selected={11} />
  ),
  // The same lesson with marks 8 and 30 under two course types. The last one gets no props at all,
  // which shows what is drawn when there is no lesson.
  FeedCourseLesson: () => (
    <View style={[styles.wide, styles.lessons]}>
      <FeedCourseLesson lesson={{...lesson, mark: 8}} students={students} courseType={5} />
      <FeedCourseLesson lesson={{...lesson, mark: 30}} students={students} courseType={3} />
      <FeedCourseLesson />
    </View>
  ),
};

const styles = StyleSheet.create({
  wide: {marginHorizontal: -16},
  pink: {backgroundColor: Colors.primaryB100},
  lessons: {gap: 12, paddingVertical: 12},
  choice: {minHeight: 32},
});
