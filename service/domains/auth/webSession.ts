// Carries a sign-in from the application over to the web pages: the application asks for an
// address that works once, and that address signs the pages in and leads to the wanted one.
import {randomUUID} from 'node:crypto';
import {answer} from '../../envelope';
import {type Domain, originOf} from '../../service';

const LIFETIME = 60_000;

export const addWebSession: Domain = ({api, accounts}) => {
  const tickets = new Map<string, {userId: number; expiresAt: number}>();

  api.get('/api/sso/backward', async request => {
    const {id} = accounts.require(request);
    const ticket = randomUUID();
    tickets.set(ticket, {userId: id, expiresAt: Date.now() + LIFETIME});
    return answer(`${originOf(request)}/sso?ticket=${ticket}`);
  });

  api.get<{Querystring: {ticket?: string; target_url?: string}}>('/sso', async (request, reply) => {
    const {ticket = '', target_url = '/'} = request.query;
    const found = tickets.get(ticket);
    const user = found && found.expiresAt > Date.now() ? accounts.get(found.userId) : undefined;
    tickets.delete(ticket);
    if (user) {
      const session = accounts.openSession(user);
      reply.header('Set-Cookie', `session=${session}; Path=/; HttpOnly; SameSite=Lax`);
    }
    // Only pages of this service: the address comes from outside.
    const origin = originOf(request);
    const target = URL.canParse(target_url, origin) ? new URL(target_url, origin) : undefined;
    return reply.redirect(target?.origin === origin ? target.href : origin);
  });

  api.delete('/sso', async (_request, reply) => {
    reply.header('Set-Cookie', 'session=; Path=/; Max-Age=0; HttpOnly; SameSite=Lax');
    return answer(null);
  });
};
