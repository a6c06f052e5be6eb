// The cards that a shared post shows as its picture. Of all images, Android captures only those of
// React Native itself.
import type {ReactNode} from 'react';
import {Image, StyleSheet, Text, View} from 'react-native';
import type {ExerciseLogRecord, ExerciseStatistic, TestLeaderboard} from '@/api/exercises/records';
import {CircularGradientProgress} from '@/components/elements/CircularGradientProgress';
import {Avatar} from '@/components/images/Avatar';
import {COURSE_SHARE_TYPE} from '@/config/constants/courses';
import {Storage} from '@/session/Storage';
import {Colors, Typography, theme} from '@/theme';
import {scale} from '@/utils/scaling';
import {percentage, Score} from '../Score';

const pictures = {
  overview: require('@assets/imgs/lessonEnglish/img_overview_background.webp'),
  congratulation: require('@assets/imgs/lessonEnglish/img_congratulation_badge.webp'),
  ranking: require('@assets/imgs/lessonEnglish/img_ranking_background.webp'),
  rankingBadge: require('@assets/imgs/lessonEnglish/img_ranking_badge.webp'),
};

/** Returns nothing for a type that has no card. */
export function renderShareComponent(
  shareType: string,
  data: ExerciseLogRecord | TestLeaderboard | ExerciseStatistic,
) {
  // Nothing in the types ties shareType to data, so the casts rely on the caller sending a
  // matching pair, as PointAndAnswer does with an attempt and ResultRanking with a leaderboard.
  switch (shareType) {
    case COURSE_SHARE_TYPE.testResult:
      return <SharePointAndAnswer data={data as ExerciseLogRecord} />;
    case COURSE_SHARE_TYPE.testLeaderboard:
      return <ShareResultRanking data={data as TestLeaderboard} />;
    // The three levels of statistics share a card, since their data has the same form: tallies of
    // tests and of exercises.
    case COURSE_SHARE_TYPE.courseStats:
    case COURSE_SHARE_TYPE.unitStats:
    case COURSE_SHARE_TYPE.lessonStats:
      return <ShareStatisticOverview data={data as ExerciseStatistic} />;
    default:
      return null;
  }
}

/**
 * Later children are painted over earlier ones: the background lies lowest, the panel on it, and
 * the badge last, over the lower edge of the card.
 */
const Overview = ({children}: {children: ReactNode}) => (
  <View style={styles.card}>
    <Image source={pictures.overview} style={styles.ground} />
    <View style={styles.panel}>{children}</View>
    <Image source={pictures.congratulation} style={styles.congratulation} />
  </View>
);

/**
 * The same Score as on the result page, with a ring size that scales along with the card.
 */
const SharePointAndAnswer = ({data}: {data: ExerciseLogRecord}) => (
  <Overview>
    <Score data={data} size={scale(108)} />
  </Overview>
);

/**
 * Each tally may be missing and then counts as 0 of 0, so a course without tests still gets a
 * card.
 */
function ShareStatisticOverview({data: {exercise, test}}: {data: ExerciseStatistic}) {
  // The ring covers tests and exercises together: 2 of 4 tests and 1 of 4 exercises make 3 of 8, a
  // ring at 37.5.
  const sum = (field: 'done' | 'total') => (test?.[field] ?? 0) + (exercise?.[field] ?? 0);
  // A plain function that returns elements, not a component. The flex values of 5 and 4 give the
  // longer title of the tests more room.
  const column = (title: string, tally: ExerciseStatistic['test'], flex: number) => (
    <View style={[styles.column, {flex}]}>
      <Text style={styles.caption}>{title}</Text>
      <Text style={styles.tally}>{`${tally?.done ?? 0}/${tally?.total ?? 0}`}</Text>
    </View>
  );
  return (
    <Overview>
      <View style={styles.row}>
        <CircularGradientProgress
          label="Tiến độ"
          size={scale(101)}
          progress={percentage(sum('done'), sum('total'))}
        />
        {column('Bài kiểm tra', test, 5)}
        <View style={styles.divider} />
        {column('Bài tập', exercise, 4)}
      </View>
    </Overview>
  );
}

/**
 * Shows only the user's own place and score. The picture is passed to Avatar as a child so that it
 * is an image of React Native itself, which a capture on Android needs. A null avatar becomes
 * undefined, as a source's uri may not be null. The rank counts from 0, so 0 reads "TOP 1".
 */
const ShareResultRanking = ({data: {myPosition}}: {data: TestLeaderboard}) => (
  <View style={[styles.card, styles.ranking]}>
    <Image source={pictures.ranking} style={styles.ground} />
    <View style={styles.badge}>
      <Image source={pictures.rankingBadge} style={styles.ground} />
      <Avatar size={scale(54)}>
        <Image source={{uri: Storage.user?.avatar ?? undefined}} style={styles.ground} />
      </Avatar>
      <Text style={styles.rank}>TOP {(myPosition?.rank ?? 0) + 1}</Text>
    </View>
    <View style={styles.plate}>
      <Text style={styles.points}>{myPosition?.score ?? 0}</Text>
      <Text style={styles.caption}>Câu trả lời đúng</Text>
    </View>
  </View>
);

/**
 * Nearly all measures go through scale, so the card keeps its proportions across screen widths.
 * The ground sets a full width and height besides the insets, because a bundled image would
 * otherwise keep its own size. The plate's negative margin slides it under the badge, and the
 * badge's zIndex keeps it on top although the plate is drawn later.
 */
const styles = StyleSheet.create({
  card: {height: scale(239)},
  ground: {...StyleSheet.absoluteFill, width: '100%', height: '100%'},
  panel: {
    marginTop: scale(16),
    marginHorizontal: scale(8),
    padding: scale(16),
    borderRadius: 12,
    backgroundColor: Colors.white500,
  },
  congratulation: {
    position: 'absolute',
    bottom: 0,
    alignSelf: 'center',
    width: scale(130),
    height: scale(93),
  },
  row: {flexDirection: 'row', alignItems: 'center'},
  column: {alignItems: 'center'},
  divider: {width: 1, height: scale(37), backgroundColor: theme.BACKGROUND_COLOR},
  caption: {...Typography['12r'], color: Colors.ink900},
  tally: {...Typography['20b'], color: Colors.ink900},
  ranking: {alignItems: 'center', justifyContent: 'flex-end', paddingBottom: scale(37)},
  badge: {
    zIndex: 1,
    width: scale(120),
    height: scale(93),
    alignItems: 'center',
    paddingTop: scale(11),
  },
  rank: {
    ...Typography['10b'],
    marginTop: scale(8),
    fontSize: scale(10),
    lineHeight: scale(14),
    color: Colors.white500,
  },
  plate: {
    width: scale(246),
    height: scale(62),
    marginTop: -scale(4),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: scale(2),
    borderRadius: 8,
    borderColor: Colors.white500,
    backgroundColor: 'rgba(255, 255, 255, 0.6)',
  },
  points: {...Typography['32b'], fontSize: scale(32), lineHeight: scale(34), color: Colors.ink900},
});
