import {getQueryParams, getUrlObjectId, getUrlWithoutQueryParams, pareUrl} from './url';

it.each([
  ['?a=1&b=x%20y+z', {a: '1', b: 'x y z'}],
  ['a=1&a=2', {a: '2'}],
  ['a=&b=c=d', {a: '', b: 'c=d'}],
  ['?bare&a=1', {'bare&a': '1'}],
  ['', {}],
])('reads the query %p', (query, params) => expect(getQueryParams(query)).toEqual(params));

it('reads a long query without a value in one go', () =>
  expect(getQueryParams('a'.repeat(1e6))).toEqual({}));

it('throws on a malformed percent-escape', () => {
  expect(() => pareUrl('https://a.vn/x?t=50%')).toThrow();
});

describe('pareUrl', () => {
  it('takes an address apart', () => {
    expect(pareUrl('https://Web.vemalo.vn:81/o/profile.html?utm_source=fb#top')).toEqual({
      protocol: 'https:',
      host: 'web.vemalo.vn:81',
      hostname: 'web.vemalo.vn',
      port: '81',
      origin: 'https://web.vemalo.vn:81',
      pathname: 'o/profile',
      query: '?utm_source=fb',
      params: {utm_source: 'fb'},
      hash: '#top',
    });
  });

  it.each([
    ['https://a.vn/', ''],
    ['https://a.vn/x.html/y.html', 'x/y.html'],
    ['https://a.vn/giam-50%', 'giam-50%'],
    ['/question/show/1.html?x=1', 'question/show/1'],
    ['vemalo://home/feed', 'feed'],
  ])('reads the path of %p', (url, pathname) => expect(pareUrl(url).pathname).toBe(pathname));

  it('finds no host where there is none', () => {
    expect(pareUrl('/question/show/1.html')).toMatchObject({hostname: '', origin: ''});
  });
});

it.each([
  [['https://a.vn/question/show/123.html'], 123],
  [['https://a.vn/question/show/123.html?from=9'], 123],
  [['https://a.vn/question/show/123'], 0],
  [['https://a.vn/ao-so-sinh-456?x=1', '-', ''], 456],
  [['https://a.vn/about.html'], 0],
  [[undefined as unknown as string], 0],
] as [[string, string?, string?], number][])('finds the id in %p', (input, id) =>
  expect(getUrlObjectId(...input)).toBe(id),
);

it('names a page without what its link was tracked by', () => {
  expect(getUrlWithoutQueryParams('https://a.vn:81/b/c?utm=1#d')).toBe('a.vn/b/c');
});
