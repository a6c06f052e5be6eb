/*
 * Drives the search workers through a real store with only `request` mocked, so the functions that
 * build the queries and bodies run as well. Some tests look at what `request` was called with,
 * right after the dispatch; the others await `settle` and look at the callbacks. Each starts with
 * a new store and an accepted answer without data.
 */
import {request} from '@/api/request';
import {anAnswer, deferred, someCallbacks} from '@/testing/builders';
import {initializeStore} from '..';
import {getSearchPosts, getSearchUsers, getSuggestTopicForSearch} from './actions';

jest.mock('@/api/request');

const send = request as jest.Mock;
const settle = () => new Promise(resolve => setTimeout(resolve));
const page = {offset: 0, limit: 20};
const text = {search: 'a', ...page};

let store: ReturnType<typeof initializeStore>;
beforeEach(() => {
  store = initializeStore();
  send.mockReset().mockResolvedValue(anAnswer(null));
});

// Empty lists, stage 0 and source -1 mean no filter and are left out of the body. Source 0 is a
// real value and is sent.
it.each([
  [{}, {}],
  [{topicIds: [], stageId: 0, valueIds: [], sourceId: -1}, {}],
  [
    {stageId: 2, valueIds: [5], sourceId: 0},
    {stage: 2, value: [5], source: 0},
  ],
])('sends the filters %j as %j', (filters, body) => {
  store.dispatch(getSearchPosts.request({...text, ...filters}));
  expect(send).toHaveBeenCalledWith(expect.stringContaining('posts/search?search=a'), 'POST', body);
});

// Topic 0 and an empty type drop out of the query, and the `&` in a name is escaped so that it
// doesn't start another parameter. The whole text is compared, so the order of the parameters
// counts too.
it.each([
  ['limit=20&offset=0&search=a', getSuggestTopicForSearch.request({...text, topicId: 0})],
  [
    'limit=20&offset=0&search=a&topicId=12',
    getSuggestTopicForSearch.request({...text, topicId: 12}),
  ],
  [
    'userName=a%26b&offset=0&limit=20',
    getSearchUsers.request({userName: 'a&b', ...page, type: ''}),
  ],
])('asks with the query %s', (query, action) => {
  store.dispatch(action);
  expect(send.mock.calls[0][0].split('?')[1]).toBe(query);
});

// `[[[]]]` is one call with one argument, an empty list in place of the null. A refusal without a
// message is told by its status, still as a refusal.
it.each([
  ['an answer without data', anAnswer(null), [[[]]], []],
  ['a refusal without a message', {status: 0}, [], [['status = 0', {isRefusal: true}]]],
])('tells of %s', async (_, answer, successes, errors) => {
  send.mockResolvedValue(answer);
  const callbacks = someCallbacks();
  store.dispatch(getSearchUsers.request({userName: 'a', ...page, ...callbacks}));
  await settle();
  expect(callbacks.callbackSuccess.mock.calls).toEqual(successes);
  expect(callbacks.callbackError.mock.calls).toEqual(errors);
});

it('answers only the latest search', async () => {
  const slow = deferred<unknown>();
  send.mockReturnValueOnce(slow.promise);
  const [first, second] = [someCallbacks(), someCallbacks()];
  store.dispatch(getSearchPosts.request({...text, ...first}));
  store.dispatch(getSearchPosts.request({...text, ...second}));
  // The first answer comes only after the second search has replaced its run, so nobody is told of
  // it.
  slow.resolve(anAnswer({}));
  await settle();
  expect(first.callbackSuccess).not.toHaveBeenCalled();
  expect(second.callbackSuccess).toHaveBeenCalledTimes(1);
});

// The worker calls `callbackSuccess` inside its try, so the same error comes back through
// `callbackError`, and `isRefusal` is false because the service had accepted.
it('counts a success callback that throws as a failure', async () => {
  const error = new Error('No use');
  const callbacks = someCallbacks();
  callbacks.callbackSuccess.mockImplementation(() => {
    throw error;
  });
  store.dispatch(getSearchPosts.request({...text, ...callbacks}));
  await settle();
  expect(callbacks.callbackError.mock.calls).toEqual([[error, {isRefusal: false}]]);
});
