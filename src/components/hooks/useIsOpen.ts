import {useEffect, useState} from 'react';

/** Tells a late answer whether the screen that asked is still there. */
export function useIsOpen(): () => boolean {
  const [screen] = useState({isOpen: true});
  useEffect(
    () => () => {
      screen.isOpen = false;
    },
    [screen],
  );
  return () => screen.isOpen;
}
