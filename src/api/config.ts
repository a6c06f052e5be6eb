import {settings} from '@/platform/settings';

export const apiConfig = {
  /** In milliseconds. */
  timeout: 60000,
  contentType: 'application/json',
  /** The version of the service's interface, sent with every request. */
  version: 2,
} as const;

export const APP_ID = '13';
export const API_BASE = `${settings.apiHostRoot}api/`;

/** What the service answers. `status` is 1 on success and 0 on failure; callers judge it. */
export type ApiResponse<Data = unknown> = {status: number; data?: Data; msg?: string};
