// Where this build's stand-ins for outside vendors live: remote configuration, push messages and
// the collectors of analytics events and crash reports.
import {settings} from '@/platform/settings';

type VendorPath = 'remoteConfig' | 'push' | 'events' | 'crashes' | 'recaptcha' | 'page';

export const serviceUrl = (path: VendorPath): string => `${settings.apiHostRoot}vendor/${path}`;

/** In characters. What is to outlive its page may have 64 KB; a browser refuses more at once. */
const LONGEST_KEPT_ALIVE = 20_000;

/** In milliseconds. A line may take a request and never give its answer. */
const PATIENCE = 30_000;

/**
 * Resolves with the answer's JSON, which a collector may leave out; rejects when the service is away,
 * refuses or doesn't answer.
 */
export async function postToService<Answer>(path: VendorPath, body: unknown): Promise<Answer> {
  const text = JSON.stringify(body);
  const limit = new AbortController();
  const timer = setTimeout(() => limit.abort(), PATIENCE);
  try {
    const reply = await fetch(serviceUrl(path), {
      method: 'POST',
      headers: {'Content-Type': 'application/json'},
      body: text,
      keepalive: text.length <= LONGEST_KEPT_ALIVE,
      signal: limit.signal,
    });
    if (!reply.ok) throw new Error(`The service refused ${path}: ${reply.status}`);
    return await reply.json().catch(() => undefined);
  } finally {
    clearTimeout(timer);
  }
}
