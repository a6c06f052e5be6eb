// People, their sessions, and the codes that let them in.
import {randomInt} from 'node:crypto';
import type {FastifyRequest} from 'fastify';
import {doctors} from './data/doctors';
import {demoAccount, type Person, people} from './data/people';
import {demoFamily} from './domains/family/data/demoFamily';
import {createToken, readToken} from './sessionTokens';

const CODE_LIFETIME = 5 * 60 * 1000;
const MOST_ATTEMPTS = 5;
const FIRST_NEW_ID = 1000;

export type Account = Person & {
  /** The number that signs in. */
  phone?: string;
  /** Another one, with which courses were ordered. */
  verifiedPhone?: string;
  password?: string;
  /** The account at Google, Facebook or Apple that it belongs to. */
  provider?: string;
  createdAt: number;
  onboardingSuccess: boolean;
  /** Only its name is left, under what it once wrote. */
  isDeleted?: boolean;
  hasWaitingOrders: boolean;
  birthDate?: string;
  babies: {id: number; birthdate: number; gender: number; photo?: string}[];
  dueDate?: string;
  followedUsers: Set<number>;
  blockedUsers: Set<number>;
  followedTopics: Set<number>;
  hiddenPosts: Set<number>;
  /** How the user is enrolled: a status by course id. */
  courses: Map<number, number>;
};

type Code = {text: string; expiresAt: number; attempts: number};

/** `tellCode` gets each code that a real service would send as a text message. */
export function createAccounts(tellCode: (phone: string, code: string) => void = () => {}) {
  const accounts = new Map<number, Account>();
  const sessions = new Map<string, number>();
  const codes = new Map<string, Code>();

  function add(person: Partial<Account> & {name: string}): Account {
    let id = person.id ?? FIRST_NEW_ID;
    while (!person.id && accounts.has(id)) id += 1;
    const account = {
      picture: 'woman-light',
      type: 0,
      introduction: '',
      createdAt: Math.floor(Date.now() / 1000),
      onboardingSuccess: false,
      hasWaitingOrders: false,
      babies: [],
      followedUsers: new Set<number>(),
      blockedUsers: new Set<number>(),
      followedTopics: new Set<number>(),
      hiddenPosts: new Set<number>(),
      courses: new Map<number, number>(),
      ...person,
      id,
    };
    accounts.set(id, account);
    return account;
  }
  for (const person of [...people, ...doctors]) add({...person, onboardingSuccess: true});
  Object.assign(accounts.get(demoAccount.id) ?? {}, demoAccount, demoFamily());

  const all = () => [...accounts.values()].filter(({isDeleted}) => !isDeleted);

  /** Someone who signed in before the service was started anew is still signed in. */
  function recognise(token: string): number | undefined {
    const owner = readToken(token);
    if (!owner) return undefined;
    const {id, phone, provider} = owner;
    const known = accounts.get(id) ?? add({...owner, onboardingSuccess: true});
    return known.phone === phone && known.provider === provider ? id : undefined;
  }

  function ownerOf(token = '') {
    const owner = accounts.get(sessions.get(token) ?? recognise(token) ?? 0);
    return owner?.isDeleted ? undefined : owner;
  }

  return {
    add,
    all,
    get: (id: number) => accounts.get(id),
    byPhone: (phone: string) => all().find(account => account.phone === phone),
    byProvider: (provider: string) => all().find(account => account.provider === provider),

    openSession(account: Account): string {
      const token = createToken(account);
      sessions.set(token, account.id);
      return token;
    },

    /** The signed-in user; API calls send `Bearer <token>`, web pages get the token alone. */
    signedIn(request: FastifyRequest): Account | undefined {
      return ownerOf(request.headers.authorization?.replace(/^Bearer /, ''));
    },

    /** The user of a web page: by the cookie of the web session. */
    signedInOnWeb(request: FastifyRequest): Account | undefined {
      const session = /(?:^|; )session=([\w-]+)/.exec(request.headers.cookie ?? '')?.[1];
      return ownerOf(session) ?? this.signedIn(request);
    },

    /** Like `signedIn`, for calls that make no sense without a user. */
    require(request: FastifyRequest): Account {
      const account = this.signedIn(request);
      if (!account) throw Object.assign(new Error('No session'), {statusCode: 401});
      return account;
    },

    createCode(phone: string): string {
      const text = String(randomInt(1_000_000)).padStart(6, '0');
      codes.set(phone, {text, expiresAt: Date.now() + CODE_LIFETIME, attempts: 0});
      tellCode(phone, text);
      return text;
    },

    /** A code works once, for five minutes and five attempts. */
    takeCode(phone: string, text: string): boolean {
      const code = codes.get(phone);
      if (!code || code.expiresAt < Date.now() || code.attempts >= MOST_ATTEMPTS) return false;
      code.attempts += 1;
      if (code.text !== text) return false;
      codes.delete(phone);
      return true;
    },

    /** For people who try the application and for tests. */
    openCodes: () => Object.fromEntries([...codes].map(([phone, {text}]) => [phone, text])),
  };
}

export type Accounts = ReturnType<typeof createAccounts>;
