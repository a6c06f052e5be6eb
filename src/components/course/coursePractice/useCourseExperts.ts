import {useDispatch} from 'react-redux';
import type {CourseExperts} from '@/api/courses/records';
import type {Id} from '@/api/records';
import {useLoaded} from '@/components/hooks/useLoaded';
import {askWorker} from '@/store/askWorker';
import {getCourseExperts} from '@/store/courses/actions';

/** The team of a course; nothing while it loads, and when it can't be had. */
export function useCourseExperts(courseId?: Id | null) {
  const dispatch = useDispatch();
  const load = () =>
    askWorker<CourseExperts | null>(callbacks =>
      dispatch(getCourseExperts.request({courseId: courseId ?? undefined, ...callbacks})),
    );
  return useLoaded(load, courseId).data ?? null;
}
