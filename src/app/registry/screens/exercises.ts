// The screens of exercises and tests.
import type {ScreenTable} from './table';

export const exercisesScreens = {} satisfies ScreenTable;
