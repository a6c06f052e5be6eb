/*
 * Checks that a guest's tap on the follow button opens a modal and changes neither the service nor
 * the label.
 */
import {fireEvent, screen, waitFor} from '@testing-library/react';
import {host} from '@/navigation/fakeHost';
import {Storage} from '@/session/Storage';
import {renderScreen} from '@/testing/renderScreen';
import {SearchUserItem} from './SearchUserItem';

// The fake host records `showModal`, so the test can see it.
jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));

it('sends a guest to the sign-in, and follows nobody', async () => {
  const followUser = jest.fn();
  const {store} = renderScreen(
    <SearchUserItem data={{id: 5, name: 'Lan'}} userActions={{followUser}} />,
  );
  // Set before the click, so code that reads the store outside React finds this one.
  Storage.CentralStore = store;
  fireEvent.click(screen.getByText('Theo dõi'));
  await waitFor(() => expect(host.showModal).toHaveBeenCalled());
  expect(followUser).not.toHaveBeenCalled();
  expect(screen.queryByText('Bỏ theo dõi')).toBeNull();
});
