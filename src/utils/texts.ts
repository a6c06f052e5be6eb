// Vietnamese texts: where they may be cut, and how a search compares them.

/** The first `length` characters; of a sign that takes two, never half. */
export const firstOf = (text: string, length: number) =>
  text.slice(0, length).replace(/[\uD800-\uDBFF]$/, '');

/** Keyboards compose accents in different ways. */
const written = (text: unknown) =>
  String(text ?? '')
    .normalize()
    .toLowerCase();

const withoutAccents = (text: string) =>
  text
    .normalize('NFD')
    .replace(/[\u0300-\u036f]/g, '')
    .replaceAll('đ', 'd');

/**
 * Reads texts as a search for `typed` compares them. Case doesn't count, and accents only when some
 * were typed: "nguyen" finds "Nguyễn".
 */
export function readerFor(typed: string): (text: unknown) => string {
  const sought = written(typed);
  return withoutAccents(sought) === sought ? text => withoutAccents(written(text)) : written;
}
