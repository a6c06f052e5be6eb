import {accepted} from '@/api/envelope';
import type {Id} from '@/api/records';
import {getSurvey} from '@/api/survey/requests';
import {useLoaded} from '@/components/hooks/useLoaded';

/** The exercise that a modal is about. It stays missing when it can't be had, or without an id. */
export function useSurvey(id?: Id) {
  const {data, isLoading} = useLoaded(
    async () => (id ? accepted(await getSurvey(id)) : undefined),
    id,
  );
  return {exercise: data?.exercise, content: data?.content, isLoading};
}
