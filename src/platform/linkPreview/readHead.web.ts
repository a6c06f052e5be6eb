import type {PageHead} from './describePage';

/** A browser reads pages by itself. */
export function readHead(html: string): PageHead {
  const page = new DOMParser().parseFromString(html, 'text/html');
  const metas = Array.from(page.querySelectorAll('meta'), meta =>
    Object.fromEntries(Array.from(meta.attributes, ({name, value}) => [name, value])),
  );
  return {title: page.title, metas};
}
