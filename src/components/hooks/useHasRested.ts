import {useEffect, useState} from 'react';

/** Says yes once the value has stayed the same for `delay` ms, and no as soon as it changes. */
export function useHasRested(value: unknown, delay: number): boolean {
  const [rested, setRested] = useState<{value: unknown}>();
  useEffect(() => {
    const timer = setTimeout(() => setRested({value}), delay);
    return () => {
      clearTimeout(timer);
      setRested(undefined);
    };
  }, [value, delay]);
  return rested !== undefined && rested.value === value;
}
