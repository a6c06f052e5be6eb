// Reads through a worker of the community points, and keeps the answer while the screen is open.
import {useEffect, useState} from 'react';
import {useDispatch} from 'react-redux';
import {useLatestCallback} from '@/components/hooks/useLatestCallback';
import {useNewestRead} from '@/components/hooks/useNewestRead';
import {useRetryOnReturn} from '@/components/hooks/useRetryOnReturn';
import {useToday} from '@/session/today';
import {askWorker} from '@/store/askWorker';
import type {Answers, RequestAction} from '@/store/requestWorker';

/** The reads of the open screens by action type. */
const reloads = new Map<string, Set<() => void>>();

type Readable = {request: {type: string}};

/** What shows these anywhere is out of date. */
export function readAgain(...actions: Readable[]) {
  for (const {request} of actions) for (const reload of reloads.get(request.type) ?? []) reload();
}

type Read<Data> = {
  /** The last successful answer; a failure keeps it. */
  data?: Data;
  /** Which request has ended last. */
  ended?: string;
  /** The last request got no answer at all. */
  isUnanswered?: boolean;
};

/** Reads when the component comes, when `fields` or the date change, and at each `reload`. */
export function useRead<Data, Fields extends object>(
  {request}: RequestAction<Data, Fields>,
  fields: NoInfer<Fields>,
) {
  const dispatch = useDispatch();
  const [{data, ended, isUnanswered = false}, setRead] = useState<Read<Data>>({});
  const [round, setRound] = useState(0);
  const asked = JSON.stringify([fields, round, useToday()]);

  const read = useNewestRead();
  const start = useLatestCallback((name: string) => {
    const end = (last: Read<Data>) => setRead(known => ({data: known.data, ...last, ended: name}));
    const asking = read(() =>
      askWorker<Data>(({callbackSuccess, callbackError}) => {
        const replies: Answers<Data> = {
          callbackSuccess,
          callbackError: (_reason, {isRefusal}) => callbackError(isRefusal),
        };
        return dispatch(request({...fields, ...replies}));
      }),
    );
    asking.then(
      answer => end({data: answer}),
      isRefusal => end({isUnanswered: !isRefusal}),
    );
  });
  const isReading = ended !== asked;
  useEffect(() => {
    if (isReading) start(asked);
  }, [asked, isReading, start]);

  const [reload] = useState(() => () => setRound(last => last + 1));
  useEffect(() => {
    const others = reloads.get(request.type) ?? new Set();
    reloads.set(request.type, others.add(reload));
    return () => void others.delete(reload);
  }, [request.type, reload]);

  useRetryOnReturn(isUnanswered, reload);

  return {data, isReading, isUnanswered, reload};
}
