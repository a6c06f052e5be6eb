/*
 * Checks that accents, spaces and signs become key-friendly text; a double hyphen turns into an
 * underscore, and outer hyphens vanish.
 */
import {slugify, unicode} from './slug';

it.each([
  ['Ăn dặm cho bé', 'an_dam_cho_be'],
  ['Mẹ & Bé: 2 tuổi', 'me_and_be__2_tuoi'],
  [' Đi ', '_di_'],
  ['-a--b-', 'a_b'],
  ['Straße (cũ)', 'strase_cu'],
])('slugify(%p) is %p', (text, slug) => expect(slugify(text)).toBe(slug));

it('turns Vietnamese letters into plain lower-case ones', () => {
  expect(unicode('ĐỨC Ích IN hoa Ỷ')).toBe('duC ich iN hoa y');
});
