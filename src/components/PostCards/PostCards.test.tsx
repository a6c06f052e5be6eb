/*
 * Tests the parts of a card on their own: header, picture, comments, collapsed text, sponsored
 * article and like bar. Navigation, analytics and the opener are mocked, so a press is judged by
 * the calls it causes. The like bar's tests also hold back the service's answers and give them one
 * by one, to check the count between a tap and its outcome.
 */
import {act, fireEvent, render, screen} from '@testing-library/react';
import {createRef} from 'react';
import {logUserInfo} from '@/analytics/events';
import type {CommentRecord} from '@/api/posts';
import {directAds} from '@/navigation/routing';
import {open} from '@/platform/opener';
import {Storage} from '@/session/Storage';
import {CardHeader, CardImage, LightContent, Statistic, TextAdsArticle} from '.';
import {Comments} from './Comments';

// Without a factory Jest replaces the functions of the module by mocks, which lets the tests count
// calls of `directAds`.
jest.mock('@/navigation/routing');
// The rest of the module stays real; only the hook is replaced.
jest.mock('@/analytics', () => ({
  ...jest.requireActual('@/analytics'),
  useAnalytics: () => ({ads: jest.fn()}),
}));
// Async, so that code which waits for the result or chains on it gets a promise.
jest.mock('@/analytics/events', () => ({logUserInfo: jest.fn(async () => {})}));
jest.mock('@/platform/opener', () => ({open: jest.fn(async () => {})}));

// Forgets the recorded calls but keeps the implementations given above.
beforeEach(() => jest.clearAllMocks());

const HOUR = 60 * 60;
/**
 * In whole seconds, not milliseconds.
 */
const hoursAgo = (hours: number) => Math.floor(Date.now() / 1000) - hours * HOUR;
/**
 * The pattern is five characters long, so a length divisible by five ends in a space. The expected
 * cuts below rely on that.
 */
const words = (length: number) => 'abcd '.repeat(length).slice(0, length);

describe('a header', () => {
  // 173 hours still show the time and 193 don't, unless it is forced.
  it.each([
    [7 * 24 + 5, false, true],
    [8 * 24 + 1, false, false],
    [8 * 24 + 1, true, true],
  ])('of a post of %i hours', (hours, forceShowTime, showsTime) => {
    // A header without its time has the title as its entire text, which is what the comparison
    // looks for.
    const time = hoursAgo(hours);
    const {container} = render(<CardHeader title="Lan" {...{time, forceShowTime}} />);
    expect(container.textContent !== 'Lan').toBe(showsTime);
  });

  it('marks only authors whose tick is 1, and waits only under a back button', () => {
    const {rerender} = render(<CardHeader title="Lan" hasTick={1} isLoading />);
    expect(screen.queryByLabelText('Đã xác minh')).not.toBeNull();
    // The cast gets `true` past the type check, to show that a merely truthy value earns no tick.
    rerender(<CardHeader title="Lan" hasTick={true as never} />);
    expect(screen.queryByLabelText('Đã xác minh')).toBeNull();
    rerender(<CardHeader title="Lan" isLoading onPressBack={() => {}} />);
    expect(screen.queryByText('Lan')).toBeNull();
    // The one button left is the way back, which has to work while the rest is loading.
    expect(screen.getAllByRole('button')).toHaveLength(1);
  });
});

describe('a picture', () => {
  const size = {width: 100, height: 100};

  it('stays covered until it is revealed, and is covered anew when it is another one', () => {
    const onPress = jest.fn();
    const picture = (uri: string, isSensitive = true) => (
      <CardImage {...size} source={{uri}} isSensitive={isSensitive} onPress={onPress} />
    );
    const {rerender} = render(picture('https://a.vn/1.png'));
    // The same picture, no longer marked as sensitive, keeps its cover: the next line would throw
    // if the button to reveal it were gone.
    rerender(picture('https://a.vn/1.png', false));
    fireEvent.click(screen.getByRole('button', {name: /Xem đầy đủ ảnh/}));
    const tapArea = screen.getByRole('button', {name: 'Xem ảnh'});
    // Two taps right after each other must count as one.
    fireEvent.click(tapArea);
    fireEvent.click(tapArea);
    expect(onPress).toHaveBeenCalledTimes(1);
    rerender(picture('https://a.vn/2.png'));
    expect(screen.queryByRole('button', {name: /Xem đầy đủ ảnh/})).not.toBeNull();
  });

  it('without a web address shows only as a local file', () => {
    // The address has a `file:` scheme, so without `fallback` there is nothing to press.
    const file = {...size, source: {uri: 'file:///a.png'}, onPress: () => {}};
    const {rerender} = render(<CardImage {...file} />);
    expect(screen.queryByRole('button')).toBeNull();
    rerender(<CardImage {...file} fallback />);
    expect(screen.queryByRole('button')).not.toBeNull();
  });
});

it('a comment opens its post once it is stored', () => {
  const onPressItem = jest.fn();
  const card = (comment: CommentRecord) => (
    <Comments comments={[comment]} onPressItem={onPressItem} />
  );
  // A comment that isn't stored yet is disabled and has the current time as its id, which must not
  // be passed on as the one to open.
  const {rerender} = render(card({id: Date.now(), content: 'Mới', isDisabled: true}));
  fireEvent.click(screen.getByText('Mới'));
  expect(onPressItem).not.toHaveBeenCalled();
  rerender(card({id: 2, content: 'Mới'}));
  fireEvent.click(screen.getByText('Mới'));
  expect(onPressItem).toHaveBeenCalledWith({priorityCommentId: 2});
});

