/*
 * Checks that a search which first fails offline also gets its filters once the retry succeeds.
 * Both requests share one switch, so they fail and recover together.
 */
import {fireEvent, screen} from '@testing-library/react';
import {fetchFiltersOfText, searchPosts} from '@/api/search/requests';
import {initializeStore} from '@/store';
import {anAnswer} from '@/testing/builders';
import {renderScreen} from '@/testing/renderScreen';
import {SearchPostPage} from './SearchPostPage';

jest.mock('@/api/search/requests');

it('has its filters too when a second try finds the posts', async () => {
  // Read at the time of each call, so turning it off changes later calls without new mocks.
  let isOffline = true;
  const answer = async <Data,>(data: Data) => {
    if (isOffline) throw new Error('Network Error');
    return anAnswer(data);
  };
  jest.mocked(searchPosts).mockImplementation(() => answer({posts: [], total: 0}));
  jest
    .mocked(fetchFiltersOfText)
    .mockImplementation(() => answer({sources: [{id: 1, source: 'Hỏi đáp'}]}));
  renderScreen(<SearchPostPage searchText="ngủ" />, {store: initializeStore()});

  const retry = await screen.findByRole('button', {name: 'Thử lại'});
  // Has to come before the click, which sends the search again.
  isOffline = false;
  fireEvent.click(retry);
  await screen.findByRole('radio', {name: 'Hỏi đáp'});
});
