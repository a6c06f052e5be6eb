/*
 * Checks where a press on a practice leads for its type, and that a card given another practice
 * shows none of the earlier pictures. Navigation runs against a fake host, whose record of pushed
 * screens the first test reads.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react';
import {PRACTICE_TYPE} from '@/config/constants/practices';
import {pushed} from '@/navigation/fakeHost';
import {Screens} from '@/navigation/Screens';
import {renderScreen} from '@/testing/renderScreen';
import {ClassPractice} from './ClassPractice';

// Jest lifts this call above the imports, so the factory has to require the fake itself.
jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));

beforeEach(() => jest.clearAllMocks());

/**
 * Plain numbers instead of the app's constants, so a changed constant fails the test.
 */
const ofOwner = {practiceId: 7, courseId: 31, courseStatus: 2};

it.each([
  [Screens.DailyPracticeGame, PRACTICE_TYPE.game, ofOwner],
  [
    Screens.MultipleResourceLayout,
    PRACTICE_TYPE.exercise,
    {...ofOwner, exerciseId: 5, exerciseType: 1},
  ],
  [Screens.DailyPracticeDetail, undefined, {practiceId: 7}],
])('opens %s', async (name, type, props) => {
  // Finding the exact text 'Nhạc' below also proves that the prefix was cut from the name.
  const practice = {id: 7, type, name: 'Bài giảng: Nhạc', content: {exerciseId: 5}};
  renderScreen(<ClassPractice practice={practice} />);
  fireEvent.click(screen.getByText('Nhạc'));
  await waitFor(() => expect(pushed()).toMatchObject([{name, props, hasTopBar: false}]));
});

it('drops the pictures of the practice that its row has shown before', () => {
  const lecture = (id: number) => {
    const images = [{bigger_url: `https://a.vn/${id}.png`}];
    return <ClassPractice practice={{id, type: PRACTICE_TYPE.knowledge, post: {images}}} />;
  };
  const {container, rerender} = renderScreen(lecture(1));
  // Renders into the same place, as a list does when it reuses a row.
  rerender(lecture(2));
  const shown = [...container.querySelectorAll('img')].map(({src}) => src);
  // The set allows the same picture to be drawn more than once.
  expect(new Set(shown)).toEqual(new Set(['https://a.vn/2.png']));
});
