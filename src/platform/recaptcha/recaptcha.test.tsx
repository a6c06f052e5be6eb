import {act, fireEvent, render, screen} from '@testing-library/react';
import {createRef} from 'react';
import {Recaptcha, type RecaptchaHandle} from '.';

const page = () => screen.queryByTitle<HTMLIFrameElement>('Xác minh bạn không phải là người máy');

function report(message: object) {
  const frame = page() as HTMLIFrameElement;
  const {origin} = new URL(frame.src);
  const data = JSON.stringify(message);
  fireEvent(window, new MessageEvent('message', {source: frame.contentWindow, origin, data}));
}

it('says that the challenge did not come, and tries again', () => {
  jest.useFakeTimers();
  const widget = createRef<RecaptchaHandle>();
  const onVerify = jest.fn();
  render(<Recaptcha ref={widget} siteKey="key" baseUrl="" language="vi" onVerify={onVerify} />);
  act(() => widget.current?.open());
  act(() => jest.advanceTimersByTime(15_000));
  screen.getByText('Chưa mở được trang này');
  expect(page()).toBeNull();

  fireEvent.click(screen.getByText('Thử lại'));
  report({ready: true});
  act(() => jest.advanceTimersByTime(60_000));
  report({token: 'proof'});
  expect(onVerify).toHaveBeenCalledWith('proof');
  expect(page()).toBeNull();
});
