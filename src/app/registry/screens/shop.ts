// The screens of the shop's home and catalogue.
import type {ScreenTable} from './table';

export const shopScreens = {} satisfies ScreenTable;
