// What Android's keyboard makes of a tap.
import {fireEvent, screen} from '@testing-library/react-native/pure';
import {SAMPLES} from '@/app/registry/samples';
import {openWithProps} from '@/navigation/openByAddress';
import {type RegisteredId, Screens} from '@/navigation/Screens';
import * as photoPicker from '@/platform/photoPicker';
import {keyboard} from './standIns/keyboard';
import {pressBackKey} from './standIns/system';
import {launch, rememberKnownAccount} from './support/application';
import {finish, letPass} from './support/clock';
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
