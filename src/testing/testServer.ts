// A real HTTP server for the tests of the clients: each path of `replies` answers as it says there,
// every other with an empty success. It keeps what it was sent.
import {createServer, type IncomingHttpHeaders} from 'node:http';
import type {AddressInfo} from 'node:net';
import {allowRequestsTo} from './network';

type SentRequest = {
  method?: string;
  url?: string;
  headers: IncomingHttpHeaders;
  body: string;
};

/**
 * `'none'` leaves the request open without an answer; `'broken'` cuts the connection before any
 * answer.
 */
type Reply = {status?: number; text: string} | 'none' | 'broken';

export const envelope = {status: 1, data: {id: 7}};

export const replies: Record<string, Reply> = {
  '/api/ok': {text: JSON.stringify(envelope)},
  '/api/refused': {text: JSON.stringify({status: 0, msg: 'no'})},
  '/api/forbidden': {status: 403, text: JSON.stringify({status: 0, msg: 'no'})},
  '/api/error': {status: 500, text: JSON.stringify({status: 0, msg: 'down'})},
  '/api/crashed': {status: 500, text: '{"statusCode":500}'},
  '/api/gateway': {status: 502, text: '<h1>502 Server Error</h1>'},
  '/api/empty': {text: ''},
  '/api/text': {text: 'not json'},
  '/api/expired': {status: 401, text: '{"status":0}'},
  // Not every service puts this one into the usual envelope.
  '/api/unauthorized': {status: 401, text: '{"message":"Unauthenticated."}'},
  '/api/holes': {text: '{"data":[{"id":1,"images":[null]},null]}'},
  '/api/silent': 'none',
  '/api/broken': 'broken',
};

export async function startTestServer() {
  const sent: SentRequest[] = [];
  // Does nothing until `nextRequest` puts a promise's `resolve` here.
  let announce = () => {};
  const server = createServer(async (request, response) => {
    response.setHeader('Access-Control-Allow-Origin', '*');
    response.setHeader('Access-Control-Allow-Headers', 'authorization, content-type');
    response.setHeader('Access-Control-Allow-Methods', 'GET, POST, PUT, DELETE');
    // A browser-like client asks permission first when origins differ. Such a preflight ends here,
    // so it neither enters `sent` nor wakes `nextRequest`.
    if (request.method === 'OPTIONS') return response.end();

    const {method, url, headers} = request;
    const chunks: Buffer[] = [];
    for await (const chunk of request) chunks.push(chunk);
    // Latin-1 turns each byte into one character, so a binary upload keeps its length and bytes.
    // UTF-8 text beyond ASCII looks different: "é" arrives as two characters.
    sent.push({method, url, headers, body: Buffer.concat(chunks).toString('latin1')});
    announce();

    // The query doesn't count: `/api/ok?page=2` is answered as `/api/ok`.
    const reply = replies[url?.split('?')[0] ?? ''] ?? {text: '{}'};
    if (reply === 'none') return;
    if (reply === 'broken') return request.socket.destroy();
    response.writeHead(reply.status ?? 200).end(reply.text);
  });
  // Port 0 lets the system pick a free one, so servers of parallel tests don't collide; the port
  // is known only after listening has begun.
  await new Promise<void>(resolve => server.listen(0, 'localhost', resolve));
  const root = `http://localhost:${(server.address() as AddressInfo).port}/`;
  allowRequestsTo(root);
  return {
    sent,
    // Call it before sending: it waits for a request recorded after the call, not for one already
    // in `sent`. There is one place for a waiter, which a later call takes over.
    nextRequest: () =>
      new Promise<void>(resolve => {
        announce = resolve;
      }),
    root,
    close() {
      // Ends requests that `'none'` has left hanging, which would otherwise hold up the server's
      // closing.
      server.closeAllConnections();
      server.close();
    },
  };
}
