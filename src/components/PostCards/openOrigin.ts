// Opens what a question was asked from.
import {useRef} from 'react';
import {useDispatch} from 'react-redux';
import type {PostOrigin} from '@/api/posts';
import type {PracticeDetailRecord} from '@/api/practice/records';
import {openPractice} from '@/components/course/coursePractice/openPractice';
import {pushToProductDetail, showToast, whileBusy} from '@/navigation';
import {useNavigationContext} from '@/navigation/NavigationContext';
import {directNormalCourseLesson, directToCourseExercise} from '@/navigation/routing';
import {host} from '@/platform/navigation';
import {getPostExtraDataInfo} from '@/store/postDetail/actions';

type Lesson = {id: number; post?: {type?: number} | null};

/** Its title is the lesson's, and its description the course's name. */
function openLesson({id, post}: Lesson, {courseId, courseVemaloId, unitId, desc}: PostOrigin) {
  const extra = {unitId, courseName: desc};
  directNormalCourseLesson(post?.type ?? 0, id, courseId ?? 0, courseVemaloId ?? undefined, extra);
}

type Record = Lesson & PracticeDetailRecord;
type Answer = {record: Record} | {refusal: unknown};

const productOf = (refusal: unknown) => (refusal as {productId?: number} | null)?.productId;

/** The record of a lesson or practice is loaded on the first tap and kept while the box is shown. */
export function useOpenOrigin(origin: PostOrigin, id: number, type: string) {
  const dispatch = useDispatch();
  const {componentId} = useNavigationContext();
  const loaded = useRef<{key: string; record: Record}>(undefined);

  const load = () =>
    new Promise<Answer>(resolve => {
      const onSuccess = (record?: Record | null) =>
        resolve(record ? {record} : {refusal: undefined});
      const onError = (refusal: unknown) => resolve({refusal});
      dispatch(getPostExtraDataInfo(id, type, onSuccess, onError));
    });

  return async () => {
    if (type === 'exercise_item') {
      const {exerciseId, exerciseType, courseId} = origin;
      return directToCourseExercise(exerciseId ?? 0, exerciseType ?? 0, {courseId});
    }
    if (type !== 'lesson' && type !== 'practice') return;

    const key = `${type} ${id}`;
    if (loaded.current?.key !== key) {
      const answer = await whileBusy(load);
      // Who has gone on meanwhile stays where she is.
      if (!(await host.whenFree(componentId))) return;
      if ('refusal' in answer) {
        const productId = productOf(answer.refusal);
        if (productId) pushToProductDetail(productId);
        else showToast({message: 'Bạn không thể xem nội dung này!'});
        return;
      }
      loaded.current = {key, record: answer.record};
    }
    if (type === 'lesson') openLesson(loaded.current.record, origin);
    else
      openPractice(loaded.current.record, {courseId: origin.courseId ?? undefined, practiceId: id});
  };
}
