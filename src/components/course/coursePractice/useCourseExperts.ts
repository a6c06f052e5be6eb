import {useEffect, useState} from 'react';
import {useDispatch} from 'react-redux';
import type {CourseExperts} from '@/api/courses/records';
import type {Id} from '@/api/records';
import {getCourseExperts} from '@/store/courses/actions';

/** The team of a course; nothing while it loads, and when it can't be had. */
export function useCourseExperts(courseId?: Id | null) {
  const dispatch = useDispatch();
  const [experts, setExperts] = useState<CourseExperts | null>(null);
  useEffect(() => {
    dispatch(
      getCourseExperts.request({courseId: courseId ?? undefined, callbackSuccess: setExperts}),
    );
  }, [dispatch, courseId]);
  return experts;
}
