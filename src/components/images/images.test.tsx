/*
 * Checks in a browser-like page how the picture components treat empty, local, changing and
 * failing links. The tests read the src of the img elements and fire load and error events by
 * hand, as no picture is really fetched. The last one runs the same failure and retry through five
 * components.
 */
import {onlineManager} from '@tanstack/react-query';
import {act, fireEvent, render} from '@testing-library/react';
import {CardImage} from '@/components/PostCards';
import {Avatar, LazyImage} from '.';
import {Image} from './Image';
import {Thumbnail} from './Thumbnail';

const shown = (container: Element) =>
  [...container.querySelectorAll('img')].map(image => image.getAttribute('src'));
const first = 'https://a.vn/1.png';
const second = 'https://a.vn/2.png';

// The three renders are one avatar in turn: an empty link shows no img, the first real link is
// taken, and a later one doesn't replace it.
it('an avatar waits for its first link and keeps it', () => {
  const {container, rerender} = render(<Avatar source={{uri: ''}} />);
  expect(shown(container)).toEqual([]);
  rerender(<Avatar source={{uri: first}} />);
  expect(shown(container)).toEqual([first]);
  rerender(<Avatar source={{uri: second}} />);
  expect(shown(container)).toEqual([first]);
});

// The path is no web address, so `LazyImage` returns its empty view before it reaches a picture;
// `fallback` lets the path through.
it('a local file shows as a loading avatar, and as a lazy image only on request', () => {
  const source = {uri: '/data/photo.jpg'};
  expect(shown(render(<Avatar source={source} />).container)).not.toContain(source.uri);
  expect(shown(render(<LazyImage source={source} />).container)).toEqual([]);
  expect(shown(render(<LazyImage source={source} fallback />).container)).toEqual([source.uri]);
});

it('a picture that fails leaves its ground in place of the sign of a browser', () => {
  const {container, queryByRole} = render(<LazyImage source={{uri: first}} />);
  const picture = container.querySelector('img') as Element;
  fireEvent.error(picture);
  // What takes its place loads.
  fireEvent.load(picture);
  expect(shown(container)).not.toContain(first);
  expect(queryByRole('progressbar')).toBeNull();
});

it('a picture goes at once when its row shows another', () => {
  const {container, rerender} = render(<LazyImage source={{uri: first}} />);
  const before = container.querySelector('img');
  rerender(<LazyImage source={{uri: second}} />);
  expect(shown(container)).toEqual([second]);
  // A new src on the same element could leave the old picture in sight until the new one arrives,
  // so the element itself must be another.
  expect(container.contains(before)).toBe(false);
});

it('a lazy image without a link has nothing to wait for', () => {
  const isWaiting = (uri: string) => {
    const {queryByRole, unmount} = render(<LazyImage source={{uri}} />);
    const found = queryByRole('progressbar') !== null;
    // Queries search the whole document body, so a spinner left from the first call would be found
    // by the second.
    unmount();
    return found;
  };
  expect([isWaiting(first), isWaiting('')]).toEqual([true, false]);
});

it.each([
  ['an avatar', () => <Avatar source={{uri: first}} />],
  ['a lazy image', () => <LazyImage source={{uri: first}} />],
  ['a thumbnail', () => <Thumbnail uri={first} size={40} />],
  ['the picture of a post', () => <CardImage source={{uri: first}} width={40} height={40} />],
  ['any other picture', () => <Image source={first} />],
])('%s that failed gets one more try when the line is back', (_, Picture) => {
  const {container} = render(<Picture />);
  // The element is looked up anew for each failure, because it must carry the real link again by
  // then.
  const fail = () => fireEvent.error(container.querySelector(`img[src="${first}"]`) as Element);
  // The second round shows that a retry which fails can itself be retried.
  for (const _attempt of [1, 2]) {
    fail();
    expect(shown(container)).not.toContain(first);
    act(() => {
      // The manager tells its listeners only of a change and starts online, so it has to go
      // offline first.
      onlineManager.setOnline(false);
      onlineManager.setOnline(true);
    });
    expect(shown(container)).toEqual([first]);
  }
});
