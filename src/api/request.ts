// The general client. It resolves with the reply's body. On failure it rejects with the status
// text, or with a refusal when only a signed-in user gets this. In soft mode it resolves with an
// envelope of status 0, so that one failed member doesn't cost its whole group.
import axios, {type AxiosError, type AxiosRequestConfig} from 'axios';
import {settings} from '@/platform/settings';
import {authorizationFor} from './authorization';
import {axiosDefaults} from './axiosDefaults';
import {type ApiResponse, apiConfig} from './config';
import {Refusal, refusalOf} from './envelope';
import {requestLog} from './requestLog';
import {withCommonQuery} from './requestUrl';

export async function request<Reply = ApiResponse>(
  url: string,
  method = 'GET',
  body?: unknown,
  options: AxiosRequestConfig = {},
  soft = false,
): Promise<Reply> {
  const address = withCommonQuery(url);
  const cancellation = new AbortController();
  const timer = setTimeout(() => cancellation.abort(), apiConfig.timeout);
  const startTime = performance.now();
  const log = (reply?: {data: unknown; status: number; headers: unknown}) =>
    requestLog({
      url: address,
      method,
      params: body,
      data: reply?.data,
      startTime,
      endTime: performance.now(),
      status: reply?.status,
      headers: reply?.headers ?? null,
    });

  try {
    const reply = await axios.request<Reply>({
      ...axiosDefaults,
      url: address,
      method,
      headers: {
        'Content-Type': apiConfig.contentType,
        ...authorizationFor(url, settings.apiHostRoot),
      },
      data: body,
      signal: cancellation.signal,
      ...options,
    });
    log(reply);
    return reply.data;
  } catch (failure) {
    const {message, response} = failure as AxiosError;
    log(response);
    // Behind a 4xx a write was turned down, as by an answer of status 0.
    if (method !== 'GET' && response && response.status < 500)
      return {status: 0, msg: (response.data as ApiResponse | undefined)?.msg} as Reply;
    if (!soft && response?.status === 401) throw new Refusal(refusalOf(Object(response.data)));
    if (!soft) return Promise.reject(response && new Error(response.statusText));
    const msg = cancellation.signal.aborted ? `Timeout of ${apiConfig.timeout}ms.` : message;
    return {data: undefined, status: 0, msg} as Reply;
  } finally {
    clearTimeout(timer);
  }
}
