/*
 * Requests the lessons after the given one through a store action and shows them as a row of cards
 * under a heading. `askWorker` supplies the two callbacks the action reports to, and `useLoaded`
 * holds the result.
 */
import {Text, View} from 'react-native';
import {useDispatch} from 'react-redux';
import type {CourseLessonRecord} from '@/api/courses/records';
import {type Id, listOf} from '@/api/records';
import {useLoaded} from '@/components/hooks/useLoaded';
import {askWorker} from '@/store/askWorker';
import {getNextLessonShowcase} from '@/store/courses/actions';
import {box} from './box';
import {LessonRow} from './LessonRow';
import type {InCourse} from './types';

type NextLessonShowcaseProps = InCourse & {
  unitId: Id;
  lessonId: Id;
  onPressNextLesson?: (lesson: CourseLessonRecord, unitId: Id) => void;
};

/** The lessons that follow one. It shows nothing until there are some. */
export function NextLessonShowcase({
  unitId,
  lessonId,
  onPressNextLesson,
  ...course
}: NextLessonShowcaseProps) {
  const dispatch = useDispatch();
  const {courseId} = course;
  const load = () =>
    askWorker<CourseLessonRecord[] | null>(({callbackSuccess, callbackError}) =>
      dispatch(getNextLessonShowcase(courseId, unitId, lessonId, callbackSuccess, callbackError)),
    );
  // The key names the three ids the request is built from; another argument to the action belongs
  // in it too.
  const lessons = listOf(useLoaded(load, `${courseId} ${unitId} ${lessonId}`).data);

  // Covers loading, failure and an empty answer alike.
  if (lessons.length === 0) return null;
  return (
    <View style={box.frame}>
      <Text role="heading" style={box.title}>
        Bài tiếp theo
      </Text>
      <LessonRow {...course} lessons={lessons} onPressLesson={onPressNextLesson} />
    </View>
  );
}
