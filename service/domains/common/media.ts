// Pictures, short clips and tracks that the records of the other domains name, and the typeface.
import {join} from 'node:path';
import serveFiles from '@fastify/static';
import {drawFigure, drawPicture, type Shape} from '../../pictures';
import type {Domain} from '../../service';

const CACHED = 'public, max-age=86400';

export const addMedia: Domain = ({api}) => {
  api.get<{Params: {shape: Shape; name: string}}>(
    '/pictures/:shape/:name.webp',
    async (request, reply) => {
      const picture = await drawPicture(request.params.name, request.params.shape);
      if (!picture) return reply.callNotFound();
      return reply.type('image/webp').header('Cache-Control', CACHED).send(picture);
    },
  );

  // Figures that stand free: those of the two built-in onboarding categories, and the child of the
  // daily practices.
  const figures = {
    'onboarding/pregnancy': 'pregnant-woman-light',
    'onboarding/infancy': 'woman-feeding-baby-light',
    'practices/baby': 'baby-light',
  };
  for (const [name, icon] of Object.entries(figures)) {
    api.get(`/${name}.webp`, async (_request, reply) =>
      reply
        .type('image/webp')
        .header('Cache-Control', CACHED)
        .send(await drawFigure(icon)),
    );
  }

  api.get<{Params: {icon: string}}>('/figures/:icon.webp', async ({params: {icon}}, reply) => {
    const figure = /^[a-z-]+$/.test(icon) && (await drawFigure(icon).catch(() => undefined));
    if (!figure) return reply.callNotFound();
    return reply.type('image/webp').header('Cache-Control', CACHED).send(figure);
  });

  const folders = {
    '/clips/': join(__dirname, '../../data/media/clips'),
    // The web pages are set in the application's typeface.
    '/fonts/': join(__dirname, '../../../assets/fonts'),
  };
  for (const [prefix, root] of Object.entries(folders)) {
    api.register(serveFiles, {root, prefix, decorateReply: false, maxAge: '1d'});
  }
};
