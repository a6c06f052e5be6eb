// The screens of children, pregnancy and their assistants.
import type {ScreenTable} from './table';

export const familyScreens = {} satisfies ScreenTable;
