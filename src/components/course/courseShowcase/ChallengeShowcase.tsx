/*
 * Shows the first challenge topic of a question group, or nothing if there is none. One memoized
 * set of traits serves both the impression, logged by an effect, and the click on the button.
 * Joining opens nothing from here: it emits an app event with the object's id and type, and
 * whoever listens for that event takes over. The button therefore does something only while a
 * listener is mounted.
 */
import {useEffect, useMemo} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import type {QnAGroup} from '@/api/courses/records';
import {listOf} from '@/api/records';
import {ActionButton} from '@/components/elements/ActionButton';
import {Image} from '@/components/images/Image';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {QA_TOPIC_TYPE} from '@/config/constants/content';
import {EVENT} from '@/config/constants/events';
import {logEvent} from '@/platform/analytics';
import {Services} from '@/session/services';
import {Colors, Typography} from '@/theme';
import {IconAssets} from '@/theme/IconAssets';
import {formatNumberInSingleLetterNotation} from '@/utils/numbers';
import {isLink} from '@/utils/validators';
import {type BoxSubject, boxTraits} from '../boxTraits';
import {box} from './box';

/** The challenge of a lesson or practice. Joining it starts a question in the box of questions. */
export function ChallengeShowcase({
  configGroup,
  courseId,
  courseStatus,
  objectId,
  objectTitle,
  objectType,
}: BoxSubject & {configGroup?: QnAGroup | null}) {
  // Copes with a group that is missing and with empty entries in its topics. If there are several
  // challenges, the later ones are not shown.
  const topic = listOf(configGroup?.topics).find(entry => entry?.type === QA_TOPIC_TYPE.challenge);
  // The effect below depends on this object. Built anew on each render, it would log an impression
  // every time.
  const traits = useMemo(
    () => boxTraits('challenge', {courseId, courseStatus, objectId, objectTitle, objectType}),
    [courseId, courseStatus, objectId, objectTitle, objectType],
  );
  useEffect(() => {
    // Waits for the topic, which may arrive after the first render. A group that is loaded again
    // brings a new topic object and so logs another impression.
    if (topic) logEvent(FIREBASE_LOG_EVENT.itemImpression, traits);
  }, [topic, traits]);
  // Stays below the hooks, whose number must not vary between renders.
  if (!topic) return null;

  // The question's subject is the lesson or practice, not the topic: neither the topic's id nor
  // the group's is sent.
  function join() {
    logEvent(FIREBASE_LOG_EVENT.itemClick, traits);
    Services.EventEmitter.emit(EVENT.requestCourseCommentary, objectId, objectType);
  }

  const picture = topic.images?.larger;
  // The optional parts end in null or false when they have nothing to show, because React Native
  // can't draw a bare 0 or text outside a Text. The count is compared with 0 for this reason.
  // Without a groupId the challenge can be read but not joined.
  return (
    <View style={[box.frame, styles.frame]}>
      <View style={styles.row}>
        <View style={styles.names}>
          <Text style={styles.label}>BÀI TẬP THỰC HÀNH</Text>
          <Text style={styles.name}>#{topic.name}</Text>
        </View>
        {isLink(picture) && <Image source={picture} style={styles.picture} />}
      </View>
      {topic.description ? <Text style={styles.description}>{topic.description}</Text> : null}
      {(topic.countMembers ?? 0) > 0 && (
        <View style={styles.row}>
          <IconAssets.user_filled width={14} height={14} fill={Colors.ink400} />
          <Text style={styles.members}>
            {formatNumberInSingleLetterNotation(topic.countMembers)} học viên đang theo dõi
          </Text>
        </View>
      )}
      {configGroup?.groupId ? (
        <ActionButton
          title="THAM GIA THỬ THÁCH"
          enabledColor={Colors.primaryA500}
          onPress={join}
          style={styles.button}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  frame: {gap: 8, paddingHorizontal: 16},
  row: {flexDirection: 'row', alignItems: 'center', gap: 6},
  names: {flex: 1, gap: 2},
  label: {...Typography['12b'], color: Colors.primaryB500},
  name: {...Typography['16b'], color: Colors.ink900},
  picture: {width: 51, height: 51, borderRadius: 8},
  description: {...Typography['14r'], color: Colors.ink900},
  button: {marginTop: 4},
  members: {...Typography['12r'], color: Colors.ink400},
});
