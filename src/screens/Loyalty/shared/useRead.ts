// Reads through a worker of the community points, and keeps the answer while the screen is open.
import {useEffect, useEffectEvent, useState} from 'react';
import {useDispatch} from 'react-redux';
import type {Answers, RequestAction} from '@/store/requestWorker';

/**
 * A worker answers only its latest request, whichever screen made it. These are the unanswered
 * reads by action type: the last is under way, and the others are sent again after it.
 */
const waiting = new Map<string, (() => void)[]>();

/** Sends at once. Returns what takes the read out of the line. */
function joinLine(type: string, send: () => void) {
  waiting.set(type, [...(waiting.get(type) ?? []), send]);
  send();
  return () => {
    const line = waiting.get(type) ?? [];
    const others = line.filter(other => other !== send);
    waiting.set(type, others);
    if (line.at(-1) === send) others.at(-1)?.();
  };
}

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

/** Reads when the component comes, when `fields` say something else, and at each `reload`. */
export function useRead<Data, Fields extends object>(
  {request}: RequestAction<Data, Fields>,
  fields: NoInfer<Fields>,
) {
  const dispatch = useDispatch();
  const [{data, ended, isUnanswered = false}, setRead] = useState<Read<Data>>({});
  const [round, setRound] = useState(0);
  const asked = JSON.stringify([fields, round]);

  const start = useEffectEvent((name: string) => {
    const end = (read: Read<Data>) => setRead(known => ({data: known.data, ...read, ended: name}));
    const replies: Answers<Data> = {
      callbackSuccess: answer => end({data: answer}),
      callbackError: (_reason, {isRefusal}) => end({isUnanswered: !isRefusal}),
    };
    return joinLine(request.type, () => dispatch(request({...fields, ...replies})));
  });
  const isReading = ended !== asked;
  useEffect(() => (isReading ? start(asked) : undefined), [asked, isReading]);

  const [reload] = useState(() => () => setRound(last => last + 1));
  useEffect(() => {
    const others = reloads.get(request.type) ?? new Set();
    reloads.set(request.type, others.add(reload));
    return () => void others.delete(reload);
  }, [request.type, reload]);

  return {data, isReading, isUnanswered, reload};
}
