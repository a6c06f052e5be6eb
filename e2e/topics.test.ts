// People and topics to follow: what the service has decided shows, and nothing before.
import assert from 'node:assert/strict';
import {test} from 'node:test';
import type {Page} from 'playwright-core';
import {collectEvents} from './events';
import {startApplication} from './harness';
import {newUser} from './newUser';

const app = startApplication();

async function openSuggestion(type: number) {
  const {stored} = await newUser(app.origin, {status: 'success'});
  const props = encodeURIComponent(JSON.stringify({type}));
  const page = await app.open({stored});
  const events = collectEvents(page);
  const firstPage = page.waitForRequest(/(clubs|users)\/features/);
  await page.goto(`${app.origin}/?screen=suggestion&props=${props}`);
  return {page, ...events, firstPage: new URL((await firstPage).url())};
}

const numberFollowTopic = (page: Page) =>
  page.evaluate(() => {
    const {slices} = JSON.parse(localStorage.getItem('CENTRAL_STORE') ?? '{}');
    return slices.app.user.statistic.numberFollowTopic;
  });

test('a topic is followed at once, and left only on consent', async () => {
  const {page, next, firstPage} = await openSuggestion(1);
  assert.match(firstPage.href, /clubs\/features\?limit=20&offset=0&/);
  await next('screen_view', {screen_name: 'topic_discover'});

  const button = page.getByRole('button', {name: /theo dõi Ăn dặm$/i});
  const sent: unknown[] = [];
  let answer = () => {};
  await page.route('**/clubs/updateFollow*', async route => {
    sent.push(route.request().postDataJSON());
    await new Promise<void>(resolve => {
      answer = resolve;
    });
    await route.continue();
  });

  await button.click();
  await button.getByLabel('Đang tải').waitFor();
  answer();
  await button.getByText('Đã theo dõi').waitFor();
  await next('topic_follow', {topic_name: 'Ăn dặm', topic_type: '0'});

  await button.click();
  const dialog = page.getByRole('dialog', {name: 'Bỏ theo dõi chủ đề này'});
  await dialog.getByText('Bạn có chắc chắn muốn bỏ theo dõi chủ đề Ăn dặm ?').waitFor();
  await dialog.getByRole('button', {name: 'Hủy'}).click();
  await dialog.waitFor({state: 'detached'});
  assert.equal(sent.length, 1);

  await button.click();
  await dialog.getByRole('button', {name: 'Đồng ý'}).click();
  await dialog.waitFor({state: 'detached'});
  await button.getByLabel('Đang tải').waitFor();
  answer();
  await button.getByText('Theo dõi', {exact: true}).waitFor();
  assert.deepEqual(
    sent.map(body => (body as {clubId: number[]; isFollow: number}).isFollow),
    [1, 0],
  );
  await next('topic_unfollow', {topic_name: 'Ăn dặm'});
  await page.waitForFunction(() => localStorage.getItem('CENTRAL_STORE')?.includes('FollowTopic'));
  assert.equal(await numberFollowTopic(page), 0);
  assert.deepEqual(app.errors, []);
});

test('a suggested person is followed with the tap, unless the service refuses', async () => {
  const {page, next, firstPage} = await openSuggestion(0);
  assert.match(firstPage.href, /users\/features\?limit=15&offset=0&limitPost=6&/);
  await next('screen_view', {screen_name: 'user_discover'});

  const buttons = page.getByRole('button', {name: /^(Đã t|T)heo dõi /});
  const refused = buttons.nth(0);
  await page.route('**/v1/users/*/follow*', route => route.fulfill({json: {status: 0}}), {
    times: 1,
  });
  const refusal = page.waitForResponse(/follow/);
  await refused.click();
  await refusal;
  await refused.getByText('Theo dõi', {exact: true}).waitFor();

  await buttons.nth(1).click();
  const followed = page.getByRole('button', {name: /^Đã theo dõi /});
  await followed.getByText('Đã theo dõi').waitFor();
  // Far down the list its row shows others; the way back must not forget it.
  await page.mouse.move(200, 500);
  await page.mouse.wheel(0, 4000);
  await followed.waitFor({state: 'detached'});
  await page.mouse.wheel(0, -9000);
  await followed.getByText('Đã theo dõi').waitFor();
  assert.deepEqual(app.errors, []);
});
