// A local service on a port of its own, and what a journey asks of it behind the application's back.
import {existsSync} from 'node:fs';
import {setTimeout as pause} from 'node:timers/promises';
import {isFree, webFolder} from '../../scripts/lib/prepare.mjs';
import {demoAccount} from '../../service/data/people';
import {startService} from '../../service/server';

/** Somebody whom the service has signed in. */
export type Person = {
  id: number;
  name: string;
  phone: string;
  token: string;
  /** Her record, as the application keeps it. */
  user: Record<string, unknown>;
};

type Push = {title?: string; message?: string; data?: Record<string, string>};

export type LocalService = Awaited<ReturnType<typeof startLocalService>>;

/** Two neighbouring free ports, below those that the system hands to outgoing connections. */
async function freePort(): Promise<number> {
  const port = 12_000 + Math.floor(Math.random() * 20_000);
  const free = await Promise.all([port, port + 1].map(isFree));
  return free.every(Boolean) ? port : freePort();
}

/** A phone brings the application itself; a browser gets it from the service. */
export async function startLocalService({isForPhone = false, compresses = true} = {}) {
  if (!isForPhone && !existsSync(webFolder)) {
    throw new Error('Build the application first: npm start or npm test');
  }
  const port = await freePort();
  const {close} = await startService({
    port,
    webFolder: isForPhone ? undefined : webFolder,
    compresses,
  });
  const origin = `http://localhost:${port}`;
  let newUsers = 0;

  async function send(method: string, path: string, body?: object, person?: Person) {
    const reply = await fetch(origin + path, {
      method,
      headers: {
        'Content-Type': 'application/json',
        ...(person && {Authorization: `Bearer ${person.token}`}),
      },
      body: body && JSON.stringify(body),
    });
    return reply.json();
  }
  const get = (path: string, person?: Person) => send('GET', path, undefined, person);
  const post = (path: string, body: object, person?: Person) => send('POST', path, body, person);
  const codeFor = async (phone: string): Promise<string> => (await get('/dev/codes'))[phone];

  async function signIn(phone: string): Promise<Person> {
    await get(`/api/v1/login/otp/createOtp?phone=${phone}`);
    const authType = 'phone_otp';
    const {data} = await post('/api/users/auths', {authType, phone, otp: await codeFor(phone)});
    const {user, token} = data;
    return {id: user.id, name: user.name, phone, token, user: {...user, authType}};
  }

  /** Sends again until a device has got it: the application connects a moment after its start. */
  async function deliver(path: string, message: object) {
    while ((await post(path, message)).devices === 0) await pause(50);
  }

  return {
    origin,
    close,
    send,
    get,
    post,
    /** The code that was last sent to this number. */
    codeFor,
    /** The account with id 1, which has courses, orders and a family. */
    knownUser: () => signIn(demoAccount.phone),
    newUser: () => signIn(`09120${String(++newUsers).padStart(5, '0')}`),
    /** Sets remote configuration, for the next start of the application; null takes a value away. */
    configure: (values: Record<string, unknown>) => post('/vendor/remoteConfig', values),
    push: (userId: number, message: Push) => deliver('/dev/push', {userId, ...message}),
    broadcast: (channel: string, event: string, data: unknown) =>
      deliver('/dev/broadcast', {channel, event, data}),
  };
}

/** The store as a device has saved it for this person, with further slices laid over it. */
export function savedStore(person: Person | undefined, slices: Record<string, unknown> = {}) {
  const session = person && {
    app: {user: person.user, accessToken: person.token, isLogin: true},
    onBoarding: {version: 1, status: 'success', selectedCategory: null},
    userAssistant: {children: person.user.babies ?? [], pregnant: person.user.userPregnancy ?? {}},
  };
  return JSON.stringify({version: 2, slices: {...session, ...slices}});
}
