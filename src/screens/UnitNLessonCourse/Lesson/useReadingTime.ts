import {useEffect, useState} from 'react';
import type {CourseLessonRecord} from '@/api/courses/records';
import type {Id} from '@/api/records';
import {useTimeRead} from '@/components/course/useWatched';
import {isStudent} from './leaving';
import {useLessonCompletion} from './useLessonCompletion';

const READING_SECONDS = 30;

/**
 * Completes an article when a student has had it open long enough, earlier visits included, and tells
 * whether she has. The time counts from the opening, but a lesson that never came is not completed.
 * `collect` earns its points, which show at the given place.
 */
export function useReadingTime(lessonId: Id, courseStatus?: number, lesson?: CourseLessonRecord) {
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
  const complete = useLessonCompletion(lessonId, isRead);
  const collect = (place?: string) => void (isRead && complete(place));
  return {earnsPoints, isOver, collect};
}
