// What the session's requests ask of the service, and what follows from a sign-in.
import {call, put, race, spawn, take} from 'redux-saga/effects';
import {type ApiResponse, getRequestUrl, post, uri, url} from '@/api';
import {refreshFCMToken} from '@/api/pushToken';
import {request} from '@/api/request';
import {PUBSUB_TOPIC, publish} from '@/session/bus';
import {signedInAgain} from '@/session/endedSignIn';
import {forgetUnshownData} from '@/session/queryCache';
import {Storage} from '@/session/Storage';
import {updateUserAssistant} from '../family/actions';
import {youngestFirst} from '../family/slices';
import {setOnBoardingStatus} from '../onBoarding';
import {on, type Workers} from '../workers';
import {
  checkUserExist,
  type LoginRequest,
  type LoginResult,
  leaveLogin,
  login,
  signup,
  verifyOTP,
} from './actions';
import {forgetUser} from './logOut';
import {logSignIn} from './signInAnalytics';

/**
 * A request may also resolve with nothing, which the workers below take for a failure.
 */
type Answer<Data> = ApiResponse<Data> | undefined;
type SignInAnswer = Answer<Omit<LoginResult, 'authType'>>;
/**
 * A reply sets `answer` and a rejection sets `failure`, so `answer ?? failure` gives the reason in
 * both cases.
 */
type Outcome<Data> = {answer?: Answer<Data>; failure?: unknown};

/** Never rejects, so that a lost connection and a refusal take the same way. */
const outcomeOf = <Data>(sending: Promise<Answer<Data>>): Promise<Outcome<Data>> =>
  sending.then(
    answer => ({answer}),
    failure => ({failure}),
  );

/** Someone has been signed in until now, and it isn't she who signs in. */
const isSomebodyElse = ({user}: LoginResult) =>
  Boolean(Storage.user?.id) && Storage.user?.id !== user.id;

/**
 * Only the address depends on `authType`; the body is the whole `user` either way.
 */
function requestSignIn(user: LoginRequest['user']) {
  const address = user.authType === 'apple' ? uri.appleUserAuths() : uri.userAuths();
  return outcomeOf(post(address, user) as Promise<SignInAnswer>);
}

/** The session must stand, in the store and in `Storage`, before the caller goes on. */
function* startSession(result: LoginResult) {
  const {user} = result;
  // Whoever reads the user's first baby means the youngest.
  const babies = user.babies && youngestFirst(user.babies);
  // Babies that the service left out stay undefined. This put also starts `onUserLoginSuccess`,
  // which fills `Storage`.
  yield put(login.success({...result, user: {...user, babies}}));
  yield put(setOnBoardingStatus(Boolean(user.onboardingSuccess)));
}

function* onLoginRequest({payload}: ReturnType<typeof login.request>) {
  const {user, callbackError} = payload;
  // If `leaveLogin` comes first, `outcome` is undefined and a reply that arrives later is ignored,
  // so nobody is signed in after leaving the login.
  const [outcome]: (Outcome<LoginResult> | undefined)[] = yield race([
    call(requestSignIn, user),
    take(leaveLogin),
  ]);
  // Whoever has left gets neither a callback nor a failure action.
  if (!outcome) return;
  const {answer, failure} = outcome;
  // A status of 0 discards the data, so a refusal fails the check below even if it carries a user.
  const data = answer?.status ? answer.data : undefined;
  if (!data?.user?.id || !data.token) {
    yield call(callbackError, answer?.msg);
    // After a refusal the reason is the answer itself. After a lost connection there is no answer:
    // `callbackError` has received undefined, and the reason is the error.
    yield put(login.failure(answer ?? failure));
    return;
  }
  const result = {...data, authType: user.authType};
  // A user who leaves takes all her workers along: the sign-in of the next one goes on by itself.
  yield isSomebodyElse(result) ? spawn(replaceUser, payload, result) : call(begin, payload, result);
}

/**
 * The callback runs after the session has started, so it can already rely on `Storage` and the
 * store.
 */
function* begin({callbackSuccess}: LoginRequest, result: LoginResult) {
  yield call(startSession, result);
  yield call(callbackSuccess, result);
}

