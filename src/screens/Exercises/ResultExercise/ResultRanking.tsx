/*
 * Lists the leaders of a test, marks the row whose id is the user's, and shows the user's own rank
 * in a badge. The user is read from Storage at each render, without a subscription, while the
 * ranking comes in through the props. Sharing logs the press and then hands the whole leaderboard
 * to the share screen.
 */
import {Image} from 'expo-image';
import {StyleSheet, Text, View} from 'react-native';
import {logUserInfo} from '@/analytics/events';
import type {TestLeaderboard} from '@/api/exercises/records';
import {listOf} from '@/api/records';
import {ActionButton} from '@/components/elements/ActionButton';
import {Avatar} from '@/components/images/Avatar';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {COURSE_SHARE_TYPE} from '@/config/constants/courses';
import {openTitled} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {Storage} from '@/session/Storage';
import {Colors, Typography, theme} from '@/theme';
import {type SectionProps, section, shareTraits} from './section';

/**
 * Colors both the section and the user's own row, which stands out because the panel between them
 * is white and the other rows have the border color.
 */
const SAND = '#F9E9D2';
const ImageChampion = require('@assets/imgs/lessonEnglish/img_champion.webp');

/**
 * The flag only hides the share button; list and badge stay. It is taken out of the props before
 * they reach shareTraits.
 */
type ResultRankingProps = SectionProps<TestLeaderboard> & {showShareButton?: boolean};

/** The best results of a test, and the user's own place. */
export function ResultRanking({showShareButton = true, ...props}: ResultRankingProps) {
  const {data, exerciseContainerInfo} = props;
  const {user} = Storage;
  // With no leaders the list is simply empty, and the picture, the badge and the button are still
  // drawn.
  const leaders = listOf(data.top);

  function onPressShare() {
    logUserInfo(FIREBASE_LOG_EVENT.testLeaderboardShareClick, shareTraits(props));
    // Under this type the share card uses only myPosition of the leaderboard, not the list of
    // leaders.
    const shareType = COURSE_SHARE_TYPE.testLeaderboard;
    openTitled(Screens.ShareCourse, 'Chia sẻ', {shareData: data, shareType, exerciseContainerInfo});
  }

  // Places in the list are the index plus one, so they are right only if data.top arrives in
  // order; nothing sorts it here. Ranks count from 0 as well: a rank of 4 reads "Top 5" in the
  // badge. A leader without an id gets a key made from the index, so that rows without ids don't
  // share one.
  return (
    <View style={[section.frame, styles.frame]}>
      <Text role="heading" style={section.title}>
        Top 50 người cao điểm nhất
      </Text>
      <View style={styles.panel}>
        <View style={styles.champion}>
          <Image source={ImageChampion} style={StyleSheet.absoluteFill} />
          <Avatar size={58} source={{uri: user?.avatar}} disabled />
        </View>
        <View role="list" style={styles.leaders}>
          {leaders.map(({id, name, avatar, score}, index) => (
            <View
              key={id ?? `place ${index}`}
              role="listitem"
              style={[styles.leader, id === user?.id && styles.own]}
            >
              <Text style={styles.place}>{index + 1}.</Text>
              <Avatar size={28} source={{uri: avatar}} disabled />
              <Text numberOfLines={1} style={styles.name}>
                {name}
              </Text>
              <Text style={styles.score}>{score ?? 0}</Text>
            </View>
          ))}
        </View>
      </View>
      <View style={styles.badge}>
        <Text style={styles.badgeText}>Top {(data.myPosition?.rank ?? 0) + 1}</Text>
      </View>
      {showShareButton && (
        <View style={section.row}>
          <ActionButton
            title="Chia sẻ ngay"
            enabledColor={theme.STAR_COLOR}
            onPress={onPressShare}
            style={section.button}
            textStyle={section.buttonText}
          />
        </View>
      )}
    </View>
  );
}

/**
 * The badge is out of the flow and measured from the section's frame, not from the panel. The
 * champion's top margin of 56 leaves room for its height of 40, so moving one means adjusting the
 * other. Only its right corners are round, as it starts at the left edge.
 */
const styles = StyleSheet.create({
  frame: {backgroundColor: SAND},
  panel: {
    flexDirection: 'row',
    gap: 12,
    padding: 12,
    borderRadius: 12,
    backgroundColor: Colors.white500,
  },
  champion: {width: 82, height: 122, marginTop: 56, paddingTop: 12, alignItems: 'center'},
  leaders: {flex: 1, gap: 12},
  leader: {
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 10,
    borderTopLeftRadius: 20,
    borderBottomLeftRadius: 20,
    backgroundColor: theme.BORDER_COLOR,
  },
  own: {backgroundColor: SAND},
  place: {...Typography['10b'], color: Colors.ink900},
  name: {...Typography['12r'], flex: 1, color: Colors.ink900},
  score: {...Typography['14b'], maxWidth: 50, color: Colors.ink900},
  badge: {
    position: 'absolute',
    top: 70,
    left: 0,
    minWidth: 96,
    height: 40,
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderTopRightRadius: 20,
    borderBottomRightRadius: 20,
    backgroundColor: '#FF3D43',
  },
  badgeText: {...Typography['24b'], color: Colors.white500},
});
