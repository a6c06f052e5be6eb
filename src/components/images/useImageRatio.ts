import {useEffect, useState} from 'react';
import {Image} from 'react-native';

/** Width divided by height of a picture, once it is known. */
export function useImageRatio(address?: string): number | undefined {
  const [known, setKnown] = useState<{address: string; ratio: number}>();
  useEffect(() => {
    if (!address) return;
    let isWanted = true;
    const keep = (width: number, height: number) => {
      if (isWanted && height > 0) setKnown({address, ratio: width / height});
    };
    Image.getSize(address, keep, () => {});
    return () => {
      isWanted = false;
    };
  }, [address]);
  return known?.address === address ? known?.ratio : undefined;
}
