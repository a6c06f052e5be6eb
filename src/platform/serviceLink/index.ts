// Where this build's stand-ins for outside vendors live: remote configuration, push messages and
// the collectors of analytics events and crash reports.
import {settings} from '@/platform/settings';

type VendorPath = 'remoteConfig' | 'push' | 'events' | 'crashes' | 'recaptcha' | 'page';

export const serviceUrl = (path: VendorPath): string => `${settings.apiHostRoot}vendor/${path}`;

/** In characters. What is to outlive its page may have 64 KB; a browser refuses more at once. */
const LONGEST_KEPT_ALIVE = 20_000;

/** Resolves with the answer's JSON; rejects when the service is away or refuses. */
export async function postToService<Answer>(path: VendorPath, body: unknown): Promise<Answer> {
  const text = JSON.stringify(body);
  const reply = await fetch(serviceUrl(path), {
    method: 'POST',
    headers: {'Content-Type': 'application/json'},
    body: text,
    keepalive: text.length <= LONGEST_KEPT_ALIVE,
  });
  if (!reply.ok) throw new Error(`The service refused ${path}: ${reply.status}`);
  return reply.json();
}
