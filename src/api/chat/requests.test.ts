/*
 * Runs submitChatMessage with a post that fails without an answer, and then lets it find one
 * message on the conversation's newest page. The outcome shows whether that message is taken for
 * the one just written. The client and the upload are mocked, and fake timers skip the waiting.
 */
import {Storage} from '@/session/Storage';
import {anAnswer} from '@/testing/builders';
import {get, post} from '../client';
import type {ChatMessage} from './records';
import {submitChatMessage} from './requests';

jest.mock('../client');
jest.mock('../uploads', () => ({
  uploadImage: async () => ({isOk: 1, data: {image_src: 'https://x/1.jpg'}}),
}));

const me = {id: 1};
const lan = {id: 2};
const photo = {uri: 'file:///1.jpg'};

beforeEach(() => {
  Storage.user = me;
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

// With newestId 7, id 8 may be the new message and id 7 may not. Sender, trimmed text and the
// presence of a photo must agree too.
it.each<[string, Omit<ChatMessage, 'id'> & {id: number}, object, boolean]>([
  ['the message', {id: 8, sender: me, message: 'Dạ'}, {text: ' Dạ '}, true],
  ['its photo', {id: 8, sender: me, message: '', image: 'https://x/1.jpg'}, {photo}, true],
  ['an equal older one', {id: 7, sender: me, message: 'Dạ'}, {text: 'Dạ'}, false],
  ['an equal one of the other side', {id: 8, sender: lan, message: 'Dạ'}, {text: 'Dạ'}, false],
  ['one without the photo', {id: 8, sender: me, message: 'Dạ'}, {text: 'Dạ', photo}, false],
])('without an answer, takes %s for sent: %j', async (_name, message, written, isSent) => {
  jest.mocked(post).mockRejectedValue(undefined);
  jest.mocked(get).mockResolvedValue(anAnswer([message]));
  // The catch is attached before the clock moves, so a rejection on the way does not count as
  // unhandled.
  const sending = submitChatMessage({id: 55, newestId: 7}, written).catch(() => 'failed');
  await jest.advanceTimersByTimeAsync(20_000);
  expect(await sending).toEqual(isSent ? message : 'failed');
  // A second post could store the message twice, so one is expected even where nothing was found.
  expect(post).toHaveBeenCalledTimes(1);
  jest.mocked(post).mockClear();
});
