import {PRODUCT_DETAIL_CONTENT_TYPE} from '@/config/constants/shop';

/** Where a picture begins; in Markdown the whole line, which may hold a link around it. */
const PICTURES = new Map<number | null | undefined, RegExp>([
  [PRODUCT_DETAIL_CONTENT_TYPE.html, /<img\b/gi],
  [PRODUCT_DETAIL_CONTENT_TYPE.markdown, /^.*!\[/gm],
]);

/** A description up to its first pictures. */
export function upToPictures(count: number, text: string, format?: number | null) {
  const pictures = text.matchAll(PICTURES.get(format) ?? /$^/g);
  return text.slice(0, [...pictures][count]?.index);
}
