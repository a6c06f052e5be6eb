/*
 * Shows a box with the picture, title and description of the place a question came from, opens
 * that place on a tap, and records both the showing and the tap. An effect sends the impression
 * and the press handler sends the click. Both use one helper, so the two events carry the same
 * fields and can be set against each other. Logging never holds up the opening.
 */
import {memo, useEffect} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {logUserInfo} from '@/analytics/events';
import type {PostOrigin} from '@/api/posts';
import {FontIcon} from '@/components/elements/FontIcon';
import {Touchable} from '@/components/elements/Touchable';
import {usePressDebounce} from '@/components/hooks/usePressDebounce';
import {Image} from '@/components/images/Image';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {Colors, Typography} from '@/theme';
import {isLink} from '@/utils/validators';
import {useOpenOrigin} from './openOrigin';

/**
 * The id and type identify the origin both for opening it and in the events, so they must belong
 * to the same record as the data.
 */
type CommentaryContentProps = {
  data: PostOrigin;
  questionableId: number;
  /** "lesson", "practice" or "exercise_item". */
  questionableType: string;
  /** Where the box stands, for the events. */
  itemContainer: 'post_card' | 'post_detail';
  /**
   * Concerns the impression only; clicks are logged either way.
   */
  enableLogImpression?: boolean;
};

/** The lesson, practice or exercise that a question was asked from. */
export const CommentaryContent = memo(function PostCommentaryContent({
  data,
  questionableId,
  questionableType,
  itemContainer,
  enableLogImpression = false,
}: CommentaryContentProps) {
  // Prepares the opening during render, as a hook must, and the press handler calls the result.
  const open = useOpenOrigin(data, questionableId, questionableType);
  // The item name joins the container and the type: post_card with lesson gives
  // post_card_lesson_qna_box. The catch drops a failed log, which would otherwise surface as an
  // unhandled rejection.
  const log = (eventName: string) =>
    logUserInfo(eventName, {
      item_name: `${itemContainer}_${questionableType}_qna_box`,
      course_id: String(data.courseId),
      content_id: String(questionableId),
      content_title: data.title ?? '',
    }).catch(() => {});

  // biome-ignore lint/correctness/useExhaustiveDependencies: each thing shown counts once
  useEffect(() => {
    // Runs after the first render and again when one of the listed values changes. The data is
    // compared by identity, so a new object with the same content counts as another impression.
    if (enableLogImpression) log(FIREBASE_LOG_EVENT.itemImpression);
  }, [data, itemContainer, questionableId, questionableType]);

  // Logging and opening share one debounced handler, so a tap that the debounce drops is not
  // counted either.
  const press = usePressDebounce(() => {
    // Not awaited, so a slow log does not delay the opening.
    log(FIREBASE_LOG_EVENT.itemClick);
    open();
  });
  // Without a valid link the image gets no source, but its grey square of 84 keeps the texts in
  // place.
  return (
    <View style={styles.box}>
      <View style={styles.heading}>
        <FontIcon name="ic-question-circle" size={20} color={Colors.primaryA500} />
        <Text style={styles.headingText}>Câu hỏi đặt từ bài học</Text>
      </View>
      <Touchable onPress={() => press()} style={styles.card}>
        <Image
          source={isLink(data.image) ? {uri: data.image} : null}
          recyclingKey={data.image}
          style={styles.picture}
        />
        <View style={styles.texts}>
          <Text numberOfLines={2} style={styles.title}>
            {data.title}
          </Text>
          <Text numberOfLines={2} style={styles.description}>
            {data.desc}
          </Text>
        </View>
      </Touchable>
    </View>
  );
});

/**
 * The card hides its overflow so that the square picture follows the rounded corners.
 */
const styles = StyleSheet.create({
  box: {paddingHorizontal: 16, paddingVertical: 12},
  heading: {flexDirection: 'row', alignItems: 'center', marginBottom: 8},
  headingText: {...Typography['14m'], color: Colors.ink900, marginLeft: 8},
  card: {
    flexDirection: 'row',
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: Colors.ink50,
    borderRadius: 8,
  },
  picture: {width: 84, height: 84, backgroundColor: Colors.ink50},
  texts: {flex: 1, minWidth: 0, justifyContent: 'center', padding: 8},
  title: {...Typography['14m'], color: Colors.ink900},
  description: {...Typography['12r'], color: Colors.ink400},
});
