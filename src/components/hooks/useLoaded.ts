import {useEffect, useState} from 'react';
import {useLatestCallback} from './useLatestCallback';
import {useNewestRead} from './useNewestRead';
import {useRetryOnReturn} from './useRetryOnReturn';

type Loaded<Data> = {data?: Data; isLoading: boolean; hasFailed: boolean};

/**
 * Reads something for a screen, and again when `key` changes. What was read stays through a later
 * load and its failure.
 */
export function useLoaded<Data>(load: () => Promise<Data>, key?: unknown) {
  const [state, setState] = useState<Loaded<Data>>({isLoading: true, hasFailed: false});
  const [attempt, setAttempt] = useState(0);
  const start = useLatestCallback(load);
  const read = useNewestRead();

  // biome-ignore lint/correctness/useExhaustiveDependencies: each key and each attempt loads anew
  useEffect(() => {
    let isWanted = true;
    setState(old => (old.isLoading ? old : {...old, isLoading: true, hasFailed: false}));
    read(start).then(
      data => isWanted && setState({data, isLoading: false, hasFailed: false}),
      () => isWanted && setState(old => ({...old, isLoading: false, hasFailed: true})),
    );
    return () => {
      isWanted = false;
    };
  }, [key, attempt]);

  const retry = () => setAttempt(attempt + 1);
  useRetryOnReturn(state.hasFailed, retry);
  return {...state, retry};
}
