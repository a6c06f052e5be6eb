// The screens of search.
import type {ScreenTable} from './table';

export const searchScreens = {} satisfies ScreenTable;
