import {serviceUrl} from '../serviceLink';

/** A browser may not read the pages of most other sites, so the local service reads them for it. */
export async function relayPage(
  link: string,
  signal: AbortSignal,
): Promise<{url: string; html: string}> {
  const reply = await fetch(`${serviceUrl('page')}?url=${encodeURIComponent(link)}`, {signal});
  const {data} = await reply.json();
  if (!data?.html) throw new Error('The page could not be read');
  return data;
}
