/*
 * Checks that the event hooks pass on only what concerns their own component or tab. The hooks
 * subscribe to the fake host, and `raise` plays the events to them through the same module
 * instance.
 */
import {renderHook} from '@testing-library/react';
import {raise} from './fakeHost';
import {
  useComponentDidAppear,
  useNavigationBottomTabPressed,
  useNavigationButtonPressed,
} from './hooks';

jest.mock('@/platform/navigation', () => require('./fakeHost'));

it.each([
  ['buttonPressed', useNavigationButtonPressed],
  ['appeared', useComponentDidAppear],
] as const)('hears of "%s" for its own component only, while it is mounted', (event, useEvent) => {
  const callback = jest.fn();
  const {rerender, unmount} = renderHook(({id}) => useEvent(callback, id), {
    initialProps: {id: 'c1'},
  });
  raise(event, {componentId: 'c2'});
  expect(callback).not.toHaveBeenCalled();
  raise(event, {componentId: 'c1'});
  expect(callback).toHaveBeenCalledWith({componentId: 'c1'});

  // The new id must replace the old subscription, and unmounting must end it. The count therefore
  // stays at the one call made for `c1` earlier.
  rerender({id: 'c2'});
  raise(event, {componentId: 'c1'});
  unmount();
  raise(event, {componentId: 'c2'});
  expect(callback).toHaveBeenCalledTimes(1);
});

it('hears of a second press on the selected tab while its screen is in view', () => {
  const callback = jest.fn();
  renderHook(() => useNavigationBottomTabPressed(callback, {componentId: 'shop', tabIndex: 1}));
  const press = (selectedTabIndex: number, unselectedTabIndex: number) =>
    raise('tabSelected', {selectedTabIndex, unselectedTabIndex});

  // Each press misses one condition: the first comes from another tab, the second repeats a
  // different tab, and the third happens while the screen is hidden.
  press(1, 0);
  press(2, 2);
  raise('disappeared', {componentId: 'shop'});
  press(1, 1);
  expect(callback).not.toHaveBeenCalled();

  raise('appeared', {componentId: 'shop'});
  press(1, 1);
  expect(callback).toHaveBeenCalledTimes(1);
});
