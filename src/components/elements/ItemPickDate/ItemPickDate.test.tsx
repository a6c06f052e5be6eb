import {act, fireEvent, screen} from '@testing-library/react';
import {raise} from '@/navigation/fakeHost';
import {Screens} from '@/navigation/Screens';
import {renderScreen} from '@/testing/renderScreen';
import {ItemPickDate} from '.';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));

it('covers no screen that opens meanwhile, and outlasts a toast', () => {
  const appear = (componentName: string) =>
    act(() => raise('appeared', {componentId: 'other', componentName}));
  renderScreen(<ItemPickDate value="" getDate={() => {}} />);
  fireEvent.click(screen.getByRole('button'));
  appear(Screens.Toast);
  expect(screen.queryByText('Xong')).not.toBeNull();
  appear(Screens.PostDetail);
  expect(screen.queryByText('Xong')).toBeNull();
});

it('closes while its form is being saved, and stays closed after it', () => {
  const field = (disabled: boolean) => (
    <ItemPickDate value="" getDate={() => {}} disabled={disabled} />
  );
  const {rerender} = renderScreen(field(false));
  fireEvent.click(screen.getByRole('button'));
  for (const isSaving of [true, false]) {
    rerender(field(isSaving));
    expect(screen.queryByText('Xong')).toBeNull();
  }
});

it('turns the day within the month and year that it shows', () => {
  const dueDates = () => ({minimumDate: new Date(2026, 11, 28), maximumDate: new Date(2027, 9, 4)});
  const getDate = jest.fn();
  renderScreen(<ItemPickDate value="28/12/2026" getDate={getDate} datesNow={dueDates} />);
  fireEvent.click(screen.getByRole('button'));
  const turn = (name: string, key: string) =>
    fireEvent.keyDown(screen.getByRole('slider', {name}), {key});
  turn('Năm', 'ArrowUp');
  turn('Ngày', 'ArrowDown');
  fireEvent.click(screen.getByText('Xong'));
  expect(getDate).toHaveBeenCalledWith('03/10/2027');
});
