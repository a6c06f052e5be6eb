// Serves the built browser application. Of the paths that nothing else knows, those ending in
// .html are articles of the web site, and those without an ending belong to the application.
import {resolve} from 'node:path';
import serveFiles from '@fastify/static';
import type {FastifyInstance} from 'fastify';
import {notFound} from './envelope';
import {articlePage} from './pages/documents';

const MONTH = 30 * 24 * 60 * 60;

export async function serveWebApplication(api: FastifyInstance, webFolder?: string) {
  api.setNotFoundHandler(({method, url}, reply) => {
    const [path = ''] = url.split('?');
    if (method === 'GET' && path.endsWith('.html')) {
      return reply.type('text/html').send(articlePage);
    }
    const isScreen = method === 'GET' && !/^\/(api|vendor|dev)\/|\./.test(path);
    if (isScreen && webFolder) return reply.sendFile('index.html');
    return reply.code(404).send(notFound);
  });
  if (!webFolder) return;
  await api.register(serveFiles, {
    root: resolve(webFolder),
    cacheControl: false,
    setHeaders(reply, path) {
      // Names of built files hold a hash of their content.
      const isHashed = /[.-][0-9a-f]{32}\./.test(path);
      reply.header('Cache-Control', isHashed ? `public, max-age=${MONTH}, immutable` : 'no-cache');
    },
  });
}
