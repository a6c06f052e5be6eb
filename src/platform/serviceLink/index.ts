// Where this build's stand-ins for outside vendors live: remote configuration, push messages and
// the collectors of analytics events and crash reports.
import {settings} from '@/config/settings';

type VendorPath = 'remoteConfig' | 'push' | 'events' | 'crashes' | 'recaptcha';

export const serviceUrl = (path: VendorPath): string => `${settings.apiHostRoot}vendor/${path}`;

/** Resolves with the answer's JSON; rejects when the service is away or refuses. */
export async function postToService<Answer>(path: VendorPath, body: unknown): Promise<Answer> {
  const reply = await fetch(serviceUrl(path), {
    method: 'POST',
    headers: {'Content-Type': 'application/json'},
    body: JSON.stringify(body),
    keepalive: true,
  });
  if (!reply.ok) throw new Error(`The service refused ${path}: ${reply.status}`);
  return reply.json();
}
