/** @jest-environment node */
import {once} from 'node:events';
import {createServer} from 'node:http';
import type {AddressInfo} from 'node:net';
import {allowRequestsTo} from '@/testing/network';
import {createRealtime, type Realtime} from '../../../service/realtime';
import {createRealtimeClient} from '.';

async function listen(port = 0) {
  // Until a realtime service is attached, each plain request is refused with 503.
  const server = createServer((_request, reply) => reply.writeHead(503).end());
  await once(server.listen(port), 'listening');
  return server;
}

async function until(isDone: () => boolean) {
  // Gives up after 500 waits of 20 ms, about 10 seconds.
  for (let tries = 0; tries < 500 && !isDone(); tries += 1) {
    await new Promise(resolve => setTimeout(resolve, 20));
  }
  expect(isDone()).toBe(true);
}

/** Sends until the client has joined and hears it. */
const isHeard = (service: Realtime, hear: jest.Mock, data: string) =>
  until(() => {
    service.broadcast('chat.55', 'SKPushUser', data);
    return hear.mock.calls.flat().includes(data);
  });

it('joins its channels again once it is revived after its last attempt', async () => {
  const server = await listen();
  const {port} = server.address() as AddressInfo;
  const host = `http://localhost:${port}`;
  allowRequestsTo(host);
  const service = createRealtime(server);
  const client = createRealtimeClient({host});
  const [hear, onReconnected] = [jest.fn(), jest.fn()];
  client.listen('chat.55', 'SKPushUser', hear);
  client.onReconnected(onReconnected);
  await isHeard(service, hear, 'before');
  // A first connection is no reconnection, as nothing can have been missed.
  expect(onReconnected).not.toHaveBeenCalled();

  await service.close();
  // The same port, since the client keeps its address.
  const tunnel = await listen(port);
  // The client's only further attempt has now met a server without the service.
  await once(tunnel, 'request');
  const later = createRealtime(tunnel);
  // `revive` does nothing until the client has noticed that its last attempt failed, so it is
  // called again and again.
  const revival = setInterval(client.revive, 20);
  await isHeard(later, hear, 'after');
  // Comes a second after the connection, later than the first message may.
  await until(() => onReconnected.mock.calls.length === 1);

  clearInterval(revival);
  client.disconnect();
  await later.close();
});
