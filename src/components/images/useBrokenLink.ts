import {useState} from 'react';
import {useRetryOnReturn} from '@/components/hooks/useRetryOnReturn';

/**
 * Whether the picture behind this link has failed to load, and the way to say so. When the connection
 * returns, or she does, it gets another try.
 */
export function useBrokenLink(link?: string | null) {
  const [brokenLink, setBrokenLink] = useState<string | null>();
  // A picture that comes back into its row gets another try too.
  if (brokenLink && brokenLink !== link) setBrokenLink(undefined);
  const isBroken = Boolean(link) && link === brokenLink;
  useRetryOnReturn(isBroken, () => setBrokenLink(undefined));
  return [isBroken, () => setBrokenLink(link)] as const;
}
