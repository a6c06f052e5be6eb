import type {Id} from '@/api/records';
import {pageName} from '@/components/WebPage/messages';
import {logEvent} from '@/platform/analytics';

type Landing = {uri: string; courseId?: Id; version: number; type?: string};

/** Events about a page; without an address of its own an event is about the page first opened. */
export type LandingLog = (
  name: string,
  address?: unknown,
  extra?: Record<string, string>,
) => Promise<void>;

export const createLandingLog =
  ({uri, courseId, version, type}: Landing): LandingLog =>
  (name, address = uri, extra) =>
    logEvent(name, {
      url_landing_page: pageName(address),
      original_url: pageName(uri),
      course_id: courseId === undefined ? undefined : String(courseId),
      version: String(version),
      type,
      ...extra,
    });
