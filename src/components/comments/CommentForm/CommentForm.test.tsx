import {act, fireEvent, screen} from '@testing-library/react';
import {createRef} from 'react';
import {startLogin} from '@/navigation/roots';
import {pickPhoto} from '@/platform/photoPicker';
import {Storage} from '@/session/Storage';
import {renderScreen} from '@/testing/renderScreen';
import {CommentForm, type CommentFormHandle} from '.';

jest.mock('@/platform/photoPicker', () => ({pickPhoto: jest.fn()}));
jest.mock('@/navigation/roots', () => ({startLogin: jest.fn()}));

const followed = [{id: 2, name: 'Ngọc Lan'}, {id: 3, name: 'Hoàng Mai'}, {id: 4}];
const state = {followingUsers: {data: followed}};

function open() {
  const form = createRef<CommentFormHandle>();
  const onSendComment = jest.fn();
  const onClearComment = jest.fn();
  renderScreen(
    <CommentForm ref={form} onSendComment={onSendComment} onClearComment={onClearComment} />,
    {state},
  );
  const field = screen.getByRole<HTMLTextAreaElement>('textbox');
  return {
    field,
    onSendComment,
    onClearComment,
    write: (value: string) => fireEvent.change(field, {target: {value}}),
    press: (name: string) => fireEvent.click(screen.getByRole('button', {name})),
    use: (step: (form: CommentFormHandle) => void) =>
      act(() => step(form.current as CommentFormHandle)),
  };
}

const an = {id: '12', name: 'An [Hà Nội]'};
const binh = {id: '13', name: 'Bình'};
const SEND = 'Gửi bình luận';
const isSendOff = () =>
  screen.getByRole('button', {name: SEND}).getAttribute('aria-disabled') === 'true';

beforeEach(() => {
  Storage.isLogin = true;
  Storage.user = {id: 1};
});

it('suggests the followed users whose names hold the keyword, in any case', () => {
  const {write, press, field, onSendComment} = open();
  write('Chào @');
  expect(screen.getByText('Ngọc Lan')).toBeTruthy();
  write('Chào @MA');
  expect(screen.queryByText('Ngọc Lan')).toBeNull();
  press('Hoàng Mai');
  expect(field.value).toBe('Chào @Hoàng Mai ');
  expect(screen.queryByText('Hoàng Mai')).toBeNull();
  write('Chào @Hoàng Mai nhé');
  press(SEND);
  expect(onSendComment.mock.calls).toEqual([
    [{content: 'Chào @[Hoàng Mai]:user(3) nhé', image: undefined}],
  ]);
  expect(field.value).toBe('');
});

it('starts a reply with its mention, and takes it back with the banner', () => {
  const {field, use, press, write, onClearComment} = open();
  use(form => form.setReplyTo(an));
  use(form => form.setReplyTo(binh));
  expect(field.value).toBe('@An Hà Nội ');
  expect(screen.getByText(an.name)).toBeTruthy();
  press('Thôi trả lời');
  expect([field.value, onClearComment.mock.calls.length]).toEqual(['', 1]);

  write('Em hỏi chút');
  use(form => form.setReplyTo(an));
  press('Thôi trả lời');
  expect(field.value).toBe('Em hỏi chút');
});

it('names whoever is answered last, and keeps the owner’s target', () => {
  const {field, use, onClearComment} = open();
  use(form => {
    form.setReplyTo(an);
    form.replaceReplyTo(binh);
  });
  expect(field.value).toBe('@Bình ');
  expect(screen.queryByText(an.name)).toBeNull();
  expect(onClearComment).not.toHaveBeenCalled();
});

it('sends a photo alone, but no blanks', async () => {
  const {write, press, onSendComment} = open();
  write('   ');
  press(SEND);
  expect(onSendComment).not.toHaveBeenCalled();
  write('');
  expect(isSendOff()).toBe(true);

  const photo = {uri: 'blob:a', width: 1280, height: 960};
  jest.mocked(pickPhoto).mockResolvedValueOnce(photo);
  await act(async () => press('Thêm ảnh'));
  jest.mocked(pickPhoto).mockResolvedValueOnce(undefined);
  await new Promise(resolve => setTimeout(resolve, 310));
  await act(async () => press('Thêm ảnh'));
  press(SEND);
  expect(onSendComment.mock.calls).toEqual([
    [{content: undefined, image: {...photo, ratio: 4 / 3}}],
  ]);
  expect(isSendOff()).toBe(true);
});

it('keeps the text of a user who has to sign in first', () => {
  Storage.isLogin = false;
  const {field, write, press, onSendComment} = open();
  write('Chào');
  press(SEND);
  expect(startLogin).toHaveBeenCalled();
  expect([field.value, onSendComment.mock.calls.length]).toEqual(['Chào', 0]);
});
