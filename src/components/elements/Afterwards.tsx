import {type ReactNode, useDeferredValue} from 'react';

/** For what the first frame of a screen doesn't need: it is drawn as soon as there is time. */
export const Afterwards = ({children}: {children: ReactNode}) =>
  useDeferredValue(true, false) && children;
