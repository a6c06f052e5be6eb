// Broadcast channels: a client joins by name and receives each event under the event's own name.
import type {Server as HttpServer} from 'node:http';
import {Server} from 'socket.io';

export function createRealtime(server: HttpServer) {
  const sockets = new Server(server, {cors: {origin: '*'}});
  sockets.on('connection', socket => {
    const channelOf = (message: unknown) => String((message as {channel?: unknown})?.channel);
    socket.on('subscribe', message => socket.join(channelOf(message)));
    socket.on('unsubscribe', message => socket.leave(channelOf(message)));
  });
  return {
    /** Returns how many devices listen. */
    broadcast(channel: string, event: string, data: unknown): number {
      sockets.to(channel).emit(event, channel, data);
      return sockets.sockets.adapter.rooms.get(channel)?.size ?? 0;
    },
    close: () => sockets.close(),
  };
}

export type Realtime = ReturnType<typeof createRealtime>;
