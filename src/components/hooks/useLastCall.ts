import {useCallback, useEffect, useRef} from 'react';

/**
 * Of a quick series of calls only the last one runs, once no other has followed for `delay` ms; also
 * when the component that was pressed is gone by then.
 */
export function useLastCall<Args extends unknown[]>(
  callback: ((...args: Args) => void) | undefined,
  delay: number,
): (...args: Args) => void {
  const latest = useRef(callback);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => {
    latest.current = callback;
  });

  return useCallback(
    (...args: Args) => {
      clearTimeout(timer.current);
      timer.current = setTimeout(() => latest.current?.(...args), delay);
    },
    [delay],
  );
}
