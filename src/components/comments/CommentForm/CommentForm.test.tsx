import {act, fireEvent, screen} from '@testing-library/react';
import {createRef} from 'react';
import {Keyboard} from 'react-native';
import {fetchFollowing} from '@/api/profiles/requests';
import {PRESS_WINDOW} from '@/components/hooks/usePressDebounce';
import {signInAgain} from '@/navigation/signInAgain';
import {pickPhoto} from '@/platform/photoPicker';
import {userLeft} from '@/session/owner';
import {Storage} from '@/session/Storage';
import {keepUnsent} from '@/session/unsent';
import {renderScreen} from '@/testing/renderScreen';
import {CommentForm, type CommentFormHandle} from '.';

jest.mock('@/platform/photoPicker', () => ({pickPhoto: jest.fn()}));
jest.mock('@/api/profiles/requests', () => ({fetchFollowing: jest.fn()}));
jest.mock('@/navigation/signInAgain', () => ({signInAgain: jest.fn()}));

const followed = [{id: 2, name: 'Ngọc Lan'}, {id: 3, name: 'Hoàng Mai'}, {id: 4}];
const state = {followingUsers: {data: followed}};

const FORM = 'comment 7';

function open() {
  const form = createRef<CommentFormHandle>();
  const onSendComment = jest.fn();
  const onClearComment = jest.fn();
  const {unmount} = renderScreen(
    <CommentForm ref={form} form={FORM} {...{onSendComment, onClearComment}} />,
    {state},
  );
  const field = screen.getByRole<HTMLTextAreaElement>('textbox');
  return {
    field,
    leave: unmount,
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
  userLeft();
  Storage.isLogin = true;
  Storage.user = {id: 1};
  jest.mocked(fetchFollowing).mockReturnValue(new Promise(() => {}));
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
    [{content: 'Chào @[Hoàng Mai]:user(3) nhé', form: FORM}],
  ]);
  expect(field.value).toBe('');
});

it('offers whom she has followed since the last mention', async () => {
  const {write} = open();
  jest.mocked(fetchFollowing).mockResolvedValue({status: 1, data: [{id: 5, name: 'Nguyễn An'}]});
  write('@nguyen');
  expect(await screen.findByText('Nguyễn An')).toBeTruthy();
  write('@');
  expect(screen.queryByText('Ngọc Lan')).toBeNull();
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
    form.answer({id: 5, user: {id: 13, name: 'Bình'}});
  });
  expect(field.value).toBe('@Bình ');
  expect(screen.queryByText(an.name)).toBeNull();
  expect(onClearComment).not.toHaveBeenCalled();
});

it('sends the correction that an iPhone makes as the field loses the focus, and is empty then', () => {
  const {field, write, press, onSendComment} = open();
  act(() => field.focus());
  write('nha em cung the');
  const dismiss = jest.spyOn(Keyboard, 'dismiss').mockImplementationOnce(() => {});
  press(SEND);
  // The phone's own thread does this after ours has ended.
  write('nhà em cũng thế');
  act(() => field.blur());
  expect(onSendComment.mock.calls).toEqual([[{content: 'nhà em cũng thế', form: FORM}]]);
  expect([field.value, dismiss.mock.calls.length]).toEqual(['', 1]);
  dismiss.mockRestore();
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
  expect(onSendComment.mock.calls).toEqual([[{image: {...photo, ratio: 4 / 3}, form: FORM}]]);
  expect(isSendOff()).toBe(true);
});

it('keeps the text of a user who has to sign in first, until she opens the post again', () => {
  Storage.isLogin = false;
  const {field, write, press, leave, onSendComment} = open();
  write('Chào');
  press(SEND);
  expect(signInAgain).toHaveBeenCalled();
  expect([field.value, onSendComment.mock.calls.length]).toEqual(['Chào', 0]);
  leave();
  expect(open().field.value).toBe('Chào');
});

it('waits for its writer once she has begun it, and not with only a name in it', () => {
  const first = open();
  first.use(form => form.setReplyTo(binh));
  first.leave();
  const second = open();
  expect(second.field.value).toBe('');
  second.use(form => form.setReplyTo(binh));
  second.write('@Bình em');
  second.leave();
  expect(open().field.value).toBe('@Bình em');
  expect(screen.getByText('Bình')).toBeTruthy();
});

it('names whom she answers now before what she had begun to write to somebody else', () => {
  const toAn = {id: 4, user: {id: 12, name: an.name}};
  const toBinh = {id: 5, user: {id: 13, name: 'Bình'}};
  const first = open();
  first.use(form => form.answer(toBinh));
  first.write('@Bình em');
  first.use(form => form.answer(toAn));
  expect(first.field.value).toBe('@An Hà Nội em');
  first.leave();
  const second = open();
  second.use(form => form.answer(toBinh));
  second.press(SEND);
  const replyTo = {id: 13, name: 'Bình', commentId: 5};
  expect(second.onSendComment.mock.calls).toEqual([
    [{content: '@[Bình]:user(13) em', form: FORM, replyTo}],
  ]);
});

describe('a comment that could not be sent', () => {
  const lost = {content: 'Lạc', replyTo: {id: 13, name: 'Bình', commentId: 5}, form: FORM};

  it('comes back once the form is free, as the reply that it was', async () => {
    const {field, write, press, onSendComment} = open();
    write('Câu sau');
    act(() => keepUnsent(FORM, lost));
    expect(field.value).toBe('Câu sau');
    press(SEND);
    expect(field.value).toBe('Lạc');
    expect(screen.getByText('Bình')).toBeTruthy();
    await new Promise(resolve => setTimeout(resolve, PRESS_WINDOW));
    press(SEND);
    expect(onSendComment.mock.calls.at(-1)).toEqual([lost]);
    expect(field.value).toBe('');
  });

  it('waits until she has given up the reply that she has only begun', () => {
    const {field, use, press} = open();
    use(form => form.setReplyTo(an));
    act(() => keepUnsent(FORM, lost));
    expect(field.value).toBe('@An Hà Nội ');
    press('Thôi trả lời');
    expect(field.value).toBe('Lạc');
  });

  it('waits on when its writer leaves again without sending it', () => {
    keepUnsent(FORM, lost);
    const first = open();
    first.write('Lạc rồi');
    first.leave();
    const second = open();
    expect([second.field.value, second.field.selectionStart]).toEqual(['Lạc rồi', 7]);
    second.write('');
    second.leave();
    expect(open().field.value).toBe('');
    expect(screen.queryByText('Bình')).toBeNull();
  });
});
