// Reads what the requests of this area have in common.
import type {FastifyRequest} from 'fastify';
import type {Service} from '../../service';
import {buyerOf} from './state';

export const buyerAsking = (service: Service, request: FastifyRequest) =>
  buyerOf(service, service.accounts.require(request));

/** The ids of a query such as `key[]=1&key[]=2`. */
export const idsIn = ({query}: FastifyRequest, key: string): number[] =>
  [(query as Record<string, string | string[]>)[`${key}[]`] ?? []].flat().map(Number);
