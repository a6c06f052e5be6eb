// Sizes drawn for a reference screen of 375 x 750, carried over to this one. The window is measured
// once, when the application loads.
import {Constants} from '@/platform/metrics';

export const Dimens = {width: Constants.windowWidth, height: Constants.windowHeight};

export const scale = (size: number) => (size * Dimens.width) / 375;
export const verticalScale = (size: number) => (size * Dimens.height) / 750;
/** Grows a size by only a part (`factor`) of what `scale` would add. */
export const moderateScale = (size: number, factor = 0.5) => size + (scale(size) - size) * factor;

/** Shrinks with a narrow phone, and never grows. */
export const atMost = (size: number) => Math.min(size, scale(size));
/** Few phones are: what doesn't fit there takes a smaller type or another line. */
export const isNarrow = Dimens.width < 360;

export const paddingIOS = Constants.isIOS ? 'padding' : '';
