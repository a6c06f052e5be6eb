import {fireEvent, screen, waitFor} from '@testing-library/react';
import {PRACTICE_TYPE} from '@/config/constants/practices';
import {pushed} from '@/navigation/fakeHost';
import {Screens} from '@/navigation/Screens';
import {renderScreen} from '@/testing/renderScreen';
import {ClassPractice} from './ClassPractice';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));

beforeEach(() => jest.clearAllMocks());

it.each([PRACTICE_TYPE.game, undefined])(
  'leaves it to the practice of type %p what the course is to the user',
  async type => {
    renderScreen(<ClassPractice practice={{id: 7, type, name: 'Bài giảng: Nhạc'}} />);
    fireEvent.click(screen.getByText('Nhạc'));
    const opened = {name: Screens.DailyPracticeDetail, props: {practiceId: 7}, hasTopBar: false};
    await waitFor(() => expect(pushed()).toMatchObject([opened]));
  },
);
