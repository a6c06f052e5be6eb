// Who has asked about one question of an exercise, and asking about it oneself.
import {useEffect, useState} from 'react';
import {useDispatch} from 'react-redux';
import {logUserInfo} from '@/analytics/events';
import type {UploadMediaAsset} from '@/api/composer/records';
import type {QnAExtraData, QnAPage} from '@/api/courses/records';
import type {NewComment} from '@/api/posts/records';
import {type Id, listOf} from '@/api/records';
import {useCourseInUse} from '@/components/course/useCourseInUse';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';
import {useLoaded} from '@/components/hooks/useLoaded';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {POST_TYPE} from '@/config/constants/content';
import {pushModal, showToast} from '@/navigation';
import {requireLogin} from '@/navigation/guards';
import {openBare} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {keepUnsent} from '@/session/unsent';
import type {AppDispatch} from '@/store';
import {askWorker} from '@/store/askWorker';
import {getCourseCommentaryInfo} from '@/store/courses/actions';
import {uploadPost} from '@/store/uploads/actions';
import {Dimens} from '@/utils/scaling';
import {isNullOrEmpty} from '@/utils/validators';
import type {QuestionProps} from './useResourceComponent';

const OBJECT_TYPE = 'exercise_item';

/** What a question of a learner is attached to. */
type CommentaryObject = {
  objectId: number;
  objectType: typeof OBJECT_TYPE;
  objectTitle: string;
  objectDesc: string;
  objectImage: string;
  courseId: Id;
  exerciseId?: Id;
  exerciseType?: number;
};

function useCommentaryObject({
  question,
  exerciseId,
  exerciseName = '',
  ...props
}: QuestionProps): CommentaryObject {
  const course = useCourseInUse(props.courseId);
  return {
    objectId: question.id,
    objectType: OBJECT_TYPE,
    objectTitle: exerciseName,
    objectDesc: course.courseName ?? '',
    objectImage: course.courseImage ?? '',
    courseId: course.courseId ?? 0,
    exerciseId: exerciseId ?? undefined,
    exerciseType: props.exerciseType ?? undefined,
  };
}

type PickedPhoto = NewComment['image'] & {
  fileName?: string | null;
  width?: number;
  height?: number;
};

function assetOf(photo: PickedPhoto): UploadMediaAsset {
  const now = Date.now();
  const width = photo.width ?? Dimens.width;
  return {
    id: String(now),
    creationTime: now,
    modificationTime: now,
    uri: photo.uri ?? '',
    filename: photo.fileName ?? '',
    width,
    height: photo.height ?? Math.round(width / (photo.ratio || 1)),
    mediaType: 'photo',
    duration: 0,
  };
}

export function useQuestionBox(props: QuestionProps) {
  const dispatch = useDispatch<AppDispatch>();
  const subject = useCommentaryObject(props);
  const {objectId, objectTitle, courseId, exerciseId, exerciseType} = subject;
  const {data: loaded, isLoading} = useLoaded(
    () =>
      askWorker<{info?: QnAExtraData | null; page?: QnAPage | null}>(
        ({callbackSuccess, callbackError}) =>
          dispatch(
            getCourseCommentaryInfo.request({
              objectId,
              objectType: OBJECT_TYPE,
              offset: 0,
              limit: 1,
              callbackSuccess: (info, page) => callbackSuccess({info, page}),
              callbackError,
            }),
          ),
      ),
    objectId,
  );
  const [added, setAdded] = useState(0);
  /** A question that could not be sent is offered again. */
  const form = `question ${objectId}`;

  const log = (eventName: string) =>
    logUserInfo(eventName, {
      item_name: 'exercise_item_qna_box',
      course_id: String(courseId),
      course_name: objectTitle,
      content_id: String(objectId),
      content_title: objectTitle,
      exercise_id: String(exerciseId),
      exercise_type: exerciseType,
    });

  const logImpression = useLatestCallback(() => log(FIREBASE_LOG_EVENT.itemImpression));
  // biome-ignore lint/correctness/useExhaustiveDependencies: each question is reported
  useEffect(() => {
    logImpression();
  }, [objectId]);

  const topicId = listOf(loaded?.info?.topics);
  const groupId = loaded?.info?.group_id ?? 0;

  function onSendComment(comment: NewComment) {
    const {content, image} = comment;
    if (isNullOrEmpty(content)) {
      keepUnsent(form, comment);
      return showToast({message: 'Vui lòng nhập nội dung câu hỏi!'});
    }
    const {objectDesc: desc, objectImage} = subject;
    const post = {
      type: POST_TYPE.article,
      desc: content,
      topicId,
      groupId,
      questionableId: objectId,
      questionableType: OBJECT_TYPE,
      extraData: {courseId, title: objectTitle, desc, image: objectImage, exerciseId, exerciseType},
    };
    const photos = image?.uri ? [assetOf(image)] : undefined;
    setAdded(count => count + 1);
    function onEnd(isSent: boolean) {
      showToast({message: isSent ? 'Đặt câu hỏi thành công' : 'Đặt câu hỏi thất bại'});
      if (isSent) return;
      keepUnsent(form, comment);
      setAdded(count => count - 1);
    }
    const written = {form, content: comment};
    dispatch(uploadPost(post, photos, photos && 'photo', onEnd, {form, written}));
  }

  return {
    isLoading,
    canAsk: topicId.length > 0 && groupId !== 0,
    numberPost: (loaded?.page?.numberPost ?? 0) + added,
    numberUser: loaded?.page?.numberUser ?? 0,
    users: listOf(loaded?.page?.users),
    ask() {
      log(FIREBASE_LOG_EVENT.itemClick);
      requireLogin(() => {
        pushModal(Screens.CommentModal, {onSendComment, form}).catch(() => {});
      });
    },
    openList: () => openBare(Screens.CommentaryPostShowcase, subject),
  };
}
