import {useHasRested} from './useHasRested';

/** Says yes once the component has been there for `delay` ms. */
export const useHasWaited = (delay: number) => useHasRested(null, delay);
