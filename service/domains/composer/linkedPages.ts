// Reads a public web page for the link preview of a browser, which may not read it itself. Anybody
// may ask, so it reads only HTML, from the web's own ports, and never from a private address.
import {lookup} from 'node:dns/promises';
import http, {type IncomingMessage} from 'node:http';
import https from 'node:https';
import {BlockList} from 'node:net';
import {answer, notFound} from '../../envelope';
import type {Domain} from '../../service';

const TIMEOUT = 5000;
const MOST_REDIRECTS = 3;
const MOST_CHARACTERS = 500_000;
const HEADERS = {'user-agent': 'facebookexternalhit/1.1', 'Accept-Language': 'vi-VN'};

const notPublic = new BlockList();
// biome-ignore format: a table of ranges
for (const [network, bits] of [
  ['0.0.0.0', 8], ['10.0.0.0', 8], ['100.64.0.0', 10], ['127.0.0.0', 8], ['169.254.0.0', 16],
  ['172.16.0.0', 12], ['192.0.0.0', 24], ['192.168.0.0', 16], ['198.18.0.0', 15], ['224.0.0.0', 3],
] as const) notPublic.addSubnet(network, bits);

/** It connects to the very address that it has checked. */
async function open(url: URL, signal: AbortSignal) {
  const client = {'http:': http, 'https:': https}[url.protocol];
  if (!client || url.port) throw new Error('No web page');
  const {address} = await lookup(url.hostname, {family: 4});
  if (notPublic.check(address)) throw new Error('No public page');
  const headers = {...HEADERS, host: url.host};
  return new Promise<IncomingMessage>((resolve, reject) => {
    client
      .get(url, {hostname: address, servername: url.hostname, headers, signal}, resolve)
      .on('error', reject);
  });
}

export async function readPage(link: string) {
  const signal = AbortSignal.timeout(TIMEOUT);
  let url = new URL(link);
  for (let redirects = 0; redirects <= MOST_REDIRECTS; redirects++) {
    const reply = await open(url, signal);
    if (reply.statusCode === 200 && /html/i.test(reply.headers['content-type'] ?? '')) {
      let html = '';
      for await (const part of reply.setEncoding('utf8')) {
        html += part;
        if (html.length > MOST_CHARACTERS) break;
      }
      return {url: url.href, html};
    }
    reply.destroy();
    if (!reply.headers.location) break;
    url = new URL(reply.headers.location, url);
  }
  throw new Error('No such page');
}

export const addLinkedPages: Domain = ({api}) => {
  api.get<{Querystring: {url?: string}}>('/vendor/page', ({query}) =>
    readPage(query.url ?? '').then(answer, () => notFound),
  );
};
