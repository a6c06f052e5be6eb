/*
 * Pins the theme's text styles: 24 entries keyed by size and weight, no colour key in `14m`, and a
 * half-point line height left unrounded.
 */
import {Typography, textSSLargeBold, textSSSmall} from '.';

it('builds a text style for each size and weight, without a colour', () => {
  expect(Object.keys(Typography)).toHaveLength(24);
  expect(Typography['14m']).toEqual({fontFamily: 'Roboto-Medium', fontSize: 14, lineHeight: 21});
});

it('keeps line heights as they come', () => {
  expect(textSSLargeBold.lineHeight).toBe(37.5);
  expect(textSSSmall).toMatchObject({fontSize: 9, lineHeight: 11});
});
