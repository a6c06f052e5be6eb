import {fireEvent, screen} from '@testing-library/react';
import {AppState, type AppStateStatus} from 'react-native';
import {userLeft} from '@/session/owner';
import {closeApp} from '@/testing/closeApp';
import {renderScreen} from '@/testing/renderScreen';
import {PostEditor} from './PostEditor';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));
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
