// A phone has no EventSource, but it can read an answer while that still grows.
import type {ListenToEvents} from './types';

const RECONNECT_AFTER = 5000;
const DATA = 'data: ';

export const listenToEvents: ListenToEvents = (url, onData) => {
  let request: XMLHttpRequest;
  let timer: ReturnType<typeof setTimeout> | undefined;

  function connect() {
    let linesRead = 0;
    request = new XMLHttpRequest();
    request.onprogress = () => {
      // The last line is not whole yet.
      const lines = request.responseText.split('\n').slice(linesRead, -1);
      linesRead += lines.length;
      for (const line of lines) if (line.startsWith(DATA)) onData(line.slice(DATA.length));
    };
    request.onloadend = () => {
      timer = setTimeout(connect, RECONNECT_AFTER);
    };
    request.open('GET', url);
    request.send();
  }

  connect();
  return () => {
    request.onloadend = null;
    request.abort();
    clearTimeout(timer);
  };
};
