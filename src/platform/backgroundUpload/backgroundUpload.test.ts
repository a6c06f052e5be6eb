import {waitFor} from '@testing-library/react';
import type {Session} from './types';

const mockTransfer = jest.fn();
jest.mock('../http', () => ({transfer: mockTransfer}));

const task = {url: '/posts', method: 'POST', authorization: 'Bearer old', data: '{"desc":"Bé"}'};
const created = JSON.stringify({status: 1, data: {id: 5}});
const never = () => new Promise<never>(() => {});

/** The facility as a new start of the application finds it. */
function start(userId: number, uploadVideo: Session['uploadVideo']) {
  jest.resetModules();
  const {BackgroundUpload}: typeof import('.') = require('.');
  const heard = {takenUp: jest.fn(), success: jest.fn(), failure: jest.fn()};
  BackgroundUpload.onSuccess(heard.success);
  BackgroundUpload.onFailure(heard.failure);
  const createPost: Session['createPost'] = (_post, send) => send();
  const session = {userId, authorization: 'Bearer new', uploadVideo, createPost};
  BackgroundUpload.openSession(session, heard.takenUp);
  const begin = () =>
    BackgroundUpload.startBackgroundUploadVideo(7, 'up', 'meta', 'a.mp4', 9, true, task);
  return {...BackgroundUpload, heard, begin};
}

beforeEach(() => {
  localStorage.clear();
  mockTransfer.mockReset().mockResolvedValue({text: created});
});

it("takes an interrupted work up at its own user's next start, with her new token", async () => {
  await start(1, never).begin();
  expect(JSON.stringify(localStorage)).toContain('a.mp4');
  expect(JSON.stringify(localStorage)).not.toContain('Bearer');
  expect(start(2, never).heard.takenUp).not.toHaveBeenCalled();

  const {heard} = start(1, async () => 'stored.mp4');
  await waitFor(() => expect(heard.success).toHaveBeenCalledWith({workId: 7, response: created}));
  const [[{headers, body}]] = mockTransfer.mock.calls;
  expect(headers.Authorization).toBe('Bearer new');
  expect(JSON.parse(body)).toEqual({desc: 'Bé', videos: [{name: 'stored.mp4', tags: []}]});

  const later = start(1, never);
  expect(later.heard.takenUp).not.toHaveBeenCalled();
  expect(await later.getCurrentState(7)).toBe('success');
});

it('does not send a post again whose answer it has missed', async () => {
  mockTransfer.mockImplementation(never);
  await start(1, async () => 'stored.mp4').begin();
  await waitFor(() => expect(mockTransfer).toHaveBeenCalled());
  expect(start(1, async () => 'stored.mp4').heard.failure).toHaveBeenCalled();
  expect(mockTransfer).toHaveBeenCalledTimes(1);
});

it.each([
  ['the video does not arrive', undefined, created],
  ['the post is refused', 'stored.mp4', '{"status":0}'],
  ['the answer is no JSON', 'stored.mp4', '<html>'],
])('fails when %s', async (_case, name, text) => {
  mockTransfer.mockResolvedValue({text});
  const uploads = start(1, async () => name);
  await uploads.begin();
  await waitFor(() => expect(uploads.heard.failure).toHaveBeenCalledTimes(1));
  expect(await uploads.getCurrentState(7)).toBe('failed');
});

it('cancels its works when their user signs out, and takes no new one', async () => {
  const uploads = start(1, async () => 'stored.mp4');
  uploads.begin();
  uploads.closeSession();
  await expect(uploads.begin()).rejects.toThrow();
  expect(await uploads.getCurrentState(7)).toBe('cancelled');
  expect(mockTransfer).not.toHaveBeenCalled();
});
