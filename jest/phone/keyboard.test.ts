// What Android's keyboard makes of a tap.
import {fireEvent, screen} from '@testing-library/react-native/pure';
import {View} from 'react-native';
import {patchPost} from '@/api/posts';
import {SAMPLES} from '@/app/registry/samples';
import {openWithProps} from '@/navigation/openByAddress';
import {type RegisteredId, Screens} from '@/navigation/Screens';
import * as photoPicker from '@/platform/photoPicker';
import {queryClient} from '@/session/queryCache';
import {WINDOW} from './standIns/display';
import {KEYBOARD_HEIGHT, keyboard} from './standIns/keyboard';
import {pressBackKey} from './standIns/system';
import {frontScreenId, launch, rememberKnownAccount} from './support/application';
import {finish, letPass, until} from './support/clock';
import {tap} from './support/tap';

async function open(id: RegisteredId) {
  await finish(openWithProps(id, JSON.stringify(SAMPLES[id])));
  await letPass(1500);
}

beforeAll(async () => {
  await rememberKnownAccount();
  await launch();
});

const reply = () => screen.getAllByText('Trả lời').at(-1);
function clearSearch() {
  fireEvent.changeText(screen.getByPlaceholderText('Tìm kiếm sản phẩm'), 'bỉm');
  return screen.getByLabelText('Xoá từ khoá');
}

it.each<[string, RegisteredId, () => unknown]>([
  ['"Trả lời"', Screens.DetailComment, reply],
  ['The cross of a search', Screens.ProductSearch, clearSearch],
])('%s opens the keyboard again after the back key has closed it', async (_, id, button) => {
  await open(id);
  for (const time of ['first', 'second']) {
    tap(button() as never);
    await letPass(1000);
    expect({time, isOpen: keyboard.isOpen}).toEqual({time, isOpen: true});
    pressBackKey();
    expect(keyboard.isOpen).toBe(false);
  }
});

it('asks for a photo of a review at the first tap after its text', async () => {
  const pick = jest.spyOn(photoPicker, 'pickPhoto');
  await open(Screens.WriteReview);
  tap(screen.getByLabelText('Đánh giá của bạn'));
  expect(keyboard.isOpen).toBe(true);
  tap(screen.getByLabelText('Thêm ảnh'));
  expect(pick).toHaveBeenCalledTimes(1);
});

it('opens a product of a post at the first tap after a comment', async () => {
  await open(Screens.PostDetail);
  const products = [101, 105].map(id => ({id, name: `Sản phẩm ${id}`}));
  patchPost(queryClient, 3001, () => ({products}));
  const product = await until(() => screen.getByText('Sản phẩm 101'));
  tap(screen.getByLabelText('Bình luận...'));
  tap(product);
  await until(() => expect(frontScreenId()).toBe(Screens.ProductDetail));
});

it('brings the line of a long post into view that she taps on', async () => {
  const measure = jest.spyOn(View.prototype, 'measureInWindow');
  measure.mockImplementation(tell => tell(0, 0, WINDOW.width, WINDOW.height));
  await open(Screens.Post);
  const field = screen.getByLabelText('Nhập nội dung bài viết');
  const room = WINDOW.height - KEYBOARD_HEIGHT;
  const page = {
    scrollTo: jest.fn(),
    scrollTop: 0,
    scrollHeight: 1000,
    clientHeight: room,
    getBoundingClientRect: () => ({top: 0, bottom: room}),
  };
  const getBoundingClientRect = () => ({top: 100, bottom: 800});
  Object.assign(field.parent?.instance, {parentElement: page, getBoundingClientRect});
  tap(field, 500);
  await letPass(500);
  expect(page.scrollTo).toHaveBeenCalledWith(expect.objectContaining({y: 600 + 88 - room}));
});
