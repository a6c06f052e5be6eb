import {Parser} from 'htmlparser2';
import type {PageHead} from './describePage';

/** The title and the meta tags of a page. */
export function readHead(html: string): PageHead {
  const head: PageHead = {metas: []};
  let isInTitle = false;
  const parser = new Parser({
    onopentag(tag, attributes) {
      // Drawings in the page have titles too.
      isInTitle = tag === 'title' && head.title === undefined;
      if (isInTitle) head.title = '';
      if (tag === 'meta') head.metas.push(attributes);
    },
    ontext(text) {
      if (isInTitle) head.title += text;
    },
    onclosetag() {
      isInTitle = false;
    },
  });
  parser.end(html);
  return head;
}
