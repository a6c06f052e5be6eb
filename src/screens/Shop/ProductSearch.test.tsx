import {act, fireEvent, screen} from '@testing-library/react';
import {showAlert} from '@/platform/alert';
import {renderScreen} from '@/testing/renderScreen';
import {ProductSearch} from './ProductSearch';

jest.mock('@/platform/alert', () => ({showAlert: jest.fn()}));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('asks for a text only when she searches without one, not when she deletes hers', () => {
  const {dispatched} = renderScreen(<ProductSearch componentId="search" />);
  const field = screen.getByRole('textbox');
  fireEvent.change(field, {target: {value: 'bỉm'}});
  fireEvent.change(field, {target: {value: ''}});
  act(() => jest.advanceTimersByTime(2000));
  expect(showAlert).not.toHaveBeenCalled();
  expect(dispatched).toEqual([]);
  fireEvent.keyDown(field, {key: 'Enter'});
  expect(showAlert).toHaveBeenCalledTimes(1);
});
