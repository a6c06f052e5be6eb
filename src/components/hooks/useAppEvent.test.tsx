import {render} from '@testing-library/react';
import {memo} from 'react';
import {Services} from '@/session/services';
import {useAppEvent} from './useAppEvent';

const Listener = memo(function Listener({onHear}: {onHear: () => void}) {
  useAppEvent('news', onHear);
  return null;
});

it('runs the newest handler, in a memo component too', () => {
  const [first, second] = [jest.fn(), jest.fn()];
  const {rerender, unmount} = render(<Listener onHear={first} />);
  rerender(<Listener onHear={second} />);
  Services.EventEmitter.emit('news');
  unmount();
  Services.EventEmitter.emit('news');
  expect([first.mock.calls.length, second.mock.calls.length]).toEqual([0, 1]);
});
