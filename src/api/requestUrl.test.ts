import {getQueryString, getRequestUrl, uri, url} from '.';
import {pathOf} from './requestUrl';

const base = getRequestUrl('');

describe('getRequestUrl', () => {
  it.each([
    [getRequestUrl('feeds', {parentId: 0}), 'feeds'],
    [getRequestUrl('feeds', null, {}), 'feeds'],
    [
      getRequestUrl(url.shopProduct, {partial: 'qnas', parentId: 15}, {limit: 2, offset: 0}),
      'shops/products/15/qnas?limit=2&offset=0',
    ],
    [
      getRequestUrl('a', {action: 'd', subId: 3, partial: 'b', parentId: 1}, undefined, true),
      'a/1/b/3/d',
    ],
    [getRequestUrl('posts', undefined, {ids: [4, 7]}), 'posts?ids[]=4&ids[]=7'],
    [
      getQueryString('posts?a=1', {'tên gọi': 'bé & mẹ'}),
      'posts?a=1&t%C3%AAn%20g%E1%BB%8Di=b%C3%A9%20%26%20m%E1%BA%B9',
    ],
    [getQueryString('posts', null), 'posts'],
  ])('builds %s', (address, expected) => {
    expect(address).toBe(base + expected);
  });
});

it.each([
  [7, 'users/7/follow'],
  ['c5-a_1', 'users/c5-a_1/follow'],
  ['../onboarding/sendOtp?phone=0912345678', 'users/-/follow'],
  ['7/hide#', 'users/-/follow'],
  ['..', 'users/-/follow'],
])('sends only what can be an id: %s', (id, expected) => {
  const address = getRequestUrl('users', {parentId: id, action: 'follow'});
  expect(address).toBe(base + expected);
  expect(pathOf`users/${id}/follow`).toBe(expected);
});

it('attaches a parameter to an address, and nothing to none', () => {
  expect(uri.attachParam('', 'a', 1)).toBeUndefined();
  expect(uri.attachParam('http://a.vn/x', 'tên', 'a b')).toBe('http://a.vn/x?tên=a%20b');
  expect(uri.attachParam('http://a.vn/x?b=1', 'a', 1)).toBe('http://a.vn/x?b=1&a=1');
});
