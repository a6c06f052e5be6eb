// The screens of the trial flow, surveys and games.
import type {ScreenTable} from './table';

export const surveyScreens = {} satisfies ScreenTable;
