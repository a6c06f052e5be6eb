// Plain letters for Vietnamese ones, and names that are safe as keys.

const VIETNAMESE: [RegExp, string][] = [
  [/[àáạảãâầấậẩẫăằắặẳẵ]/gi, 'a'],
  [/[èéẹẻẽêềếệểễ]/gi, 'e'],
  [/[iìíịỉĩ]/gi, 'i'],
  [/[òóọỏõôồốộổỗơờớợởỡ]/gi, 'o'],
  [/[ùúụủũưừứựửữ]/gi, 'u'],
  [/[ỳýỵỷỹ]/gi, 'y'],
  [/đ/gi, 'd'],
];

/** Vietnamese letters become plain lower-case ones; plain letters other than "I" keep their case. */
export const unicode = (text: string) =>
  VIETNAMESE.reduce((plain, [letters, letter]) => plain.replace(letters, letter), text);

const OTHER_LATIN = {
  a: 'àáâäæãåāăą',
  c: 'çćč',
  d: 'đď',
  e: 'èéêëēėęě',
  g: 'ğǵ',
  h: 'ḧ',
  i: 'îïíīįì',
  l: 'ł',
  m: 'ḿ',
  n: 'ñńǹň',
  o: 'ôöòóœøōõ',
  p: 'ṕ',
  r: 'ŕř',
  s: 'ßśšşș',
  t: 'ťț',
  u: 'ûüùúūǘůűų',
  w: 'ẃ',
  x: 'ẍ',
  y: 'ÿý',
  z: 'žźż',
  _: '·/_,:;',
};
const plainLetters = new Map(
  Object.entries(OTHER_LATIN).flatMap(([plain, letters]) =>
    Array.from(letters, letter => [letter, plain] as const),
  ),
);

/** "Ăn dặm cho bé" is "an_dam_cho_be". */
export const slugify = (text: string) =>
  Array.from(unicode(text).toLowerCase().replace(/\s+/g, '_'))
    .map(letter => plainLetters.get(letter) ?? letter)
    .join('')
    .replaceAll('&', 'and')
    .replace(/[^a-z0-9_-]+/g, '')
    .replace(/--+/g, '_')
    .replace(/^-+|-+$/g, '');
