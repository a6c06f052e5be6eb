import type {FastifyRequest} from 'fastify';
import {originOf} from '../../service';
import type {Exercise} from './data/exercises';

/** Puts the address under which the client reaches the service into questions and answers. */
export const addressed = <Data>(data: Data, request: FastifyRequest): Data =>
  JSON.parse(JSON.stringify(data).replaceAll('{origin}', originOf(request)));

export const exerciseRecord = ({id, name, type, timeLimit, items}: Exercise) => ({
  id,
  name,
  type,
  timeLimit,
  items,
});
