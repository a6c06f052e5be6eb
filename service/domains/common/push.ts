// Push messages: devices ask for a token and listen for its messages; POST /dev/push sends one,
// to a token or to every device of a user.
import {randomUUID} from 'node:crypto';
import {answer, refuse} from '../../envelope';
import {type Domain, statePerService} from '../../service';

type Message = {
  title?: string;
  message?: string;
  channel?: string;
  tag?: string;
  data?: Record<string, string>;
};
/**
 * Known by its token, the key in `devices`. Without a `userId` it can be reached by that token
 * only.
 */
type Device = {
  userId?: number;
  /** One for each open tab of the browser. */
  streams: Set<(message: Message) => void>;
  /** Arrived while the device was away. */
  waiting: Message[];
};

export const pushesOf = statePerService(() => {
  const devices = new Map<string, Device>();
  return {
    // Creates the device at the first mention of its token, so listening and registering may come
    // in either order and still share one record.
    deviceOf(token: string): Device {
      const device = devices.get(token) ?? {streams: new Set(), waiting: []};
      devices.set(token, device);
      return device;
    },
    /** Returns the number of devices that it goes to. */
    send({token, userId}: {token?: string; userId?: number}, message: Message) {
      // The test of `userId` itself is needed: a send by token alone leaves it undefined, which
      // would equal the missing `userId` of every device that nobody is signed in on.
      const receivers = [...devices]
        .filter(([address, device]) => address === token || (userId && device.userId === userId))
        .map(([, device]) => device);
      for (const {streams, waiting} of receivers) {
        // A message waits only if no tab is open; otherwise each open tab gets it and nothing is
        // kept.
        if (streams.size === 0) waiting.push(message);
        for (const send of streams) send(message);
      }
      return receivers.length;
    },
  };
});

export const addPush: Domain = service => {
  const {api, accounts, realtime} = service;
  const pushes = pushesOf(service);
  let lastAppId = 0;

  // The token isn't stored here; its device comes into being when the token is first used.
  api.post('/vendor/push', async () => ({token: randomUUID()}));

  api.get<{Querystring: {token: string}}>('/vendor/push', (request, reply) => {
    const device = pushes.deviceOf(request.query.token);
    // An event of the stream ends with an empty line. JSON escapes line breaks within the message,
    // so it can't end early.
    const send = (message: Message) => reply.raw.write(`data: ${JSON.stringify(message)}\n\n`);
    // From here on Fastify leaves the response alone, so the headers have to be written by hand
    // and the connection stays open.
    reply.hijack();
    reply.raw.writeHead(200, {
      'Content-Type': 'text/event-stream',
      'Cache-Control': 'no-store',
      'Access-Control-Allow-Origin': '*',
    });
    // A line that begins with a colon is a comment, which the browser skips; it sends the headers
    // off at once.
    reply.raw.write(': connected\n\n');
    // Takes the waiting messages out as it sends them, so a second tab doesn't get them again.
    // Nothing is awaited before the stream is added, so no message can slip in between.
    device.waiting.splice(0).forEach(send);
    device.streams.add(send);
    // Once the last tab has closed, messages wait again.
    request.raw.on('close', () => device.streams.delete(send));
  });

  api.post<{Body: Message & {token?: string; userId?: number}}>('/dev/push', async ({body}) => {
    const {token, userId, ...message} = body;
    return {devices: pushes.send({token, userId}, message)};
  });

  api.post<{Body: {token?: string; user_app_id?: number | string}}>(
    '/api/fcmTokens',
    async request => {
      const {token, user_app_id} = request.body;
      if (!token) return refuse('Thiếu mã thiết bị');
      // Set on every call: a request without a signed-in account clears the user, and the device
      // no longer gets that person's messages.
      pushes.deviceOf(token).userId = accounts.signedIn(request)?.id;
      // A number that the application already has is returned to it. A missing, zero or unreadable
      // one is replaced by the next in the count.
      return answer({user_app_id: Number(user_app_id) || ++lastAppId});
    },
  );

  // Only checks that the id is a positive number; no notice is looked up or marked as read.
  api.post<{Querystring: {pushNotificationId?: string}}>(
    '/api/notifications/checkUserRead',
    async ({query}) =>
      Number(query.pushNotificationId) > 0 ? answer(null) : refuse('Không tìm thấy thông báo'),
  );

  // Lets a person or a test send any realtime event.
  api.post<{Body: {channel: string; event: string; data: unknown}}>(
    '/dev/broadcast',
    async ({body}) => ({devices: realtime.broadcast(body.channel, body.event, body.data)}),
  );
};
