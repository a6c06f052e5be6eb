// What a web page says about itself, for cards that lead to it.
import {describePage} from './describePage';
import {readHead} from './readHead';
import {requestHeaders} from './requestHeaders';

export type LinkPreviewRecord = {
  /** Where the page was found, after any redirect. */
  url: string;
  title?: string;
  /** The pictures that the page offers to others. */
  images: string[];
};

/** Rejects when the page does not come in time, in milliseconds. */
export async function readLinkPreview(
  link: string,
  {timeout}: {timeout: number},
): Promise<LinkPreviewRecord> {
  const cancellation = new AbortController();
  const timer = setTimeout(() => cancellation.abort(), timeout);
  try {
    const page = await fetch(link, {
      headers: requestHeaders,
      signal: cancellation.signal,
      credentials: 'omit',
    });
    if (!page.ok) throw new Error(`The page answered ${page.status}`);
    const url = page.url || link;
    return {url, ...describePage(readHead(await page.text()), url)};
  } finally {
    clearTimeout(timer);
  }
}
