// Loads the days of a practice course, for the page of its owners and for the page that sells it.
import {useEffect, useRef, useState} from 'react';
import {useDispatch, useSelector} from 'react-redux';
import {getPregnantAssistant} from '@/api/courses/requests';
import type {CoursePracticeDaily, PracticeDayTab} from '@/api/practice/records';
import type {Id} from '@/api/records';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';
import {useNewDay} from '@/components/hooks/useNewDay';
import {useNewestRead} from '@/components/hooks/useNewestRead';
import {useRetryOnReturn} from '@/components/hooks/useRetryOnReturn';
import {FIREBASE_LOG_EVENT} from '@/config/constants/analytics';
import {COURSE_TYPE} from '@/config/constants/courses';
import {logEvent} from '@/platform/analytics';
import {Storage} from '@/session/Storage';
import type {RootState} from '@/store';
import {askWorker} from '@/store/askWorker';
import {getCoursePracticeInfo, getCoursePractices} from '@/store/courses/actions';
import {selectChildren, selectPregnancy} from '@/store/family/slices';
import {NO_DAYS, withDay, withTabs} from './days';

export type Course = {courseId: Id; courseType?: number};

/** What the course must know of the family before it can choose a day. */
type Gate = 'dueDate' | 'child';

type Listeners = {
  /** The whole page was read; there is no day when that failed. */
  onLoaded: (day: CoursePracticeDaily | null) => void;
  onDayLoaded?: (day: CoursePracticeDaily | null) => void;
};

export const courseTraits = (courseId: Id, status?: number | null) => ({
  course_id: String(courseId),
  status: String(status ?? 0),
});

function useFamily(courseType?: number) {
  const {dueDate} = useSelector(selectPregnancy);
  const children = useSelector(selectChildren);
  let gate: Gate | undefined;
  if (courseType === COURSE_TYPE.pregnancyPractice && !dueDate) gate = 'dueDate';
  if (courseType === COURSE_TYPE.earlyChildhood && children.length === 0) gate = 'child';
  return {gate, dates: [dueDate, ...children.map(child => child?.info?.birthdate)].join()};
}

const SETTLED_AFTER = 500;

/** The code of the practice screen is fetched while she reads the list, so her tap doesn't wait. */
function usePracticeScreenAhead(isListShown: boolean) {
  useEffect(() => {
    if (!isListShown) return;
    const fetchCode = () => import('../Detail/DailyPracticeDetail').catch(() => {});
    const timer = setTimeout(fetchCode, SETTLED_AFTER);
    return () => clearTimeout(timer);
  }, [isListShown]);
}

export function useCourseDays({courseId, ...opened}: Course, {onLoaded, onDayLoaded}: Listeners) {
  const dispatch = useDispatch();
  const [days, setDays] = useState(NO_DAYS);
  // A link doesn't know the type, and the service may have no days for a course of lessons.
  const own = useSelector((state: RootState) =>
    state.courses.inventory.find(({id}) => id === Number(courseId)),
  );
  const courseType = days.day?.course?.type ?? own?.type ?? opened.courseType;
  const {gate, dates} = useFamily(courseType);
  const isOpen = useRef(false);
  const readPage = useNewestRead();
  const readDay = useNewestRead();
  usePracticeScreenAhead(days.practices.length > 0);
  const fail = () => setDays(old => ({...old, isLoading: false, isBusy: false, hasFailed: true}));

  const load = useLatestCallback(() => {
    const asked = readPage(() =>
      askWorker<{tabs: PracticeDayTab | null; day: CoursePracticeDaily}>(
        ({callbackSuccess, callbackError}) =>
          dispatch(
            getCoursePracticeInfo.request({
              courseId,
              callbackSuccess: (tabs, day) =>
                day ? callbackSuccess({tabs, day}) : callbackError(),
              callbackError,
            }),
          ),
      ),
    );
    asked.then(
      ({tabs, day}) => {
        setDays(old => withDay(withTabs(old, tabs), day));
        logEvent(FIREBASE_LOG_EVENT.practiceListView, courseTraits(courseId, day.course?.status));
        onLoaded(day);
      },
      () => {
        fail();
        onLoaded(null);
      },
    );
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: other dates make another day today
  useEffect(() => {
    isOpen.current = true;
    if (!gate) load();
    return () => {
      isOpen.current = false;
      Storage.selectedCourseStatistic = {};
    };
  }, [courseId, gate, dates, load]);

  useNewDay(() => !gate && load());

  function loadDay(index: number) {
    setDays(old => ({...old, selected: index, isBusy: true}));
    const queryParam = days.tabs[index]?.queryParam;
    const asked = readDay(() =>
      askWorker<CoursePracticeDaily | null>(callbacks =>
        dispatch(getCoursePractices.request({courseId, queryParam, ...callbacks})),
      ),
    );
    asked.then(day => {
      if (!day) return fail();
      setDays(old => withDay(old, day));
      onDayLoaded?.(day);
    }, fail);
  }

  /** With `isToday`, a day that lies ahead becomes today. */
  const select = useLatestCallback((index: number, {isToday = false} = {}) => {
    if (index === days.selected && !days.hasFailed) return;
    if (isToday) setDays(old => ({...old, today: Math.max(old.today, index)}));
    // After a failure, the day before is still known.
    if (days.day && index === days.shown) {
      setDays(old => ({...old, selected: index, hasFailed: false}));
    } else loadDay(index);
  });

  /** The service may have opened further days since. Resolves to whether it has. */
  const readToday = useLatestCallback(async () => {
    const answer = await getPregnantAssistant(Number(courseId)).catch(() => undefined);
    const {today} = withTabs(NO_DAYS, answer?.data?.data ?? null);
    setDays(old => ({...old, today: Math.max(old.today, today)}));
    return today > days.today;
  });

  const restart = useLatestCallback(() => {
    if (!isOpen.current) return;
    setDays(old => ({...old, isLoading: true, isBusy: false}));
    load();
  });

  const retry = () => (days.selected === days.shown ? restart() : loadDay(days.selected));

  useRetryOnReturn(days.hasFailed, retry);

  return {...days, courseType, gate, load, select, readToday, restart, retry};
}

export type CourseDays = ReturnType<typeof useCourseDays>;
