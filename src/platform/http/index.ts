// One exchange over HTTP, with files streamed from storage and progress of what is sent.
import {createForm} from './form';
import type {MultipartField, TransferReply, TransferRequest} from './types';

export type {MultipartField, TransferRequest} from './types';

function parseHeaders(text: string | null): Record<string, string> {
  const headers: Record<string, string> = {};
  for (const line of (text ?? '').trim().split(/[\r\n]+/)) {
    const colon = line.indexOf(':');
    if (colon > 0)
      headers[line.slice(0, colon).trim().toLowerCase()] = line.slice(colon + 1).trim();
  }
  return headers;
}

/** Resolves with any reply, whatever its status; rejects when none came or the signal ended it. */
export async function transfer(request: TransferRequest): Promise<TransferReply> {
  const {url, method, headers = {}, signal, onProgress} = request;
  const isForm = Array.isArray(request.body);
  const body = isForm ? await createForm(request.body as MultipartField[]) : request.body;

  return new Promise((resolve, reject) => {
    if (signal?.aborted) return reject(new Error('Transfer cancelled'));
    const xhr = new XMLHttpRequest();
    const cancel = () => xhr.abort();
    const finish = (settle: () => void) => () => {
      signal?.removeEventListener('abort', cancel);
      settle();
    };
    xhr.open(method, url);
    for (const [name, value] of Object.entries(headers)) {
      // The transport writes the type of a form itself, since only it knows the boundary.
      if (!isForm || name.toLowerCase() !== 'content-type') xhr.setRequestHeader(name, value);
    }
    xhr.onload = finish(() =>
      resolve({
        status: xhr.status,
        headers: parseHeaders(xhr.getAllResponseHeaders()),
        text: xhr.responseText,
      }),
    );
    xhr.onerror = finish(() => reject(new Error('Network Error')));
    xhr.ontimeout = xhr.onerror;
    xhr.onabort = finish(() => reject(new Error('Transfer cancelled')));
    if (onProgress) xhr.upload.onprogress = event => onProgress(event.loaded, event.total);
    signal?.addEventListener('abort', cancel);
    xhr.send(body as XMLHttpRequestBodyInit | undefined);
  });
}
