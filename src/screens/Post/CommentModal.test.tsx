import {act, fireEvent, screen} from '@testing-library/react';
import {keepUnsent} from '@/session/unsent';
import {renderScreen} from '@/testing/renderScreen';
import {CommentModal} from './CommentModal';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/components/hooks/useBackKey', () => ({useBackKey() {}}));

const onSendComment = jest.fn();
const open = () =>
  renderScreen(<CommentModal componentId="modal" form="card 7" onSendComment={onSendComment} />);
const shown = () => screen.getByRole<HTMLTextAreaElement>('textbox').value;

it('opens with what could not be sent, until that is sent', () => {
  keepUnsent('card 7', {content: 'Lạc', form: 'card 7'});
  const first = open();
  expect(shown()).toBe('Lạc');
  first.unmount();

  const second = open();
  expect(shown()).toBe('Lạc');
  act(() => void fireEvent.click(screen.getByLabelText('Gửi bình luận')));
  expect(onSendComment).toHaveBeenCalledWith(
    expect.objectContaining({content: 'Lạc', form: 'card 7'}),
  );
  // An iPhone's correction, as the keyboard closes.
  fireEvent.change(screen.getByRole('textbox'), {target: {value: 'Lạc ạ'}});
  second.unmount();
  open();
  expect(shown()).toBe('');
});
