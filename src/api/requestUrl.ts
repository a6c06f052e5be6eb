// Completes the paths of the endpoint table to addresses.

import {settings} from '@/platform/settings';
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

/**
 * An id may come from a page, a link or a push message, and must not change where a request goes. What
 * isn't one stands as "-", which the service doesn't know.
 */
const pathPiece = (id: Id | undefined) => (/^[\w-]+$/.test(String(id)) ? String(id) : '-');

/** A path with ids in it: pathOf`courses/${courseId}/ads`. */
export const pathOf = (raw: TemplateStringsArray, ...ids: (Id | undefined)[]) =>
  String.raw({raw}, ...ids.map(pathPiece));

export function getRequestUrl(
  path: string,
  parts?: PathParts | null,
  query?: Query | null,
  alternate = false,
): string {
  const {parentId, partial, subId, action} = parts ?? {};
  const segments = [
    parentId && pathPiece(parentId),
    partial,
    subId && pathPiece(subId),
    action,
  ].filter(Boolean);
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
