// Tells the service about the onboarding, and asks it which page to show at the end.
import {call, put} from 'redux-saga/effects';
import {type ApiResponse, getRequestUrl, url} from '@/api';
import {request} from '@/api/request';
import {on, type Workers} from '../workers';
import {
  autoFollowGroupFBCampaign,
  getLinkLandingPage,
  type LandingLink,
  type LandingLinkRequest,
  logOnBoardingSuccessStatus,
} from './actions';

/** Nobody should wait longer for a page that she didn't ask for. */
const LINK_LIMIT = 3000;

/**
 * The reducer has set the status to "success" on the same action before this runs, so a failed
 * call changes nothing in the state.
 */
function* onFinished() {
  try {
    yield call(request, getRequestUrl(url.users, {partial: 'finishOnboarding'}), 'POST');
  } catch {
    // On this device the onboarding is done all the same.
  }
}

/**
 * `productLine` wins: with "loseWeight" and a `productType` of "x", only the line gets into the
 * query. It also chooses between the two addresses. `skip` is added in both cases, but only when
 * true.
 */
function addressOfLink({productLine, productType, note, skip}: LandingLinkRequest) {
  const product = productLine ? {productLine} : productType ? {productType, note} : {};
  const query = {package: 'vemalo20', ...product, ...(skip ? {skip: 'true'} : {})};
  return productLine
    ? getRequestUrl(url.landingPageV1, null, query)
    : getRequestUrl(url.onBoarding, {partial: url.landingPageV2}, query);
}

function* onGetLink({payload}: ReturnType<typeof getLinkLandingPage.request>) {
  let answer: ApiResponse<LandingLink>;
  try {
    answer = yield call(request, addressOfLink(payload), 'GET', undefined, {timeout: LINK_LIMIT});
  } catch (error) {
    // This path returns early, so the callback below isn't reached and the caller hears just once.
    payload.callback(null);
    yield put(getLinkLandingPage.failure(error));
    return;
  }
  // Only status 1 counts, and an empty answer goes the way of a refusal. Status 1 without data
  // gives the caller null, though the store gets the success action.
  const isFound = answer?.status === 1;
  payload.callback((isFound && answer.data) || null);
  yield put(isFound ? getLinkLandingPage.success(answer.data) : getLinkLandingPage.failure(answer));
}

/**
 * A success reaches the store with or without callbacks. A refusal or a failed call does so only
 * when the caller gave `callbackError`, which gets the answer's data in the first case and an
 * empty object in the second.
 */
function* onFollowCampaign({payload}: ReturnType<typeof autoFollowGroupFBCampaign.request>) {
  const {facebookCampaignId, phone, callbackSuccess, callbackError} = payload;
  const address = getRequestUrl(url.onBoarding, {partial: url.presentFacebookCampaignId});
  try {
    const {status, data}: ApiResponse = yield call(request, address, 'POST', {
      facebookCampaignId,
      phone,
    });
    if (status === 1) {
      callbackSuccess?.(data);
      yield put(autoFollowGroupFBCampaign.success(data));
    } else if (callbackError) {
      callbackError(data);
      yield put(autoFollowGroupFBCampaign.failure(data));
    }
  } catch (error) {
    if (!callbackError) return;
    callbackError({});
    yield put(autoFollowGroupFBCampaign.failure(error));
  }
}

export const onBoardingWorkers = {
  watchUserOnBoardingSuccess: on(logOnBoardingSuccessStatus, onFinished),
  watchGetLinkOnboarding: on(getLinkLandingPage.request, onGetLink),
  watchAutoFollowGroupFBCampaign: on(autoFollowGroupFBCampaign.request, onFollowCampaign),
} satisfies Workers;
