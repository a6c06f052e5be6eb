import {act, fireEvent, screen} from '@testing-library/react';
import {useAnalytics} from '@/analytics';
import type {PostRecord} from '@/api/posts';
import {pushModal, showToast} from '@/navigation';
import {host} from '@/platform/navigation';
import {screenAppeared, screenDisappeared} from '@/platform/navigation/shownTree';
import {seek, shown} from '@/platform/video/fakeVideo';
import {renderScreen} from '@/testing/renderScreen';
import {VideoPostDetailItem, type VideoPostDetailItemProps} from './VideoPostDetailItem';

jest.mock('@/platform/video', () => require('@/platform/video/fakeVideo'));
jest.mock('@/analytics', () => ({...jest.requireActual('@/analytics'), useAnalytics: jest.fn()}));
jest.mock('@/navigation', () => ({
  ...jest.requireActual('@/navigation'),
  pushModal: jest.fn(() => Promise.resolve()),
  showToast: jest.fn(),
}));
jest.mock('@/components/PostCards', () => ({
  ...jest.requireActual('@/components/PostCards'),
  usePostOptions: () => ({}),
}));
jest.mock('@/components/PostCards/PostStatistic', () => ({useLikePost: () => ({numberLiked: 0})}));

const post: PostRecord = {id: 7, title: 'Đi bộ', videos: [{url: 'walk.mp4'}]};
const record = jest.fn();

function show(given: Partial<VideoPostDetailItemProps> = {}) {
  const props: VideoPostDetailItemProps = {
    post,
    active: true,
    load: true,
    isComing: false,
    width: 390,
    height: 800,
    onLeftAlone: jest.fn(),
    onPressClose: jest.fn(),
    analyticsTraits: {position: 1},
    initialPostId: 7,
    componentId: 'feed',
    isOpenComment: false,
    ...given,
  };
  const {rerender, unmount} = renderScreen(<VideoPostDetailItem {...props} />);
  return {
    ...props,
    unmount,
    change: (changes: Partial<VideoPostDetailItemProps>) =>
      rerender(<VideoPostDetailItem {...props} {...changes} />),
  };
}
const play = (currentTime: number) =>
  act(() => shown.video.onProgress?.({currentTime, playableDuration: 9, seekableDuration: 9}));
const whenFree = jest.spyOn(host, 'whenFree');
const openSheet = () => fireEvent.click(screen.getByRole('button', {name: /^Bình luận/}));
const closeSheet = () => {
  const sheet = jest.mocked(pushModal).mock.lastCall?.[1] as {onPressClose(): void} | undefined;
  act(() => sheet?.onPressClose());
};

beforeEach(() => {
  jest.clearAllMocks();
  whenFree.mockResolvedValue(true);
  jest.mocked(useAnalytics).mockReturnValue({post: record} as never);
});
afterEach(() => jest.useRealTimers());

it('goes on where the opener was, and tells it only then how far it is', () => {
  const timeVideo = {current: 42};
  const getTimeVideo = jest.fn();
  show({timeVideo, getTimeVideo});
  play(0.2);
  expect(getTimeVideo).not.toHaveBeenCalled();
  act(() => shown.video.onReadyForDisplay?.());
  expect(seek).toHaveBeenLastCalledWith(42);
  play(43);
  expect(getTimeVideo).toHaveBeenLastCalledWith(43);
  // An iPhone tells it again whenever the room around the player changes.
  act(() => shown.video.onReadyForDisplay?.());
  expect(seek).toHaveBeenCalledTimes(2);
});

it.each([
  ['another post', {initialPostId: 8, timeVideo: {current: 42}}],
  ['no position to share', {timeVideo: {current: 0}}],
])('starts at the beginning: %s', (_, given) => {
  const getTimeVideo = jest.fn();
  show({...given, getTimeVideo});
  act(() => shown.video.onReadyForDisplay?.());
  play(1);
  expect(seek.mock.calls).toEqual([[0]]);
  expect(getTimeVideo).not.toHaveBeenCalled();
});

it('reports each pause and start, but not the first one', async () => {
  const {change} = show();
  act(() => shown.video.onLoad?.({duration: 9}));
  expect(shown.video.paused).toBe(false);
  play(2.5);
  expect(record).not.toHaveBeenCalled();

  await act(async () => screenDisappeared.raise({componentId: 'feed'} as never));
  expect(shown.video.paused).toBe(true);
  expect(record).toHaveBeenCalledTimes(1);
  const [name, traits] = record.mock.lastCall;
  expect(name).toBe('post_video_progress');
  expect(traits).toMatchObject({post_id: '7', ad_id: 'undefined', duration: 9000, progress: 2500});
  expect(traits.ad_type).toBeUndefined();

  change({active: false});
  expect(record).toHaveBeenCalledTimes(1);
  await act(async () => screenAppeared.raise({componentId: 'feed'} as never));
  change({active: true});
  expect(seek).toHaveBeenLastCalledWith(0);
  expect(record).toHaveBeenCalledTimes(2);
});

