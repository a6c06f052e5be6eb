// Serves the built browser application, also under the links that lead to one of its screens. All
// other pages that nothing else knows are articles of the web site.
import {resolve} from 'node:path';
import serveFiles from '@fastify/static';
import type {FastifyInstance} from 'fastify';
import {notFound} from './envelope';
import {articlePage} from './pages/documents';

const MONTH = 30 * 24 * 60 * 60;
const SCREEN = /^\/(topics|post|courses|tai-khoan|practices|v2_exercise)\/[^.]+$/;
const POST_PAGE = /^\/question\/show\/(\d+)\.html$/;
const PRODUCT_PAGE = /^\/ec\/product\/show\/.+\.html$/;
const PAGE = /^\/(?!(api|vendor|dev)\/)([^.]*|.*\.html)$/;

export async function serveWebApplication(api: FastifyInstance, webFolder?: string) {
  api.setNotFoundHandler(({method, url, headers}, reply) => {
    const [path = ''] = url.split('?');
    if (method !== 'GET' || !PAGE.test(path)) return reply.code(404).send(notFound);
    if (webFolder && (SCREEN.test(path) || PRODUCT_PAGE.test(path)))
      return reply.sendFile('index.html');
    // Whoever opens the copied link of a post sees the post; inside the application a page stays one.
    const [, postId] = POST_PAGE.exec(path) ?? [];
    if (webFolder && postId && headers['sec-fetch-dest'] === 'document') {
      return reply.redirect(`/post/${postId}`);
    }
    return reply.type('text/html').send(articlePage);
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