describe('a text', () => {
  const shown = (title: string, content: string, showFull = false) => {
    const {container, unmount} = render(<LightContent {...{title, content, showFull}} />);
    // Text content joins paragraphs with nothing in between, hence the "ab" expected for the full
    // form.
    const text = container.textContent;
    unmount();
    return text;
  };
  const title = 'T'.repeat(20);

  // The limit is 300 for title and content together. A title of 20 leaves 280, and as the 280th
  // character is a space, 279 are kept. 60 and 240 fit exactly. Content without a space has no
  // place to cut and is dropped whole. A title of 320 is itself cut to 299 and leaves no room for
  // content.
  it.each([
    ['cut before the last space', title, words(500), `${title}${words(279)}... Xem thêm`],
    ['just short enough', 'T'.repeat(60), words(240), 'T'.repeat(60) + words(240).trim()],
    ['without a space', title, 'a'.repeat(500), `${title}... Xem thêm`],
    ['under a long title', words(320), 'a', `${words(299)}... Xem thêm`],
  ])('%s', (_name, title, content, expected) => {
    expect(shown(title, content)).toBe(expected);
  });

  it('in full shows all of it, a long title with a link', () => {
    // Longer than the limit, yet shown uncut with the link after it. The three line breaks
    // separate two paragraphs and leave no empty one between them.
    const title = 'T'.repeat(320);
    expect(shown(title, 'a\n\n\nb', true)).toBe(`${title} Xem thêmab`);
  });
});

describe('a sponsored article', () => {
  const data = {id: 1, content: 'Mua', action: 'Xem', targetType: 1, targetId: 5};

  // The host decides. The domain and its subdomain open outside, while an address that has the
  // name only in its query, or follows another scheme, goes to `directAds`.
  it.each([
    ['https://zalo.me/1', true],
    ['https://chat.zalo.me/1', true],
    ['https://evil.vn/?zalo.me', false],
    ['javascript:alert(1)//zalo.me', false],
    [undefined, false],
  ])('at %s', (url, opensOutside) => {
    render(<TextAdsArticle data={data} post={url ? {id: 3, ads: {id: 1, url}} : undefined} />);
    fireEvent.click(screen.getByRole('link'));
    expect(jest.mocked(open).mock.calls).toEqual(opensOutside ? [[url]] : []);
    expect(directAds).toHaveBeenCalledTimes(opensOutside ? 0 : 1);
    // The visit is logged whenever there is an address, whichever way the press leads.
    expect(logUserInfo).toHaveBeenCalledTimes(url ? 1 : 0);
  });
});

describe('the like bar', () => {
  type Done = (hasSucceeded: boolean) => void;
  // The callbacks of `likePost` in the order of the calls, so that a test can choose when and how
  // each request ends.
  let answers: Done[];
  const onLikePost = jest.fn();
  // Gives the tests the instance, whose methods they call directly.
  const bar = createRef<Statistic>();
  const likePost = jest.fn((_id: unknown, _isLike: boolean, done?: Done) => {
    answers.push(done as Done);
  });
  const answer = (index: number, hasSucceeded: boolean) =>
    act(() => answers[index]?.(hasSucceeded));
  const press = () => act(() => bar.current?.onPressLike());
  const likes = () => screen.queryByText(/thích$/)?.textContent;

  // Runs after the outer `beforeEach`. Each test gets a fresh list of answers, a logged-in user
  // and a new bar at 9 likes.
  beforeEach(() => {
    answers = [];
    Storage.isLogin = true;
    Storage.user = {id: 1};
    render(
      <Statistic
        ref={bar}
        postId={3}
        numberLike={9}
        numberComment={0}
        isLiked={false}
        userActions={{likePost}}
        onLikePost={onLikePost}
      />,
    );
  });

  it('counts at once and takes a refused like back', () => {
    press();
    expect(likes()).toBe('10 thích');
    expect(likePost).toHaveBeenCalledWith(3, true, expect.any(Function));
    // The refusal restores the count without telling the parent and without sending a second
    // request.
    answer(0, false);
    expect(likes()).toBe('9 thích');
    expect(onLikePost).not.toHaveBeenCalled();
    expect(likePost).toHaveBeenCalledTimes(1);
  });

  it('after several taps goes back to what the service holds', () => {
    // Like and unlike are both under way before an answer comes, and both are refused, so the
    // count stays at 9. The third tap is accepted and makes 10 what the service holds; the refused
    // fourth returns to 10, not 9. Only the accepted one reaches `onLikePost`.
    press();
    press();
    answer(0, false);
    expect(likes()).toBe('9 thích');
    answer(1, false);
    expect(likes()).toBe('9 thích');
    press();
    answer(2, true);
    press();
    answer(3, false);
    expect(likes()).toBe('10 thích');
    expect(onLikePost).toHaveBeenCalledTimes(1);
  });

  it('counts new comments and never fewer', () => {
    act(() => bar.current?.updateNumberComment(2));
    // A negative change is ignored, so the count stays at 2 instead of dropping to 1.
    act(() => bar.current?.updateNumberComment(-1));
    expect(screen.queryByText('2 thảo luận')).not.toBeNull();
  });
});
