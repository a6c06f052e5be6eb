// The screens of daily practice.
import type {ScreenTable} from './table';

export const practiceScreens = {} satisfies ScreenTable;
