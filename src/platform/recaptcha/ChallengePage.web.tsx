/*
 * Shows the challenge in an iframe and hands on what its page posts to the window.
 */
import {type CSSProperties, useEffect, useEffectEvent, useRef} from 'react';
import type {ChallengePageProps} from './types';

const style: CSSProperties = {flex: 1, border: 0};

export function ChallengePage({address, onMessage}: ChallengePageProps) {
  const frame = useRef<HTMLIFrameElement>(null);
  // Sees the latest `address` and `onMessage`, although the listener is added only once.
  const receive = useEffectEvent(({source, origin, data}: MessageEvent) => {
    // Other frames can post to this window too, so both sender and origin must match.
    const isFromPage = source === frame.current?.contentWindow;
    if (isFromPage && origin === new URL(address).origin) onMessage(data);
  });
  useEffect(() => {
    window.addEventListener('message', receive);
    return () => window.removeEventListener('message', receive);
  }, []);
  return (
    <iframe ref={frame} src={address} title="Xác minh bạn không phải là người máy" style={style} />
  );
}
