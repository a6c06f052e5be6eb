import {useEffect, useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import type {Id} from '@/api/records';
import type {RootState} from '@/store';
import {rereadUserCourses} from '@/store/courses/actions';

export type Opened = {courseId?: Id; courseName?: string; courseStatus?: number};

/**
 * The props of a screen that belongs to a course, with what the service says of the course to this
 * user. What the opener knew stands until then, and for a course that she doesn't have.
 */
export function useEnrolment<Props extends Opened>(opened: Props): Props {
  const dispatch = useDispatch();
  const inventory = useSelector((state: RootState) => state.courses.inventory);
  // It may have been saved long ago.
  const [known] = useState(inventory);
  useEffect(() => {
    dispatch(rereadUserCourses());
  }, [dispatch]);

  const own = inventory.find(({id}) => id === Number(opened.courseId));
  const told = {courseName: own?.name ?? undefined, courseStatus: own?.status ?? undefined};
  const [first, second] = inventory === known ? [opened, told] : [told, opened];
  return {
    ...opened,
    courseName: first.courseName || second.courseName,
    courseStatus: first.courseStatus ?? second.courseStatus,
  };
}
