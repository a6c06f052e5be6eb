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

/** A page describes itself at its start. */
const MOST_CHARACTERS = 500_000;
/** Parsers take ever longer for tags that nothing closes: thousands are quick, a million never end. */
const MOST_TAGS = 5000;

async function readStart({body}: Response): Promise<string> {
  const parts = body?.getReader();
  const decoder = new TextDecoder();
  let html = '';
  while (parts && html.length < MOST_CHARACTERS) {
    const {done, value} = await parts.read();
    if (done) break;
    html += decoder.decode(value, {stream: true});
  }
  return html;
}

async function fetchPage(link: string, signal: AbortSignal) {
  const page = await fetch(link, {headers: requestHeaders, signal, credentials: 'omit'});
  if (!page.ok) throw new Error(`The page answered ${page.status}`);
  if (!/html/i.test(page.headers.get('content-type') ?? '')) throw new Error('It is no page');
  return {url: page.url || link, html: await readStart(page)};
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
    const start = html.split('<', MOST_TAGS).join('<');
    return {url, ...describePage(readHead(start), url)};
  } finally {
    clearTimeout(timer);
    // What has not been read yet would go on loading.
    cancellation.abort();
  }
}
