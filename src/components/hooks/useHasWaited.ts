import {useEffect, useState} from 'react';

/** Says yes once the component has been there for `delay` ms. */
export function useHasWaited(delay: number): boolean {
  const [hasWaited, setHasWaited] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setHasWaited(true), delay);
    return () => clearTimeout(timer);
  }, [delay]);
  return hasWaited;
}
