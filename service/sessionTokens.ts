// Session tokens tell who their owner is, under this machine's own signature. So they outlive the
// service, and nobody can make one up.
import {createHmac, randomBytes, timingSafeEqual} from 'node:crypto';
import {mkdirSync, readFileSync, writeFileSync} from 'node:fs';
import {dirname} from 'node:path';
import type {Account} from './accounts';

export type Owner = Pick<Account, 'id' | 'name' | 'phone' | 'provider'>;

const KEY_FILE = 'build/session-key';

function readKey(): Buffer {
  try {
    return readFileSync(KEY_FILE);
  } catch {
    mkdirSync(dirname(KEY_FILE), {recursive: true});
    try {
      writeFileSync(KEY_FILE, randomBytes(32), {flag: 'wx', mode: 0o600});
    } catch {
      // Another service that started at the same time was faster.
    }
    return readFileSync(KEY_FILE);
  }
}
const key = readKey();

const sign = (content: string) => createHmac('sha256', key).update(content).digest('base64url');

export function createToken({id, name, phone, provider}: Owner): string {
  const unique = randomBytes(12).toString('base64url');
  const owner = JSON.stringify({id, name, phone, provider, unique});
  const content = Buffer.from(owner).toString('base64url');
  return `${content}-${sign(content)}`;
}

/** Nothing for a token that this machine hasn't signed. */
export function readToken(token: string): Owner | undefined {
  const signature = token.slice(-43);
  const content = token.slice(0, -44);
  const expected = Buffer.from(sign(content));
  const given = Buffer.from(signature);
  if (given.length !== expected.length || !timingSafeEqual(given, expected)) return undefined;
  const {id, name, phone, provider}: Owner = JSON.parse(
    Buffer.from(content, 'base64url').toString(),
  );
  return {id, name, phone, provider};
}
