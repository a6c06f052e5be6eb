// The screens of points and rewards.
import type {ScreenTable} from './table';

export const loyaltyScreens = {} satisfies ScreenTable;
