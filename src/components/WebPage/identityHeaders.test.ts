/*
 * Checks that the access token goes to encrypted pages of the site alone, while the application's
 * id goes to each address listed.
 */
import {settings} from '@/platform/settings';
import {Storage} from '@/session/Storage';
import {identityHeaders} from './identityHeaders';

const site = settings.webDomain;

beforeEach(() => {
  jest.replaceProperty(settings, 'mainWebSite', `https://${site}/`);
  jest.replaceProperty(Storage, 'accessToken', 'token');
});

// The foreign addresses contain the site's name, so a mere search for it would give the token
// away.
it.each([
  [`https://${site}/thuc-hanh/1`, 'token'],
  [`http://${site}/thuc-hanh/1`, undefined],
  [`https://foreign.example/?from=${site}`, undefined],
  [`https://${site}.foreign.example/`, undefined],
])('gives %s the authorization %s', (address, token) => {
  expect(identityHeaders(address).Authorization).toBe(token);
  expect(identityHeaders(address).AppID).toBe('13');
});
