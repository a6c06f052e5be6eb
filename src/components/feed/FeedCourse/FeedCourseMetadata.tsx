/*
 * Puts up to three lines of text beside a round picture, and picks the kind of picture from the
 * course type. The text part takes its own props and hands the rest to Picture. There an early
 * childhood course with a known child gets an avatar that can be changed, a pregnancy course gets
 * a picture that opens enlarged, and other courses get a plain one.
 */
import {memo} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {logUserInfo} from '@/analytics/events';
import {FontIcon} from '@/components/elements/FontIcon';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Image} from '@/components/images/Image';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {COURSE_TYPE} from '@/config/constants/courses';
import {pushModal} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {Colors, Typography} from '@/theme';
import {scale} from '@/utils/scaling';
import {isLink} from '@/utils/validators';
import {InfancyAvatar} from './InfancyAvatar';
import {textOf} from './reports';

type FeedCourseMetadataProps = {
  image?: string | null;
  title?: string | null;
  content?: string | null;
  description?: string | null;
  courseStatus?: number | null;
  courseType: number;
  courseId: number;
  babyId?: number | null;
};

/** How far the pregnancy, the child or the course is today, in words and with a picture. */
export const FeedCourseMetadata = memo(function FeedCourseMetadata({
  title,
  content,
  description,
  ...picture
}: FeedCourseMetadataProps) {
  // Each text is left out entirely when it is null or empty, so the gap between the texts does not
  // leave a hole for it.
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        {title ? <Text style={styles.title}>{title}</Text> : null}
        {content ? <Text style={styles.content}>{content}</Text> : null}
        {description ? (
          <Text numberOfLines={2} style={styles.description}>
            {description}
          </Text>
        ) : null}
      </View>
      <Picture {...picture} />
    </View>
  );
});

/**
 * The debounced handler is created before the returns below because hooks must run in the same
 * order on every render, even where no enlargeable picture is shown.
 */
function Picture({image, courseStatus, courseType, courseId, babyId}: FeedCourseMetadataProps) {
  const enlarge = usePressDebounce(() => {
    logUserInfo(FIREBASE_LOG_EVENT.feedPregnancyImageViewButtonClick, {
      course_id: textOf(courseId),
      status: textOf(courseStatus),
    });
    // The rejection is swallowed on purpose: a modal that fails to open leaves the feed as it was
    // and raises no unhandled promise rejection.
    pushModal(Screens.ImageViewModal, {urlGif: image ?? undefined}).catch(() => {});
  });

  // This case stands before the link check because the avatar is useful without a photo too: it
  // then invites the parent to add one. The key remounts it for another child, so that the photo
  // it keeps and its upload state do not carry over. With a babyId of null or 0 the course falls
  // through to the plain picture.
  if (courseType === COURSE_TYPE.earlyChildhood && babyId) {
    return <InfancyAvatar key={babyId} image={image} babyId={babyId} />;
  }
  if (!isLink(image)) return null;
  const picture = <Image source={image} style={styles.picture} />;
  if (courseType !== COURSE_TYPE.pregnancyPractice) return picture;
  return (
    <Touchable aria-label="Xem ảnh thai nhi" onPress={() => enlarge()}>
      {picture}
      <View style={styles.play}>
        <FontIcon name="ic-play" size={14} color={Colors.primaryA500} />
      </View>
    </Touchable>
  );
}

const SIZE = scale(90);

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', padding: 16, gap: 16},
  texts: {flex: 1, gap: 4},
  title: {...Typography['16b'], color: Colors.ink900},
  content: {...Typography['16r'], color: Colors.ink900},
  description: {...Typography['12r'], color: Colors.ink400},
  picture: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    borderWidth: 3,
    borderColor: Colors.primaryB100,
    backgroundColor: Colors.ink50,
  },
  play: {
    position: 'absolute',
    right: 0,
    bottom: 4,
    width: 24,
    height: 24,
    borderRadius: 12,
    backgroundColor: Colors.white500,
    alignItems: 'center',
    justifyContent: 'center',
    ...Colors.shadow_3,
  },
});
