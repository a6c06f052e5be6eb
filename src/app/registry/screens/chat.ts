// The screens of chat and notifications.
import type {ScreenTable} from './table';

export const chatScreens = {} satisfies ScreenTable;
