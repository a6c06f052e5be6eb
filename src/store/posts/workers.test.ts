import {runSaga} from 'redux-saga';
import {post} from '@/api';
import {root} from '../root';
import {likePost} from './actions';
import {postWorkers} from './workers';

jest.mock('@/api', () => ({...jest.requireActual('@/api'), post: jest.fn()}));

const settle = () => new Promise(resolve => setTimeout(resolve));

it('tells everyone who asked how it went, and the store only of the latest like', async () => {
  const {stdChannel} = jest.requireActual('redux-saga');
  const channel = stdChannel();
  const seen: string[] = [];
  const dispatch = (action: {type: string}) => seen.push(action.type);
  runSaga({channel, dispatch}, root, postWorkers);

  const heard: [number, boolean][] = [];
  const like = (turn: number, isLike: boolean) =>
    channel.put(likePost(7, isLike, hasSucceeded => heard.push([turn, hasSucceeded])));
  jest
    .mocked(post)
    .mockResolvedValueOnce({status: 1, data: null, msg: ''})
    .mockRejectedValueOnce(undefined)
    .mockResolvedValueOnce({status: 0, data: null, msg: ''});
  like(1, true);
  like(2, false);
  await settle();
  like(3, true);
  await settle();

  expect(heard).toEqual([
    [1, true],
    [2, false],
    [3, false],
  ]);
  expect(seen).toEqual(['USER/LIKE_POST_ERROR', 'USER/LIKE_POST_ERROR']);
  expect(jest.mocked(post).mock.calls.map(([, body]) => body)).toEqual([
    {isLike: 1},
    {isLike: 0},
    {isLike: 1},
  ]);
});
