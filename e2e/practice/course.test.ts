// The page of a practice course for its owner, with its statistics and its folders.
import type {CoursePracticeDaily} from '@/api/practice/records';
import {expect, Screens, test} from '../fixtures';
import {dateIn, pickDate} from '../support/dates';
import {holdVideos, playsAt} from '../support/videos';
import {COMPLETE, openCourse, rowOf, STORY, TODAY, takePoints} from './practice';

const UNSUITABLE = 'Bài tập chưa phù hợp với sự phát triển của con!';

test('an owner reads a story, and her day moves on', async ({app, page}) => {
  // The page's clock must be replaced before the app starts its timers, or the jump of 31 seconds
  // below would not count as reading time.
  await page.clock.install();
  await openCourse(app);
  await app.see('16%');
  await app.events.logged('practice_list_view', {course_id: '31', status: '2'});
  expect((await app.calls.sent('clubs/201/postHightLight?offset=0&limit=30')).query).toMatchObject({
    courseId: '31',
    getAds: '1',
  });

  await rowOf(app, 'Chú gấu và vầng trăng').click();
  await app.see('Khoá học thai giáo');
  await app.see('1692 bài học');
  await page.clock.fastForward(31_000);
  await app.pressBack();

  // Leaving the story is what hands it in. After half a minute of reading the mark is the full
  // 100, and it travels as text in the query.
  expect(await app.calls.sent(COMPLETE)).toMatchObject({query: {mark: '100'}});
  expect((await app.calls.sent('POST v1/loyalty/complete')).body).toEqual({practiceId: STORY});
  await takePoints(app);
  await expect(rowOf(app, 'Chú gấu và vầng trăng')).toContainText('Hoàn thành');
  await app.see('33%');
  await expect(app.button('ĐĂNG KÝ NGAY')).toHaveCount(0);

  // The new figure has to hold on a page that is opened afresh, not only on the one that saw the
  // completion.
  await openCourse(app);
  await app.see('33%');
});

test('the course waits for a due date, and then opens by itself', async ({app}) => {
  await app.openScreen(Screens.DailyPracticeCourse, {courseId: 63, courseType: 2}, {as: 'new'});
  await app.see(/^Vui lòng nhập ngày dự sinh của con bạn để tiếp tục/);
  // Until the due date is known the course itself must not be asked for.
  await app.calls.none('courses/63');
  await app.press('Nhập thông tin thai nhi');
  await app.press(/ngày dự sinh/i);
  await pickDate(app, dateIn(100));
  await app.press('Cập nhật');
  await app.see('Bài thực hành hôm nay');
});

test('a day that lies too far ahead warns before and after its practice', async ({app}) => {
  // The tabs are counted from 0, one for each day, so "12 tuần 2 ngày" is number 12 * 7 + 2 = 86.
  // Only that day gets the warning; the others pass through as the service sent them.
  await app.calls.change<{items: object[]}>('/scrollbarItems', tabs => ({
    ...tabs,
    items: tabs.items.map((tab, day) => (day === 86 ? {...tab, warn: true, warnText: 'Sớm'} : tab)),
  }));
  await openCourse(app);
  await app.pressTab('12 tuần 2 ngày');
  await rowOf(app, 'Chơi với ánh sáng').click();
  await app.see(UNSUITABLE);
  // The tap has only brought up the warning. The click is logged once she chooses to go on.
  expect(app.events.all().map(({name}) => name)).not.toContain('practice_list_item_click');
  await app.press('TIẾP TỤC THỰC HÀNH');
  await app.events.logged('practice_list_item_click', {practice_id: '310864'});
  await app.see('Khoá học thai giáo');

  await app.pressBack();
  await app.see('Sớm');
  // Days were asked for before this point; with those calls still on record, the wait below could
  // be met by an old one.
  app.calls.forget();
  await app.press('QUAY LẠI NGÀY ĐÚNG');
  await expect(app.tab(TODAY, {selected: true})).toBeVisible();
  // Today is day 3 of week 12, one day after the day that was opened.
  expect((await app.calls.sent('/practiceDailyV2')).query).toMatchObject({week: '12', day: '3'});
});

