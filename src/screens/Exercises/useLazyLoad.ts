import {useEffect, useEffectEvent, useState} from 'react';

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

  function load() {
    setOutcome('loading');
    start(setOutcome);
  }

  const loadUnlessDone = useEffectEvent(() => {
    if (!outcome || (outcome !== 'loading' && outcome.hasFailed)) load();
  });
  useEffect(() => {
    if (isWanted) loadUnlessDone();
  }, [isWanted]);

  const settled = outcome === 'loading' ? undefined : outcome;
  return {isLoading: !settled, data: settled?.data, hasFailed: settled?.hasFailed, retry: load};
}
