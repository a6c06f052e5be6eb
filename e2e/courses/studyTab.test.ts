// The study tab, the catalogue, and the older list in which a course is pinned.
import {expect, Screens, test} from '../fixtures';

const INVENTORY = 'courses/inventoryV3';

test('lists her courses with their progress, and leads a trial to its onboarding', async ({
  app,
}) => {
  await app.calls.answer(INVENTORY, {
    courses: [
      {id: 9, name: 'Sơ sinh', type: 1, status: 2, completion: {video: {total: 1000, done: 996}}},
      {
        id: 41,
        name: 'Giáo dục sớm',
        type: 4,
        status: 1,
        completion: {practice: {total: 1000, done: 3}},
      },
    ],
  });
  await app.open();
  await app.pressTab('Học tập');
  await expect(app.tab('Khóa học của tôi', {selected: true})).toBeVisible();
  await expect(app.button(/Đã mua Sơ sinh Hoàn thành 99 % VÀO HỌC/)).toBeVisible();

  await app.press(/Học thử Giáo dục sớm Hoàn thành 1 % VÀO HỌC/);
  await app.reached(Screens.CourseOnboarding);
  const click = await app.events.logged('course_content_click');
  expect(click).toEqual({course_id: '41', status: '1'});
});

test('starts a user without courses on the catalogue, where she takes a trial', async ({
  app,
  page,
}) => {
  await app.open('/', {as: 'new'});
  await app.pressTab('Học tập');
  await expect(app.tab('Danh mục khóa học', {selected: true})).toBeVisible();
  await expect(app.button('Tất cả')).toHaveAttribute('aria-pressed', 'true');

  await app.pressTab('Khóa học của tôi');
  await app.see('Bạn chưa đăng ký khoá học nào!');
  await app.press('Khám phá danh mục khóa học');
  await app.press(/Chuẩn bị sinh và vượt cạn/);
  await app.events.logged('coure_register_click', {course_id: '45'});

  const form = page.frameLocator('iframe');
  await form.getByLabel('Họ và tên').fill('An');
  await form.getByLabel('Số điện thoại').fill('0912345678');
  await form.getByRole('button', {name: 'Học thử miễn phí'}).click();
  await expect.poll(async () => (await app.saved())?.courses?.inventory).toMatchObject([{id: 45}]);
});

test('shows an expecting mother her category first; a second press clears it', async ({app}) => {
  await app.open();
  await app.pressTab('Học tập');
  await app.pressTab('Danh mục khóa học');
  await expect(app.button('Mẹ bầu')).toHaveAttribute('aria-pressed', 'true');
  await expect(app.button(/Thai giáo 280 ngày.*12\.345 Mẹ đang học Đã đăng ký/)).toBeVisible();
  const ofBabies = app.button(/Giáo dục sớm 0-1 tuổi.*Mẹ đang học/);
  await expect(ofBabies).toBeHidden();

  await app.press('Mẹ bầu');
  await expect(ofBabies).toBeVisible();
  await expect(app.button('Mẹ bầu')).toHaveAttribute('aria-pressed', 'false');
});

test('leaves the mark of the tab bar where it is when a link opens the list', async ({app}) => {
  await app.openScreen(Screens.CourseV2);
  await app.see('Khóa học của tôi');
  await expect(app.text('Khóa học')).toHaveCount(0);
  await expect(app.tab('Trang chủ', {selected: true})).toBeVisible();
});

test('pins a course, and is not left behind the busy box when that fails', async ({app}) => {
  await app.calls.cut('setStickyCourse', {times: 1});
  await app.openScreen(Screens.CourseList);
  await app.press('Ghim Thai giáo 280 ngày');
  await app.calls.sent('setStickyCourse');
  await app.press('Ghim Tiếng Anh cho bé');
  await app.see('Bài thực hành');
  expect((await app.calls.sent('setStickyCourse', 2)).body).toMatchObject({courseId: 52});
  await expect(app.button('Ghim Chăm sóc bé sơ sinh')).toBeVisible();
});
