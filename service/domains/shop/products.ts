// Products; so far only their numbers, by which links of the web site name them.

import {answer} from '../../envelope';
import type {Domain} from '../../service';
import {products} from './data/products';

export const addProducts: Domain = ({api}) => {
  /** The application's number of a product that the web site numbers differently; 0 when unknown. */
  api.get<{Params: {webId: string}}>('/api/v1/products/vemalo/:webId', async ({params}) =>
    answer(products.find(({webId}) => webId === Number(params.webId))?.id ?? 0),
  );
};
