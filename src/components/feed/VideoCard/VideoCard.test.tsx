/*
 * Renders the whole card with a fake player and a fake navigation host and checks it from the
 * outside: by its text, by the calls to `seek` and by the events it hears. The ratios of the frame
 * are tested directly on their function.
 */
import {act, fireEvent, screen} from '@testing-library/react';
import {EVENT} from '@/config/constants/events';
import {seek, shown} from '@/platform/video/fakeVideo';
import {Services} from '@/session/services';
import {initializeStore} from '@/store';
import {renderScreen} from '@/testing/renderScreen';
import {VideoCard} from '.';
import {frameRatio} from './frameRatio';

// Jest lifts these calls above the imports, so the card already loads with the fakes. The
// factories use `require` because imported names are not ready at that point.
jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/platform/video', () => require('@/platform/video/fakeVideo'));

/**
 * A plain object with a `value` stands in for a shared value; the cast lets it fit each of the
 * props.
 */
const signal = <Value,>(value: Value) => ({value}) as never;

/**
 * The given fields come last and so override the default id and video.
 */
function show(post: object) {
  return renderScreen(
    <VideoCard
      post={{id: 7, videos: [{url: 'https://a.vn/a.mp4'}], ...post}}
      index={0}
      listName="Feed"
      viewAbilityItem={signal(null)}
      viewAbilityWindow={signal(true)}
      videoAudioPlaybackEnabled={signal(true)}
    />,
    {store: initializeStore()},
  );
}

// The event carries a post id. 8 belongs to another post and must not move this video; 7 is its
// own and brings it to the 42 seconds last reported.
it('goes on where the full-screen player of the same post stopped', () => {
  show({});
  act(() =>
    shown.video.onProgress?.({currentTime: 42, playableDuration: 60, seekableDuration: 60}),
  );
  Services.EventEmitter.emit(EVENT.updateTimeVideo, 8);
  expect(seek).not.toHaveBeenCalled();
  Services.EventEmitter.emit(EVENT.updateTimeVideo, 7);
  expect(seek).toHaveBeenCalledWith(42);
});

const topics = [{id: 1, name: 'Ăn dặm'}];
// 200 and 201 characters stand on the two sides of the limit. The long text has no topics after
// it, the other two do.
it.each([
  ['a short text whole', {content: 'a'.repeat(200)}, `${'a'.repeat(200)}#Ăn dặm`],
  ['a long one cut', {content: 'a'.repeat(201)}, `${'a'.repeat(200)}... Đọc thêm`],
  [
    'the summary of a markdown post',
    {editMode: 2, content: '## b', shortDescription: 'Tóm tắt'},
    'Tóm tắt... Đọc thêm#Ăn dặm',
  ],
])('shows %s', (_case, post, expected) => {
  const {container} = show({...post, topics});
  expect(container.textContent).toContain(expected);
  // The short text has no link to press, so its case ends here.
  const more = screen.queryByText('Đọc thêm');
  if (!more) return;
  fireEvent.click(more);
  expect(container.textContent).toContain(post.content);
});

it.each([
  [2, 16 / 9],
  [1.3, 1.25],
  [1.1, 1],
  [0.9, 1],
  [0.7, 0.8],
  [0.5, 2 / 3],
])('gives a video of ratio %s a calm place', (ratio, expected) => {
  expect(frameRatio(ratio)).toBe(expected);
});
