// The screens of profiles and settings.
import type {ScreenTable} from './table';

export const profilesScreens = {} satisfies ScreenTable;
