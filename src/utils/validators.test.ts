import {settings} from '@/platform/settings';
import {
  extractYoutubeVideoId,
  isImageAsset,
  isLink,
  isNullOrEmpty,
  isPhoneNumber,
  isVideoAsset,
  plainPhone,
  wordsOnly,
} from './validators';

describe('isNullOrEmpty', () => {
  it.each([undefined, null, false, 0, Number.NaN, '', ' \n ', [], {}, new Date()])(
    'finds nothing in %p',
    value => expect(isNullOrEmpty(value)).toBe(true),
  );
  it.each([1, -1, 'a', '0', [0], {a: undefined}, true, () => {}])('finds something in %p', value =>
    expect(isNullOrEmpty(value)).toBe(false),
  );
});

describe('isLink', () => {
  it.each([
    'https://vemalo.vn',
    'http://www.a-b.com.vn:8080/path?query=1#part',
    'first line\nhttps://a.vn/x',
    `${settings.uploadHostRoot}photo.webp`,
  ])('accepts %p', text => expect(isLink(text)).toBe(true));

  it.each([
    undefined,
    '',
    'https://Vemalo.vn',
    'https://a.vn?query=1',
    'https://127.0.0.1/x',
    'https://nodot/x',
    'see https://a.vn/x',
    'ftp://a.vn',
    // A configured host has to be the host itself, not a part of the address.
    'http://localhostevil:8080/x',
    'http://localhost:8080@127.0.0.1/x',
  ])('refuses %p', text => expect(isLink(text)).toBe(false));
});

describe('isPhoneNumber', () => {
  it.each(['0912345678', '+84912345678', 'Gọi 0387654321', '120912345678', '0599999999'])(
    'finds a number in %p',
    text => expect(isPhoneNumber(text)).toBe(true),
  );
  it.each(['091234567', 912345678, '0952345678', '09123456789', '0912345678a', '0212345678'])(
    'finds none in %p',
    value => expect(isPhoneNumber(value)).toBe(false),
  );
});

it.each([
  '0912 345 678',
  '0912.345.678',
  '+84 912-345-678',
  '\u202a+84 912\u2011345\u00a0678\u202c',
])('sends %p as 0912345678', text => expect(plainPhone(text)).toBe('0912345678'));

it('tells pictures from videos by the first part of their type', () => {
  expect(['image/jpeg', 'photo', 'video', 'images/x', undefined].map(isImageAsset)).toEqual([
    true,
    true,
    false,
    false,
    false,
  ]);
  expect(['video/mp4', 'video', 'image/png', null].map(isVideoAsset)).toEqual([
    true,
    true,
    false,
    false,
  ]);
});

it('leaves only the words of an answer', () => {
  expect(wordsOnly(' Hello,  my "dear"  World! ', {toLowerCase: true})).toBe('hello my dear world');
  expect(wordsOnly("It's [a] back\\slash; Mẹ-Bé 2")).toBe("It's a back slash Mẹ Bé 2");
  expect(wordsOnly('Mẹ'.normalize('NFD'))).toBe('Mẹ');
  expect(wordsOnly('ok', {toUpperCase: true})).toBe('OK');
});

it('reads the id of a YouTube page address in its one form', () => {
  expect(extractYoutubeVideoId('https://www.youtube.com/watch?v=abc_123')).toBe('abc_123');
  expect(extractYoutubeVideoId('https://youtu.be/abc_123')).toBe('');
});
