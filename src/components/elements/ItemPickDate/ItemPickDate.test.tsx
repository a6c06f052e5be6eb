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
