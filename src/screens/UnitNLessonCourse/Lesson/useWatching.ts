// What a video lesson reports: that it was opened, how much was watched, and that it is completed.
import {type RefObject, useEffect, useRef} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import type {CourseLessonRecord} from '@/api/courses/records';
import {useWatchClock} from '@/components/course/useWatched';
import {isWatchedEnough} from '@/components/course/watching';
import type {ContextVideo} from '@/components/video/ContextVideo';
import type {PlayableParams} from '@/components/video/ContextVideo/WatchClock';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {POST_TYPE} from '@/config/constants/content';
import type {ScreenProps} from '@/navigation';
import {goBack} from '@/navigation/goBack';
import type {Screens} from '@/navigation/Screens';
import {logEvent} from '@/platform/analytics';
import {host} from '@/platform/navigation';
import {Storage} from '@/session/Storage';
import type {AppDispatch, RootState} from '@/store';
import {updateCoursePlayHistory, updateWatchingVideoTimes} from '@/store/courses/actions';
import {isStudent, remindToFinish} from './leaving';
import {useLessonCompletion} from './useLessonCompletion';

/**
 * Two readings of the watching work side by side. The one in the store, as `isWatched`, completes
 * the lesson while the screen is still open; the one from the clock, taken in `leave`, decides
 * whether the viewer may go without a reminder.
 */
export function useWatching(
  {
    componentId,
    courseId,
    courseStatus,
    unitId,
    ...opened
  }: ScreenProps<typeof Screens.CourseLessonVideo>,
  lesson: CourseLessonRecord | undefined,
  player: RefObject<ContextVideo | null>,
) {
  const dispatch = useDispatch<AppDispatch>();
  // Until the record has come, the id that the screen was opened with is used.
  const lessonId = lesson?.id ?? opened.lessonId;
  const earnsPoints = isStudent(courseStatus) && !lesson?.isCompleted;
  // A missing or non-numeric unit becomes 0, which `report` treats as no unit: it logs an empty
  // string and leaves `unitId` out of the place.
  const unit = Number(unitId) || 0;
  const film = lesson?.post?.id;
  const clock = useWatchClock(film);
  /** As of the last time that the film stopped, which it also does when something opens over it. */
  const isWatched = useSelector(({courses}: RootState) => {
    const watched = film ? courses.watched[film] : undefined;
    return Boolean(watched && isWatchedEnough(watched));
  });
  const collect = useLessonCompletion(lessonId, earnsPoints && isWatched);

  // A visit that ends before the record has come leaves neither an event nor an entry in the play
  // history.
  useEffect(() => {
    if (!lesson) return;
    logEvent(FIREBASE_LOG_EVENT.lessonContentView, {
      course_id: String(courseId),
      unit_id: String(unitId ?? ''),
      lesson_id: String(lessonId),
    });
    // Kept from the opening, for the cleanup to compare with whoever is logged in by then.
    const userId = Storage.user?.id;
    return () => {
      // A logout closes the screen too, and the next user has a history of her own.
      if (Storage.user?.id !== userId) return;
      const title = lesson.post?.title ?? '';
      dispatch(updateCoursePlayHistory(courseId, unitId, lessonId, POST_TYPE.lessonVideo, title));
    };
  }, [dispatch, lesson, courseId, unitId, lessonId]);

  /** There is nothing to report before the video has played. */
  function readPlayer() {
    const watched = player.current?.getPlayableParams();
    // Both durations must be above 0; `report` divides by `videoDuration`.
    return watched && watched.duration > 0 && watched.videoDuration > 0 ? watched : undefined;
  }

  // Sends one reading to two places: as an event with a rounded percent, and to the store together
  // with its place. A `lastPosition` of 45 in a `videoDuration` of 60 is logged as 75.
  function report(watched: PlayableParams) {
    logEvent(FIREBASE_LOG_EVENT.lessonCompleted, {
      course_id: String(courseId),
      lesson_id: String(lessonId),
      unit_id: unit ? String(unit) : '',
      percent_complete: String(Math.round((watched.lastPosition * 100) / watched.videoDuration)),
    });
    const place = {
      courseId: Number(courseId),
      postId: lesson?.post?.id ?? 0,
      ...(unit > 0 && {unitId: unit}),
    };
    dispatch(updateWatchingVideoTimes(lessonId, {...place, ...watched}));
  }

  // A ref and not state, so that a second call of `leave` sees it at once, before any render.
  const hasLeft = useRef(false);
  function close() {
    hasLeft.current = true;
    goBack(componentId);
  }

  function leave() {
    if (hasLeft.current) return;
    // Whoever has no points to earn leaves without a reminder and without a report.
    if (!earnsPoints) return close();
    const watched = readPlayer();
    const isEnough = isWatchedEnough(clock.readAll());
    // Nothing played and not enough watched before: there is nothing to report, and no reminder
    // holds the viewer back.
    if (!watched && !isEnough) return close();
    if (isEnough) {
      // The points are to show at the opener, because this screen closes right after.
      collect(host.openerOf(componentId));
      close();
    } else {
      // The screen stays open here and `hasLeft` stays false, so the next attempt to leave is
      // decided anew.
      remindToFinish(componentId, () => player.current?.playVideo());
    }
    // Uses the reading taken before `close`, so the player is no longer needed.
    if (watched) report(watched);
  }

  // Reports the figures, but neither closes the screen nor collects points. Completing needs no
  // call here, since it follows from `isWatched`.
  function onEnd() {
    const watched = readPlayer();
    if (watched) report(watched);
  }

  return {clock, earnsPoints, leave, onEnd};
}
