import {useCallback, useEffect, useRef, useState} from 'react';
import type {CoursePlanFilter, PlanPractice, PlanQuery} from '@/api/classes/records';
import {fetchCourseFilters, fetchDataPractice} from '@/api/courses/folders';
import type {Id} from '@/api/records';
import {showToast} from '@/navigation';

/** The filter of a study plan and the practices that it selects. Only the latest choice is answered. */
export function useClassPlan(courseId: Id) {
  const [filter, setFilter] = useState<CoursePlanFilter>();
  const [chosen, setChosen] = useState<PlanQuery>();
  const [practices, setPractices] = useState<PlanPractice[]>([]);
  const [banner, setBanner] = useState<string>();
  const [isLoading, setIsLoading] = useState(true);
  const latestLoad = useRef(0);

  const load = useCallback(
    async (query?: PlanQuery) => {
      const own = ++latestLoad.current;
      const isLatest = () => own === latestLoad.current;
      setIsLoading(true);
      try {
        const data = await fetchDataPractice<PlanPractice>(courseId, query);
        setBanner(first => first ?? data?.course?.banner);
        if (isLatest() && Array.isArray(data?.practices))
          setPractices(data.practices.filter(Boolean));
      } catch {
        if (isLatest()) showToast({message: 'Đã xảy ra lỗi, vui lòng thử lại sau!'});
      }
      if (isLatest()) setIsLoading(false);
    },
    [courseId],
  );

  useEffect(() => {
    fetchCourseFilters<CoursePlanFilter>(courseId)
      .then(data => setFilter(data?.filter))
      .catch(() => {});
    load();
    return () => {
      latestLoad.current += 1;
    };
  }, [courseId, load]);

  const query = chosen ?? filter?.active ?? {};
  function select(fields?: PlanQuery | null) {
    const next = {...query, ...fields};
    setChosen(next);
    load(next);
  }

  return {filter, query, practices, banner, isLoading, select};
}
