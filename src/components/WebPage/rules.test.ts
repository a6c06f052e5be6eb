/*
 * Checks where a web view may go and whose messages count, with the opener, the share sheet and
 * the navigation host replaced by fakes. The fakes for opening and sharing record their calls,
 * which tells a page that was merely refused from one that was handed on.
 */
import {open} from '@/platform/opener';
import {share} from '@/platform/share';
import {isTrustedSender, readPageMessage} from './messages';
import {leaveDeadEnd, mayLoad} from './rules';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
// Has to return a promise, because mayLoad chains a `catch` to the call.
jest.mock('@/platform/opener', () => ({open: jest.fn(async () => {})}));
jest.mock('@/platform/share', () => ({share: jest.fn(async () => {})}));
jest.mock('@/platform/settings', () => {
  const actual = jest.requireActual('@/platform/settings');
  return {...actual, settings: {...actual.settings, apiHostRoot: 'http://api.localhost/'}};
});

const own = 'http://localhost';

// None of these requests is marked as tapped, so a refused address isn't followed outside either,
// and `open` stays uncalled.
it.each([
  [`${own}/edu/tool/bmi`, true, true],
  ['https://example.com/bai', false, true],
  // The service's name and that of the chat somewhere in a foreign address.
  ['https://example.com/?from=localhost&to=zalo.me', false, true],
  ['https://localhost.example.com/zalo.me', false, true],
  ['tel:0912345678', false, false],
  ['javascript:alert(1)//zalo.me/', false, false],
  ['', false, false],
])('loads %s among own pages: %s, among all: %s', (url, amongOwn, amongAll) => {
  expect(mayLoad({url, title: ''}, {toOwnPages: true})).toBe(amongOwn);
  expect(mayLoad({url, title: ''}, {toOwnPages: false})).toBe(amongAll);
  expect(open).not.toHaveBeenCalled();
});

it('hands chat links to the system and share links to the share sheet', () => {
  expect(mayLoad({url: 'https://zalo.me/123', title: ''}, {toOwnPages: true})).toBe(false);
  expect(open).toHaveBeenCalledWith('https://zalo.me/123');
  // Lies among the own pages, so it passes that check and is stopped only by the share rule.
  const url = `${own}/dialog/share?u=1`;
  expect(mayLoad({url, title: 'Ăn dặm'}, {toOwnPages: true})).toBe(false);
  expect(share).toHaveBeenCalledWith({title: 'Vemalo', message: 'Ăn dặm', url, subject: url});
});

// Home addresses are compared whole, so `/home/bai` is left alone. Only the home page also goes
// back, and the list fixes the order: first stop, then back.
it.each([
  [`${own}/`, ['stopLoading', 'goBack']],
  [`${own}/home`, ['stopLoading', 'goBack']],
  [`${own}/home/bai`, []],
  [`${own}/huong-dan.pdf`, ['stopLoading']],
  [`${own}/gio-hang?errors=true`, ['stopLoading']],
])('at %s does %j', (address, expected) => {
  const done: string[] = [];
  const note = (name: string) => () => void done.push(name);
  const view = {
    stopLoading: note('stopLoading'),
    goBack: note('goBack'),
    reload: note('reload'),
    postMessage: note('postMessage'),
    runScript: () => true,
  };
  leaveDeadEnd(view, address);
  expect(done).toEqual(expected);
});

it('hears the service and the page that was opened, and no other', () => {
  const uri = 'https://doi-tac.vn/uu-dai';
  // The first has the right host but lacks the encryption of the opened page, the second only
  // begins with that host, and the last two can't be parsed, which leaves them without a host.
  const others = ['http://doi-tac.vn', 'https://doi-tac.vn.example.com', 'null', ''];
  const senders = [own, 'https://doi-tac.vn', ...others];
  expect(senders.filter(origin => isTrustedSender(origin, uri))).toEqual(senders.slice(0, 2));
});

it('takes only records with a type for messages', () => {
  // The first text is no JSON, the others parse but are no record with a text as `type`. In the
  // next check the wrong `data` is dropped and the message itself survives.
  const texts = ['cartNumber:2', 'null', '[]', '{"data":{}}', '{"type":1}'];
  expect(texts.filter(readPageMessage)).toEqual([]);
  expect(readPageMessage('{"type":"a","data":"b"}')).toEqual({type: 'a', data: undefined});
});
