/*
 * Drives the widget through its ref and plays the challenge page itself, by raising window
 * messages that carry the frame's own window and origin. Fake timers stand for the waiting, so
 * `open` comes first in each test.
 */
import {act, fireEvent, render, screen} from '@testing-library/react';
import {createRef} from 'react';
import {Recaptcha, type RecaptchaHandle} from '.';

const page = () => screen.queryByTitle<HTMLIFrameElement>('Xác minh bạn không phải là người máy');

function report(message: object) {
  // Looked up anew for each report: after a retry the message must come from the new frame.
  const frame = page() as HTMLIFrameElement;
  const {origin} = new URL(frame.src);
  const data = JSON.stringify(message);
  fireEvent(window, new MessageEvent('message', {source: frame.contentWindow, origin, data}));
}

function open() {
  jest.useFakeTimers();
  const widget = createRef<RecaptchaHandle>();
  const onVerify = jest.fn();
  render(<Recaptcha ref={widget} siteKey="key" baseUrl="" language="vi" onVerify={onVerify} />);
  act(() => widget.current?.open());
  return onVerify;
}

it('says that the challenge did not come, and tries again', () => {
  const onVerify = open();
  act(() => jest.advanceTimersByTime(15_000));
  screen.getByText('Chưa mở được trang này');
  const first = page();

  fireEvent.click(screen.getByText('Thử lại'));
  expect(page()).not.toBe(first);
  report({ready: true});
  // The page reported ready after the retry, so a further minute must not bring the failure back.
  act(() => jest.advanceTimersByTime(60_000));
  expect(screen.queryByText('Thử lại')).toBeNull();
  report({token: 'proof'});
  expect(onVerify).toHaveBeenCalledWith('proof');
  expect(page()).toBeNull();
});

it('still takes the answer of a page that was slow, or never said that it is there', () => {
  const onVerify = open();
  // Later than the 15 seconds after which the failure text shows in the test above.
  act(() => jest.advanceTimersByTime(20_000));
  report({token: 'proof'});
  expect(onVerify).toHaveBeenCalledWith('proof');
});
