/*
 * Checks the menu of a post against a fake navigation host. A table of cases pins down which
 * entries appear, and in which order, for different users and writers. A second test controls the
 * moment at which the dismissal ends, to prove that the choice is reported afterwards and just
 * once.
 */
import {act, fireEvent, screen} from '@testing-library/react';
import {host} from '@/platform/navigation';
import {Storage, type UserRecord} from '@/session/Storage';
import {renderScreen} from '@/testing/renderScreen';
import {PickerModal} from './PickerModal';

jest.mock('@/platform/navigation', () => require('@/navigation/fakeHost'));

/**
 * The writer in the cases that don't bring their own post. The teacher's case differs in its type,
 * which is why no message entry is expected there.
 */
const user = {id: 9, name: 'Lan', type: 0};
const always = ['Chia sẻ bài viết', 'Sao chép liên kết', 'Ẩn bài viết này', 'Báo cáo vi phạm'];
const [share, link, hide, report] = always;
const block = 'Chặn người dùng này';

it.each<[string, UserRecord | undefined, object, (string | undefined)[]]>([
  ['her own post', {id: 9}, {}, [...always, 'Xóa']],
  [
    'the post of a teacher whom she follows',
    {id: 1},
    {isFollowed: true, post: {id: 7, user: {...user, type: 6}}},
    ['Huỷ theo dõi Lan', share, link, block, hide, report],
  ],
  [
    'any post, to a moderator',
    {id: 1, isMaster: true},
    {},
    ['Theo dõi Lan', 'Nhắn tin với Lan', share, link, block, hide, report, 'Xóa'],
  ],
])('offers for %s', (_name, signedIn, props, expected) => {
  Storage.user = signedIn;
  renderScreen(<PickerModal componentId="menu" post={{id: 7, user}} {...props} />);
  // The first button on the screen is not a menu entry, so it is skipped.
  const [, ...entries] = screen.getAllByRole('button');
  // Each starts with its glyph.
  expect(entries.map(entry => entry.textContent?.slice(1))).toEqual(expected);
});

it('hands over what was chosen once it is gone', async () => {
  const onModalSelected = jest.fn();
  // Will hold the resolver of the pending dismissal, so the test decides when the sheet is gone.
  let leave = (_id: string) => {};
  jest.mocked(host.dismissModal).mockReturnValue(
    new Promise(resolve => {
      leave = resolve;
    }),
  );
  renderScreen(<PickerModal componentId="menu" post={{id: 7, user}} {...{onModalSelected}} />);
  const entry = screen.getByText('Chia sẻ bài viết');
  fireEvent.click(entry);
  // A second tap while the sheet is leaving must not add a second report; the single call expected
  // at the end proves it.
  fireEvent.click(entry);
  expect(onModalSelected).not.toHaveBeenCalled();
  await act(async () => leave('menu'));
  expect(onModalSelected.mock.calls).toEqual([[expect.objectContaining({key: 'share'})]]);
});
