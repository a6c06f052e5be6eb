import {useEffect, useRef, useState} from 'react';
import {useDispatch} from 'react-redux';
import type {CourseLessonRecord} from '@/api/courses/records';
import type {Id} from '@/api/records';
import {useTimeRead} from '@/components/course/useWatched';
import {claimPoints} from '@/components/loyalty/claimPoints';
import type {AppDispatch} from '@/store';
import {completeLesson, isStudent} from './leaving';

const READING_SECONDS = 30;

/**
 * Completes an article when a student has had it open long enough, earlier visits included, and tells
 * whether she has. The time counts from the opening, but a lesson that never came is not completed.
 * `collect` earns its points, which show at the given place, and completes it now when that failed
 * before.
 */
export function useReadingTime(lessonId: Id, courseStatus?: number, lesson?: CourseLessonRecord) {
  const dispatch = useDispatch<AppDispatch>();
  const [isOver, setIsOver] = useState(false);
  const earnsPoints = isStudent(courseStatus) && !lesson?.isCompleted;
  const secondsRead = useTimeRead(lesson?.post ? `lesson ${lessonId}` : undefined);
  useEffect(() => {
    if (!earnsPoints) return;
    const left = READING_SECONDS - secondsRead();
    const timer = setTimeout(() => setIsOver(true), left * 1000);
    return () => clearTimeout(timer);
  }, [earnsPoints, secondsRead]);

  const isRead = isOver && earnsPoints && Boolean(lesson?.post);
  const completion = useRef<Promise<boolean>>(undefined);
  useEffect(() => {
    if (!isRead) return;
    completion.current = completeLesson(dispatch, lessonId);
  }, [dispatch, isRead, lessonId]);

  async function collect(place?: string) {
    if (!isRead) return;
    const isDone = (await completion.current) || (await completeLesson(dispatch, lessonId));
    if (isDone) claimPoints({lessonId}, place);
  }
  return {earnsPoints, isOver, collect};
}
