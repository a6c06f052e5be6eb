// The local service: stands in for everything the application talks to. It keeps what users do
// until it stops.
import {constants} from 'node:zlib';
import compress from '@fastify/compress';
import cors from '@fastify/cors';
import multipart from '@fastify/multipart';
import Fastify, {type FastifyInstance, type FastifyReply, type FastifyRequest} from 'fastify';
import {createAccounts} from './accounts';
import {createCommunity} from './community';
import {domains} from './domains';
import {notFound, refuse} from './envelope';
import {createRealtime} from './realtime';
import {serveWebApplication} from './webApplication';

type Options = {
  /** The API and the web pages; the upload host takes the next port. */
  port: number;
  /** Where it listens: for this machine alone, unless it is told otherwise. */
  host?: string;
  /** The built browser application, when it is to be served. */
  webFolder?: string;
  /** Journeys go without: they fetch the whole application anew each time, and not over a network. */
  compresses?: boolean;
  /** Hears of each code that a sign-in asks for. */
  tellCode?: (phone: string, code: string) => void;
};

const LARGEST_UPLOAD = 64 * 1024 * 1024;

export async function startService({
  port,
  host = '127.0.0.1',
  webFolder,
  compresses = true,
  tellCode,
}: Options) {
  const api = await createHost();
  const upload = await createHost();
  await api.register(compress, {
    globalCompression: compresses,
    encodings: ['br', 'gzip'],
    brotliOptions: {params: {[constants.BROTLI_PARAM_QUALITY]: 6}},
  });
  await upload.register(multipart, {limits: {fileSize: LARGEST_UPLOAD}});

  upload.setNotFoundHandler((_request, reply) => reply.code(404).send(notFound));

  const realtime = createRealtime(api.server);
  const state = {accounts: createAccounts(tellCode), community: createCommunity()};
  const service = {api, upload, uploadPort: port + 1, realtime, ...state};
  for (const addDomain of domains) addDomain(service);
  await serveWebApplication(api, webFolder);

  await Promise.all([api.listen({port, host}), upload.listen({port: port + 1, host})]);
  return {
    async close() {
      // A device's stream of push messages would keep the server open.
      api.server.closeAllConnections();
      await realtime.close();
      await Promise.all([api.close(), upload.close()]);
    },
  };
}

async function createHost(): Promise<FastifyInstance> {
  const host = Fastify({
    forceCloseConnections: true,
    bodyLimit: 5 * 1024 * 1024,
    // An address that can't be decoded. Whoever opens such a link gets to the application's start.
    frameworkErrors: (_error, {headers}, reply: FastifyReply) =>
      headers['sec-fetch-dest'] === 'document'
        ? reply.redirect('/')
        : reply.code(400).send(refuse('Yêu cầu không hợp lệ')),
  });
  // The application may come from another port of this host; a foreign page may read nothing.
  await host.register(cors, () => async ({hostname, headers: {origin = ''}}: FastifyRequest) => ({
    origin: URL.canParse(origin) && new URL(origin).hostname === hostname,
    methods: ['GET', 'POST', 'PUT', 'DELETE'],
    // The cookie of the web pages' session.
    credentials: true,
    maxAge: 600,
  }));

  // The clients name JSON as the type of every request, also of those without a body.
  host.removeContentTypeParser('application/json');
  host.addContentTypeParser('application/json', {parseAs: 'string'}, (_request, body, done) => {
    try {
      done(null, body === '' ? {} : JSON.parse(String(body)));
    } catch {
      done(Object.assign(new Error('No JSON'), {statusCode: 400}));
    }
  });
  host.setErrorHandler<{statusCode?: number} & Error>((error, _request, reply) => {
    const code = error.statusCode ?? 500;
    if (code >= 500) console.error(error);
    reply
      .code(code)
      .send(refuse(code === 401 ? 'Vui lòng đăng nhập để tiếp tục' : 'Yêu cầu không hợp lệ'));
  });
  return host;
}
