// What every feature that plays sound tracks shares: the player's set-up, and the answers to the
// controls outside the application.
import {trackPlayer} from './trackPlayer';
import type {Track} from './types';

const OPTIONS = {
  capabilities: ['play', 'pause', 'next', 'previous', 'seek'],
  progressInterval: 2,
} as const;

const isSetUp = () =>
  trackPlayer.currentTrack().then(
    () => true,
    () => false,
  );

/** Resolves to whether the player can be used; never rejects. */
export async function setupPlayer(): Promise<boolean> {
  if (await isSetUp()) return true;
  try {
    await trackPlayer.setup();
    await trackPlayer.updateOptions(OPTIONS);
    return true;
  } catch {
    return false;
  }
}

/** Appends the tracks; the queue then starts again after its last one. */
export async function addTracks(tracks: readonly Track[]): Promise<void> {
  await trackPlayer.add(tracks);
  await trackPlayer.setRepeatMode('queue');
}

export const resetPlayer = () => trackPlayer.reset();

/** Stopping and seeking from outside are left unanswered. */
export async function playbackService(): Promise<void> {
  trackPlayer.on('remotePlay', trackPlayer.play);
  trackPlayer.on('remotePause', trackPlayer.pause);
  trackPlayer.on('remoteNext', trackPlayer.skipToNext);
  trackPlayer.on('remotePrevious', trackPlayer.skipToPrevious);
}
