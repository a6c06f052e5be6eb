/*
 * Taps the avatar when no child is known: a signed-in parent gets the sheet that asks for one, a
 * guest gets the sign-in instead.
 */
import {fireEvent, screen} from '@testing-library/react';
import {host} from '@/navigation/fakeHost';
import {signInAgain} from '@/navigation/signInAgain';
import {Storage} from '@/session/Storage';
import {renderScreen} from '@/testing/renderScreen';
import {BabyAvatar} from './BabyAvatar';

// Jest lifts this call above the imports, so the factory has to require the fake itself.
jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/navigation/signInAgain', () => ({signInAgain: jest.fn()}));

it.each([
  ['asks a mother for her child first', true, 1, 0],
  ['leads a guest to the sign-in', false, 0, 1],
])('%s', (_case, isLogin, sheets, logins) => {
  // Both rows count calls on the same mocks.
  jest.clearAllMocks();
  Object.assign(Storage, {isLogin, user: {id: 7}});
  renderScreen(<BabyAvatar />);
  fireEvent.click(screen.getByRole('button', {name: 'Ảnh con'}));
  expect(host.showModal).toHaveBeenCalledTimes(sheets);
  expect(signInAgain).toHaveBeenCalledTimes(logins);
});
