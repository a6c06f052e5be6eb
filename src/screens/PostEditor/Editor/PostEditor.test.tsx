import {act, fireEvent, screen} from '@testing-library/react';
import {createRef} from 'react';
import {AppState, type AppStateStatus} from 'react-native';
import {PRESS_WINDOW} from '@/components/hooks/usePressDebounce';
import {pushModal} from '@/navigation';
import type {PickedMedia} from '@/platform/photoPicker';
import {userLeft} from '@/session/owner';
import {Storage} from '@/session/Storage';
import {deferred} from '@/testing/builders';
import {closeApp} from '@/testing/closeApp';
import {renderScreen} from '@/testing/renderScreen';
import {chooseMedia} from '../Media/chooseMedia';
import {PostEditor, type PostEditorHandle} from './PostEditor';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
jest.mock('@/navigation', () => ({pushModal: jest.fn(async () => {}), showToast: jest.fn()}));
jest.mock('../Media/chooseMedia', () => ({chooseMedia: jest.fn()}));
jest.mock('./PostEditorTopicList', () => ({PostEditorTopicList: () => null}));

beforeEach(userLeft);

function open() {
  const listen = jest.spyOn(AppState, 'addEventListener').mockClear();
  const {unmount} = renderScreen(<PostEditor ref={null} form="post 1" onPost={() => true} />);
  const tell = (state: AppStateStatus) => {
    for (const [, listener] of listen.mock.calls) (listener as typeof tell)(state);
  };
  return {tell, leave: unmount, field: screen.getByRole('textbox') as HTMLInputElement};
}

it.each([
  ['is there again when the phone has ended the application meanwhile', 'Chào', []],
  ['ends with its form once she is back', '', ['active']],
] as const)('what she has written before she takes a photo %s', (_end, found, returns) => {
  const {tell, leave, field} = open();
  fireEvent.change(field, {target: {value: 'Chào'}});
  for (const state of ['inactive', 'background', ...returns] as const) tell(state);
  if (returns.length === 0) closeApp();
  leave();
  const {field: next} = open();
  expect(next.value).toBe(found);
});

it('waits for the photos that she has picked before it takes others, or is posted', async () => {
  Object.assign(Storage, {isLogin: true, user: {id: 1}});
  const editor = createRef<PostEditorHandle>();
  const onPost = jest.fn(() => true);
  renderScreen(<PostEditor ref={editor} form="post 1" onPost={onPost} />);
  const {promise, resolve} = deferred<PickedMedia[]>();
  jest.mocked(chooseMedia).mockReturnValue(() => promise);
  const add = () => fireEvent.click(screen.getByRole('button', {name: 'Thêm ảnh hoặc video'}));
  add();
  const menu = jest.mocked(pushModal).mock.lastCall?.[1] as {onPressOption(key: string): void};
  act(() => void menu.onPressOption('photo'));
  await act(() => new Promise(resolve => setTimeout(resolve, PRESS_WINDOW)));
  add();
  expect(pushModal).toHaveBeenCalledTimes(1);
  act(() => editor.current?.handlePressPost());
  expect(onPost).not.toHaveBeenCalled();
  const photo = {uri: 'file:///be.jpeg', width: 4, height: 3, type: 'image/jpeg'};
  await act(async () => resolve([photo]));
  act(() => editor.current?.handlePressPost());
  expect(onPost).toHaveBeenCalledWith(
    expect.objectContaining({media: {kind: 'photo', items: [photo]}}),
  );
});
