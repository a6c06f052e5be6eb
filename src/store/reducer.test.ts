/*
 * Checks the root reducer in a real store: which slices survive a logout, a guest's sign-in and a
 * repeated sign-in, and how the session, inbox, bubble ad and assistant answer their actions. For
 * the first three, `keptBy` marks the slices, replays the actions and lists those that still bear
 * the mark. The session cases share one store and build on each other, so their order matters.
 */
import type {UnknownAction} from '@reduxjs/toolkit';
import {initializeStore, type RootState} from '.';
import {login, logoutSuccess} from './app/actions';
import {onReceiveInboxMessage} from './conversations';
import {
  purgeUserAssistant,
  setDefaultPersistAssistant,
  updateUserAssistant,
} from './family/actions';
import {getFeedBubbleAds} from './feed/bubble';
import {slicesRestored} from './reducer';

// A new message makes a worker read the inbox anew; here its answer never comes.
jest.mock('@/api/chat/requests', () => ({fetchConversations: () => new Promise(() => {})}));

const signIn = (id: number) => login.success({user: {id}, token: 't', authType: 'phone_otp'});

/** The slices that still hold what each has held of the user with this id. */
function keptBy(actions: UnknownAction[], id?: number) {
  const store = initializeStore();
  const initial = store.getState();
  // The reducers don't know this extra field: it survives as long as a slice is kept or copied,
  // and is gone once the slice starts afresh.
  const hers = Object.entries(initial).map(([name, slice]) => [name, {...slice, hers: 'x'}]);
  const {app, ...others} = Object.fromEntries(hers) as RootState;
  // Puts the marked slices in as if restored from the phone. Without an id the user is a guest.
  store.dispatch(slicesRestored({...others, app: {...app, user: {id}}}));
  for (const action of actions) store.dispatch(action);
  return Object.entries(store.getState())
    .filter(([, slice]) => 'hers' in slice)
    .map(([name]) => name);
}

/**
 * The slices that belong to the phone and not to a user. The logout test compares without sorting,
 * so this list has to follow the order of the slices in the store.
 */
const OF_THE_PHONE = [
  'suggestTopic',
  'shopMenu',
  'shopCategories',
  'flashSale',
  'productBrowsingHistory',
  'pregnantAssistantTopics',
  'newbornAssistantTopics',
  'topicFeature',
  'suggestUsers',
  'trendingTopics',
  'toolTip',
  'loyaltyListUser',
  'permissions',
];

it('leaves nothing of the user in the store after her logout', () => {
  const logout = [setDefaultPersistAssistant(), purgeUserAssistant(), logoutSuccess()];
  expect(keptBy(logout, 1)).toEqual(OF_THE_PHONE);
});

it('hands what a guest has typed of her family to the user who signs in, and no more', () => {
  // The family slices lie among the others in the store, so both sides are sorted before they are
  // compared.
  const family = ['pregnantAssistant', 'newBornAssistant', 'userAssistant'];
  expect(keptBy([signIn(1)]).sort()).toEqual([...OF_THE_PHONE, ...family].sort());
});

it('keeps all of a user who signs in again', () => {
  // With no actions every slice keeps its mark, which gives the full list. `app` is taken out
  // because the sign-in builds the session anew.
  const all = keptBy([], 1);
  expect(keptBy([signIn(1)], 1)).toEqual(all.filter(name => name !== 'app'));
});

describe('the session', () => {
  // One store serves the whole group: the table below starts from user 1, signed in by the first
  // test.
  const store = initializeStore();
  const stateAfter = (action: {type: string} & Record<string, unknown>) => {
    store.dispatch(action);
    return store.getState().app;
  };

  it('adds the facts of the sign-in to the user', () => {
    const payload = {user: {id: 1}, token: 't', authType: 'phone_otp', newUser: true} as const;
    store.dispatch(login.success({...payload}));
    expect(store.getState().app).toMatchObject({
      user: {id: 1, authType: 'phone_otp', newUser: true},
      isLogin: true,
      accessToken: 't',
    });
  });

  // Each row starts from the state the row before has left. The Apple sign-in brings in user 2,
  // and the error after it must leave that user signed in.
  it.each([
    ['APP/UPDATE_MY_PROFILE_SUCCESS', {payload: {name: 'Lan'}}, {user: {id: 1, name: 'Lan'}}],
    [
      'APP/UPDATE_USER_SUCCESS',
      {data: {id: 1, statistic: {numberFollowTopic: 4}}},
      {user: {id: 1}},
    ],
    [
      'USER/FOLLOW_TOPIC_SUCCESS',
      {payload: {data: {}}},
      {user: {statistic: {numberFollowTopic: 0}}},
    ],
    [
      'APP/LOG_IN_APPLE_SUCCESS',
      {data: {user: {id: 2}, authType: 'apple', token: 'a'}},
      {user: {id: 2, authType: 'apple'}, accessToken: 'a'},
    ],
    ['APP/LOGIN_APPLE_ERROR', {}, {user: {id: 2}, isLogin: true}],
  ])('answers %s', (type, fields, expected) => {
    expect(stateAfter({type, ...fields})).toMatchObject(expected);
  });
});

it('lists a conversation with a new message once, first and unread', () => {
  const store = initializeStore();
  const message = (id: number, name: string) =>
    onReceiveInboxMessage({id, chat: {id: 1, sender: {name, image: 'a.png'}}, members: []});
  // Conversation 7 comes twice, the second time under another name, so the later message must
  // replace the earlier entry and move ahead of 8.
  for (const action of [message(7, 'Lan'), message(8, 'Hoa'), message(7, 'Mai')]) {
    store.dispatch(action);
  }
  // `toMatchObject` also compares the length of an array, so a second entry for 7 would fail here.
  expect(store.getState().conversations.data).toMatchObject([
    {id: 7, name: 'Mai', image: ['a.png'], read: false},
    {id: 8, name: 'Hoa'},
  ]);
});

it('shows a bubble ad only when the first load of the day brings one', () => {
  const store = initializeStore();
  const load = (bubble?: {id: number}) => {
    store.dispatch(getFeedBubbleAds.success({location: 82, position: 'ecommerce', ads: {bubble}}));
    return store.getState().bubble.bubbleAds.visible;
  };
  // The second load brings an ad too, but it is no longer the first, so nothing is shown.
  expect([load({id: 1}), load({id: 2})]).toEqual([true, false]);
  store.dispatch(logoutSuccess());
  // After the logout a load without an ad still counts as the first one, so ad 3 comes too late.
  expect([load(), load({id: 3})]).toEqual([false, false]);
});

it('sorts the children of the assistant, the youngest first', () => {
  const store = initializeStore();
  // A greater birthdate means a younger child: 30, 20 and 10 give the ids 2, 3 and 1.
  const child = (id: number, birthdate: number) => ({id, info: {birthdate}});
  store.dispatch(updateUserAssistant({children: [child(1, 10), child(2, 30), child(3, 20)]}));
  expect(store.getState().userAssistant.children.map(({id}) => id)).toEqual([2, 3, 1]);
});