test('a day that does not come shows no other in its place, and is asked for at a tap', async ({
  app,
}) => {
  await openCourse(app);
  await app.see('16%');
  const mend = await app.calls.cut('/practiceDailyV2');
  await app.pressTab('12 tuần 2 ngày');
  await app.see('Thử lại');
  // The progress of the day before must go, or it would be taken for that of the day that failed.
  await expect(app.text('16%')).toHaveCount(0);
  // The cut is still in force, so today can only come back from what was read earlier.
  await app.press('Hôm nay');
  await expect(app.tab(TODAY, {selected: true})).toBeVisible();
  await app.see('16%');

  await app.pressTab('12 tuần 2 ngày');
  await app.see('Thử lại');
  mend();
  // A tap on the tab that is already selected serves as the retry.
  await app.pressTab('12 tuần 2 ngày');
  await app.see('Bài thực hành hôm nay');
});

test('the navigator leads to the sections and stays in view', async ({app, page}) => {
  await openCourse(app);
  // Posts that arrive during the jump could change the height of the page and move the section
  // away, so they are waited for first.
  await app.calls.answered('postHightLight?offset=0&limit=30');
  await app.button('Cộng đồng').last().click();
  await expect(app.text('Cộng đồng học tập')).toBeInViewport();
  // Being in view is not enough for the section: the page must really have moved away from the
  // practices.
  await expect(app.text('Bài thực hành hôm nay')).not.toBeInViewport();
  await app.press('Chuyên gia');
  await expect(app.text('Chuyên gia đồng hành cùng mẹ')).toBeInViewport();
  await expect(page.getByText('tuần 12?')).toBeVisible();
  await app.press('ĐẶT CÂU HỎI - CHUYÊN GIA TRẢ LỜI');
  await app.reached(Screens.Post);
});

test('a learner on trial is led to the lead form, and told when it fails', async ({app, page}) => {
  // The nested records are copied along with the day, as naming only the changed fields would drop
  // the rest of the course and of the experts.
  await app.calls.change<CoursePracticeDaily>('/practiceDailyV2', day => ({
    ...day,
    course: {...day.course, status: 1},
    experts: {...day.experts, leadProduct: {productId: 131, salePrice: 499_000}},
  }));
  await app.calls.refuse('POST /course/submitLead', {msg: 'Hết suất'});
  await openCourse(app);
  await app.press('MUA NGAY ĐỂ TIẾP TỤC TRẢI NGHIỆM');
  await app.calls.answered('GET /districts');
  // The district button is pressed in both rounds. With no province chosen it asks for that first,
  // and only the second press brings the districts. Each dialog must be gone before the next
  // press, since it would lie over the button.
  for (const name of ['Chọn tỉnh / thành phố', 'Chọn quận / huyện']) {
    await app.press('Quận / Huyện');
    await page.getByRole('dialog', {name}).getByRole('radio').first().click();
    await expect(page.getByRole('dialog', {name})).toBeHidden();
  }
  await page.getByRole('textbox', {name: 'Địa chỉ chi tiết'}).fill('12 Nguyễn Trãi');
  await app.press('XÁC NHẬN');
  // The service's own message comes first and the app's advice after it; \s accepts a line break
  // or a space between them.
  await app.see(/^Hết suất\sXin vui lòng thử lại sau$/);
});

