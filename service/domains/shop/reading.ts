// What the routes that list products have in common.
import type {FastifyRequest} from 'fastify';
import {answer, notFound} from '../../envelope';
import {type PageQuery, pageOf} from '../../paging';
import {originOf, type Service} from '../../service';
import type {Product} from './data/products';
import {productRecord} from './records';

type Reading = {
  origin: string;
  /** What stands for `:id` in the path. */
  id: string;
  query: PageQuery & Record<string, string | undefined>;
  /** The records of the asked page of these products. */
  page: (products: Product[]) => ReturnType<typeof productRecord>[];
};

type Request = FastifyRequest<{Params: {id: string}; Querystring: Reading['query']}>;

/** Adds routes that answer with what `read` gives, and with a refusal when that is undefined. */
export const readsOf =
  ({api}: Service) =>
  (path: string, read: (reading: Reading) => unknown) =>
    api.get(`/api/${path}`, async (request: Request) => {
      const {params, query} = request;
      const origin = originOf(request);
      const page: Reading['page'] = all =>
        pageOf(all, query).map(one => productRecord(one, origin));
      const data = read({origin, id: params.id, query, page});
      return data === undefined ? notFound : answer(data);
    });
