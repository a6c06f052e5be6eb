// Completes the paths of the endpoint table to addresses.

import {settings} from '@/config/settings';
import {isNullOrEmpty} from '@/utils/validators';
import {API_BASE, APP_ID, apiConfig} from './config';
import type {Id} from './records';

type PathParts = {parentId?: Id; partial?: string; subId?: Id; action?: string};
type QueryValue = string | number | boolean | null | undefined;
export type Query = Record<string, QueryValue | QueryValue[]>;

/** The web site takes sales leads itself. */
const ALTERNATE_BASE = `${settings.mainWebSite}/api/`;

const baseOf = (alternate: boolean) => (alternate ? ALTERNATE_BASE : API_BASE);
const joinQuery = (address: string, query: string) =>
  `${address}${address.includes('?') ? '&' : '?'}${query}`;
const encode = (value: QueryValue) => encodeURIComponent(String(value));

export function getRequestUrl(
  path: string,
  parts?: PathParts | null,
  query?: Query | null,
  alternate = false,
): string {
  const segments = [parts?.parentId, parts?.partial, parts?.subId, parts?.action].filter(Boolean);
  const fullPath = [path, ...segments].join('/');
  return query && !isNullOrEmpty(query)
    ? getQueryString(fullPath, query, alternate)
    : baseOf(alternate) + fullPath;
}

export function getQueryString(path: string, query?: Query | null, alternate = false): string {
  const pieces = Object.entries(query ?? {}).map(([key, value]) =>
    Array.isArray(value)
      ? value.map(element => `${key}[]=${encode(element)}`).join('&')
      : `${encode(key)}=${encode(value)}`,
  );
  return baseOf(alternate) + (pieces.length > 0 ? joinQuery(path, pieces.join('&')) : path);
}

/** Adds what identifies the application to an address. */
export const withCommonQuery = (address: string): string =>
  joinQuery(address, `appId=${APP_ID}&version=${apiConfig.version}`);
