// The card of the user's daily practices at the head of the home feed.
import {expect, type LocalService, Screens, test} from '../fixtures';
import {dateIn} from '../support/dates';

const DUE_DATE = dateIn(193);

/** A new mother who has told when her child will be born. */
async function expecting(service: LocalService) {
  const mother = await service.newUser();
  const dueDate = DUE_DATE.replaceAll('/', '-');
  await service.post(`/api/users/${mother.id}/dueDate`, {date: dueDate}, mother);
  return {as: mother, slices: {userAssistant: {children: [], pregnant: {dueDate}}}};
}

test('moves between the days of a pregnancy and opens the lecture of the day', async ({
  app,
  service,
}) => {
  await app.open('/', await expecting(service));
  const birth = `Dự sinh: ${DUE_DATE}`;
  await app.see(birth);
  await app.see('Còn 193 ngày');
  await app.see('Bản giới hạn');
  await app.see('12,345 mẹ đang học');
  await app.see('Bài giảng hôm nay');

  await app.pressTab('12 tuần 4 ngày');
  const {query} = await app.calls.sent(/courses\/31\/practiceDailyV2.*\bday=4/);
  expect(query).toMatchObject({week: '12', day: '4', courseId: '31'});
  await app.see('Còn 192 ngày');
  await app.see(birth);

  await app.press('Hôm nay');
  await app.see('Còn 193 ngày');
  await app.press(/Bữa sáng đủ chất cho mẹ bầu bận rộn/);
  await app.reached(Screens.DailyPracticeDetail);
});

test('left in the evening, it tells the new day in the morning', async ({app, page, service}) => {
  await page.clock.install();
  await app.open('/', await expecting(service));
  await app.see('Bài giảng hôm nay');
  const reconnect = await app.calls.cut('courseV5');
  await page.clock.fastForward('20:00:00');
  // The day is right before the service has been reached.
  await app.see('Còn 192 ngày');
  await expect(app.tab('12 tuần 4 ngày', {selected: true})).toBeVisible();
  await app.calls.sent(/practiceDailyV2.*\bday=4/);
  app.calls.forget();
  reconnect();
  await app.finger.pullDown();
  await app.calls.sent('scrollbarItems');
});

test('opens on the day that it knew while the service is away', async ({app, page, service}) => {
  await app.open('/', await expecting(service));
  await app.see('Còn 193 ngày');
  await expect.poll(app.kept).toContain('course-day');
  await app.calls.cut('/api/');
  await page.reload();
  await app.see('Còn 193 ngày');
  await app.see('Bài giảng hôm nay');
});

test('tells a parent about the child', async ({app, service}) => {
  const parent = await service.newUser();
  const birthday = dateIn(-100).replaceAll('/', '-');
  await service.post('/api/users/assistance/baby/create', {birthday, gender: 2}, parent);
  await app.open('/', {as: parent});
  await app.see('Con được 3 tháng tuổi');
  await app.see('61cm - 6.1kg');
  await expect(app.tab('14 tuần 2 ngày', {selected: true})).toBeVisible();
});

test('offers the course no longer once she has bought it', async ({app, service}) => {
  await app.open('/', await expecting(service));
  await app.see('Bản giới hạn');
  const owned = {id: 31, name: 'Khoá thai giáo', status: 2};
  await app.calls.change<object>('inventoryV3', data => ({...data, courses: [owned]}));
  await app.calls.change<{course: object}>('practiceDailyV2', day => ({
    ...day,
    course: {...day.course, status: owned.status},
  }));
  await app.pressTab('Học tập');
  await app.see(owned.name);
  await app.pressTab('Trang chủ');
  await app.see('Bài giảng hôm nay');
  await expect(app.text('Bản giới hạn')).toHaveCount(0);
});
