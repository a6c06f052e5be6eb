// The one player of sound tracks. It keeps a queue and goes on playing whichever screen is shown.
import {createSound} from './sound';
import type {Capability, PlaybackState, RemoteEvent, Sound, Track, TrackProgress} from './types';

type PlayerEvents = {
  stateChanged: PlaybackState;
  /** Places in the queue; there is no `from` when the first track is loaded. */
  trackChanged: {from: number | null; to: number};
  /** Comes at intervals while a track plays. */
  progress: TrackProgress;
} & Record<RemoteEvent, undefined>;

type PlayerOptions = {
  /** The controls that the lock screen and the notification offer. */
  capabilities: readonly Capability[];
  /** In seconds. */
  progressInterval: number;
};

type RepeatMode = 'off' | 'queue';

type Listener<Name extends keyof PlayerEvents> = (event: PlayerEvents[Name]) => void;
const listeners = new Map<keyof PlayerEvents, Set<Listener<never>>>();

function raise<Name extends keyof PlayerEvents>(name: Name, event: PlayerEvents[Name]) {
  for (const listener of [...(listeners.get(name) ?? [])]) listener(event as never);
}

let sound: Sound | undefined;
let settingUp: Promise<void> | undefined;
let playbackService: (() => Promise<void>) | undefined;

let queue: Track[] = [];
let current = 0;
let repeat: RepeatMode = 'off';
let state: PlaybackState = 'none';
/** Survives a change of tracks: after a skip, playback goes on or stays paused. */
let isWanted = false;
let progressTimer: ReturnType<typeof setInterval> | undefined;

function ready(): Sound {
  if (!sound) throw new Error('The track player is not set up');
  return sound;
}

function setState(next: PlaybackState) {
  if (next === state) return;
  state = next;
  // A phone's lock screen and headset start it without asking.
  isWanted ||= next === 'playing';
  raise('stateChanged', next);
}

function load(index: number, from: number | null) {
  current = index;
  raise('trackChanged', {from, to: index});
  ready().load(queue[index] as Track);
  if (isWanted) ready().play();
}

/** The place `steps` further on; a queue that repeats is a ring. */
function placeAfter(steps: number): number | undefined {
  const place = current + steps;
  if (queue[place]) return place;
  return repeat === 'queue' && queue.length > 0 ? (place + queue.length) % queue.length : undefined;
}

function move(steps: number) {
  const place = placeAfter(steps);
  if (place !== undefined) load(place, current);
}

async function createPlayer() {
  sound = await createSound({
    onState(next) {
      if (queue.length > 0) setState(next);
    },
    onEnd() {
      if (placeAfter(1) !== undefined) return move(1);
      isWanted = false;
      setState('paused');
    },
    onRemote: event => raise(event, undefined),
  });
  await playbackService?.();
}

export const trackPlayer = {
  /** The service that answers the remote controls; it starts with the player. */
  registerPlaybackService(factory: () => () => Promise<void>) {
    playbackService = factory();
  },

  setup(): Promise<void> {
    settingUp ??= createPlayer().catch(error => {
      settingUp = undefined;
      throw error;
    });
    return settingUp;
  },

  async updateOptions({capabilities, progressInterval}: PlayerOptions) {
    ready().offerControls(capabilities);
    clearInterval(progressTimer);
    progressTimer = setInterval(() => {
      if (state === 'playing') raise('progress', trackPlayer.progress());
    }, progressInterval * 1000);
  },

  /** Its place in the queue, or null when there is none. Rejects before the player is set up. */
  async currentTrack(): Promise<number | null> {
    ready();
    return trackPlayer.place();
  },

  queue: (): readonly Track[] => queue,
  place: (): number | null => (queue.length > 0 ? current : null),
  state: () => state,
  progress: (): TrackProgress =>
    queue.length > 0 ? ready().progress() : {position: 0, duration: 0},

  async add(tracks: readonly Track[]) {
    ready();
    const wasEmpty = queue.length === 0;
    queue = [...queue, ...tracks];
    if (wasEmpty && queue.length > 0) load(0, null);
  },

  async setRepeatMode(mode: RepeatMode) {
    repeat = mode;
  },

  /** Stops playing and empties the queue. */
  async reset() {
    ready().unload();
    queue = [];
    current = 0;
    isWanted = false;
    setState('none');
  },

  play() {
    if (queue.length === 0) return;
    isWanted = true;
    if (state === 'error') load(current, current);
    else ready().play();
  },

  pause() {
    isWanted = false;
    sound?.pause();
  },

  seekTo(seconds: number) {
    if (queue.length === 0) return;
    const {duration} = trackPlayer.progress();
    ready().seekTo(Math.max(0, duration > 0 ? Math.min(seconds, duration) : seconds));
  },

  skipTo(place: number) {
    if (queue[place] && place !== current) load(place, current);
  },
  skipToNext: () => move(1),
  skipToPrevious: () => move(-1),

  /** Returns the way to stop listening. */
  on<Name extends keyof PlayerEvents>(name: Name, listener: Listener<Name>) {
    const all = listeners.get(name) ?? new Set();
    listeners.set(name, all.add(listener));
    return () => {
      all.delete(listener);
    };
  },
};
