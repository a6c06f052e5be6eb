/*
 * Presents one practice as a heading and a tappable media card, and reports how it is seen and
 * used. Rendering a practice leads to an impression report from an effect; a tap sends two click
 * reports and then opens the practice as a game or as an ordinary one. Both practice reports share
 * one set of fields, so impressions and clicks carry the same box name and ids.
 */
import {Image} from 'expo-image';
import {memo, useEffect, useRef} from 'react';
import {StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import type {CoursePractice, FeedCourseData} from '@/api/feed/records';
import {PracticePostItemMedia} from '@/components/DailyPracticePost/PracticePostItemMedia';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {PRACTICE_TYPE} from '@/config/constants/practices';
import {Colors, Typography} from '@/theme';
import {scale} from '@/utils/scaling';
import {openGame, openPractice} from './openPractice';
import {reportCard, reportPractice} from './reports';

type FeedCourseLectureProps = {
  practice: CoursePractice;
  courseId: number;
  courseStatus?: number | null;
  courseBanner?: string | null;
  courseData?: FeedCourseData;
};

/** Today's practice, with its picture. */
export const FeedCourseLecture = memo(function FeedCourseLecture({
  practice,
  courseId,
  courseStatus,
  courseBanner,
  courseData,
}: FeedCourseLectureProps) {
  const {width} = useWindowDimensions();
  const {id: practiceId, name, type, content, isCompleted, post} = practice;
  const report = {practiceId, courseId, courseStatus, boxName: 'feed_lecture'} as const;

  // The set lives as long as the mounted component and remembers practices that were already
  // reported. If the props go from practice 1 to 2 and back to 1, two impressions are sent, not
  // three.
  const seen = useRef(new Set<number>());
  // biome-ignore lint/correctness/useExhaustiveDependencies: each practice is reported once
  useEffect(() => {
    if (seen.current.has(practiceId)) return;
    seen.current.add(practiceId);
    reportPractice('practice_item_impression', report);
  }, [practiceId]);

  // The reports go out before the navigation. Only the game route is told whether the practice is
  // completed.
  const open = usePressDebounce(() => {
    reportPractice('practice_item_click', report);
    reportCard('feed_practice_click', {courseId, courseStatus, title: courseData?.title});
    const target = {practiceId, courseId, courseStatus};
    if (type === PRACTICE_TYPE.game) openGame({...target, isCompleted});
    else openPractice(target);
  });

  // The heading above the name already shows this prefix, so it is taken out of the name to avoid
  // reading it twice.
  const title = (name ?? '').replace('Bài giảng: ', '');
  return (
    <View style={styles.block}>
      <View style={styles.header}>
        <Image
          source={require('@assets/icons/practice/IconMobileVideo.webp')}
          style={styles.icon}
        />
        <View style={styles.texts}>
          <Text style={styles.label}>Bài giảng:</Text>
          <Text style={styles.name}>{title}</Text>
        </View>
      </View>
      <Touchable aria-label={title} onPress={() => open()} style={styles.card}>
        <View style={styles.media}>
          <PracticePostItemMedia
            type={type}
            content={content}
            thumbnail={
              post?.images?.[0]?.bigger_url ?? post?.videos?.[0]?.previewUrl ?? courseBanner
            }
            mediaWidth={width - 34}
            btnPlaySize={scale(60)}
          />
        </View>
      </Touchable>
    </View>
  );
});

/**
 * The media width of the window minus 34 follows from these styles: 16 of padding and 1 of border
 * on either side, so 356 in a window 390 wide. The media radius of 7 is the card's 8 less its
 * border of 1, which keeps the corners flush.
 */
const styles = StyleSheet.create({
  block: {paddingHorizontal: 16, paddingVertical: 12, gap: 12},
  header: {flexDirection: 'row', alignItems: 'center', gap: 8},
  icon: {width: 48, height: 48},
  texts: {flex: 1},
  label: {...Typography['20b'], color: Colors.primaryA500},
  name: {...Typography['16m'], color: Colors.ink900},
  card: {
    borderWidth: 1,
    borderColor: Colors.ink50,
    borderRadius: 8,
    backgroundColor: Colors.white500,
    ...Colors.shadow_3,
  },
  media: {borderRadius: 7, overflow: 'hidden'},
});
