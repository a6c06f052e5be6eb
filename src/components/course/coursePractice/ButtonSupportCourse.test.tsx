/*
 * Checks that the chat opens only through the callback handed to requireLogin, and that it carries
 * the course id.
 */
import {fireEvent, screen} from '@testing-library/react';
import {requireLogin} from '@/navigation/guards';
import {openBare} from '@/navigation/routing/open';
import {Screens} from '@/navigation/Screens';
import {renderScreen} from '@/testing/renderScreen';
import {ButtonSupportCourse} from './ButtonSupportCourse';

jest.mock('@/navigation/guards');
jest.mock('@/navigation/routing/open');

it('opens the chat about the course, once the user is signed in', () => {
  renderScreen(<ButtonSupportCourse courseId={31} />);
  fireEvent.click(screen.getByText('Hỗ trợ'));
  expect(openBare).not.toHaveBeenCalled();
  // The mocked guard runs nothing by itself; calling its argument plays the part of a completed
  // sign-in.
  jest.mocked(requireLogin).mock.lastCall?.[0]?.();
  expect(openBare).toHaveBeenCalledWith(Screens.Chat, expect.objectContaining({courseId: 31}));
});
