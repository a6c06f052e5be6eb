// The screens of the post composer.
import type {ScreenTable} from './table';

export const composerScreens = {} satisfies ScreenTable;
