import {ProgressBar} from '@/components/elements/ProgressBar';
import {LoadFailed} from '@/components/placeholders/LoadFailed';

type TabsPendingProps = {query: {isFetching: boolean; refetch: () => unknown}};

/** Stands in place of a screen whose tabs have not come. */
export const TabsPending = ({query}: TabsPendingProps) =>
  query.isFetching ? <ProgressBar /> : <LoadFailed onRetry={() => query.refetch()} />;
