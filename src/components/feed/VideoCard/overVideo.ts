import {noTopBar} from '@/navigation/options';
import type {ScreenOptions} from '@/platform/navigation/types';

/** A sheet over a video leaves the phone's status bar out. */
export const overVideo: ScreenOptions = {
  topBar: noTopBar,
  statusBar: {style: 'dark', visible: false, drawBehind: true},
};
