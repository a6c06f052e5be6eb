/*
 * Reads the filter and the practices of a course side by side, so either can fail without the
 * other. The first load sends no query; later ones send the choice merged by select. Each load
 * takes a number from a shared counter, and only the holder of the newest may set the practices,
 * the failure or the end of loading.
 */
import {useCallback, useEffect, useRef, useState} from 'react';
import type {CoursePlanFilter, PlanPractice, PlanQuery} from '@/api/classes/records';
import {fetchCourseFilters, fetchDataPractice} from '@/api/courses/folders';
import type {Id} from '@/api/records';
import {useLoaded} from '@/components/hooks/useLoaded';

/** The filter of a study plan and the practices that it selects. Only the latest choice is answered. */
export function useClassPlan(courseId: Id) {
  const offer = useLoaded(() => fetchCourseFilters<CoursePlanFilter>(courseId), courseId);
  const filter = offer.data?.filter;
  const [chosen, setChosen] = useState<PlanQuery>();
  const [practices, setPractices] = useState<PlanPractice[]>([]);
  const [banner, setBanner] = useState<string>();
  const [isLoading, setIsLoading] = useState(true);
  const [hasFailed, setHasFailed] = useState(false);
  const latestLoad = useRef(0);

  const load = useCallback(
    async (query?: PlanQuery) => {
      // If load 1 answers after load 2 has begun, 1 no longer equals 2 and its practices are
      // dropped.
      const own = ++latestLoad.current;
      const isLatest = () => own === latestLoad.current;
      setIsLoading(true);
      setHasFailed(false);
      try {
        const data = await fetchDataPractice<PlanPractice>(courseId, query);
        // The first banner to arrive stays, whichever load brings it.
        setBanner(first => first ?? data?.course?.banner);
        // Thrown into the catch below, so an answer without a list counts as a failure.
        if (!Array.isArray(data?.practices)) throw new Error('There are no practices');
        if (isLatest()) setPractices(data.practices);
      } catch {
        if (isLatest()) setHasFailed(true);
      }
      if (isLatest()) setIsLoading(false);
    },
    [courseId],
  );

  useEffect(() => {
    load();
    return () => {
      // Makes loads still under way stale on unmount or a change of course.
      latestLoad.current += 1;
    };
  }, [load]);

  // Until the user chooses, the active query of the filter applies.
  const query = chosen ?? filter?.active ?? {};
  function select(fields?: PlanQuery | null) {
    const next = {...query, ...fields};
    setChosen(next);
    load(next);
  }

  function retry() {
    // A filter already read is kept; the practices are always loaded again.
    if (!filter) offer.retry();
    load(chosen);
  }

  const hasLostFilter = offer.hasFailed;
  return {filter, hasLostFilter, query, practices, banner, isLoading, hasFailed, select, retry};
}