test('an English session opens when enough of the one before is done', async ({app}) => {
  // Music stands in for the English practices: leaving it completes it.
  await app.calls.change<CoursePracticeDaily>(/courses\/52\/practiceDailyV2/, day => ({
    ...day,
    threshold: 20,
    practices: day.practices?.with(0, {id: 310871, type: 1, name: 'Bài hát'}),
  }));
  await app.openScreen(Screens.DailyPracticeCourse, {courseId: 52, courseType: 3});
  await app.tab('Buổi 3').click({position: {x: 10, y: 10}});
  await expect(rowOf(app, 'Luyện phản xạ').getByLabel('Chưa mở')).toBeVisible();
  await rowOf(app, 'Luyện phản xạ').click();
  await app.see(/^Bạn cần hoàn thành hết bài tập các buổi trước/);
  await app.press('Đã hiểu');

  await app.press('Hôm nay');
  await expect(rowOf(app, 'Bài hát')).toContainText('Bắt đầu');
  await rowOf(app, 'Bài hát').click();
  await app.see('Bài nhạc hôm nay:');
  await app.pressBack();
  // This button leads straight to session 3, with no tap on its tab, and the practice that was
  // locked there can now be started.
  await app.press('HỌC BUỔI MỚI');
  await takePoints(app);
  await expect(app.tab('Buổi 3', {selected: true})).toBeInViewport();
  await expect(rowOf(app, 'Luyện phản xạ')).toContainText('Bắt đầu');
});

test('the statistics open on the week of the pregnancy, and follow a completion', async ({
  app,
  page,
}) => {
  await holdVideos(page);
  await page.clock.install();
  await openCourse(app);
  await app.press('Lộ trình học');
  await expect(app.tab('12 tuần', {selected: true})).toBeInViewport();
  await app.events.logged('practice_stats_view', {course_id: '31', status: '2'});
  await app.pressTab('14 tuần');
  // Each week's figures are read when its tab is chosen, so the progress below belongs to week 14
  // and not to the week that was open first.
  await app.calls.sent('practiceProgress?viewWeek=14');
  await app.see('Thai giáo Kiến thức: 0%');
  await rowOf(app, 'Đi bộ thế nào').first().click();
  // The film has to be there before the clock jumps, or the 50 seconds would pass without being
  // watched.
  await playsAt(page.locator('video').last(), 0);
  await page.clock.fastForward(50_000);
  await app.pressBack();
  await takePoints(app);
  // The statistics were open underneath all the while, so they have to take up the completion
  // without being opened again.
  await app.see('Thai giáo Kiến thức: 4%');
});

test('folders stand among the practices, and open one inside the other', async ({app}) => {
  await app.openScreen(Screens.DailyPracticeFolder);
  // Given a list, the check wants exactly as many buttons as entries, in this order, each
  // containing its text. Hidden buttons are filtered out first, as they would upset the count.
  await expect(app.button(/Bắt đầu|Đã học/).filter({visible: true})).toContainText([
    'Bắt đầu',
    'Truyện đọc cho con',
    'Bắt đầu',
    'Bắt đầu',
    'Đã học 0/3',
    'Sắp ra mắt',
  ]);
  await rowOf(app, 'Sắp ra mắt').click();
  await app.calls.sent('courseFolders/3113');
  await app.see('Chưa có bài thực hành nào!');
  await app.pressBack();
  await app.see('Sức khoẻ của mẹ');
});

test('a folder draws a vector picture', async ({app, page, service}) => {
  const image = `${service.origin}/folder.svg`;
  const body = '<svg xmlns="http://www.w3.org/2000/svg" width="24" height="24"/>';
  // A browser draws an SVG in an image only when it is served with this type.
  await page.route(image, route => route.fulfill({contentType: 'image/svg+xml', body}));
  await app.calls.answer('courseFolders/311', {children: [{id: 1, name: 'Bài hát', image}]});
  await app.openScreen(Screens.DailyPracticeFolder);
  // An image that failed to load has a natural width of 0, so 24 shows that the picture was really
  // drawn.
  await expect(rowOf(app, 'Bài hát').locator('img')).toHaveJSProperty('naturalWidth', 24);
});
