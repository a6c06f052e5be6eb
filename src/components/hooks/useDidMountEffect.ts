import {type DependencyList, useEffect, useRef} from 'react';

/** Runs the effect when a dependency changes, but not on the first render. */
export function useDidMountEffect(effect: () => void, dependencies: DependencyList) {
  const isFirst = useRef(true);
  useEffect(() => {
    if (!isFirst.current) effect();
    isFirst.current = false;
    // biome-ignore lint/correctness/useExhaustiveDependencies: the caller names the dependencies
  }, dependencies);
}
