// The courses that the shop sells.
import {useQueryClient} from '@tanstack/react-query';
import {useState} from 'react';
import {featuredCourses} from '@/api/shop/queries';
import {ProgressBar} from '@/components/elements/ProgressBar';
import {usePagedQuery} from '@/components/lists/usePagedQuery';
import {HOME_EC_BOX_NAME} from '@/config/constants/analytics';
import {useFirstPageOnly} from './useFirstPageOnly';
import {WideCardList} from './widgets/WideCardList';

/**
 * Taken once, so that the first-page hook and the refresh work on the same cached query.
 */
const {queryKey} = featuredCourses;

export function FeaturedCourses() {
  const client = useQueryClient();
  const list = usePagedQuery(featuredCourses);
  // Held apart from the query's own state, so that only a pull shows as refreshing.
  const [isRefreshing, setIsRefreshing] = useState(false);
  useFirstPageOnly(queryKey);

  /** The list is short, so a pull reads all of its pages anew. */
  async function refresh() {
    // By default refetchQueries resolves even when a request fails, so the flag is lowered in that
    // case too.
    setIsRefreshing(true);
    await client.refetchQueries({queryKey});
    setIsRefreshing(false);
  }

  // During a pull the list stays mounted.
  if (list.isLoading && !isRefreshing) return <ProgressBar />;
  return (
    <WideCardList
      list={{...list, isRefreshing, refresh}}
      listName={HOME_EC_BOX_NAME.featuredCoursesBox}
      emptyText="Không có khoá học nào!"
      end={null}
      canRefresh
    />
  );
}
