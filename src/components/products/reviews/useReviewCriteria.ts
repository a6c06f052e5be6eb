import {useQuery} from '@tanstack/react-query';
import type {ReviewCriteria} from '@/api/reviews/records';
import {fetchDataCriteriaProduct} from '@/api/reviews/requests';

const NONE: ReviewCriteria = [];

/** What reviews of a kind, a value of RATING_TYPE, are asked for. Empty until it is known. */
export function useReviewCriteria(objectType: string): ReviewCriteria {
  const {data = NONE} = useQuery({
    queryKey: ['criteria', objectType],
    queryFn: () => fetchDataCriteriaProduct(objectType),
    refetchOnMount: 'always',
  });
  return data;
}
