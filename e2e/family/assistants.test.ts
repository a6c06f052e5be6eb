// The assistants of the pregnancy and of the first year.
import {atRest, expect, Screens, test} from '../fixtures';
import {dateIn, pickDate} from '../support/dates';
import {signInWithCode} from '../support/signIn';

const PHOTO = 'service/data/media/icons/baby-light.webp';
const NEW_POST = /^POST \/api\/posts\?/;

test('an expecting mother starts in her week and looks ahead', async ({app}) => {
  await app.openScreen(Screens.PregnantAssistant);
  await app.see('Thai 12 tuần: mẹ nên làm gì?');
  await expect(app.tab('12 tuần 0 ngày', {selected: true})).toBeInViewport();
  expect(app.calls.all(/api.*assistan/).map(({path}) => path.slice('/api/'.length))).toEqual([
    'users/assistance/topic',
    'users/assistance/me',
    'users/assistance/knowledge',
    'clubs/913/assistant',
  ]);
  await app.finger.scroll(500);
  await app.events.logged('post_impression', {box_name: 'Kiến thức thai kỳ'});

  // The answers for a week that she has left again come too late.
  const release = await app.calls.hold('?id=14');
  await app.pressTab(/^13 tuần/);
  await app.pressTab(/^14 tuần/);
  await app.see('Thai 14 tuần: mẹ nên làm gì?');
  release();
  await app.calls.answered('me?id=14');
  await app.calls.answered('knowledge?id=14');
  await app.events.logged('pregnancy_assistance_change_tab', {active_tab_index: '14'});
  await app.see('Chiều cao: 8.7cm - Cân nặng: 43g');
  await app.see('Thai 14 tuần: mẹ nên làm gì?');

  await app.calls.fail('me?id=16', {times: 1});
  await app.pressTab(/^15 tuần/);
  await app.see('Đã xảy ra lỗi!');
  await expect(app.text(/^Chiều cao/)).toHaveCount(0);
  await app.press('Thử lại');
  await app.see(/^Chiều cao/);
});

test('a first due date is celebrated and shows on the card at once', async ({app}) => {
  await app.calls.cut('POST /dueDate', {times: 1});
  await app.openScreen(Screens.PregnantAssistant, {}, {as: 'new'});
  await app.press('Cập nhật ngày dự sinh');
  await app.press(/^Nhập ngày dự sinh/);
  await pickDate(app, dateIn(100));
  await app.press('LƯU LẠI');
  await app.see('Cập nhật thất bại!');
  await app.press('LƯU LẠI');

  await app.see('Chúc mừng Mẹ đã cập nhật thông tin con thành công!');
  await expect(app.text('LƯU LẠI')).toHaveCount(0);
  await app.press('Đóng');
  await app.see(dateIn(100));
  await expect(app.tab(/^25 tuần/, {selected: true})).toBeInViewport();
  await app.press('Chia sẻ của mẹ');
  await app.see('Tạo bài viết');
});

test('a guest previews another due date, which the service does not keep, and signs in to her own', async ({
  app,
  service,
}) => {
  const dueDate = dateIn(250).replaceAll('/', '-');
  const restore = await app.calls.change<object>(/me\?appId/, week => ({...week, dueDate}));
  await app.openScreen(Screens.PregnantAssistant, {}, {as: 'guest'});
  await app.press('Chỉnh sửa');
  await app.press(/^Nhập ngày dự sinh/);
  await pickDate(app, dateIn(100));
  await app.press('LƯU LẠI');
  await expect(app.tab(/^25 tuần/, {selected: true})).toBeInViewport();
  await app.see(dateIn(100));
  expect((await app.calls.sent('me?dueDate')).query.dueDate).toBe(dateIn(100));
  restore();
  await app.press('Chia sẻ của mẹ');
  await signInWithCode(app, service, '0900000001');
  await expect(app.tab(/^12 tuần/, {selected: true})).toBeInViewport();
  await app.calls.none('POST /dueDate');
});

test('a guest who signs in over the assistant of the first year finds her daughter there', async ({
  app,
  service,
}) => {
  await app.openScreen(Screens.NewbornAssistant, {}, {as: 'guest'});
  await app.press('Cập nhật ngày sinh');
  await signInWithCode(app, service, '0900000001');
  await expect(app.tab(/^11 Tháng/, {selected: true})).toBeInViewport();
  await expect(app.button('Chỉnh sửa')).toBeVisible();
});

test('her daughter is known also when she picks another week right after her sign-in', async ({
  app,
  service,
}) => {
  await app.openScreen(Screens.NewbornAssistant, {}, {as: 'guest'});
  await app.press('Cập nhật ngày sinh');
  const answer = await app.calls.hold('baby/me?appId');
  await signInWithCode(app, service, '0900000001');
  await app.pressTab(/^3 Tháng *Tuần 1/);
  answer();
  await expect(app.button('Chỉnh sửa')).toBeVisible();
});

for (const [screen, week] of [
  [Screens.PregnantAssistant, /^14 tuần/],
  [Screens.NewbornAssistant, /^3 Tháng *Tuần 1/],
] as const) {
  test(`${screen} stays in the week that a guest has picked who signs in over it`, async ({
    app,
    service,
  }) => {
    await app.openScreen(screen, {}, {as: 'guest'});
    await app.pressTab(week);
    await app.tap(app.button('Thích').first());
    app.calls.forget();
    await signInWithCode(app, service, '0900000001');
    await app.calls.answered(/^GET .*assistance.*\/me\?/);
    await atRest(app.page);
    await expect(app.tab(week, {selected: true})).toBeVisible();
  });
}

test('a newborn is recorded in the assistant, and gets a photo', async ({app, page}) => {
  await app.openScreen(Screens.NewbornAssistant, {}, {as: 'new'});
  await expect(app.text('--/--/--')).toHaveCount(2);
  // Without a child there is nobody whose photo it could be.
  await app.press('Ảnh con');
  await page.getByRole('radio', {name: 'Con gái'}).click();
  await app.press(/^Nhập ngày sinh con/);
  await pickDate(app, dateIn(-95));
  await app.press('LƯU LẠI');
  await app.see(dateIn(-95));
  expect((await app.calls.sent('baby/create')).body.gender).toBe(2);
  await expect(app.tab('3 Tháng Tuần 1', {selected: true})).toBeInViewport();
  await app.pressTab('Ngày 2');
  await app.see('Giấc ngủ');

  await app.calls.reply('POST /image/upload', {isOk: 0}, {times: 1});
  await app.pickFiles(() => app.press('Ảnh con'), PHOTO);
  await app.calls.answered('POST /image/upload');
  await app.see('Ảnh con');
  await app.calls.none(/\/edit|^POST \/api\/posts/);

  await app.pickFiles(() => app.press('Ảnh con'), PHOTO);
  await expect(app.button('Đổi ảnh con')).toBeVisible();
  expect((await app.calls.sent(NEW_POST)).body).toMatchObject({groupId: 2, topicId: [1774]});
});

for (const [screen, action] of [
  [Screens.PregnantAssistant, 'Chia sẻ của mẹ'],
  [Screens.NewbornAssistant, 'Chỉnh sửa'],
] as const) {
  test(`${screen} says that it could not be read, and catches up`, async ({app}) => {
    const mend = await app.calls.cut('users/assistance');
    await app.openScreen(screen);
    await app.see('Thử lại');
    await expect(app.text('--/--/--')).toHaveCount(0);
    mend();
    await app.press('Thử lại');
    await app.see(action);
    await expect(app.button('Thử lại')).toHaveCount(0);
  });
}
