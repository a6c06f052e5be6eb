// The general client. It resolves with the reply's body, and with the refusal of a write. A read that
// only a signed-in user gets rejects with that refusal, any other failure with an error that names the
// status, or without a value when there was no answer. In soft mode a failed read resolves with an
// envelope of status 0, so that one failed member doesn't cost its whole group.
import axios, {type AxiosError, type AxiosRequestConfig} from 'axios';
import {settings} from '@/platform/settings';
import {authorizationFor} from './authorization';
import {axiosDefaults} from './axiosDefaults';
import {type ApiResponse, apiConfig} from './config';
import {Refusal, refusalOf, turnedDown} from './envelope';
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
    const refusal = response && response.status < 500 && turnedDown(response.data);
    if (refusal && method !== 'GET') return refusal as Reply;
    if (refusal && response.status === 401 && !soft) throw new Refusal(refusalOf(refusal));
    if (!soft) return Promise.reject(response && new Error(response.statusText));
    const msg = cancellation.signal.aborted ? `Timeout of ${apiConfig.timeout}ms.` : message;
    return {data: undefined, status: 0, msg} as Reply;
  } finally {
    clearTimeout(timer);
  }
}
