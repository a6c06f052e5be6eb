/*
 * Sets the global window's width or address, then checks when the frame is used and which page it
 * loads.
 */
import {render, screen} from '@testing-library/react';
import {PhoneFrame, standsInPhoneFrame} from '.';

it.each([
  [390, false],
  [1280, true],
])('at a window width of %i the frame is used: %s', (width, expected) => {
  // The limit is 600, so 390 falls below it and 1280 above.
  window.innerWidth = width;
  expect(standsInPhoneFrame()).toBe(expected);
});

it('shows the same address inside', () => {
  window.history.replaceState(null, '', '/page?screen=login&props=%7B%7D');
  document.title = 'Community';
  render(<PhoneFrame />);
  expect(screen.getByTitle('Community').getAttribute('src')).toBe(window.location.href);
});
