/*
 * Checks what the small elements show and how they answer taps, through texts and accessible
 * names. Progress, badges and user indicators are checked from a value to its output. The buttons
 * are tapped with mock handlers, whose call counts tell whether a tap got through. The like button
 * also depends on the login state in the shared `Storage`, so its tests set that before they
 * render.
 */
import {act, fireEvent, render, screen} from '@testing-library/react';
import {signInAgain} from '@/navigation/signInAgain';
import {Storage} from '@/session/Storage';
import {ActionButton, Badge, LikeButton} from '.';
import {shownPercentage} from './CircularGradientProgress';
import {getUserIndicator} from './UserIndicator';

jest.mock('@/navigation/signInAgain', () => ({signInAgain: jest.fn()}));

// Values are held within 0 to 100 and rounded, except near the ends: 0.3 reads 1 rather than 0,
// and 99.7 reads 99 rather than 100.
it.each([
  [0, 0],
  [0.3, 1],
  [50.4, 50],
  [50.5, 51],
  [99.7, 99],
  [100, 100],
  [-2, 0],
  [130, 100],
])('a progress of %p reads %p%%', (progress, shown) => {
  expect(shownPercentage(progress)).toBe(shown);
});

// The number 100 is shortened to 99+, while a string passes as it is, even '120'.
it.each([
  [99, '99'],
  [100, '99+'],
  ['120', '120'],
])('a badge of %p shows %p', (value, shown) => {
  expect(render(<Badge value={value} />).container.textContent).toBe(shown);
  expect(screen.queryByRole('button')).toBeNull();
});

it('an action button takes no tap while it is loading or disabled', () => {
  const onPress = jest.fn();
  const {rerender} = render(<ActionButton title="GỬI" loading onPress={onPress} />);
  // The title is gone while loading, so the next tap has to find the button by its role.
  expect(screen.queryByText('GỬI')).toBeNull();
  fireEvent.click(screen.getByRole('button'));
  rerender(<ActionButton title="GỬI" disabled onPress={onPress} />);
  fireEvent.click(screen.getByText('GỬI'));
  expect(onPress).not.toHaveBeenCalled();
  rerender(<ActionButton title="GỬI" onPress={onPress} />);
  fireEvent.click(screen.getByText('GỬI'));
  // One call with an empty argument list: the press event is not handed on to the caller.
  expect(onPress.mock.calls).toEqual([[]]);
});

describe('LikeButton', () => {
  // `Storage` outlives a test, so the login must be taken back or it would leak into later ones.
  afterEach(() => Object.assign(Storage, {isLogin: false, user: {}}));

  it.each([
    ['leads a guest to the sign-in', false, 'Thích', 0, 1],
    ['flips at once for a signed-in user', true, 'Bỏ thích', 1, 0],
  ])('%s', (_, isLogin, name, likes, logins) => {
    Object.assign(Storage, {isLogin, user: {id: 7}});
    jest.mocked(signInAgain).mockClear();
    const onPress = jest.fn();
    render(<LikeButton onPress={onPress} />);
    fireEvent.click(screen.getByRole('button', {name: 'Thích'}));
    expect(screen.getByRole('button', {name})).toBeTruthy();
    expect(onPress).toHaveBeenCalledTimes(likes);
    expect(signInAgain).toHaveBeenCalledTimes(logins);
  });

  it.each([
    ['Thích', 'Thích'],
    ['1.5K', 'Thích, 1.5K'],
  ])('labelled "%s" is read as "%s"', (label, name) => {
    render(<LikeButton label={label} />);
    expect(screen.getByRole('button', {name})).toBeTruthy();
  });

  it('keeps its flip until isLike changes', () => {
    Object.assign(Storage, {isLogin: true, user: {id: 7}});
    const {rerender} = render(<LikeButton isLike={false} />);
    fireEvent.click(screen.getByRole('button'));
    // Only the size differs here, so the flip must survive a render that repeats the same
    // `isLike`.
    rerender(<LikeButton isLike={false} size={20} />);
    expect(screen.getByRole('button', {name: 'Bỏ thích'})).toBeTruthy();
    rerender(<LikeButton isLike size={20} />);
    act(() => rerender(<LikeButton isLike={false} size={20} />));
    expect(screen.getByRole('button', {name: 'Thích'})).toBeTruthy();
  });
});

it('marks a student by a badge, a teacher by a label, and an assistant by neither', () => {
  expect(Object.keys(getUserIndicator(5))).toEqual(['indicate']);
  expect(render(<div>{getUserIndicator(6).label}</div>).container.textContent).toBe('Giảng viên');
  expect(getUserIndicator(3)).toEqual({});
});
