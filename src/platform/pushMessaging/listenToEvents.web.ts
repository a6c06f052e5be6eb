/*
 * Leaves reconnecting to the browser's EventSource; without one, no message ever arrives.
 */
import type {ListenToEvents} from './types';

export const listenToEvents: ListenToEvents = (url, onData) => {
  if (!('EventSource' in window)) return () => {};
  const stream = new EventSource(url);
  stream.onmessage = event => onData(event.data);
  return () => stream.close();
};
