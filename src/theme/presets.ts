// Ready-made style fragments, combined in order: a later field wins.
import type {TextStyle, ViewStyle} from 'react-native';
import {Colors} from './Colors';
import {theme} from './constants';

/**
 * `textAlignVertical` has an effect on Android, where it centres the text within a line box taller
 * than the glyphs.
 */
type Face = Pick<TextStyle, 'fontFamily' | 'textAlignVertical'>;

export const fontRegular: Face = {fontFamily: 'Roboto-Regular', textAlignVertical: 'center'};
export const fontBold: Face = {fontFamily: 'Roboto-Bold', textAlignVertical: 'center'};
export const fontSemibold: Face = {fontFamily: 'Roboto-SemiBold', textAlignVertical: 'center'};

/** A text field without a frame of its own. A browser's ring is drawn unless both are set. */
export const bareInput = {color: Colors.ink900, outlineStyle: 'solid', outlineWidth: 0} as const;

const SSMALL = theme.FONT_SIZE_SSMALL;
const SMALL = theme.FONT_SIZE_SMALL;
const MEDIUM = theme.FONT_SIZE_MEDIUM;
const LARGE = theme.FONT_SIZE_LARGE;
const SLARGE = theme.FONT_SIZE_SLARGE;
const SSLARGE = theme.FONT_SIZE_SSLARGE;

/**
 * For styles that set no colour, so that an enclosing text or a style combined with them can give
 * it.
 */
const none = {};
const primary = {color: theme.PRIMARY_TEXT_COLOR};
const secondary = {color: theme.SECONDARY_TEXT_COLOR};

/**
 * Without a line height of its own a text gets one and a half times its size: 20 gives 30. Pass
 * the fourth argument where lines must sit closer or a row has a fixed height.
 */
const style = (
  face: Face,
  fontSize: number,
  color: {color?: string},
  lineHeight = fontSize * 1.5,
): TextStyle => ({...face, fontSize, lineHeight, ...color});

export const label = style(fontBold, LARGE, primary);
export const subLabel = style(fontRegular, MEDIUM, secondary);
export const text = style(fontRegular, MEDIUM, none);
/**
 * Same size and face as `textSmall`, but with a fixed line height that doesn't follow the theme's
 * size.
 */
export const textSubSmall = style(fontRegular, SMALL, none, 14);
export const textSmall = style(fontRegular, SMALL, none);
export const textSmallBold = style(fontBold, SMALL, primary);
export const textSSmall = style(fontRegular, SSMALL, primary);
export const textSSmallBold = style(fontBold, SSMALL, primary, 12);
/**
 * Equal in its values to `textSSmall`, yet an object of its own: a change to one leaves the other
 * as it was. The same holds for `textSmallBold` and `textBoldSmall`, `textSSmallBold` and
 * `textBoldSSmall`, `textLarge` and `textPrimaryLarge`.
 */
export const textSSmallPrimary = style(fontRegular, SSMALL, primary);
export const textSSmallSecondary = style(fontRegular, SSMALL, secondary);
export const textSSLargeBold = style(fontBold, SSLARGE, primary);
export const textSLargeBold = style(fontBold, SLARGE, primary, 26);
export const textLargeBold = style(fontBold, LARGE, primary, 21);
/**
 * Brings its own pink, so a change of the theme's text colours doesn't reach it.
 */
export const textSLarge = style(fontRegular, SLARGE, {color: '#ff6699'}, 26);
export const textLarge = style(fontRegular, LARGE, primary);
export const textPrimary = style(fontRegular, MEDIUM, primary);
export const textPrimarySmall = style(fontRegular, SMALL, primary);
export const textPrimaryLarge = style(fontRegular, LARGE, primary);
export const textBoldSmall = style(fontBold, SMALL, primary);
export const textBoldSSmall = style(fontBold, SSMALL, primary, 12);
export const textBold = style(fontBold, MEDIUM, primary);
export const subText = style(fontRegular, SMALL, secondary);
export const subTextBold = style(fontBold, SMALL, secondary);
/**
 * The size is given here and not by the theme; the default line height would be 13.5 in place of
 * 11.
 */
export const textSSSmall = style(fontRegular, 9, primary, 11);
export const textSSSmallBold = style(fontBold, 9, primary, 11);
export const userLabel: TextStyle = {
  ...style(fontRegular, SMALL, secondary, 14),
  marginHorizontal: 4,
};

/**
 * Shared by both borders below, so a change of colour or width reaches the two together.
 */
const line = {color: theme.BORDER_COLOR, width: 1};
export const borderBottom: ViewStyle = {
  borderBottomColor: line.color,
  borderBottomWidth: line.width,
};
export const borderTop: ViewStyle = {borderTopColor: line.color, borderTopWidth: line.width};
/**
 * `flex: 1` makes it take the free space of its parent, as `column` does; put a later `flex` after
 * it where the content should decide the size.
 */
export const row: ViewStyle = {flex: 1, flexDirection: 'row'};
export const column: ViewStyle = {flex: 1, flexDirection: 'column'};
/** The small badge in the lower right corner of a user's picture. */
export const userIndicate: ViewStyle = {position: 'absolute', bottom: 0, right: 0};

/**
 * Half the side as radius makes the square round: 40 gives a radius of 20. Each call returns a new
 * object.
 */
export const circle = (size: number) => ({width: size, height: size, borderRadius: size / 2});
