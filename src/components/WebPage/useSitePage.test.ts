import {act, renderHook} from '@testing-library/react';
import {get} from '@/api';
import {settings} from '@/platform/settings';
import {Storage} from '@/session/Storage';
import {useSitePage} from './useSitePage';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/api', () => ({get: jest.fn()}));

const site = settings.webDomain;

beforeEach(() => {
  jest.replaceProperty(settings, 'mainWebSite', `https://${site}`);
  Object.assign(Storage, {isLogin: true, user: {id: 42}, synchronizing: false});
});

it.each([
  ['a page', `https://${site}/x`, `https://${site}/sso?t=1`, true],
  ['no page that comes unencrypted', `http://${site}/x`, `https://${site}/sso?t=1`, false],
  ['no page by an unencrypted way', `https://${site}/x`, `http://${site}/sso?t=1`, false],
])('signs the user in on %s', async (_case, page, signIn, isSignedIn) => {
  jest.mocked(get).mockResolvedValue({status: 1, data: signIn});
  const {result} = renderHook(() => useSitePage(page));
  await act(async () => {});
  const goUrl = isSignedIn ? `${signIn}&target_url=${encodeURIComponent(page)}` : page;
  expect(result.current).toMatchObject({goUrl, rules: {signsIn: isSignedIn}});
});
