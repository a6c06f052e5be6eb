// The screens of English practice.
import type {ScreenTable} from './table';

export const englishScreens = {} satisfies ScreenTable;
