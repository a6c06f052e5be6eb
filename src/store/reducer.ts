// The 29 slices of the central store, which of them outlast a logout, and the merging of their saved
// copies.
import {combineReducers, createAction, type UnknownAction} from '@reduxjs/toolkit';
import {login, logoutSuccess} from './app/actions';
import {app} from './app/slice';
import {cart, delivery} from './cart/slices';
import {conversations} from './conversations/slice';
import {courseCategoryProduct} from './courses/catalogue';
import {courses} from './courses/slice';
import {toolTip} from './english/slices';
import {
  newBornAssistant,
  newbornAssistantTopics,
  pregnantAssistant,
  pregnantAssistantTopics,
  userAssistant,
} from './family/slices';
import {bubble} from './feed/bubble';
import {reminder} from './feed/reminder';
import {loyalty, loyaltyListUser} from './loyalty/slices';
import {onBoarding} from './onBoarding/slice';
import {productBrowsingHistory} from './products/slices';
import {followingUsers, topicFollowed} from './profiles/slices';
import {flashSale, shopCategories, shopMenu} from './shop/slices';
import {suggestTopic, suggestUsers, topicFeature, trendingTopics} from './topics/slices';
import {permissions, uploadingPosts} from './uploads/slices';

const slices = combineReducers({
  app,
  bubble,
  suggestTopic,
  uploadingPosts,
  reminder,
  courses,
  cart,
  shopMenu,
  shopCategories,
  flashSale,
  delivery,
  productBrowsingHistory,
  conversations,
  pregnantAssistant,
  pregnantAssistantTopics,
  newbornAssistantTopics,
  newBornAssistant,
  userAssistant,
  onBoarding,
  followingUsers,
  topicFollowed,
  topicFeature,
  suggestUsers,
  trendingTopics,
  toolTip,
  courseCategoryProduct,
  loyalty,
  loyaltyListUser,
  permissions,
});

export type RootState = ReturnType<typeof slices>;

/** A logout empties every slice but these. */
const OF_THE_PHONE = [
  // What everybody is offered.
  'suggestTopic',
  'topicFeature',
  'suggestUsers',
  'trendingTopics',
  'shopMenu',
  'shopCategories',
  'flashSale',
  'pregnantAssistantTopics',
  'newbornAssistantTopics',
  'loyaltyListUser',
  // What was looked at, shown and allowed on this phone.
  'productBrowsingHistory',
  'toolTip',
  'permissions',
] as const satisfies (keyof RootState)[];

/** `purgeUserAssistant` empties these at a logout, so that a guest who signs in keeps her due date. */
const OF_THE_FAMILY = [
  'pregnantAssistant',
  'newBornAssistant',
  'userAssistant',
] as const satisfies (keyof RootState)[];

const withoutUser = (state?: RootState): Partial<RootState> =>
  Object.fromEntries([...OF_THE_PHONE, ...OF_THE_FAMILY].map(name => [name, state?.[name]]));

/** Puts whole slices in place: those that were saved, merged with what the store holds. */
export const slicesRestored = createAction<Partial<RootState>>('STORE/SLICES_RESTORED');

export function rootReducer(state: RootState | undefined, action: UnknownAction): RootState {
  if (state && slicesRestored.match(action)) return {...state, ...action.payload};
  // What a guest has loaded isn't that of the user who signs in. Someone who does so again keeps hers.
  const isNewcomer = login.success.match(action) && action.payload.user.id !== state?.app.user?.id;
  return slices(isNewcomer || logoutSuccess.match(action) ? withoutUser(state) : state, action);
}
