// The client of background workers and uploads. It resolves with the parsed reply whatever its
// status, and rejects without a value when there is none.
import {type MultipartField, type TransferRequest, transfer} from '@/platform/http';
import {settings} from '@/platform/settings';
import {untilUserLeaves} from '@/session/owner';
import {withoutHoles} from '@/utils/withoutHoles';
import {authorizationFor} from './authorization';
import {checkSignIn} from './checkSignIn';
import {API_BASE, APP_ID, type ApiResponse, apiConfig} from './config';
import {turnedDown} from './envelope';
import {requestLog} from './requestLog';
import {withCommonQuery} from './requestUrl';

type Exchange = TransferRequest & {
  /** In milliseconds. For a form it counts from the last progress: a slow line may take its time. */
  timeout: number;
  parse: (text: string, status: number) => unknown;
};

function refusalIn(text: string): ApiResponse {
  try {
    return turnedDown(JSON.parse(text));
  } catch {
    return turnedDown(text);
  }
}

/** Sends, parses and logs; any failure, the time-out included, rejects without a value. */
export async function exchange({timeout, parse, ...request}: Exchange): Promise<unknown> {
  const {url, method, body} = request;
  const cancellation = new AbortController();
  const giveUp = () => cancellation.abort();
  let timer = setTimeout(giveUp, timeout);
  function onProgress(sentBytes: number, totalBytes: number) {
    clearTimeout(timer);
    timer = setTimeout(giveUp, timeout);
    request.onProgress?.(sentBytes, totalBytes);
  }
  const startTime = performance.now();
  try {
    const sending = transfer({
      ...request,
      signal: cancellation.signal,
      ...(Array.isArray(body) && {onProgress}),
    });
    const {text, status, headers} = await untilUserLeaves(sending);
    const {Authorization: authorization} = request.headers ?? {};
    checkSignIn({status, authorization});
    const data = withoutHoles(status === 401 ? refusalIn(text) : parse(text, status));
    const endTime = performance.now();
    requestLog({url, method, params: body, data, startTime, endTime, status, headers});
    return data;
  } catch (error) {
    const endTime = performance.now();
    requestLog({url, method, params: body ?? {}, data: error, startTime, endTime, headers: null});
    return Promise.reject();
  } finally {
    clearTimeout(timer);
  }
}

export async function get<Reply = ApiResponse>(
  url: string,
  timeout: number = apiConfig.timeout,
): Promise<Reply> {
  const reply = await exchange({
    url: withCommonQuery(url),
    method: 'GET',
    headers: {
      Accept: apiConfig.contentType,
      'Content-Type': apiConfig.contentType,
      ...authorizationFor(url, settings.apiHostRoot),
    },
    timeout,
    parse: text => JSON.parse(text),
  });
  return reply as Reply;
}

/**
 * An empty reply and the gateway's error page count as no value; behind a 4xx a write was refused. A
 * service that breaks down may have done its work all the same, unless it says that it refuses.
 */
function parseIfAny(text: string, status: number): unknown {
  if (status >= 400 && status < 500) return refusalIn(text);
  if (text === '' || text.includes('502 Server Error')) return undefined;
  const reply = JSON.parse(text);
  return status >= 500 && reply?.status !== 0 ? undefined : reply;
}

export async function genericRequest<Reply = ApiResponse>(
  url: string,
  body: string | MultipartField[] | undefined,
  headers: Record<string, string>,
  method: string,
): Promise<Reply | undefined> {
  const reply = await exchange({
    url,
    method,
    headers: {...headers, ...authorizationFor(url, API_BASE)},
    body,
    timeout: apiConfig.timeout,
    parse: parseIfAny,
  });
  return reply as Reply | undefined;
}

const sendJson = <Reply>(method: string, url: string, body?: object) =>
  genericRequest<Reply>(
    url,
    body && JSON.stringify(body),
    {'Content-Type': apiConfig.contentType},
    method,
  );

export const post = <Reply = ApiResponse>(url: string, body?: object) =>
  sendJson<Reply>('POST', url, {...body, appId: APP_ID, version: apiConfig.version});

export const put = <Reply = ApiResponse>(url: string, body?: object) =>
  sendJson<Reply>('PUT', url, body);

export const postDelete = <Reply = ApiResponse>(url: string, body?: object) =>
  sendJson<Reply>('DELETE', url, body);
