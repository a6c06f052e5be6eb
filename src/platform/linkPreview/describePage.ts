export type PageHead = {title?: string; metas: Record<string, string>[]};

function addressOf(path: string, page: string): string[] {
  try {
    return [new URL(path, page).href];
  } catch {
    return [];
  }
}

/** Nobody reads further, and a title that never ends takes minutes to draw. */
export const LONGEST_TITLE = 300;

/** The title and the Open Graph pictures of a page. */
export function describePage({title, metas}: PageHead, address: string) {
  const shared = (key: string) =>
    metas
      .filter(({property, name}) => (property ?? name)?.toLowerCase() === key)
      .flatMap(({content}) => content?.trim() || []);
  return {
    title: (shared('og:title')[0] ?? (title?.trim() || undefined))?.slice(0, LONGEST_TITLE),
    images: shared('og:image').flatMap(image => addressOf(image, address)),
  };
}
