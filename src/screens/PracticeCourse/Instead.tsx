import {useEffect, useRef} from 'react';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';
import {Loading} from '@/components/placeholders/Loading';
import {useComponentDidAppear} from '@/navigation/hooks';
import {popScreen} from '@/navigation/popScreen';
import {host} from '@/platform/navigation';

type InsteadProps = {componentId: string; open: () => void; onBack: () => void};

/**
 * Puts another screen in the place of this one, for a link that knew too little to open the right
 * one. It waits until the user is here.
 */
export function Instead({componentId, open, onBack}: InsteadProps) {
  const hasOpened = useRef(false);
  const replace = useLatestCallback(async () => {
    const isHere = await host.whenFree(componentId);
    if (!isHere || hasOpened.current) return;
    hasOpened.current = true;
    open();
    popScreen(componentId);
  });
  useEffect(() => {
    replace();
  }, [replace]);
  useComponentDidAppear(replace, componentId);
  return <Loading onBack={onBack} />;
}
