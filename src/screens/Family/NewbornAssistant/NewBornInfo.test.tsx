/*
 * Checks the size line of the card with both measures, with one and with none.
 */
import {screen} from '@testing-library/react';
import {renderScreen} from '@/testing/renderScreen';
import {NewBornInfo} from './NewBornInfo';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));

// A missing height turns into a dash, but with both missing the line itself must go.
it.each([
  ['her size', {weight: 9.1, height: 74}, ['9.1kg/ 74cm']],
  ['what is known of it', {weight: 9.1}, ['9.1kg/ —cm']],
  ['nothing of it once the service tells none', {}, []],
])('tells %s', (_what, size, shown) => {
  const press = () => {};
  renderScreen(
    <NewBornInfo dataNewBorn={size} birthday="19/10/2024" onPress={press} onPressUpdate={press} />,
  );
  // `queryAllByText` gives an empty list when nothing matches, where `getAllByText` would throw
  // and break the last case.
  expect(screen.queryAllByText(/kg/).map(({textContent}) => textContent)).toEqual(shown);
});
