// What the service has to say about the date that was picked.
import {useRef, useState} from 'react';
import {type BearingStatus, getInfoBearingStatus} from '@/api/survey/requests';

export function useBearingStatus() {
  const [status, setStatus] = useState<BearingStatus | null>(null);
  const latest = useRef(0);

  /** Only the answer to the latest question counts. After a failure the old one stays. */
  function ask(type: 'pregnancy' | 'infancy', date: string) {
    const question = ++latest.current;
    getInfoBearingStatus({type, date})
      .then(answer => {
        if (question === latest.current) setStatus(answer ?? null);
      })
      .catch(() => {});
  }

  function forget() {
    latest.current++;
    setStatus(null);
  }

  return {status, ask, forget};
}
