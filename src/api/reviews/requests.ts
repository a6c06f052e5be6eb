// What reviews are asked for beside stars and a text.
import type {ApiResponse} from '../config';
import {url} from '../endpoints';
import {request} from '../request';
import {getRequestUrl} from '../requestUrl';

export type Criterion = {
  title?: string;
  /** The answers to choose from; the first two are offered. */
  option?: {value?: string}[];
};
export type CriteriaGroup = {id: number; option?: Criterion[]};
export type ReviewCriteria = CriteriaGroup[];

/** One entry for each group: the index of the chosen answer for each of its criteria. */
export type CriteriaSelection = {id: number; selectedOption: number[]}[];

/** `objectType` is a value of RATING_TYPE. */
export async function fetchDataCriteriaProduct(objectType: string): Promise<ReviewCriteria> {
  const address = getRequestUrl(url.reviews, {partial: 'show'}, {objectType});
  return (await request<ApiResponse<ReviewCriteria>>(address)).data ?? [];
}