it.each([
  ['while it plays', () => {}],
  ['once its screen has gone', () => screenDisappeared.raise({componentId: 'feed'} as never)],
])('reports once how far a video was that is closed %s', async (_, before) => {
  const {unmount} = show();
  play(2.5);
  await act(async () => before());
  unmount();
  expect(record.mock.calls).toEqual([
    ['post_video_progress', expect.objectContaining({progress: 2500})],
  ]);
});

it('pauses under a sheet, and plays again after it only while its page is in view', () => {
  const {change} = show();
  openSheet();
  expect(shown.video.paused).toBe(true);
  closeSheet();
  expect(shown.video.paused).toBe(false);

  openSheet();
  change({active: false});
  closeSheet();
  expect(shown.video.paused).toBe(true);
});

it('opens the comments, and offers the rest, once its post has come', async () => {
  const {change} = show({post: {id: 7}, isComing: true, isOpenComment: true});
  const offers = () =>
    [/^Thích/, 'Tuỳ chọn khác'].map(name => screen.queryAllByRole('button', {name}).length);
  expect(offers()).toEqual([0, 0]);
  await act(async () => change({post, isComing: false}));
  expect(offers()).toEqual([1, 1]);
  expect(jest.mocked(pushModal).mock.calls.map(([, sheet]) => sheet)).toMatchObject([{post}]);
});

it('stays as its viewer has left it under a sheet and another screen', async () => {
  show();
  fireEvent.click(screen.getByRole('button', {name: 'Tạm dừng'}));
  openSheet();
  closeSheet();
  expect(shown.video.paused).toBe(true);
  await act(async () => screenDisappeared.raise({componentId: 'feed'} as never));
  await act(async () => screenAppeared.raise({componentId: 'feed'} as never));
  expect(shown.video.paused).toBe(true);
});

it('stays paused when its screen comes back under an open sheet', async () => {
  show();
  openSheet();
  whenFree.mockReturnValue(new Promise(() => {}));
  await act(async () => screenDisappeared.raise({componentId: 'feed'} as never));
  await act(async () => screenAppeared.raise({componentId: 'feed'} as never));
  expect(shown.video.paused).toBe(true);
  closeSheet();
  expect(shown.video.paused).toBe(false);
});

it.each<[string, () => void, number]>([
  ['nothing', () => {}, 1],
  ['touches the page', () => fireEvent.mouseDown(screen.getByText(/^0:/)), 0],
  ['goes elsewhere', () => screenDisappeared.raise({componentId: 'feed'} as never), 0],
])('leads on after its end while its viewer does %s', async (_, doIt, times) => {
  jest.useFakeTimers();
  const {onLeftAlone} = show();
  act(() => shown.video.onEnd?.());
  await act(async () => doIt());
  act(() => jest.advanceTimersByTime(2900));
  expect(onLeftAlone).not.toHaveBeenCalled();
  act(() => jest.advanceTimersByTime(200));
  expect(onLeftAlone).toHaveBeenCalledTimes(times);
});

it('does not lead on under a menu', async () => {
  jest.useFakeTimers();
  let close = (_isFree: boolean) => {};
  whenFree.mockReturnValue(
    new Promise(resolve => {
      close = resolve;
    }),
  );
  const {onLeftAlone} = show();
  act(() => shown.video.onEnd?.());
  act(() => jest.advanceTimersByTime(10_000));
  expect(onLeftAlone).not.toHaveBeenCalled();
  await act(async () => close(true));
  act(() => jest.advanceTimersByTime(3100));
  expect(onLeftAlone).toHaveBeenCalledTimes(1);
});

it.each([
  ['has a video that has not begun', {}, true],
  ['has no video', {post: {id: 7, videos: []}}, false],
  ['is known by its id only', {post: {id: 7}, isComing: true}, true],
])('waits for a post that %s: %p', (_, given, isWaiting) => {
  show(given);
  expect(screen.queryAllByRole('progressbar')).toHaveLength(isWaiting ? 1 : 0);
});

it('loads a video again that has failed, at a tap', () => {
  jest.useFakeTimers();
  show();
  act(() => shown.video.onError?.({message: 'gone'}));
  expect(showToast).toHaveBeenCalledTimes(1);
  expect(screen.queryByRole('progressbar')).toBeNull();
  seek.mockClear();
  const tap = () => {
    fireEvent.click(screen.getByRole('button', {name: /^(Phát|Tạm dừng)$/}));
    act(() => jest.advanceTimersByTime(1000));
  };
  tap();
  expect(seek).toHaveBeenCalledTimes(1);
  expect(shown.video.paused).toBe(false);
  act(() => shown.video.onLoad?.({duration: 9}));
  tap();
  expect(shown.video.paused).toBe(true);
});

it('says nothing of a video that fails before it is in view', () => {
  show({active: false});
  act(() => shown.video.onError?.({message: 'gone'}));
  expect(showToast).not.toHaveBeenCalled();
});

it('says that a post is gone, and leads back', () => {
  const {onPressClose} = show({post: {} as PostRecord});
  expect(screen.getByText('Bài viết không tồn tại hoặc đã bị xoá!')).toBeTruthy();
  fireEvent.click(screen.getByRole('button', {name: 'Quay lại'}));
  expect(onPressClose).toHaveBeenCalledTimes(1);
});
