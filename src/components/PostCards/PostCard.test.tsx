/*
 * Checks what a post card writes and how it follows its post. The first tests compare the text of
 * a rendered card, or of its coloured text box, with an exact string. The last ones draw the same
 * card again with another post or a newer record, to prove that likes and changes belong to the
 * post and not to the row that shows it.
 */
import {act, fireEvent, screen, waitFor} from '@testing-library/react';
import type {ReactElement} from 'react';
import {changePost, type PostRecord} from '@/api/posts';
import {request} from '@/api/request';
import {aPost} from '@/testing/builders';
import {renderScreen} from '@/testing/renderScreen';
import {PostCard} from './PostCard';
import {PostCardTextColor} from './PostCardTextColor';

// A bare mock: only the test that presses the heart gives it an answer.
jest.mock('@/api/request', () => ({request: jest.fn()}));
// Runs the guarded action at once, so no test has to log in.
jest.mock('@/navigation/guards', () => ({requireLogin: (run: () => void) => run()}));

const textOf = (element: ReactElement) => renderScreen(element).container.textContent;
/**
 * Repeats more than enough and then cuts, so the result has exactly `length` UTF-16 units.
 */
const words = (length: number) => 'Mẹ ơi, '.repeat(length).slice(0, length);
const images = [{url: 'https://a.vn/1.png'}];
const ads = {id: 3, content: 'Lớp học', action: 'Đăng ký'};

describe('texts', () => {
  // Beside a photo the limit is 75 characters, or 35 with `ads`; alone on a colour it is 150. In
  // the row with the emoji, 74 characters and its two units reach to 76, so a cut at 75 would
  // halve it; the expected text drops it whole.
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
    ['nulls', {title: null, user: {name: null}, images, content: null, createdAt: null}, ''],
    ['no title', {title: 'none', seoTitle: 'Ẩn', images, content: 'Con'}, 'Con'],
    ['150 characters alone', {content: words(150)}, words(150)],
    ['151 of them', {content: words(151)}, `${words(150)}...Xem Thêm`],
  ])('shows %s', (_name, fields, expected) => {
    // Icon glyphs from the private use range appear in the text content like letters, so they can
    // serve as separators.
    const text = textOf(<PostCard index={0} post={aPost(fields)} />);
    // Between the glyph of the menu and whatever follows the text.
    expect(text?.split(/[\uE000-\uF8FF]|Thích|localhost/)[1]).toBe(expected);
  });

  // Nine characters of a title stand alone, while ten are followed by dots. In the last row the
  // accent is a separate combining character, and the comparison fails if an editor merges it with
  // its letter.
  it.each<[Partial<PostRecord>, string]>([
    [{title: '012345678'}, 'Bài viết “012345678” \n đã bị xoá'],
    [{title: '0123456789', content: 'Con'}, 'Bài viết “0123456789...” \n đã bị xoá'],
    [{title: 'none', content: 'Con'}, 'Bài viết “Con” \n đã bị xoá'],
    [{title: '', content: ''}, 'Bài viết na\u0300y đã bị xoá'],
  ])('tells which one is deleted: %j', (fields, expected) => {
    // The photos are there to show that nothing but the sentence is drawn: the comparison covers
    // the entire text.
    const deleted = aPost({...fields, images, hasDeleted: true});
    expect(textOf(<PostCard index={0} post={deleted} />)).toBe(expected);
  });

  // The weighted brightness of #222831 is about 39, below the threshold of 128, so the ink is
  // white. #EEEEEE gives 238 and black ink.
  it.each([
    ['#222831', 'rgb(255, 255, 255)'],
    ['#EEEEEE', 'rgb(0, 0, 0)'],
  ])('is written on %s in %s', (color, ink) => {
    renderScreen(<PostCardTextColor data="Chào" color={color} />);
    expect(getComputedStyle(screen.getByText('Chào')).color).toBe(ink);
  });

  it('has live mentions where somebody hears of them', () => {
    const data = 'Chào @[Lan]:user(12)';
    const {rerender} = renderScreen(<PostCardTextColor data={data} />);
    expect(screen.queryByRole('link')).toBeNull();
    const onPressTag = jest.fn();
    rerender(<PostCardTextColor data={data} onPressTag={onPressTag} />);
    fireEvent.click(screen.getByRole('link', {name: '@Lan'}));
    // The id from the markup arrives as a string.
    expect(onPressTag).toHaveBeenCalledWith({id: '12', display: 'Lan', type: 'user'});
  });
});

// Each row puts a value of an unexpected shape into one field, and the card must still draw its
// text.
it.each([
  ['images', {}],
  ['videos', {url: 'https://a.vn/1.mp4'}],
  ['topics', 7],
  ['products', 'none'],
  ['comments', {}],
  ['content', 5],
  ['title', {}],
])('stands with %s that are %j', (field, value) => {
  // The computed key comes last, so the row for `content` replaces the greeting; that is why it
  // expects "5".
  const post = aPost({content: 'Chào mẹ', [field]: value});
  expect(textOf(<PostCard index={0} post={post} />)).toContain(field === 'content' ? '5' : 'Chào');
});

it('keeps a like while its row shows other posts', async () => {
  jest.mocked(request).mockResolvedValue({status: 1, data: null, msg: ''});
  const [first, second] = [aPost({numberLike: 4}), aPost({id: 8, numberLike: 0})];
  const {rerender} = renderScreen(<PostCard index={0} post={first} />);
  const heart = () => screen.getByRole('button', {name: 'Thích'});
  const isLiked = () => heart().getAttribute('aria-pressed');

  fireEvent.click(heart());
  await waitFor(() =>
    expect([isLiked(), screen.queryByText('5') !== null]).toEqual(['true', true]),
  );
  // One request in total: coming back to the post later must not be what sends the like.
  expect(jest.mocked(request).mock.calls.map(([, , body]) => body)).toEqual([{isLike: 1}]);

  // The same card now gets another post and must not carry the pressed heart over. Back at
  // `first`, whose record still says 4 likes, it shows 5 again.
  rerender(<PostCard index={1} post={second} />);
  expect(isLiked()).toBe('false');
  rerender(<PostCard index={0} post={first} />);
  expect([isLiked(), screen.queryByText('5') !== null]).toEqual(['true', true]);
});

it('follows its post: a change made elsewhere, then what a refresh brings', async () => {
  // `readAt` decides which is newer. The change made below outranks a record read at 1, while the
  // refreshed one is dated after it and replaces the count of 9 with 12.
  const shown = aPost({content: 'Cũ', numberLike: 4, readAt: 1});
  const {rerender, queryClient} = renderScreen(<PostCard index={0} post={shown} />);
  act(() => changePost(queryClient, shown, () => ({numberLike: 9})));
  await screen.findByLabelText('9 lượt thích');

  const refreshed = aPost({content: 'Mới', numberLike: 12, readAt: Date.now() + 1});
  rerender(<PostCard index={0} post={refreshed} />);
  expect(screen.getByLabelText('12 lượt thích')).toBeTruthy();
  expect(screen.getByText('Mới')).toBeTruthy();
  rerender(<PostCard index={0} post={{...refreshed, hasDeleted: true}} />);
  expect(screen.getByText(/đã bị xoá/)).toBeTruthy();
});
