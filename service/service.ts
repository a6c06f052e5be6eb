// What a domain works with. Each domain is a function that adds its routes to it.
import type {FastifyInstance, FastifyRequest} from 'fastify';
import type {Accounts} from './accounts';
import type {Community} from './community';
import type {Realtime} from './realtime';

export type Service = {
  /** The host of the API and the web pages. */
  api: FastifyInstance;
  /** The host for photos and videos, an origin of its own. */
  upload: FastifyInstance;
  uploadPort: number;
  realtime: Realtime;
  accounts: Accounts;
  community: Community;
};

export type Domain = (service: Service) => void;

/** Under the address that the client itself uses, so that a phone in the same network works too. */
export const originOf = (request: FastifyRequest): string =>
  `${request.protocol}://${request.host}`;

export const uploadOriginOf = (request: FastifyRequest, {uploadPort}: Service): string =>
  `${request.protocol}://${request.hostname}:${uploadPort}`;

/** An area's state, made once for each running service, so that other areas can read it too. */
export function statePerService<State>(create: (service: Service) => State) {
  const states = new WeakMap<Service, State>();
  return (service: Service): State => {
    if (!states.has(service)) states.set(service, create(service));
    return states.get(service) as State;
  };
}
