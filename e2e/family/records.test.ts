// Recording, changing and deleting the pregnancy and the children.
import {expect, Screens, test} from '../fixtures';
import {dateIn, pickDate} from '../support/dates';

test('a due date survives a refusal, and then shows on the card of the feed', async ({app}) => {
  await app.calls.refuse('POST /dueDate', {times: 1});
  await app.openScreen(Screens.CreateNewChild, {setBirthdayOnly: true}, {as: 'new'});
  await expect(app.button('Cập nhật')).toBeDisabled();
  await expect(app.tab('Con trai')).toHaveCount(0);
  const date = dateIn(100);
  await app.press(/^Nhập ngày dự sinh/);
  await pickDate(app, date);
  await app.press('Cập nhật');
  await app.see('Cập nhật thất bại!');

  await app.press('Cập nhật');
  await app.see('Cập nhật ngày dự sinh thành công!');
  const {body} = await app.calls.sent('POST /dueDate', 2);
  expect(body).toEqual({date: date.replaceAll('/', '-'), isDueDate: 1, isSave: 1});
  await app.calls.sent('assistance/knowledge?id=26');
  await app.see(`Dự sinh: ${date}`);
});

test('a mother adds a son, corrects his birthday and then his gender, and deletes every record', async ({
  app,
}) => {
  await app.openScreen(Screens.InfoBaby);
  await app.press('Thêm con');
  await app.pressTab('Con trai');
  await app.press(/^Ngày sinh của con/);
  await pickDate(app, dateIn(-70));
  await app.press('Cập nhật');

  await app.press('Con trai 2 tháng tuổi');
  await app.press(`Ngày sinh của con, ${dateIn(-70)}`);
  await pickDate(app, dateIn(-800));
  await app.press('Cập nhật');
  await app.press('Con trai 2 tuổi');
  await app.pressTab('Con gái');
  await app.press('Cập nhật');

  // The second deletion leaves beside the first, whose row must go all the same.
  const release = await app.calls.hold('DELETE /remove');
  await app.press('Xóa Con gái 2 tuổi');
  await app.press('Xóa Con gái 11 tháng tuổi');
  await app.calls.sent('DELETE /remove', 2);
  release();
  await app.press(/^Xóa Thai 12 tuần/);
  await app.see(/^Bạn chưa có bất kỳ thông tin con nào/);
  await app.see('Cập nhật thông tin con');
});

test('a child of unknown gender is edited as a child, not as the pregnancy', async ({app}) => {
  const birthdate = Math.floor(Date.now() / 1000) - 40 * 24 * 60 * 60;
  await app.openScreen(Screens.UpdateInfoChild, {
    dataChild: {id: 11, gender: 0, info: {birthdate}},
  });
  await app.press(/^Ngày sinh của con/);
  await pickDate(app, dateIn(-30));
  await app.press('Cập nhật');
  await app.calls.sent('POST /baby/11/edit');
  await app.calls.none('POST /dueDate');
});
