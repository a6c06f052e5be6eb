// What a web page says about itself, for cards that lead to it.
import {describePage} from './describePage';
import {readHead} from './readHead';
import {relayPage} from './relayPage';
import {requestHeaders} from './requestHeaders';

export type LinkPreviewRecord = {
  /** Where the page was found, after any redirect. */
  url: string;
  title?: string;
  /** The pictures that the page offers to others. */
  images: string[];
};

async function fetchPage(link: string, signal: AbortSignal) {
  const page = await fetch(link, {headers: requestHeaders, signal, credentials: 'omit'});
  if (!page.ok) throw new Error(`The page answered ${page.status}`);
  return {url: page.url || link, html: await page.text()};
}

/** Rejects when the page does not come in time, in milliseconds. */
export async function readLinkPreview(
  link: string,
  {timeout}: {timeout: number},
): Promise<LinkPreviewRecord> {
  const cancellation = new AbortController();
  const timer = setTimeout(() => cancellation.abort(), timeout);
  try {
    const {signal} = cancellation;
    const {url, html} = await fetchPage(link, signal).catch(() => relayPage(link, signal));
    return {url, ...describePage(readHead(html), url)};
  } finally {
    clearTimeout(timer);
  }
}
