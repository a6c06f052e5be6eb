// The card of the user's daily practices at the head of the home feed.
import assert from 'node:assert/strict';
import {it} from 'node:test';
import type {Page} from 'playwright-core';
import {startApplication} from './harness';
import {newUser} from './newUser';

const app = startApplication();

const see = (page: Page, text: string | RegExp) => page.getByText(text, {exact: true}).waitFor();
const tab = (page: Page, name: string) => page.getByRole('tab', {name, exact: true});

/** As on the card: DD/MM/YYYY. */
function dateIn(days: number) {
  const date = new Date(Date.now() + days * 24 * 60 * 60 * 1000);
  const parts = {day: '2-digit', month: '2-digit', year: 'numeric'} as const;
  return date.toLocaleDateString('en-GB', {...parts, timeZone: 'Asia/Ho_Chi_Minh'});
}

/** The home feed of a signed-in user. */
async function openFeed(prepare?: (token: string) => Promise<unknown>) {
  const {stored} = await newUser(app.origin, {status: 'success'});
  await prepare?.(JSON.parse(stored.CENTRAL_STORE).slices.app.accessToken);
  return app.open({stored});
}

it('moves between the days of a pregnancy and opens the lecture of the day', async () => {
  const page = await openFeed();
  const birth = `Dự sinh: ${dateIn(194)}`;
  await see(page, birth);
  await see(page, 'Còn 193 ngày');
  await see(page, 'Bản giới hạn');
  await see(page, '12,345 mẹ đang học');
  await see(page, 'Bài giảng hôm nay');

  const asked = page.waitForRequest('**/courses/31/practiceDailyV2*');
  await tab(page, '12 tuần 4 ngày').click();
  const {searchParams} = new URL((await asked).url());
  const {week, day, courseId} = Object.fromEntries(searchParams);
  assert.deepEqual({week, day, courseId}, {week: '12', day: '4', courseId: '31'});
  await see(page, 'Còn 192 ngày');
  await see(page, birth);

  await page.getByRole('button', {name: 'Hôm nay', exact: true}).click();
  await see(page, 'Còn 193 ngày');
  await page.getByRole('button', {name: 'Kể cho con nghe chuyện Chú gấu và vầng trăng'}).click();
  await see(page, 'daily_practice_detail');
  assert.deepEqual(app.errors, []);
});

it('opens on the day that it knew while the service is away', async () => {
  const page = await openFeed();
  await see(page, 'Còn 193 ngày');
  await page.waitForFunction(() => JSON.stringify(localStorage).includes('course-day'));
  await page.route('**/api/**', route => route.abort());
  await page.reload();
  await see(page, 'Còn 193 ngày');
  await see(page, 'Bài giảng hôm nay');
});

it('tells a parent about the child', async () => {
  const birthday = dateIn(-100).replaceAll('/', '-');
  const page = await openFeed(token =>
    fetch(`${app.origin}/api/users/assistance/baby/create`, {
      method: 'POST',
      headers: {'Content-Type': 'application/json', Authorization: `Bearer ${token}`},
      body: JSON.stringify({birthday, gender: 2}),
    }),
  );
  await see(page, 'Con được 3 tháng tuổi');
  await see(page, '56.3cm - 5.0kg');
  await tab(page, '14 tuần 2 ngày').and(page.locator('[aria-selected=true]')).waitFor();
});
