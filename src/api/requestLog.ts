// A line on the console for each request, for developers: off unless the build asks for it.
import {settings} from '@/platform/settings';
import {twoDigits} from '@/utils/timing';
import {maskSecrets, maskSecretsInUrl} from './maskSecrets';

export type RequestLogRecord = {
  url: string;
  method: string;
  /** What was sent. */
  params?: unknown;
  /** The parsed reply, or the error. */
  data?: unknown;
  /** Readings of a monotonic clock, in milliseconds. */
  startTime?: number;
  endTime?: number;
  /** Absent when no reply came. */
  status?: number;
  headers?: unknown;
};

const GREY = 'color: grey';
const FAILED = 'color: #F20404';

function isSuccess({status, data}: RequestLogRecord): boolean {
  const reply = data as {status?: unknown; isOk?: unknown} | null | undefined;
  return status === 200 && (reply?.status === 1 || reply?.isOk === 1);
}

function timeOfDay(date: Date): string {
  const [hours, minutes, seconds] = [date.getHours(), date.getMinutes(), date.getSeconds()].map(
    twoDigits,
  );
  return `${hours}:${minutes}:${seconds}.${String(date.getMilliseconds()).padStart(3, '0')}`;
}

export function requestLog(record: RequestLogRecord): void {
  if (!settings.logRequests) return;
  const {url, method, params, data, startTime, endTime} = record;
  const hasTimes = startTime !== undefined && endTime !== undefined;
  console.log(
    `%csend %c${method} request to ${maskSecretsInUrl(url)} %c@ ${timeOfDay(new Date())}` +
      (hasTimes ? ` (in ${(endTime - startTime).toFixed(2)} ms)` : ''),
    GREY,
    isSuccess(record) ? '' : FAILED,
    GREY,
    {params: maskSecrets(params), data: maskSecrets(data)},
  );
}
