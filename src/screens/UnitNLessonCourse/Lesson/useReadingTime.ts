import {useEffect, useState} from 'react';
import {useDispatch} from 'react-redux';
import type {CourseLessonRecord} from '@/api/courses/records';
import type {Id} from '@/api/records';
import {submitLessonComplete} from '@/store/courses/actions';
import {isStudent} from './leaving';

const READING_TIME = 30_000;

/**
 * Completes an article when a student has had it open long enough, and tells whether she has. The
 * time counts from the opening, but a lesson that never came is not completed.
 */
export function useReadingTime(lessonId: Id, courseStatus?: number, lesson?: CourseLessonRecord) {
  const dispatch = useDispatch();
  const [isOver, setIsOver] = useState(false);
  const counts = isStudent(courseStatus) && (!lesson || lesson.isCompleted === false);
  useEffect(() => {
    if (!counts) return;
    const timer = setTimeout(() => setIsOver(true), READING_TIME);
    return () => clearTimeout(timer);
  }, [counts]);

  const isRead = isOver && counts && Boolean(lesson?.post);
  useEffect(() => {
    if (isRead) dispatch(submitLessonComplete.request({lessonId}));
  }, [dispatch, isRead, lessonId]);
  return {isOver, isRead};
}
