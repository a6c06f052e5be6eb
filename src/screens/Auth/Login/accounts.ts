// Signing in with an account of another service: it says who the person is, and the service of this
// application checks that.
import {settings} from '@/platform/settings';
import {apple, facebook} from '@/platform/signInProviders';
import {Storage} from '@/session/Storage';
import {type LoginRequest, type LoginResult, login} from '@/store/app';
import type {GoogleWithAlerts} from '@/store/app/Google';

type AccountKind = 'apple' | 'facebook' | 'google';

export type Outcomes = {
  /** False once the person has left the sign-in. */
  isAwaited: () => boolean;
  onSuccess: (result: LoginResult) => void;
  /** The message is the service's; the code comes from the account's own side. */
  onFailure: (kind: AccountKind, message?: string, code?: string) => void;
};

type SignInRecord = Omit<LoginRequest['user'], 'authType'>;

/** The identity is missing when the person declined or the other service answered without one. */
async function signInAs(
  kind: AccountKind,
  identify: () => Promise<SignInRecord | undefined>,
  {isAwaited, onSuccess, onFailure}: Outcomes,
) {
  let record: SignInRecord | undefined;
  let code: string | undefined = 'error';
  try {
    record = await identify();
  } catch (error) {
    ({code} = error as {code?: string});
  }
  if (!isAwaited()) return;
  if (!record) return onFailure(kind, undefined, code);
  Storage.CentralStore.dispatch(
    login.request({
      user: {...record, authType: kind},
      callbackSuccess: onSuccess,
      callbackError: message => onFailure(kind, message),
    }),
  );
}

async function appleIdentity() {
  const {identityToken, user, email, fullName} = await apple.signIn();
  if (!identityToken) return undefined;
  return {
    apple_family_name: fullName?.familyName ?? '',
    apple_given_name: fullName?.givenName ?? '',
    apple_user: user,
    apple_token: identityToken,
    apple_email: email ?? '',
  };
}

/** Seventeen digits don't fit a number: rounded, they would name another person. */
const idOf = (digits: string) => (Number.isSafeInteger(Number(digits)) ? Number(digits) : digits);

async function facebookIdentity() {
  await facebook.logOut();
  const {isCancelled} = await facebook.logIn(['email', 'public_profile']);
  const token = isCancelled ? undefined : await facebook.currentAccessToken();
  if (!token) return undefined;
  return {
    facebookId: idOf(token.userID),
    accessToken: token.accessToken,
    facebookAppId: settings.facebookAppId,
  };
}

async function googleIdentity(google: GoogleWithAlerts) {
  const result = await google.signIn();
  if (!result) return undefined;
  const {user, idToken} = result;
  return {
    name: user.name,
    googleId: user.id,
    mail: user.email,
    accessToken: idToken,
    avatar: user.photo,
    package: Storage.deviceInfo.packageName,
    firebase_project: settings.pushProject,
  };
}

export const signInWithApple = (outcomes: Outcomes) => signInAs('apple', appleIdentity, outcomes);
export const signInWithFacebook = (outcomes: Outcomes) =>
  signInAs('facebook', facebookIdentity, outcomes);
export const signInWithGoogle = (google: GoogleWithAlerts, outcomes: Outcomes) =>
  signInAs('google', () => googleIdentity(google), outcomes);
