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

const used = {
  app: {user: {id: 1}, isLogin: true, accessToken: 't'},
  courses: {list: [1]},
  onBoarding: {version: 2, status: 'success', selectedCategory: null, selectedDate: 3},
  delivery: {address: 'Hà Nội'},
  cart: {itemInCart: 3, note: 'x'},
  uploadingPosts: {data: [{id: 1}]},
  courseCategoryProduct: {id: 1},
  userAssistant: {children: [{id: 1}], pregnant: {}, posts: [], displayablePostIds: []},
  productBrowsingHistory: {data: [{id: 1}]},
  followingUsers: {data: [{id: 1}]},
  trendingTopics: [{id: 1}],
  toolTip: {firstOpenVocabulary: false},
  loyalty: {totalPoints: 5},
  permissions: {camera: true},
} as unknown as Partial<RootState>;

it('empties at logout what belongs to the user, and keeps the rest', () => {
  const store = initializeStore();
  const initial = store.getState();
  store.dispatch(slicesRestored(used));
  store.dispatch(setDefaultPersistAssistant());
  store.dispatch(purgeUserAssistant());
  store.dispatch(logoutSuccess());

  const state = store.getState();
  const kept = Object.keys(used).filter(
    name => state[name as keyof RootState] === used[name as keyof RootState],
  );
  expect(kept).toEqual(['productBrowsingHistory', 'trendingTopics', 'toolTip', 'permissions']);
  expect(state.cart).toEqual({itemInCart: 0, note: 'x'});
  expect({
    ...state,
    ...Object.fromEntries(kept.map(name => [name, null])),
    cart: null,
  }).toMatchObject({
    app: initial.app,
    courses: initial.courses,
    onBoarding: initial.onBoarding,
    delivery: initial.delivery,
    uploadingPosts: {data: []},
    loyalty: initial.loyalty,
    courseCategoryProduct: initial.courseCategoryProduct,
    followingUsers: {data: []},
    userAssistant: initial.userAssistant,
  });
});

describe('the session', () => {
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
  for (const action of [message(7, 'Lan'), message(8, 'Hoa'), message(7, 'Mai')]) {
    store.dispatch(action);
  }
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
  expect([load({id: 1}), load({id: 2})]).toEqual([true, false]);
  store.dispatch(logoutSuccess());
  expect([load(), load({id: 3})]).toEqual([false, false]);
});

it('sorts the children of the assistant, the youngest first', () => {
  const store = initializeStore();
  const child = (id: number, birthdate: number) => ({id, info: {birthdate}});
  store.dispatch(updateUserAssistant({children: [child(1, 10), child(2, 30), child(3, 20)]}));
  expect(store.getState().userAssistant.children.map(({id}) => id)).toEqual([2, 3, 1]);
});
