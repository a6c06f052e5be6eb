/*
 * Renders two practice screens and checks that the back button can be found and pressed before
 * their content is there.
 */
import {fireEvent, screen} from '@testing-library/react';
import {goBack} from '@/navigation/goBack';
import {renderScreen} from '@/testing/renderScreen';
import {ListenAndRepeat} from '../ListenAndRepeat/ListenAndRepeat';
import {EnglishVocabulary} from '../Vocabulary/EnglishVocabulary';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
// Replaced by an automatic mock, so the press is recorded and nothing navigates. The screen must
// pass its own componentId.
jest.mock('@/navigation/goBack');

beforeEach(() => jest.clearAllMocks());

it.each([EnglishVocabulary, ListenAndRepeat])(
  'a practice that has not come yet can be left: %p',
  async Practice => {
    renderScreen(<Practice componentId="practice" practiceId={5} courseId={52} />);
    fireEvent.click(await screen.findByRole('button', {name: 'Quay lại'}));
    expect(goBack).toHaveBeenCalledWith('practice');
  },
);
