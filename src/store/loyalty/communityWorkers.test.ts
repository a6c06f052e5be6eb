/*
 * Checks what the workers of the community points tell the screen and the store for each kind of
 * answer. The workers run once for the whole suite on a channel of their own, without a store: a
 * test puts an action into the channel, and both the callbacks and the actions the workers put are
 * written to one list. That list shows what was said and also in which order, with the callback
 * expected before the action. It is emptied before each test, while the workers keep running.
 */
import type {UnknownAction} from '@reduxjs/toolkit';
import {runSaga, stdChannel} from 'redux-saga';
import {request} from '@/api/request';
import {anAnswer, deferred} from '@/testing/builders';
import {root} from '../root';
import {
  exchangeCoupon,
  getCommunityLeaderboard,
  getCommunityPointHistory,
  getUserCoupons,
} from './communityActions';
import {communityPointWorkers} from './communityWorkers';

jest.mock('@/api/request');
const sending = jest.mocked(request);

/** Callbacks and actions, in the order in which they came. */
let heard: unknown[][];
const replies = {
  // Takes any number of arguments, so a callback called with none is written as ['success'] and
  // can be told from one that was given undefined.
  callbackSuccess: (...told: unknown[]) => heard.push(['success', ...told]),
  callbackError: (reason: unknown) => heard.push(['error', reason]),
};

const channel = stdChannel<UnknownAction>();
/**
 * Keeps the last part of the type, so USER/GET_USER_COUPON_SUCCESS is written as SUCCESS. The
 * actions are only recorded and do not go back into the channel.
 */
const dispatch = ({type, payload}: UnknownAction) => heard.push([type.split('_').at(-1), payload]);
runSaga({channel, dispatch}, root, communityPointWorkers);

const settled = () => new Promise(resolve => setTimeout(resolve));
const wallet = getUserCoupons.request({list: 'active', ...replies});
const history = getCommunityPointHistory.request({type: 'fromPosts', ...replies});
/**
 * Serves as the expected value; toEqual compares errors by their message, so it need not be the
 * same object.
 */
const noAnswer = new Error('There was no answer');
const exchange = exchangeCoupon.request({saleCouponId: 7, ...replies});

beforeEach(() => {
  heard = [];
});

// biome-ignore format: a table
it.each([
  ['no data as an empty record', wallet, {status: 1}, [['success', {}], ['SUCCESS', {}]]],
  ['no history as an empty list', history, {status: 1, data: null}, [['success', []], ['SUCCESS', []]]],
  ['an exchange with its whole answer', exchange, {status: 1, data: 5}, [['success'], ['SUCCESS', {status: 1, data: 5}]]],
  ['the text "1" as a refusal', wallet, {status: '1'}, [['error', 'status = 0'], ['ERROR', {status: '1'}]]],
  ['a page as no answer', wallet, '<h1>Wi-Fi</h1>', [['error', noAnswer], ['ERROR', noAnswer]]],
  ['an empty message as it is', exchange, {status: 0, msg: ''}, [['error', ''], ['ERROR', {status: 0, msg: ''}]]],
])('passes on %s', async (_name, action, answer, expected) => {
  sending.mockResolvedValue(answer);
  channel.put(action);
  await settled();
  expect(heard).toEqual(expected);
});

// The request itself succeeds here, yet the error callback and the ERROR action both get what the
// callback threw, and no SUCCESS is put.
it('takes a success callback that throws for a failure', async () => {
  const fault = new Error('a bad record');
  const callbackSuccess = () => {
    throw fault;
  };
  sending.mockResolvedValueOnce(anAnswer([]));
  channel.put(getUserCoupons.request({list: 'used', ...replies, callbackSuccess}));
  await settled();
  expect(heard).toEqual([
    ['error', fault],
    ['ERROR', fault],
  ]);
});

// The same action is put twice and the first answer is held back until the second has been
// handled. The wallet drops the earlier read, so a late answer can't replace a newer one; the
// leaderboard reports both, in the order of their arrival.
it.each([
  ['only the later read of the wallet', wallet, ['second']],
  [
    'both reads of the leaderboard',
    getCommunityLeaderboard.request({type: 'week', offset: 0, limit: 10, ...replies}),
    ['second', 'first'],
  ],
])('answers %s', async (_name, action, expected) => {
  const first = deferred<unknown>();
  sending.mockReturnValueOnce(first.promise).mockResolvedValueOnce(anAnswer('second'));
  channel.put(action);
  channel.put(action);
  await settled();
  // Resolved only after the second answer has settled, which makes the earlier read the late one.
  first.resolve(anAnswer('first'));
  await settled();
  expect(heard.filter(([kind]) => kind === 'success').map(([, data]) => data)).toEqual(expected);
});
