// Answers as they come on a bad day, for trying how the application takes them.
import {answer, refuse} from '../../envelope';
import type {Domain} from '../../service';

/**
 * Each route takes any HTTP method, so the same answer can be tried with a read or a write.
 */
export const addTestAnswers: Domain = ({api}) => {
  const path = (name: string) => `/api/test/${name}`;

  // Echoes what arrived. A missing body or header becomes null, because JSON would drop an
  // undefined one.
  api.all(path('ok'), async ({method, query, body, headers}) =>
    answer({method, query, body: body ?? null, authorization: headers.authorization ?? null}),
  );
  api.all(path('refused'), async () => refuse('Yêu cầu bị từ chối'));
  api.all(path('500'), async (_request, reply) => reply.code(500).send(refuse('Máy chủ gặp lỗi')));
  api.all(path('502'), async (_request, reply) =>
    reply.code(502).type('text/html').send('<h1>502 Server Error</h1>'),
  );
  api.all(path('401'), async (_request, reply) =>
    reply.code(401).send(refuse('Phiên đăng nhập đã hết hạn')),
  );
  api.all(path('empty'), async (_request, reply) => reply.send(''));
  api.all(path('text'), async (_request, reply) =>
    reply.type('text/plain; charset=utf-8').send('Xin chào'),
  );
  // hijack tells Fastify that it won't send this reply, so the request hangs until the client
  // gives up or the connection closes.
  api.all(path('never'), (_request, reply) => {
    reply.hijack();
  });
};
