/*
 * Runs useSitePage with a faked service answer to see when the way to a page leads through the web
 * site's sign-in, and how long that sign-in lasts. `Storage.synchronizing` carries the result from
 * one opened page to the next, so the tests watch it as well as the address.
 */
import {act, renderHook} from '@testing-library/react';
import {get} from '@/api';
import {settings} from '@/platform/settings';
import {userLeft} from '@/session/owner';
import {Storage} from '@/session/Storage';
import {useSitePage} from './useSitePage';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/api', () => ({get: jest.fn()}));

const site = settings.webDomain;

// The tests change `synchronizing`, so it is set back before each one; otherwise an earlier
// sign-in could spare a later test its own.
beforeEach(() => {
  jest.replaceProperty(settings, 'mainWebSite', `https://${site}`);
  Object.assign(Storage, {isLogin: true, user: {id: 42}, synchronizing: false});
});

const page = `https://${site}/x`;
const signIn = `https://${site}/sso?t=1`;
/**
 * Changes the scheme alone, so each case differs from the expected address in nothing but
 * encryption.
 */
const unencrypted = (address: string) => address.replace('https:', 'http:');

it.each([
  ['a page', page, signIn],
  ['a page that is named without encryption', unencrypted(page), signIn],
  ['a page by a way that is named without encryption', page, unencrypted(signIn)],
])('signs the user in on %s, always encrypted', async (_case, page, way) => {
  jest.mocked(get).mockResolvedValue({status: 1, data: way});
  const {result} = renderHook(() => useSitePage(page));
  // Lets the faked answer arrive and the hook draw anew before the result is read.
  await act(async () => {});
  // The way already has a query, `?t=1`, so the page is joined to it with `&`, encoded to stay a
  // single parameter.
  const goUrl = `${signIn}&target_url=${encodeURIComponent(`https://${site}/x`)}`;
  expect(result.current).toMatchObject({goUrl, rules: {signsIn: true}});
});

// An unencrypted way is put right only on the site's own host; here the page opens directly,
// without a sign-in.
it.each([
  ['a foreign page', 'https://a.vn/x', signIn],
  ['a page by a foreign way without encryption', page, 'http://a.vn/sso?t=1'],
])('does not sign the user in on %s', async (_case, page, way) => {
  jest.mocked(get).mockResolvedValue({status: 1, data: way});
  const {result} = renderHook(() => useSitePage(page));
  await act(async () => {});
  expect(result.current).toMatchObject({goUrl: page, rules: {signsIn: false}});
});

describe('the sign-in of the web site', () => {
  const state = {url: page, title: '', canGoBack: false};
  async function open() {
    const {result} = renderHook(() => useSitePage(page));
    await act(async () => {});
    return result;
  }
  // One whole load as a web view reports it: first the start, then the end.
  function load({rules}: ReturnType<typeof useSitePage>) {
    for (const loading of [true, false]) rules.onNavigation({...state, loading});
  }
  beforeEach(() => jest.mocked(get).mockResolvedValue({status: 1, data: signIn}));

  it('lasts once the page has loaded', async () => {
    // Both are opened before either has loaded, so neither can rely on the other's sign-in.
    const [first, second] = [await open(), await open()];
    expect([first, second].map(({current}) => current.rules.signsIn)).toEqual([true, true]);
    // The page that was there before may end its load only now.
    for (const loading of [false, true]) first.current.rules.onNavigation({...state, loading});
    // An end without a start before it doesn't count, and the start that follows isn't enough by
    // itself; only the next end completes the sign-in.
    expect(Storage.synchronizing).toBe(false);
    first.current.rules.onNavigation({...state, loading: false});
    expect((await open()).current.goUrl).toBe(page);
  });

  it('does not come back with a further load of the page once it has ended', async () => {
    const {current} = await open();
    load(current);
    // Stands for the end of the sign-in; the second load by the same page must not set it again.
    Storage.synchronizing = false;
    load(current);
    expect(Storage.synchronizing).toBe(false);
  });

  it('is made anew after the page has broken off, with another address', async () => {
    const result = await open();
    // Android says first that the page has loaded.
    load(result.current);
    // Has to take back the sign-in that the load just before seemed to complete.
    result.current.rules.onLoadFailed();
    jest.mocked(get).mockResolvedValue({status: 1, data: `${signIn}0`});
    await act(async () => result.current.rules.onRetry());
    // The new way ends in `t=10`; the `&` after it makes sure that the whole new value is there,
    // not the old `t=1`.
    expect(result.current.goUrl).toContain(`${signIn}0&`);
    // The way to the page passes freely again.
    expect(result.current.rules.shouldLoad({url: 'https://a.vn/x', title: ''})).toBe(true);
    expect((await open()).current.goUrl).toContain(`${signIn}0&`);
  });

  it('is not that of the next user', async () => {
    const {current} = await open();
    // The user leaves between the opening and the load, so a load that ends late must not count
    // for whoever comes next.
    userLeft();
    load(current);
    expect(Storage.synchronizing).toBe(false);
  });
});
