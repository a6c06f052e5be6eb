// Finds words in texts. Many people type without accents.

const withoutAccents = (text: string) =>
  text.normalize('NFD').replace(/\p{M}/gu, '').replaceAll('đ', 'd');

const writtenWordsOf = (text: string) =>
  text
    .normalize()
    .toLowerCase()
    .match(/[\p{L}\d]+/gu) ?? [];

/** The words of a text, in lower case and without their accents. */
export const wordsOf = (text: string) => writtenWordsOf(text).map(withoutAccents);

/**
 * The items that have every word of the search; the last word may be only begun. Accents count when
 * any were typed. Items that have the words in a row come first, the earlier in their text the better.
 */
export function findIn<Item>(
  items: Item[],
  search: string,
  textOf: (item: Item) => string,
): Item[] {
  const typed = search.toLowerCase().normalize();
  const split = withoutAccents(typed) === typed ? wordsOf : writtenWordsOf;
  const asked = split(typed);
  if (asked.length === 0) return [];
  const wanted = asked.map((word, index) => (index < asked.length - 1 ? ` ${word} ` : ` ${word}`));
  return items
    .map(item => ({item, line: ` ${split(textOf(item)).join(' ')} `}))
    .filter(({line}) => wanted.every(word => line.includes(word)))
    .map(({item, line}) => ({item, place: line.indexOf(` ${asked.join(' ')}`)}))
    .sort(
      (one, other) => Number(one.place < 0) - Number(other.place < 0) || one.place - other.place,
    )
    .map(({item}) => item);
}
