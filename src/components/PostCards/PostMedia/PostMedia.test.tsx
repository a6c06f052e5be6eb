/*
 * Renders PostMedia with both video players mocked and checks the size of its box, the choice
 * between player, preview and pictures, and what stays when a newer record comes. The mocks turn
 * their props into text, so a test can read off which player was chosen and for which video.
 */
import {fireEvent, render, screen} from '@testing-library/react';
import {PostMedia} from '.';

jest.mock('@/components/video/ContextVideo', () => ({
  ContextVideo: ({videoUrl}: {videoUrl: string}) => `plays ${videoUrl}`,
}));
// Jest lifts this call above the imports, so react-native is required inside the factory. A click
// on the mock stands for the end of the video.
jest.mock('@/platform/youtubePlayer', () => {
  const {Text} = jest.requireActual<typeof import('react-native')>('react-native');
  return {
    YouTubePlayer: ({videoId, onEnded}: {videoId: string; onEnded: () => void}) => (
      <Text role="button" onPress={onEnded}>
        YouTube {videoId}
      </Text>
    ),
  };
});

const photo = (name: string, ratio?: number) => ({full_url: `https://a.vn/${name}.jpg`, ratio});
const clip = {url: 'https://a.vn/1.mp4', thumbnail: 'https://a.vn/1.jpg'};
const youtube = {url: 'https://www.youtube.com/watch?v=AbZH7XWDW_k&t=30'};

// The ratio is held between 0.75 and 16/9: 0.5 counts as 0.75, so a width of 300 gives a height of
// 400, and 3 gives 168.75. A missing ratio counts as 1.
it.each([
  [0.5, 1 / 0.75],
  [3, 9 / 16],
  [undefined, 1],
])('a first picture of ratio %s gives a box of %s times the width', (ratio, height) => {
  const {container} = render(<PostMedia images={[photo('1', ratio)]} mediaWidth={300} />);
  const box = container.firstElementChild as HTMLElement;
  expect([box.style.width, Number.parseFloat(box.style.height)]).toEqual(['300px', 300 * height]);
});

it.each([
  ['in the player of its site', youtube, 'YouTube AbZH7XWDW_k'],
  ['in our player', clip, 'plays https://a.vn/1.mp4'],
])('plays the video %s and leaves the pictures out', (_where, video, shown) => {
  const {container} = render(<PostMedia showVideoPlayer videos={[video]} images={[photo('1')]} />);
  expect(container.textContent).toBe(shown);
  expect(screen.queryByRole('button', {name: 'Xem ảnh'})).toBeNull();
});

// The address clip.mp4 is no link, so even showVideoPlayer leads to the preview. The second click
// is swallowed by usePressDebounce.
it('shows a video that cannot play here as a preview, and opens it once', () => {
  const onPressItem = jest.fn();
  render(<PostMedia showVideoPlayer videos={[{url: 'clip.mp4'}]} onPressItem={onPressItem} />);
  const preview = screen.getByRole('button', {name: 'Xem video'});
  fireEvent.click(preview);
  fireEvent.click(preview);
  expect(onPressItem.mock.calls).toEqual([[0]]);
});

it('offers an ended video again', () => {
  render(<PostMedia showVideoPlayer videos={[youtube]} />);
  fireEvent.click(screen.getByRole('button', {name: /YouTube/}));
  fireEvent.click(screen.getByRole('button', {name: 'Phát video'}));
  screen.getByRole('button', {name: /YouTube/});
});

// An empty list holds nothing yet, so the first picture is still taken in; from then on the list
// is fixed.
it('keeps the pictures that it has when a newer record brings others', () => {
  const {rerender} = render(<PostMedia images={[]} />);
  const count = () => screen.queryAllByRole('button', {name: /Xem ảnh/}).length;
  rerender(<PostMedia images={[photo('1')]} />);
  expect(count()).toBe(1);
  rerender(<PostMedia images={[photo('1'), photo('2')]} />);
  expect(count()).toBe(1);
});
