import {openCommentMenu} from '@/components/comments/openCommentMenu';
import {pushModal} from '@/navigation';
import {copyText} from '@/platform/clipboard';
import {openTextMenu} from './messageMenus';

jest.mock('@/platform/clipboard', () => ({copyText: jest.fn(async () => {})}));
jest.mock('@/navigation', () => ({
  pushModal: jest.fn(async () => {}),
  requireLogin: (run: () => void) => run(),
  showToast: jest.fn(),
}));

const text = '@[Phạm Minh Châu]:user(3) em cảm ơn chị';

beforeEach(() => jest.clearAllMocks());

it.each([
  ['message', () => openTextMenu(text)],
  ['comment', () => openCommentMenu({id: 5, content: text}, () => {})],
])('the menu of a %s copies what she reads', (_what, open) => {
  open();
  const menu = jest.mocked(pushModal).mock.lastCall?.[1] as {onPressOption(key: string): void};
  menu.onPressOption('copy');
  expect(copyText).toHaveBeenLastCalledWith('@Phạm Minh Châu em cảm ơn chị');
});
