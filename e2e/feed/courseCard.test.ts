// The card of the user's daily practices at the head of the home feed.
import {expect, Screens, test} from '../fixtures';
import {dateIn} from '../support/dates';

test('moves between the days of a pregnancy and opens the lecture of the day', async ({app}) => {
  await app.open('/', {as: 'new'});
  const birth = `Dự sinh: ${dateIn(194)}`;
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

test('opens on the day that it knew while the service is away', async ({app, page}) => {
  await app.open('/', {as: 'new'});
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
  await app.see('56.3cm - 5.0kg');
  await expect(app.tab('14 tuần 2 ngày', {selected: true})).toBeVisible();
});
