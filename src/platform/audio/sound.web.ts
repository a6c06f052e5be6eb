// The browser's own audio element, which plays on whatever the page shows, and its media session,
// through which the lock screen, the notification and the headset reach the player.
import type {Capability, CreateSound, RemoteEvent} from './types';

const CONTROLS: Record<Capability, [MediaSessionAction, RemoteEvent]> = {
  play: ['play', 'remotePlay'],
  pause: ['pause', 'remotePause'],
  next: ['nexttrack', 'remoteNext'],
  previous: ['previoustrack', 'remotePrevious'],
  seek: ['seekto', 'remoteSeek'],
};

const finite = (seconds: number) => (Number.isFinite(seconds) ? seconds : 0);

export const createSound: CreateSound = async ({onState, onEnd, onRemote}) => {
  const element = new Audio();
  const session: MediaSession | undefined = navigator.mediaSession;
  let isLoaded = false;

  const progress = () => ({
    position: element.currentTime,
    duration: finite(element.duration),
  });

  /** Some browsers refuse a position for a moment after the track has changed. */
  function showPosition() {
    const {position, duration} = progress();
    try {
      session?.setPositionState?.(
        duration > 0 ? {duration, position: Math.min(position, duration)} : undefined,
      );
    } catch {}
  }

  function play() {
    element.play().catch(({name}: DOMException) => {
      // Nobody has touched the page yet. Any other failure the element reports by itself.
      if (name === 'NotAllowedError') onState('paused');
    });
  }

  element.onwaiting = () => onState('buffering');
  element.onloadeddata = () => onState('ready');
  element.onloadedmetadata = showPosition;
  element.onseeked = showPosition;
  element.onplaying = () => {
    if (session) session.playbackState = 'playing';
    showPosition();
    onState('playing');
  };
  element.onpause = () => {
    if (session) session.playbackState = 'paused';
    if (isLoaded && !element.ended) onState('paused');
  };
  element.onended = onEnd;
  element.onerror = () => {
    if (isLoaded) onState('error');
  };

  return {
    load({url, title = '', artist = ''}) {
      isLoaded = true;
      onState('buffering');
      element.src = url;
      if (session) session.metadata = new MediaMetadata({title, artist});
    },
    play,
    pause: () => element.pause(),
    seekTo(seconds) {
      element.currentTime = seconds;
    },
    unload() {
      isLoaded = false;
      element.pause();
      element.removeAttribute('src');
      element.load();
      if (!session) return;
      session.metadata = null;
      session.playbackState = 'none';
    },
    progress,
    offerControls(capabilities) {
      for (const capability of capabilities) {
        const [action, event] = CONTROLS[capability];
        session?.setActionHandler(action, () => onRemote(event));
      }
    },
  };
};
