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
  await app.goBack();
  await expect(app.tab('Khóa học của tôi')).toBeInViewport();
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
  await app.press('Chương trình');
  await app.reached(Screens.PointsPolicy);
  await app.pressBack();
  await app.press('Khám phá danh mục khóa học');
  await app.press(/Chuẩn bị sinh và vượt cạn/);
  await app.events.logged('coure_register_click', {course_id: '45'});

  const form = page.frameLocator('iframe');
  await form.getByLabel('Họ và tên').fill('An');
  await form.getByLabel('Số điện thoại').fill('0912345678');
  await form.getByRole('button', {name: 'Học thử miễn phí'}).click();
  await expect.poll(async () => (await app.saved())?.courses?.inventory).toMatchObject([{id: 45}]);
});

test('a lesson counts, and earns its points, once the service has taken it', async ({
  app,
  page,
}) => {
  await app.calls.fail(/^POST .*lessons\/903\/complete/, {times: 1});
  await page.clock.install();
  await app.open();
  await app.pressTab('Học tập');
  await app.press(/Chăm sóc bé sơ sinh Hoàn thành 13 %/);
  await app.press('Chăm sóc rốn');
  await app.see('Giữ rốn khô và thoáng');
  await page.clock.fastForward(31_000);
  await app.see('Đã xảy ra lỗi khi nộp bài! Vui lòng thử lại sau');
  await app.calls.none('POST loyalty/complete');
  await app.pressBack();
  await app.see('+10 điểm thưởng');
  await app.press('OK');
  await app.pressBack();
  await expect(app.button(/Chăm sóc bé sơ sinh Hoàn thành 17 %/)).toBeVisible();
});

test('says that her courses and the catalogue did not come, and reads them again', async ({
  app,
}) => {
  const mend = await app.calls.cut(/inventoryV3|categoryProducts|loyalty\/points/);
  await app.open();
  await app.pressTab('Học tập');
  await app.see('—');
  await app.pressTab('Danh mục khóa học');
  const retry = app.button('Thử lại').filter({visible: true});
  await expect(retry).toHaveCount(1);
  await mend();
  await app.press('Thử lại');
  await expect(app.button(/Thai giáo 280 ngày/)).toBeVisible();
  await app.pressTab('Khóa học của tôi');
  await app.press('Thử lại');
  await expect(app.button(/Chăm sóc bé sơ sinh Hoàn thành/)).toBeVisible();
});

test('shows all courses while nothing is known of their categories', async ({app}) => {
  await app.calls.cut('remoteConfig');
  await app.open('/', {as: 'new'});
  await app.pressTab('Học tập');
  await expect(app.button(/Thai giáo 280 ngày/)).toBeVisible();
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
  await app.see('Đã xảy ra lỗi. Vui lòng thử lại sau!');
  await app.press('Ghim Tiếng Anh cho bé');
  await app.see('Bài thực hành');
  expect((await app.calls.sent('setStickyCourse', 2)).body).toMatchObject({courseId: 52});
  await expect(app.button('Ghim Chăm sóc bé sơ sinh')).toBeVisible();
});
