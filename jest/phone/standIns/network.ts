// The transport below React Native's own XMLHttpRequest, and `fetch`. It reaches the local service.
import {StringDecoder} from 'node:string_decoder';
import {File} from 'expo-file-system';
import {DeviceEventEmitter} from 'react-native';
import {refuse} from '../../../service/envelope';
import {reportFault} from '../support/faults';
import {outside} from '../support/outside';
import {defineGlobal} from './engine';
import {standInForExpoModule} from './expoModule';

export type Condition = 'answers' | 'refuses' | 'is away';

/** These stay open until the service has something to say, so nobody waits for them. */
const LISTENING = /\/socket\.io\/|\/vendor\/push\?/;

const underWay = new Set<Promise<unknown>>();
const cancellations = new Map<number, AbortController>();

export const network = {
  condition: 'answers' as Condition,
  /** Waits for the calls that are under way, and tells whether there were any. */
  answered: async () => (await Promise.allSettled(underWay)).length > 0,
  switchOff() {
    network.condition = 'is away';
    for (const cancellation of cancellations.values()) cancellation.abort();
  },
};

const line = {isConnected: true};
const lineEvents = standInForExpoModule('ExpoNetwork', {getNetworkStateAsync: async () => line});

/** The phone loses its connection, or gets it back. */
export function connect(isConnected: boolean) {
  network.condition = isConnected ? 'answers' : 'is away';
  line.isConnected = isConnected;
  lineEvents.emit('onNetworkStateChanged', line);
}

function track<Result>(url: string, call: Promise<Result>) {
  const forget = () => underWay.delete(call);
  if (!LISTENING.test(url)) underWay.add(call);
  call.then(forget, forget);
  return call;
}

async function send(url: string, request?: RequestInit): Promise<Response> {
  const {hostname, pathname} = new URL(url);
  if (network.condition === 'is away' || hostname !== 'localhost') {
    throw new TypeError('Network request failed');
  }
  if (network.condition === 'refuses') {
    // The API refuses inside its envelope, all else by its status.
    const status = pathname.startsWith('/api/') ? 200 : 403;
    return outside.Response.json(refuse('Yêu cầu bị từ chối'), {status});
  }
  const reply = await outside.fetch(url, request);
  if (reply.status === 404 || reply.status >= 500) {
    reportFault(
      '%s',
      `The service answered ${reply.status} to ${request?.method ?? 'GET'} ${pathname}`,
    );
  }
  return reply;
}

function tell(event: string, ...values: unknown[]) {
  try {
    DeviceEventEmitter.emit(event, values);
  } catch (error) {
    reportFault(error);
  }
}

/** A part of a form is a text, or the address of a file that the transport reads itself. */
type FormPart = {uri?: string; string?: string; headers: [string, string][]};
type Body = {string?: string; formData?: FormPart[]};

const BOUNDARY = 'part-of-a-form';
const FORM_TYPE: [string, string] = ['content-type', `multipart/form-data; boundary=${BOUNDARY}`];

function encodeForm(parts: FormPart[]) {
  const pieces = parts.flatMap(({uri, string = '', headers}) => [
    [`--${BOUNDARY}`, ...headers.map(header => header.join(': ')), '', ''].join('\r\n'),
    uri ? new File(uri).bytesSync() : string,
    '\r\n',
  ]);
  return Buffer.concat([...pieces, `--${BOUNDARY}--`].map(piece => Buffer.from(piece)));
}

async function exchange(id: number, url: string, request: RequestInit, isReadInParts: boolean) {
  try {
    const reply = await send(url, request);
    const size = Buffer.byteLength((request.body as Buffer | undefined) ?? '');
    tell('didSendNetworkData', id, size, size);
    tell('didReceiveNetworkResponse', id, reply.status, Object.fromEntries(reply.headers), url);
    if (isReadInParts && reply.body) {
      const decoder = new StringDecoder();
      for await (const part of reply.body as unknown as AsyncIterable<Uint8Array>) {
        tell('didReceiveNetworkIncrementalData', id, decoder.write(Buffer.from(part)), 0, -1);
      }
    } else {
      tell('didReceiveNetworkData', id, await reply.text());
    }
    tell('didCompleteNetworkResponse', id, null);
  } catch (error) {
    if (!request.signal?.aborted) tell('didCompleteNetworkResponse', id, String(error), false);
  } finally {
    cancellations.delete(id);
  }
}

jest.doMock('react-native/Libraries/Network/NativeNetworkingAndroid', () => ({
  __esModule: true,
  default: {
    addListener() {},
    removeListeners() {},
    clearCookies() {},
    abortRequest: (id: number) => cancellations.get(id)?.abort(),
    sendRequest(
      method: string,
      url: string,
      id: number,
      headers: [string, string][],
      {string, formData}: Body = {},
      _responseType: string,
      isReadInParts: boolean,
    ) {
      const cancellation = new outside.AbortController();
      cancellations.set(id, cancellation);
      const request = {
        method,
        headers: formData ? [...headers, FORM_TYPE] : headers,
        body: formData ? encodeForm(formData) : string,
        signal: cancellation.signal,
      };
      track(url, exchange(id, url, request, isReadInParts));
    },
  },
}));

defineGlobal(
  'XMLHttpRequest',
  jest.requireActual('react-native/Libraries/Network/XMLHttpRequest').default,
);
defineGlobal('FormData', jest.requireActual('react-native/Libraries/Network/FormData').default);
defineGlobal('fetch', (url: string, {method, headers, body}: RequestInit = {}) => {
  const whole = send(url, {method, headers, body}).then(
    async reply => new outside.Response(await reply.arrayBuffer(), reply),
  );
  return track(url, whole);
});
