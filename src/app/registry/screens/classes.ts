// The screens of classes.
import type {ScreenTable} from './table';

export const classesScreens = {} satisfies ScreenTable;
