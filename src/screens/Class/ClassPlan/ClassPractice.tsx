// One practice of a study plan, as a card of its grid.
import {StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import type {PlanPractice} from '@/api/classes/records';
import {fieldsOf} from '@/api/practice/records';
import {listOf} from '@/api/records';
import {PracticePostItemMedia} from '@/components/DailyPracticePost/PracticePostItemMedia';
import {TapArea} from '@/components/elements/TapArea';
import {Image} from '@/components/images/Image';
import {TagsTopic} from '@/components/PostCards/TagsTopic';
import {FULL_PREGNANCY_COURSE_ID, PRACTICE_COURSE_STATUS} from '@/config/constants/courses';
import {EXERCISE_TYPE, PRACTICE_TYPE} from '@/config/constants/practices';
import {directToCourseExercise} from '@/navigation/routing/courses';
import {openBare} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';
import {scale} from '@/utils/scaling';
import {isLink} from '@/utils/validators';

/** Every plan opens its exercises and games as those of the pregnancy course, also a child's plan. */
const IN_COURSE = {courseId: FULL_PREGNANCY_COURSE_ID, courseStatus: PRACTICE_COURSE_STATUS.own};

/**
 * Chooses the screen by type. A practice of another type, or of none, falls through to the detail
 * screen.
 */
function openPractice({id: practiceId, type, content}: PlanPractice) {
  if (type === PRACTICE_TYPE.exercise) {
    // The exercise is opened by its own id, taken from the content, or by 0 when there is none;
    // the practice id goes along beside the course fields.
    directToCourseExercise(fieldsOf(content).exerciseId ?? 0, EXERCISE_TYPE.exercise, {
      practiceId,
      ...IN_COURSE,
    });
  } else if (type === PRACTICE_TYPE.game) {
    openBare(Screens.DailyPracticeGame, {practiceId, ...IN_COURSE});
  } else {
    // The detail screen gets no course fields, unlike the two branches above.
    openBare(Screens.DailyPracticeDetail, {practiceId});
  }
}

type ClassPracticeProps = {practice: PlanPractice; courseBanner?: string};

/**
 * The picture is drawn in two layers: an image fills the box, and the media component lies over it
 * with the same picture as its thumbnail. The grid may reuse a card for another practice, so
 * recyclingKey clears the old image and the key on the practice id remounts the media with fresh
 * state.
 */
export function ClassPractice({practice, courseBanner}: ClassPracticeProps) {
  const {type, content, post} = practice;
  // Takes off 16 at each edge and 16 between the two columns: a window 400 wide gives cards of
  // 176. The cell paddings in ClassPlan rest on the same numbers.
  const width = (useWindowDimensions().width - 48) / 2;
  // Keeps the media at 16 to 9, so a width of 176 gives a height of 99.
  const height = (width * 9) / 16;
  // Tries the first image, then the preview of the first video, then the banner of the course. The
  // || operator also passes over empty strings, which ?? would accept as a picture.
  const picture = post?.images?.[0]?.bigger_url || post?.videos?.[0]?.previewUrl || courseBanner;
  // Turns 'Bài giảng: Nhạc' into 'Nhạc'. Only the first occurrence is cut, and a missing name
  // stays undefined.
  const name = practice.name?.replace('Bài giảng: ', '');

  return (
    <TapArea role="link" onPress={() => openPractice(practice)} style={[styles.card, {width}]}>
      <View style={[styles.media, {height}]}>
        {/* An exercise has no media of its own, and shows this. */}
        {isLink(picture) && (
          <Image source={picture} recyclingKey={picture} style={StyleSheet.absoluteFill} />
        )}
        <PracticePostItemMedia
          key={practice.id}
          type={type}
          content={content}
          thumbnail={picture}
          mediaWidth={width}
          mediaHeight={height}
          btnPlaySize={scale(48)}
        />
      </View>
      <TagsTopic
        tags={listOf(post?.topics)}
        containerStyle={styles.tags}
        textStyle={Typography['12r']}
      />
      <Text numberOfLines={2} style={styles.name}>
        {name}
      </Text>
    </TapArea>
  );
}

/**
 * The media box repeats the card's top radius of 8 and clips its own content, since the card does
 * not clip.
 */
const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    paddingBottom: 8,
    borderWidth: 0.5,
    borderColor: Colors.ink100,
    borderRadius: 8,
    backgroundColor: Colors.white500,
    ...Colors.shadow_3,
  },
  media: {
    overflow: 'hidden',
    marginBottom: 4,
    borderTopLeftRadius: 8,
    borderTopRightRadius: 8,
    backgroundColor: Colors.ink50,
  },
  tags: {paddingHorizontal: 8},
  name: {...Typography['14m'], color: Colors.ink900, paddingHorizontal: 8},
});
