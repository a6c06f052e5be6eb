// The card of the user's course above the feed, for each kind of course, as the gallery shows it.
import {expect, Screens, test} from '../fixtures';
import {dateIn} from '../support/dates';

test("leads through today's practice, for owners of the course and for others", async ({
  app,
  service,
}) => {
  const link = `${service.origin}/cham-soc-thai-ky`;
  await service.configure({configFeedCourseButton: {enable: true, pregnant: {link}}});
  await service.post('/dev/feedCourse', {course: 'pregnancy', status: 0});
  // The card shows two of them, and the game comes last.
  await app.calls.change<{practices: object[]}>('/recommendPractices', list => ({
    ...list,
    practices: list.practices.toReversed(),
  }));
  await app.openGallery('FeedCourseCard', {as: 'new'});
  await app.see('Khoá học thai giáo');
  await app.see('Trò chuyện với con qua thành bụng');

  await app.see('Đã hoàn thành: 0/5 bài');
  await app.press('practice completed');
  await app.see('Đã hoàn thành: 1/5 bài');

  await app.press('Ghép số vui cho mẹ tỉnh táo');
  await app.see('Đăng ký khoá học ngay để mở khoá bài học này!');

  await app.press('seen');
  await app.events.logged('feed_practice_impression');
  const both = ['feed_practice_impression_trial_user', 'feed_practice_impression'];
  const names = app.events.all().map(({name}) => name);
  // The card of the home feed, which is under the gallery, reports the same.
  expect([...new Set(names.filter(name => both.includes(name)))]).toEqual(both);

  await app.press('Đăng ký học thử');
  await app.see('Đăng ký Khóa học thai giáo');
  await app.goBack();

  await app.press('own');
  await expect(app.button('Đăng ký học thử')).toHaveCount(0);
  await app.press('Ghép số vui cho mẹ tỉnh táo');
  await app.reached(Screens.DailyPracticeGame);
  await app.pressBack();
  await app.press('Để sau');
  await app.press('Trò chuyện với con qua thành bụng');
  await app.reached(Screens.DailyPracticeCourse);
});

test('shows the lesson whose tab was pressed last, and keeps it when another fails', async ({
  app,
  service,
}) => {
  await service.post('/dev/feedCourse', {course: 'english'});
  await app.openGallery('FeedCourseCard', {as: 'new'});
  await expect(app.button('seen')).toBeVisible();
  await app.see('Fruit');

  const family = '/courseV5?lesson=0';
  const answer = await app.calls.hold(family);
  await app.pressTab('T2');
  await app.calls.sent(family);
  await app.pressTab('T3');
  await app.see('Colours');
  answer();
  await app.calls.answered(family);

  await app.calls.cut('/courseV5?lesson=3');
  await app.pressTab('T5');
  await app.calls.answered('/courseV5?lesson=3');
  await expect(app.tab('T3', {selected: true})).toBeVisible();
  await app.see('Colours');
  await expect(app.text('Family')).toHaveCount(0);

  await app.press('KHÓA HỌC CỦA TÔI');
  await expect(app.tab('Học tập', {selected: true})).toBeVisible();
});

test("keeps the child's photo that a parent chooses, and asks again when it can't be stored", async ({
  app,
  page,
  context,
  service,
}) => {
  const parent = await service.newUser();
  const child = {birthday: dateIn(-900).replaceAll('/', '-'), gender: 2};
  await service.post('/api/users/assistance/baby/create', child, parent);
  await service.post('/dev/feedCourse', {course: 'infancy'});
  await app.openGallery('FeedCourseCard', {as: parent});
  await expect(app.button('seen')).toBeVisible();
  await expect(app.tab('Trang chủ')).toBeHidden();
  const photo = app.button('Ảnh con');
  const choose = () => app.pickFiles(() => app.tap(photo), 'assets/imgs/logo.png');

  await app.calls.cut('/image/upload', {times: 1});
  const letFail = await app.calls.hold('/image/upload');
  await choose();
  await expect(photo.locator('img[src^="blob:"]')).toBeVisible();
  await expect(photo).toBeDisabled();
  letFail();
  await expect(photo.getByText('Ảnh con')).toBeVisible();

  await choose();
  const {data} = await app.calls.answered(/baby\/\d+\/edit/);

  // The card is kept with the address that the photo had in this page, which ends with it.
  const savedCache = () => page.evaluate(() => localStorage.getItem('fast:SERVER_DATA_CACHE'));
  await expect.poll(savedCache).toContain('blob:');
  const later = await context.newPage();
  await page.close();
  await later.goto('/?gallery=FeedCourseCard');
  await expect(
    later.getByRole('button', {name: 'Ảnh con', exact: true}).locator(`img[src="${data.image}"]`),
  ).toBeVisible();
});