function* replaceUser(payload: LoginRequest, result: LoginResult) {
  // This must finish before `begin`, or the forgetting would fall on the new user's session.
  yield call(forgetUser, Storage.CentralStore.dispatch);
  yield call(begin, payload, result);
}

/** `Storage` comes first: whoever asked for the sign-in goes on as soon as this function waits. */
function* onUserLoginSuccess({payload}: ReturnType<typeof login.success>) {
  const {user, token, newUser, authType, isStudent, groups} = payload;
  // Compared before `Storage.user` is overwritten below; afterwards the two ids would always be
  // equal.
  const isHereAgain = Storage.user?.id === user.id;
  Storage.isLogin = true;
  Storage.accessToken = token;
  Storage.user = {...user, newUser, authType, isStudent, groups};
  // A user who signs in again keeps her cached data. For a first or a different user the ids
  // differ, so the cache is cleared and the courses are announced as changed.
  if (!isHereAgain) {
    forgetUnshownData();
    publish(PUBSUB_TOPIC.COURSE_UPDATED);
  }
  // Announced only now, when the new token and user are in `Storage`.
  signedInAgain();
  publish(PUBSUB_TOPIC.PREGNANT_UPDATED);
  yield put(
    updateUserAssistant({pregnant: user.userPregnancy, children: user.babies ?? [], posts: []}),
  );
  // From here on the function may wait. `refreshFCMToken` starts once `logSignIn` has finished.
  yield call(logSignIn, payload);
  yield call(refreshFCMToken);
}

function* onSignupRequest({payload}: ReturnType<typeof signup.request>) {
  const {user, callbackSuccess, callbackError} = payload;
  const sending = post(getRequestUrl(url.signup), user) as Promise<SignInAnswer>;
  const {answer, failure}: Outcome<LoginResult> = yield outcomeOf(sending);
  try {
    // A refusal, an answer without a user and a lost connection all leave through the `catch`,
    // which calls back and puts the failure in one place.
    if (answer?.status !== 1 || !answer.data?.user?.id) throw answer ?? failure;
    // A signup ends as a sign-in: `startSession` puts `login.success`, and this worker puts no
    // success action of `signup`.
    const result = {...answer.data, authType: 'phone_number' as const};
    yield call(startSession, result);
    if (callbackSuccess) yield call(callbackSuccess, result);
  } catch (reason) {
    if (callbackError) yield call(callbackError);
    yield put(signup.failure(reason));
  }
}

function* onCheckUserExist({payload}: ReturnType<typeof checkUserExist.request>) {
  const {phone, callbackSuccess, callbackError} = payload;
  const sending = request(getRequestUrl(url.checkUser), 'POST', {phone});
  const {answer, failure}: Outcome<unknown> = yield outcomeOf(sending);
  // Only status 1 is a success. Either way the callback runs before the result action is put.
  if (answer?.status === 1) {
    yield call(callbackSuccess, answer.data);
    yield put(checkUserExist.success(answer.data));
  } else {
    yield call(callbackError, answer?.msg);
    yield put(checkUserExist.failure(answer ?? failure));
  }
}

function* onVerifyOTP({payload}: ReturnType<typeof verifyOTP.request>) {
  const {phone, otp, callback} = payload;
  const sending = request(getRequestUrl(url.verifyOTPs), 'POST', {phone, otp});
  const {answer, failure}: Outcome<unknown> = yield outcomeOf(sending);
  // One callback serves both ends and gets true or false; a lost connection counts as not
  // verified. The constant also narrows `answer`, so that `answer.data` type-checks below.
  const isVerified = answer?.status === 1;
  yield call(callback, isVerified);
  yield put(isVerified ? verifyOTP.success(answer.data) : verifyOTP.failure(answer ?? failure));
}

/**
 * `login.success` has a worker of its own because both the login and the signup end in it.
 * `satisfies` checks the shape but keeps the exact keys in the type.
 */
export const appWorkers = {
  watchUserRequestLogin: on(login.request, onLoginRequest),
  watchUserLoginSuccess: on(login.success, onUserLoginSuccess),
  watchUserRequestSignup: on(signup.request, onSignupRequest),
  watchCheckUserExist: on(checkUserExist.request, onCheckUserExist),
  watchVerifyOTP: on(verifyOTP.request, onVerifyOTP),
} satisfies Workers;
