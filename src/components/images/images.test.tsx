import {fireEvent, render} from '@testing-library/react';
import {Avatar, LazyImage} from '.';

const shown = (container: Element) =>
  [...container.querySelectorAll('img')].map(image => image.getAttribute('src'));
const first = 'https://a.vn/1.png';
const second = 'https://a.vn/2.png';

it('an avatar waits for its first link and keeps it', () => {
  const {container, rerender} = render(<Avatar source={{uri: ''}} />);
  expect(shown(container)).toEqual([]);
  rerender(<Avatar source={{uri: first}} />);
  expect(shown(container)).toEqual([first]);
  rerender(<Avatar source={{uri: second}} />);
  expect(shown(container)).toEqual([first]);
});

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
  expect(container.contains(before)).toBe(false);
});

it('a lazy image without a link has nothing to wait for', () => {
  const isWaiting = (uri: string) => {
    const {queryByRole, unmount} = render(<LazyImage source={{uri}} />);
    const found = queryByRole('progressbar') !== null;
    unmount();
    return found;
  };
  expect([isWaiting(first), isWaiting('')]).toEqual([true, false]);
});
