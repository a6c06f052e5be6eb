// Pictures, short clips and tracks that the records of the other domains name.
import {join} from 'node:path';
import serveFiles from '@fastify/static';
import {drawFigure, drawPicture, type Shape} from '../pictures';
import type {Domain} from '../service';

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

  // The two built-in onboarding categories: figures that stand on the edge of their card.
  const categories = {pregnancy: 'pregnant-woman-light', infancy: 'woman-feeding-baby-light'};
  for (const [name, icon] of Object.entries(categories)) {
    api.get(`/onboarding/${name}.webp`, async (_request, reply) =>
      reply
        .type('image/webp')
        .header('Cache-Control', CACHED)
        .send(await drawFigure(icon)),
    );
  }

  api.register(serveFiles, {
    root: join(__dirname, '../data/media/clips'),
    prefix: '/clips/',
    decorateReply: false,
    maxAge: '1d',
  });
};
