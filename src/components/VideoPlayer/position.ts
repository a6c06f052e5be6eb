// The position and length of the video that plays. They change several times a second, so only the
// small parts that show them draw anew. One player at a time is on screen.
import type {PlaybackProgress} from '@/platform/video';
import {createCell} from '@/utils/cell';

/** Nothing before the first report and after the player has left. */
export const progress = createCell<PlaybackProgress | null>(null);
/** Seconds; nothing before the first video has loaded. */
export const duration = createCell<number | null>(null);
