import type {ApiResponse} from '../config';
import {request} from '../request';
import {getRequestUrl} from '../requestUrl';

/** The application's id of a product of the web site; nothing when the service knows none. */
export async function getOneProductIdFromVemaloProductId(
  webProductId: number,
): Promise<number | null | undefined> {
  const address = getRequestUrl('v1/products/vemalo', {parentId: webProductId});
  return (await request<ApiResponse<number | null>>(address)).data;
}
