/*
 * Maps the type of a practice to the field that it plays, and from that picks the audio or the
 * video player. The shared values go to both players, while the clock, the offset and the full
 * screen handler reach only the film. The offer stands below even when the content lacks its
 * field, but a type without media draws nothing at all.
 */
import {memo, type Ref} from 'react';
import {fieldsOf, type PracticeDetailRecord} from '@/api/practice/records';
import {listOf} from '@/api/records';
import {CoursePremiumAdsBanner} from '@/components/course/banners/CoursePremiumAdsBanner';
import {isPracticeLocked} from '@/components/course/coursePractice/rules';
import {REGISTER_TRIAL_COURSE_SOURCE} from '@/config/constants/courses';
import {PRACTICE_TYPE} from '@/config/constants/practices';
import {type PracticeAudioHandle, PracticeAudioPlayer} from '../Audio/PracticeAudioPlayer';
import {OpenBox} from '../EnrolmentBox';
import {KnowledgePracticePostMedia, type PracticeVideoProps} from './KnowledgePracticePostMedia';

type PracticePostDetailMediaProps = PracticeVideoProps & {
  practice: PracticeDetailRecord;
  refAudioPlayer?: Ref<PracticeAudioHandle>;
};

/** The field of its content that each type plays. */
const PLAYED_FIELD = new Map<unknown, string>([
  [PRACTICE_TYPE.music, 'tracks'],
  [PRACTICE_TYPE.knowledge, 'postId'],
  [PRACTICE_TYPE.light, 'video'],
]);

/**
 * Looks only at the type, so it can be true for a practice whose content lacks the field to play.
 */
export const hasMedia = ({type}: PracticeDetailRecord) => PLAYED_FIELD.has(type);

/**
 * Takes the first address that is not empty: the post's image, then the preview of its video, then
 * the course's banner. A post with no images but a video preview shows the preview.
 */
const thumbnailOf = ({post, practicable}: PracticeDetailRecord) =>
  listOf(post?.images)[0]?.url ||
  listOf(post?.videos)[0]?.previewUrl ||
  practicable?.data?.courseBanner ||
  '';

/** The music or the film of a practice, with the offer under it. Other types have neither. */
export const PracticePostDetailMedia = memo(function PracticePostDetailMedia({
  practice,
  refAudioPlayer,
  ...video
}: PracticePostDetailMediaProps) {
  const field = PLAYED_FIELD.get(practice.type);
  if (!field) return null;
  const content = fieldsOf(practice.content);
  const {courseId, vemaloId} = practice.practicable?.data ?? {};
  // The lock depends on both the enrolment and the practice's trial value, and it is passed on to
  // the player instead of hiding it here.
  const shared = {
    courseId,
    thumbnail: thumbnailOf(practice),
    isPremiumLocked: isPracticeLocked(practice.courseStatus, practice.trial),
  };
  // This only creates the elements. Nothing mounts, and no link is fetched, unless the test for
  // the field below lets them into the tree.
  const player =
    field === 'tracks' ? (
      <PracticeAudioPlayer {...shared} ref={refAudioPlayer} tracks={content.tracks} />
    ) : (
      <>
        <KnowledgePracticePostMedia
          {...shared}
          {...video}
          content={content}
          vemaloCourseId={vemaloId}
        />
        <CoursePremiumAdsBanner data={{courseId}} />
      </>
    );
  return (
    <>
      {field in content && player}
      <OpenBox practice={practice} source={REGISTER_TRIAL_COURSE_SOURCE.practicePostDetailMedia} />
    </>
  );
});
