import {google} from '@/platform/signInProviders';
import {Google, GoogleWithAlerts} from './Google';

it.each([
  ['at the end of a session, whom the provider may remember', Google, 1],
  ['on the sign-in screen, where there is nobody to sign out', GoogleWithAlerts, 0],
])('signs out without a signed-in user %s', async (_case, Variant, signOuts) => {
  const signOut = jest.spyOn(google, 'signOut').mockClear();
  expect(await google.isSignedIn()).toBe(false);
  await new Variant().signOut();
  expect(signOut).toHaveBeenCalledTimes(signOuts);
});
