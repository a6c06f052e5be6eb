// Sound tracks that play on while other screens, or none, are shown.
export {trackPlayer} from './trackPlayer';
export {addTracks, playbackService, resetPlayer, setupPlayer} from './trackService';
export type {PlaybackState, Track, TrackProgress} from './types';
