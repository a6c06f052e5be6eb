/*
 * Renders the head of a course page: title, optional description and body text in one column, and
 * a round picture beside it whose kind depends on the course type. The body text ends in a link to
 * the lecture when there is a practice to open. The photo goes down to the picture helper as a
 * plain string, and a missing one leaves the frame bare. The disc size also feeds an exported
 * height, which the tab bar uses as the scroll distance for fading in its background.
 */
import {memo} from 'react';
import {type StyleProp, StyleSheet, Text, View, type ViewStyle} from 'react-native';
import {FontIcon} from '@/components/elements/FontIcon';
import {TapArea} from '@/components/elements/TapArea';
import {textLink} from '@/components/elements/Touchable/browserGaps';
import {BabyAvatar} from '@/components/family/BabyAvatar';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Picture} from '@/components/images/Picture';
import {COURSE_TYPE} from '@/config/constants/courses';
import {pushModal} from '@/navigation/modals';
import {openBare} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {Colors, circle, Typography} from '@/theme';
import {scale} from '@/utils/scaling';

type DailyPracticeInfoProps = {
  title?: string | null;
  description?: string | null;
  content?: string | null;
  photo?: string | null;
  firstKnowledgePracticeId?: number | null;
  courseType?: number;
  style?: StyleProp<ViewStyle>;
};

/**
 * Before scaling the disc is 4 wider than the photo, so centring the photo leaves a rim of about 2
 * on each side.
 */
const DISC = scale(100);
const PHOTO = scale(96);
/**
 * The 36 is the block's own vertical padding, 12 above and 24 below, so this is the block's height
 * as long as the disc is its tallest child. Longer text makes the real block taller. Change it
 * together with those paddings.
 */
export const PRACTICE_INFO_BOX_HEIGHT = DISC + 36;

/** The top of a course's page: what the day is about, beside a picture. */
export const DailyPracticeInfo = memo(function DailyPracticeInfo({
  title,
  description,
  content,
  photo,
  firstKnowledgePracticeId,
  courseType,
  style,
}: DailyPracticeInfoProps) {
  // A missing id becomes 0, and the link is drawn only above 0, so the lecture screen is not
  // opened with the fallback.
  const practiceId = firstKnowledgePracticeId ?? 0;
  const openLecture = usePressDebounce(() => openBare(Screens.DailyPracticeDetail, {practiceId}));
  return (
    <View style={[styles.block, style]}>
      <View style={styles.texts}>
        <Text style={styles.title}>{title}</Text>
        {description ? <Text style={styles.description}>{description}</Text> : null}
        <Text style={styles.content}>
          {content}
          {practiceId > 0 && ' '}
          {practiceId > 0 && (
            <Text {...textLink} onPress={() => openLecture()} style={styles.link}>
              {'Xem bài giảng >>'}
            </Text>
          )}
        </Text>
      </View>
      <CoursePicture courseType={courseType} photo={photo ?? ''} />
    </View>
  );
});

function CoursePicture({courseType, photo}: {courseType?: number; photo: string}) {
  const picture = (
    <View style={styles.frame}>
      {photo ? <Picture source={{uri: photo}} style={styles.photo} /> : null}
    </View>
  );
  // An unknown or missing course type gives null, and the text column, having flex 1, then takes
  // the whole row. The early childhood case draws the baby's avatar and ignores the photo.
  switch (courseType) {
    case COURSE_TYPE.englishPractice:
      return <View style={styles.disc}>{picture}</View>;
    case COURSE_TYPE.pregnancyPractice:
      // The modal gets the photo itself, so the tap area is disabled without one. The play badge
      // is drawn either way.
      return (
        <TapArea
          aria-label="Xem hình của con"
          disabled={!photo}
          onPress={() => pushModal(Screens.ImageViewModal, {urlGif: photo})}
          style={styles.disc}
        >
          {picture}
          <FontIcon name="ic-play" size={12} color={Colors.primaryB300} style={styles.badge} />
        </TapArea>
      );
    case COURSE_TYPE.earlyChildhood:
      return (
        <View style={styles.disc}>
          <BabyAvatar size={PHOTO} style={styles.baby} renderIcon={cameraBadge} />
        </View>
      );
    default:
      return null;
  }
}

const styles = StyleSheet.create({
  block: {flexDirection: 'row', gap: 12, paddingTop: 12, paddingBottom: 24, paddingHorizontal: 16},
  texts: {flex: 1, gap: 2},
  title: {...Typography['20b'], color: Colors.ink900},
  description: {...Typography['14r'], color: Colors.ink400},
  content: {...Typography['14r'], color: Colors.ink900},
  link: {...Typography['14m'], color: Colors.primaryA500},
  disc: {
    ...circle(DISC),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#ffe3e8',
  },
  frame: {...circle(PHOTO), overflow: 'hidden', borderWidth: 3, borderColor: Colors.white500},
  photo: {width: '100%', height: '100%'},
  baby: {backgroundColor: Colors.white500},
  badge: {
    ...circle(24),
    position: 'absolute',
    right: 2,
    bottom: 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white500,
  },
  camera: {...circle(28), backgroundColor: Colors.white400},
});

/**
 * This element reads the styles while the module loads, so it has to stand below them. The camera
 * style comes after the badge style, so its larger circle and its background win while the corner
 * position is kept.
 */
const cameraBadge = (
  <FontIcon
    name="ic-camera"
    size={scale(16)}
    color={Colors.primaryB300}
    style={[styles.badge, styles.camera]}
  />
);
