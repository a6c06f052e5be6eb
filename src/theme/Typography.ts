// Text styles by size and weight: `Typography['14m']` is 14 points of the medium face.
import {Fonts} from './Fonts';

const lineHeights = {8: 12, 10: 14, 12: 16, 14: 21, 16: 24, 20: 28, 24: 32, 32: 40};
const faces = {r: Fonts.fontRegular, m: Fonts.fontMedium, b: Fonts.fontBold};

type TypographyKey = `${keyof typeof lineHeights}${keyof typeof faces}`;
type TypographyStyle = {fontFamily: string; fontSize: number; lineHeight: number};

/**
 * Joins each size with each face, 24 styles in all: `16b` is Roboto-Bold at 16 with a line height
 * of 24. Object keys come back as strings, hence `Number(size)`.
 */
export const Typography = Object.fromEntries(
  Object.entries(lineHeights).flatMap(([size, lineHeight]) =>
    Object.entries(faces).map(([letter, face]) => [
      `${size}${letter}`,
      {...face, fontSize: Number(size), lineHeight},
    ]),
  ),
) as Record<TypographyKey, TypographyStyle>;
