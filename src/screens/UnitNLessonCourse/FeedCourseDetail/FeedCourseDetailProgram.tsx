/*
 * Loads the detail of the course and lists its units as accordions, followed by the experts and
 * the questions when the detail has them. One request feeds all three. Loading is shown by a cover
 * that is driven through a ref, failure by a row that can retry. Pressing a lesson doesn't open it
 * but logs the interest and leads to the page where the course is offered.
 */
import {useEffect, useRef, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {CourseLessonRecord, FeedCourseRecord} from '@/api/courses/records';
import {getCourseDetail} from '@/api/courses/requests';
import type {PostRecord} from '@/api/posts/records';
import {listOf} from '@/api/records';
import {QuestionList} from '@/components/course/commentary/QuestionList';
import {box} from '@/components/course/courseShowcase/box';
import {Button} from '@/components/elements/Button';
import {
  LoadingIndicator,
  type LoadingIndicatorHandle,
} from '@/components/elements/LoadingIndicator';
import {useLoaded} from '@/components/hooks/useLoaded';
import {LoadFailedRow} from '@/components/placeholders/LoadFailed';
import {showWebview} from '@/navigation';
import {Colors, Typography} from '@/theme';
import {Animations} from '@/theme/animations';
import {AccordionItem} from './AccordionItem';
import type {CallsToAction} from './FeedCourseDetailFooter';
import {FeedCourseExpert} from './FeedCourseExpert';
import {logInterest} from './logInterest';

/**
 * The fold applies only above this number: 15 units are all listed without a button, while 16 show
 * 15 and the button.
 */
const SHOWN_UNITS = 15;

/** What the course teaches, who teaches it, and what its students ask. */
export function FeedCourseDetailProgram({
  data,
  configCTA,
}: {
  data: FeedCourseRecord;
  configCTA: CallsToAction;
}) {
  // The indicator is shown and dismissed by calls on its handle, not by a prop, so the effect
  // below has to mirror isLoading into it.
  const cover = useRef<LoadingIndicatorHandle>(null);
  const [showsAll, setShowsAll] = useState(false);
  const courseId = data.course?.id;
  // The id goes into the request and is also given to the hook, so that the load is tied to the
  // course it was made for.
  const program = useLoaded(() => getCourseDetail(courseId), courseId);
  // Stays undefined while loading and after a failure. Together with isLoading it tells the two
  // apart: not loading and no detail means the retry row.
  const detail = program.data?.data?.data;
  const {isLoading} = program;
  // Effects run after the ref is attached, so the handle is there for the first show. The cover
  // must therefore stay mounted in every state, which is why it isn't rendered conditionally.
  useEffect(() => {
    if (isLoading) cover.current?.show();
    else cover.current?.dismiss();
  }, [isLoading]);

  // Goes to each accordion as its press handler. The lesson matters only to the log; the address
  // and the title belong to the course, so each lesson leads to the same page.
  function offerCourse(lesson: CourseLessonRecord) {
    logInterest('Practice_item_click_trial_user', data, {practice_id: String(lesson.id)});
    showWebview(data.course?.practiceConversionUrl ?? '', data.course?.name);
  }

  const units = listOf(detail?.units);
  // Counts the lessons of all units, including those still folded away. Two units with 3 and 4
  // lessons read as 2 and 7.
  const lessonCount = units.flatMap(unit => listOf(unit.lessons)).length;
  // The post that came with the feed record marks its lesson, and a unit holding such a lesson is
  // passed on as active. Without the Boolean check, a record without a post would match each
  // lesson without one, as undefined equals undefined.
  const isFeatured = (lesson: CourseLessonRecord) =>
    Boolean(data.post?.id) && lesson?.post?.id === data.post?.id;
  return (
    <>
      <View style={box.frame}>
        <Text role="heading" style={box.title}>
          Chương trình giảng dạy
        </Text>
        <View style={styles.units}>
          {!isLoading && !detail && <LoadFailedRow onRetry={program.retry} />}
          {detail && (
            <Text style={styles.counts}>{`${units.length} phần • ${lessonCount} bài học`}</Text>
          )}
          {(showsAll ? units : units.slice(0, SHOWN_UNITS)).map(unit => (
            <AccordionItem
              key={unit.id}
              data={{...unit, active: listOf(unit.lessons).some(isFeatured)}}
              configCTA={configCTA}
              onPressLesson={offerCourse}
            />
          ))}
          {units.length > SHOWN_UNITS && (
            <Button
              label={showsAll ? 'Thu gọn' : 'Xem tất cả học phần'}
              labelStyle={styles.link}
              onPress={() => setShowsAll(!showsAll)}
              style={styles.toggle}
            />
          )}
        </View>
        <LoadingIndicator ref={cover} loadingSource={Animations.LOADING_PINK} />
      </View>
      {detail?.lecture && <FeedCourseExpert data={listOf(detail.lecture)} />}
      {detail?.posts && <FeedCoursePost qnaPosts={listOf(detail.posts)} />}
    </>
  );
}

/**
 * Keeps its own copy of the questions so that a deleted one disappears at once, without loading
 * the course again.
 */
function FeedCoursePost({qnaPosts}: {qnaPosts: PostRecord[]}) {
  // The prop is only the starting value: a later list doesn't replace it while this stays mounted.
  // It works because the parent mounts this component only once the posts are there.
  const [posts, setPosts] = useState(qnaPosts);
  return (
    <View style={styles.questions}>
      <QuestionList
        posts={posts}
        onDeletePost={postId => setPosts(all => all.filter(({id}) => id !== postId))}
      />
    </View>
  );
}

/**
 * The minimum height gives the loading cover and the retry row room while there are no units to
 * fill the box.
 */
const styles = StyleSheet.create({
  units: {minHeight: 180, paddingHorizontal: 16},
  counts: {...Typography['14r'], marginBottom: 4, color: Colors.ink400},
  toggle: {height: 44},
  link: {...Typography['14m'], color: Colors.primaryA500},
  questions: {paddingBottom: 12, backgroundColor: Colors.white500},
});
