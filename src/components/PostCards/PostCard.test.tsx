import {configureStore} from '@reduxjs/toolkit';
import {QueryClient, QueryClientProvider} from '@tanstack/react-query';
import {act, fireEvent, render, screen} from '@testing-library/react';
import type {ReactElement} from 'react';
import {Provider} from 'react-redux';
import type {PostRecord} from '@/api/posts';
import {request} from '@/api/request';
import {PostCard} from './PostCard';
import {PostCardTextColor} from './PostCardTextColor';

jest.mock('@/api/request', () => ({request: jest.fn()}));

const store = configureStore({reducer: () => null});
const shown = (element: ReactElement) => (
  <QueryClientProvider client={new QueryClient()}>
    <Provider store={store}>{element}</Provider>
  </QueryClientProvider>
);
const textOf = (element: ReactElement) => render(shown(element)).container.textContent;
const words = (length: number) => 'Mẹ ơi, '.repeat(length).slice(0, length);
const post = (fields: Partial<PostRecord>): PostRecord => ({id: 7, ...fields});
const images = [{url: 'https://a.vn/1.png'}];
const ads = {id: 3, content: 'Lớp học', action: 'Đăng ký'};

describe('texts', () => {
  it.each<[string, Partial<PostRecord>, string]>([
    ['75 characters beside a photo', {images, content: words(75)}, words(75)],
    ['76 of them', {images, content: words(76)}, `${words(75)}... Xem thêm`],
    ['36 of an advertiser', {images, ads, content: words(36)}, `${words(35)}... Xem thêm`],
    ['lines', {images, content: 'một\r\nhai\nba'}, 'một hai ba'],
    [
      'a sign of two characters at the cut',
      {images, content: `${words(74)}👶.`},
      `${words(74)}... Xem thêm`,
    ],
    ['a mention', {images, content: 'Chào @[Lan]:user(2)'}, 'Chào @Lan'],
    ['markdown', {images, editMode: 2, content: '# a', shortDescription: 'Tóm tắt'}, 'Tóm tắt'],
    ['no title', {title: 'none', seoTitle: 'Ẩn', images, content: 'Con'}, 'Con'],
    ['150 characters alone', {content: words(150)}, words(150)],
    ['151 of them', {content: words(151)}, `${words(150)}...Xem Thêm`],
  ])('shows %s', (_name, fields, expected) => {
    const text = textOf(<PostCard index={0} post={post(fields)} />);
    // Between the glyph of the menu and whatever follows the text.
    expect(text?.split(/[\uE000-\uF8FF]|Thích|localhost/)[1]).toBe(expected);
  });

  it.each<[Partial<PostRecord>, string]>([
    [{title: '012345678'}, 'Bài viết “012345678” \n đã bị xoá'],
    [{title: '0123456789', content: 'Con'}, 'Bài viết “0123456789...” \n đã bị xoá'],
    [{title: 'none', content: 'Con'}, 'Bài viết “Con” \n đã bị xoá'],
    [{title: '', content: ''}, 'Bài viết na\u0300y đã bị xoá'],
  ])('tells which one is deleted: %j', (fields, expected) => {
    const deleted = post({...fields, images, hasDeleted: true});
    expect(textOf(<PostCard index={0} post={deleted} />)).toBe(expected);
  });

  it.each([
    ['#222831', 'rgb(255, 255, 255)'],
    ['#EEEEEE', 'rgb(0, 0, 0)'],
  ])('is written on %s in %s', (color, ink) => {
    render(<PostCardTextColor data="Chào" color={color} />);
    expect(getComputedStyle(screen.getByText('Chào')).color).toBe(ink);
  });
});

it('keeps a like while its row shows other posts', async () => {
  jest.mocked(request).mockResolvedValue({status: 1, data: null, msg: ''});
  const [first, second] = [post({numberLike: 4}), post({id: 8, numberLike: 0})];
  const {rerender} = render(shown(<PostCard index={0} post={first} />));
  const heart = () => screen.getByRole('button', {name: 'Thích'});
  const isLiked = () => heart().getAttribute('aria-pressed');

  fireEvent.click(heart());
  expect([isLiked(), screen.queryByText('5') !== null]).toEqual(['true', true]);
  await act(async () => {});
  expect(jest.mocked(request).mock.calls.map(([, , body]) => body)).toEqual([{isLike: 1}]);

  rerender(shown(<PostCard index={1} post={second} />));
  expect(isLiked()).toBe('false');
  rerender(shown(<PostCard index={0} post={first} />));
  expect([isLiked(), screen.queryByText('5') !== null]).toEqual(['true', true]);
});
