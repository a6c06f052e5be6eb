// Fetches the bubble and floating ads and the reminders of the feed, and hides reminders.
import type {Action} from '@reduxjs/toolkit';
import {all, call, put, race, select, take} from 'redux-saga/effects';
import {type ApiResponse, getRequestUrl, url} from '@/api';
import {hearing} from '@/api/follows';
import {request} from '@/api/request';
import {APP_STACK_ID} from '@/config/constants/navigation';
import {Navigation} from '@/navigation';
import {Screens} from '@/navigation/Screens';
import {showWhenFree} from '@/navigation/showWhenFree';
import type {RootState} from '../reducer';
import {callService} from '../serviceCall';
import {on, type Workers} from '../workers';
import {
  type BubbleAnswer,
  getFeedBubbleAds,
  markBubbleAsDisplayed,
  missBubble,
  type TabKey,
} from './bubble';
import {
  type FeedReminderData,
  getFeedReminders,
  hideFeedReminders,
  refreshFeedReminders,
  resetFeed,
} from './reminder';

const showTabDot = (tab: TabKey, visible: boolean) =>
  Navigation.mergeOptions(APP_STACK_ID[tab], {bottomTab: {dotIndicator: {visible}}});

/**
 * A mark without a tab means the bubble was closed, not pressed, so it must not end the race in
 * loadBubble.
 */
const isBubblePressed = (action: Action) =>
  markBubbleAsDisplayed.match(action) && action.payload !== undefined;

/**
 * Stores the ads first and lets the reducer decide whether the bubble is due, then shows it and
 * sets the dot on its tab. An answer that failed, or a bubble already shown today, ends the work
 * early.
 */
function* loadBubble({payload}: ReturnType<typeof getFeedBubbleAds.request>) {
  const {componentId, location, position} = payload;
  const address = getRequestUrl(url.shop, {partial: url.ads, action: url.bubble}, {location});
  const answer: ApiResponse | undefined = yield* callService<BubbleAnswer>(() => request(address), {
    success: ads => getFeedBubbleAds.success({position, location, ads: ads ?? {}}),
    failure: getFeedBubbleAds.failure,
  });
  if (!answer) return;
  // Can be read only after the success action has passed the reducer, which sets visible by
  // comparing the saved date with today.
  const isDue: boolean = yield select(({bubble}: RootState) => bubble.bubbleAds.visible);
  if (!isDue) return;
  // The race gives a value only to the winner and leaves the other undefined. If the press comes
  // first, the worker stops before it could set a dot that markAsDisplayed has already removed.
  const {isShown, isPressed} = yield race({
    isShown: call(showWhenFree, componentId, Screens.BubbleAds, {position, location}),
    // She needs no dot any more, even if it still moves in.
    isPressed: take(isBubblePressed),
  });
  if (isPressed) return;
  // When the screen was no longer free for it, missBubble clears the date as well, so that the
  // next load today may try again.
  if (isShown) showTabDot(position, true);
  else yield put(missBubble());
}

/** The dot stays when the bubble closed without being pressed. */
function markAsDisplayed({payload: tab}: ReturnType<typeof markBubbleAsDisplayed>) {
  if (tab) showTabDot(tab, false);
}

/** What the service sends is taken whatever its status says. */
function* getFeedReminderData() {
  try {
    // The three reads run side by side, and one that throws fails them all. The first request is
    // already sent while this list is being built, because hearing is given its promise; the other
    // two start as effects.
    const [influencers, reviewProduct, cartVoucher]: ApiResponse[] = yield all([
      hearing('user', request(getRequestUrl(url.users, {partial: 'suggest/oa'}))),
      call(request, getRequestUrl(url.reviews, {partial: 'feed'})),
      call(request, getRequestUrl(url.reminders)),
    ]);
    // Parts without data stay undefined here, and the reducer turns them into an empty list or
    // null.
    const found = {
      influencers: influencers?.data,
      reviewProduct: reviewProduct?.data,
      cartVoucher: cartVoucher?.data,
    } as Partial<FeedReminderData>;
    yield put(getFeedReminders.success(found));
  } catch (error) {
    yield put(getFeedReminders.failure(error));
  }
}

/**
 * Keyed by the type of the reminder. Both build a POST address, but the review names an order item
 * under the reviews.
 */
const addressToHide = {
  review: (id: number) =>
    getRequestUrl(url.reviews, {partial: url.orderItems, subId: id, action: url.hide}),
  cart: (id: number) => getRequestUrl(url.reminders, {parentId: id, action: url.hide}),
};

function* hideFeedReminderData({payload}: ReturnType<typeof hideFeedReminders.request>) {
  // A type that is not in the table gives undefined, and then no request is sent and no success or
  // failure follows.
  const address = addressToHide[payload.type]?.(payload.id);
  if (address) yield* callService(() => request(address, 'POST'), hideFeedReminders);
}

/**
 * The reminders are read for three actions, resetFeed among them, and all three are answered with
 * the success or failure of getFeedReminders.
 */
export const feedWorkers = {
  onfetchBubble: on(getFeedBubbleAds.request, loadBubble),
  onBubbleFinished: on(markBubbleAsDisplayed, markAsDisplayed),
  watchGetFeedReminder: on(
    [getFeedReminders.request, refreshFeedReminders.request, resetFeed],
    getFeedReminderData,
  ),
  watchHideFeedReminder: on(hideFeedReminders.request, hideFeedReminderData),
} satisfies Workers;
