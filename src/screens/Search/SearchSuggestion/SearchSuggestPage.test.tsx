/*
 * Checks that a press on one chip's text reaches only onPressItem, and a press on another chip's
 * cross only onPressDelete, each once and with that chip's own name.
 */
import {fireEvent, screen} from '@testing-library/react';
import {renderScreen} from '@/testing/renderScreen';
import {SearchSuggestPage} from './SearchSuggestPage';

it('tells a press on a chip from one on its cross', () => {
  const presses = {onPressItem: jest.fn(), onPressDelete: jest.fn()};
  renderScreen(
    <SearchSuggestPage searchHistoryData={[{name: 'sữa'}, {name: 'bỉm'}]} {...presses} />,
  );
  fireEvent.click(screen.getByText('sữa'));
  fireEvent.click(screen.getByLabelText('Xoá bỉm'));
  expect(presses.onPressItem.mock.calls).toEqual([['sữa']]);
  expect(presses.onPressDelete.mock.calls).toEqual([['bỉm']]);
});
