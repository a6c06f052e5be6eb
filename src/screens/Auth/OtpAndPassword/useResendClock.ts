import {useState} from 'react';
import {usePassedSeconds} from '@/components/hooks/usePassedSeconds';

const WAIT = 60;

/** The seconds until another code may be asked for. */
export function useResendClock() {
  const [startedAt, setStartedAt] = useState(() => Date.now());
  const seconds = WAIT - usePassedSeconds(startedAt, WAIT);
  return {seconds, restart: () => setStartedAt(Date.now())};
}
