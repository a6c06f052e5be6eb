/*
 * Plays through two failures of a film, first of its address and then of its file, and checks that
 * the retry button recovers from both. The player is replaced by a fake whose last props can be
 * read and called.
 */
import {act, fireEvent, screen} from '@testing-library/react';
import {fetchVideoLink} from '@/api/practice/requests';
import {host} from '@/platform/navigation';
import {shown} from '@/platform/video/fakeVideo';
import {anAnswer} from '@/testing/builders';
import {renderScreen} from '@/testing/renderScreen';
import {KnowledgePracticePostMedia} from './KnowledgePracticePostMedia';

// Jest lifts this call above the imports, so the factory has to load the fake with require.
jest.mock('@/platform/video', () => require('@/platform/video/fakeVideo'));
jest.mock('@/api/practice/requests');
// Draws on a canvas, which jsdom lacks.
jest.mock('@/components/elements/VectorAnimation', () => ({VectorAnimation: () => null}));

it('asks for the film again after its address, and after its file, did not come', async () => {
  jest
    .mocked(fetchVideoLink)
    .mockRejectedValueOnce('timeout')
    .mockResolvedValue(anAnswer({cdn: 'film'}));
  // The link reaches the player only while its screen is in view, so a screen with the id 'detail'
  // must be the root first.
  host.registerScreen('practice', () => () => null);
  await host.setRoot({kind: 'screen', name: 'practice', id: 'detail'});
  const content = {postId: 9};
  renderScreen(
    <KnowledgePracticePostMedia
      content={content}
      thumbnail=""
      isPremiumLocked={false}
      componentId="detail"
      offsetTop={0}
    />,
  );
  fireEvent.click(await screen.findByText('Thử lại'));
  await act(async () => {});
  expect(shown.video.uri).toBe('film');
  act(() => shown.video.onError?.({message: ''}));
  fireEvent.click(screen.getByText('Thử lại'));
  await act(async () => {});
  // One call that failed, one after the first retry and one after the second.
  expect(fetchVideoLink).toHaveBeenCalledTimes(3);
  expect(screen.queryByText('Thử lại')).toBeNull();
});
