/** @jest-environment node */
import http, {type RequestOptions} from 'node:http';
import type {AddressInfo} from 'node:net';
import {readPage} from './linkedPages';

/**
 * This address is from a block reserved for documentation, and it counts as public for readPage.
 */
const PUBLIC_ADDRESS = '203.0.113.7';
/**
 * The name must begin with mock: Jest lifts jest.mock above this line and lets its factory refer
 * only to outside variables named so.
 */
const mockAddresses: Record<string, string> = {
  'shop.test': PUBLIC_ADDRESS,
  'inside.test': '10.0.0.5',
};
jest.mock('node:dns/promises', () => ({
  // A literal address isn't in the table and comes back unchanged, much as a real lookup would do.
  lookup: async (name: string) => ({address: mockAddresses[name] ?? name}),
}));

// Every connection ends at this site, and the address that it was meant for is noted.
const reached: unknown[] = [];
const site = http.createServer(({url = ''}, reply) => {
  // A link to /?to=/goi is redirected to /goi.
  const location = url.split('?to=')[1];
  if (location) reply.writeHead(302, {location});
  else reply.writeHead(200, {'content-type': url === '/goi' ? 'text/html' : 'application/json'});
  reply.end('<title>Gối ôm</title>');
});

beforeAll(() => new Promise<void>(resolve => site.listen(0, '127.0.0.1', resolve)));
afterAll(() => site.close());
beforeEach(() => {
  reached.length = 0;
  const {port} = site.address() as AddressInfo;
  jest.spyOn(http, 'get').mockImplementation((url, options: RequestOptions, onReply) => {
    reached.push(options.hostname);
    // http.request isn't mocked, so this doesn't run into the spy again. Unlike get, it needs
    // end() to send the request.
    return http.request(url, {...options, hostname: '127.0.0.1', port}, onReply).end();
  });
});

it('reads a public page, at the address that it has checked', async () => {
  expect(await readPage('http://shop.test/?to=/goi')).toEqual({
    url: 'http://shop.test/goi',
    html: '<title>Gối ôm</title>',
  });
  // The address appears twice because the redirect is looked up and connected to anew.
  expect(reached).toEqual([PUBLIC_ADDRESS, PUBLIC_ADDRESS]);
});

// The URL parser turns 2130706433 into 127.0.0.1. The last case does reach the public address and
// fails by its content type.
it.each([
  ['a name of a private network', 'http://inside.test/goi'],
  ['this machine, written as one number', 'http://2130706433/goi'],
  ['a redirect to a private address', 'http://shop.test/?to=http://169.254.169.254/goi'],
  ['another port', 'http://shop.test:6379/goi'],
  ['a file', 'file:///goi'],
  ['something that is no page', 'http://shop.test/data'],
])('refuses %s', async (_what, link) => {
  await expect(readPage(link)).rejects.toThrow();
  expect(reached.filter(address => address !== PUBLIC_ADDRESS)).toEqual([]);
});
