// Broadcast channels of the service over one socket connection. Channels are public; a message
// arrives as the event's own name with the channel and the data.
import {io} from 'socket.io-client';

type RealtimeOptions = {
  host: string;
  /** Path of the socket on the host; left out or empty, the socket's usual one. */
  path?: string;
  reconnectionAttempts?: number;
};

type RealtimeChannel = {
  listen<Data>(event: string, handler: (data: Data) => void): RealtimeChannel;
  /** Takes one listener away; the channel stays joined. */
  unbind<Data>(event: string, handler: (data: Data) => void): void;
};

export type RealtimeClient = {
  /** Joins the channel when needed. The same handler listens only once. */
  listen<Data>(channel: string, event: string, handler: (data: Data) => void): RealtimeChannel;
  channel(name: string): RealtimeChannel;
  /** Leaves the channel and forgets its listeners. */
  leave(name: string): void;
  /** Connects a socket that has given up, with its channels. It does nothing to any other. */
  revive(): void;
  /** Hears whenever the socket is connected again: messages may have been missed. Returns the way to stop. */
  onReconnected(listener: () => void): () => void;
  disconnect(): void;
};

// Each event has data of its own kind, which its listeners know.
type Handler = (data: never) => void;
type Listeners = Map<string, Set<Handler>>;

/** In milliseconds. What is read before the service has joined the channels may still miss a message. */
const JOINING_TIME = 1000;

/** Starts to connect at once. After its last attempt a lost connection stays so until `revive`. */
export function createRealtimeClient({
  host,
  path,
  reconnectionAttempts = 1,
}: RealtimeOptions): RealtimeClient {
  const socket = io(host, {path: path || undefined, reconnectionAttempts, forceNew: true});
  const channels = new Map<string, Listeners>();
  const reconnectedListeners = new Set<() => void>();
  let hasGivenUp = false;
  let mayHaveMissed = false;

  function tellReconnected() {
    for (const listener of reconnectedListeners) listener();
  }
  function onLost() {
    mayHaveMissed = true;
    // The service itself has ended the connection, and then there is no further attempt.
    hasGivenUp ||= !socket.active;
  }
  socket.on('disconnect', onLost);
  socket.on('connect_error', onLost);
  socket.io.on('reconnect_failed', () => {
    hasGivenUp = true;
  });
  // Also after a reconnection, when the service has forgotten who listens where.
  socket.on('connect', () => {
    for (const name of channels.keys()) socket.emit('subscribe', {channel: name});
    if (mayHaveMissed) setTimeout(tellReconnected, JOINING_TIME);
    mayHaveMissed = false;
  });
  socket.onAny((event: string, channelName: string, data: unknown) => {
    for (const handler of channels.get(channelName)?.get(event) ?? []) handler(data as never);
  });

  function channel(name: string): RealtimeChannel {
    if (!channels.has(name)) {
      channels.set(name, new Map());
      if (socket.connected) socket.emit('subscribe', {channel: name});
    }
    const joined: RealtimeChannel = {
      listen(event, handler) {
        const listeners = channels.get(name);
        if (!listeners) return channel(name).listen(event, handler);
        listeners.set(event, (listeners.get(event) ?? new Set()).add(handler));
        return joined;
      },
      unbind(event, handler) {
        channels.get(name)?.get(event)?.delete(handler);
      },
    };
    return joined;
  }

  return {
    channel,
    listen: (name, event, handler) => channel(name).listen(event, handler),
    leave(name) {
      if (channels.delete(name) && socket.connected) socket.emit('unsubscribe', {channel: name});
    },
    revive() {
      if (!hasGivenUp) return;
      hasGivenUp = false;
      socket.connect();
    },
    onReconnected(listener) {
      reconnectedListeners.add(listener);
      return () => void reconnectedListeners.delete(listener);
    },
    disconnect() {
      channels.clear();
      reconnectedListeners.clear();
      socket.disconnect();
    },
  };
}
