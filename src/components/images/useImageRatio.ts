/*
 * Measures a remote picture and keeps its ratio together with its address; a failure goes to
 * `useBrokenLink`, whose retry runs the effect again.
 */
import {useEffect, useEffectEvent, useState} from 'react';
import {Image} from 'react-native';
import {useBrokenLink} from './useBrokenLink';

/** Width divided by height of a picture, once it is known. */
export function useImageRatio(address?: string): number | undefined {
  const [known, setKnown] = useState<{address: string; ratio: number}>();
  const [isBroken, markBroken] = useBrokenLink(address);
  const fail = useEffectEvent(markBroken);
  useEffect(() => {
    if (!address || isBroken) return;
    let isWanted = true;
    const keep = (width: number, height: number) => {
      // An answer for an earlier address is dropped, and a height of 0 would give no usable ratio.
      // 300 by 150 gives 2.
      if (isWanted && height > 0) setKnown({address, ratio: width / height});
    };
    Image.getSize(address, keep, () => isWanted && fail());
    return () => {
      isWanted = false;
    };
  }, [address, isBroken]);
  // After a change of address the old ratio must not shape the new picture.
  return known?.address === address ? known?.ratio : undefined;
}
