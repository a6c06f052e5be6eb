import {useEffect, useState} from 'react';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';
import {useNewestRead} from '@/components/hooks/useNewestRead';
import {askWorker} from '@/store/askWorker';

type Outcome<Data> = {data?: Data | null; hasFailed?: boolean};

/**
 * Loads through a worker once `isWanted`, and keeps what came. `start` dispatches the action and
 * hands its outcome to `settle`. A load that has failed is made again when it is next wanted.
 */
export function useLazyLoad<Data>(
  start: (settle: (outcome: Outcome<Data>) => void) => unknown,
  isWanted = true,
) {
  const [outcome, setOutcome] = useState<Outcome<Data> | 'loading'>();
  const read = useNewestRead();

  function load() {
    setOutcome('loading');
    const asked = read(() =>
      askWorker<Outcome<Data>>(({callbackSuccess}) => start(callbackSuccess)),
    );
    asked.then(setOutcome, () => setOutcome({hasFailed: true}));
  }

  const loadUnlessDone = useLatestCallback(() => {
    if (!outcome || (outcome !== 'loading' && outcome.hasFailed)) load();
  });
  useEffect(() => {
    if (isWanted) loadUnlessDone();
  }, [isWanted, loadUnlessDone]);

  const settled = outcome === 'loading' ? undefined : outcome;
  return {isLoading: !settled, data: settled?.data, hasFailed: settled?.hasFailed, retry: load};
}
