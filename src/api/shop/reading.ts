// What the requests of the shop have in common.
import type {ApiResponse} from '../config';
import {answered} from '../envelope';
import type {Id} from '../records';
import {request} from '../request';

export const isWholeId = (id: Id | null | undefined): id is Id => /^[1-9]\d*$/.test(String(id));

/** An id may come from a link or a push message, and must not change where a request goes. */
export function pathId(id: Id | null | undefined): Id {
  if (!isWholeId(id)) throw new Error('The id is no whole number');
  return id;
}

/** The data of an answer, whatever its status; null when it has none. */
export const readData = async <Data>(address: string): Promise<Data | null> =>
  answered(await request<ApiResponse<Data> | null>(address))?.data ?? null;

/** The list under one name of an answer's data. It fails when there is no data at all. */
export async function readListIn<Item>(address: string, name: string): Promise<Item[]> {
  const data = await readData<Record<string, unknown>>(address);
  if (!data) throw new Error('The answer has no data');
  return Array.isArray(data[name]) ? data[name] : [];
}
