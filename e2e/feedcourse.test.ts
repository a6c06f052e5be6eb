// The card of the user's course above the feed, as the gallery shows it.
import assert from 'node:assert/strict';
import {it} from 'node:test';
import type {Page} from 'playwright-core';
import {startApplication} from './harness';
import {newUser} from './newUser';

const app = startApplication();

const button = (page: Page, name: string) => page.getByRole('button', {name, exact: true});
const see = (page: Page, text: string) => page.getByText(text, {exact: true}).first().waitFor();

/**
 * A reply with an error status doesn't make fetch throw, so a refused request shows only in what
 * the journey sees later.
 */
const send = (path: string, body: object, token = '') =>
  fetch(app.origin + path, {
    method: 'POST',
    headers: {'Content-Type': 'application/json', Authorization: `Bearer ${token}`},
    body: JSON.stringify(body),
  });

type Choice = {course: 'pregnancy' | 'infancy' | 'english' | 'school'; status?: number};

/** The card of a signed-in user who is through with her onboarding. */
async function openCard(choice: Choice, prepare?: (token: string) => Promise<unknown>) {
  const {stored} = await newUser(app.origin, {status: 'success'});
  // The stored entry is JSON text, and the access token lies in its app slice. Preparation and the
  // choice of course both finish before the page opens, so the card's first load already finds
  // them.
  await prepare?.(JSON.parse(stored.CENTRAL_STORE).slices.app.accessToken);
  await send('/dev/feedCourse', choice);
  return app.open({path: '/?gallery=FeedCourseCard', stored});
}

it("leads through today's practice, for owners of the course and for others", async () => {
  const config = {enable: true, pregnant: {link: `${app.origin}/cham-soc-thai-ky`}};
  await send('/vendor/remoteConfig', {configFeedCourseButton: config});
  const page = await openCard({course: 'pregnancy', status: 0});
  await see(page, 'Khoá học thai giáo');
  await see(page, 'Trò chuyện với con qua thành bụng');

  await see(page, 'Đã hoàn thành: 2/5 bài');
  // The count must rise from 2 to 3 of 5 on the open card, without a reload.
  await button(page, 'practice completed').click();
  await see(page, 'Đã hoàn thành: 3/5 bài');

  // To somebody without the course this practice only offers enrolment. The same button opens
  // practice_sudoku further down, after the press on 'own'.
  await button(page, 'Ghép số vui cho mẹ tỉnh táo').click();
  await see(page, 'Đăng ký khoá học ngay để mở khoá bài học này!');

  // The quotes are part of the search: the longer name that ends in _trial_user doesn't match it,
  // so the request found is one that carries the plain name.
  const reported = page.waitForRequest(request =>
    Boolean(request.postData()?.includes('"feed_practice_impression"')),
  );
  await button(page, 'seen').click();
  const names = (await reported).postDataJSON().map(({name}: {name: string}) => name);
  const both = ['feed_practice_impression_trial_user', 'feed_practice_impression'];
  // The card of the home feed, which is under the gallery, reports the same.
  assert.deepEqual([...new Set(names.filter((name: string) => both.includes(name)))], both);

  await button(page, 'Đăng ký học thử').click();
  await see(page, 'Đăng ký Khóa học thai giáo');
  await page.goBack();

  await button(page, 'own').click();
  // The trial button's departure shows that the card has changed to the owner's, and only then is
  // the practice pressed again.
  await button(page, 'Đăng ký học thử').waitFor({state: 'detached'});
  await button(page, 'Ghép số vui cho mẹ tỉnh táo').click();
  await see(page, 'practice_sudoku');
  await page.goBack();
  await button(page, 'Trò chuyện với con qua thành bụng').click();
  await see(page, 'daily_practice_course_listing');
});

it('shows the lesson whose tab was pressed last, and keeps it when another fails', async () => {
  const page = await openCard({course: 'english'});
  await see(page, 'Fruit');
  const tab = (name: string) => page.getByRole('tab', {name, exact: true});

  // This does nothing until the route's handler puts its resolver here. The journey calls it only
  // after the request was seen and another lesson is on show.
  let letFamilyThrough = () => {};
  await page.route('**/courseV5?lesson=0*', async route => {
    await new Promise<void>(resolve => {
      letFamilyThrough = resolve;
    });
    await route.continue();
  });
  const familyAsked = page.waitForRequest('**/courseV5?lesson=0*');
  await tab('T2').click();
  await familyAsked;
  await tab('T3').click();
  await see(page, 'Colours');
  // The answer for lesson 0 is let through only now, when 'Colours' is already there. Waiting for
  // its whole body makes sure that the late lesson had its chance to replace the newer one.
  const familyAnswered = page.waitForResponse('**/courseV5?lesson=0*');
  letFamilyThrough();
  await (await familyAnswered).finished();

  await page.route('**/courseV5?lesson=3*', route => route.abort());
  // This request fails, so the tab stays selected while the card goes on showing the last lesson
  // that did arrive.
  await tab('T5').click();
  await see(page, 'Colours');
  assert.equal(await tab('T5').getAttribute('aria-selected'), 'true');
  assert.equal(await page.getByText('Family', {exact: true}).count(), 0);

  await button(page, 'KHÓA HỌC CỦA TÔI').click();
  await page.getByRole('tab', {name: 'Học tập', selected: true}).waitFor();
});

it("keeps the child's photo that a parent chooses, and asks again when it can't be stored", async () => {
  // The child is created with the user's own token before the card opens, since a photo needs a
  // child to belong to.
  const page = await openCard({course: 'infancy'}, token =>
    send('/api/users/assistance/baby/create', {birthday: '01-06-2024', gender: 2}, token),
  );
  const photo = button(page, 'Ảnh con');
  const choose = async () => {
    const chooser = page.waitForEvent('filechooser');
    await photo.click();
    await (await chooser).setFiles('assets/imgs/logo.png');
  };
  let refuse = () => {};
  // The upload hangs on this promise until refuse() is called, which leaves time to look at the
  // local preview and the disabled button. The route applies once, so the second upload reaches
  // the service.
  const refused = new Promise<void>(resolve => {
    refuse = resolve;
  });
  await page.route('**/image/upload', route => refused.then(() => route.abort()), {times: 1});
  await choose();
  await photo.locator('img[src^="blob:"]').waitFor();
  assert.equal(await photo.isDisabled(), true);
  refuse();
  await photo.getByText('Ảnh con').waitFor();

  // A tap this soon would count as a repeat of the first.
  await page.waitForTimeout(300);
  const stored = page.waitForResponse('**/baby/*/edit*');
  await choose();
  const {data} = await (await stored).json();

  // The card is kept with the address that the photo had in this page, which ends with it.
  await page.waitForFunction(() => JSON.stringify(localStorage).includes('blob:'));
  // The new page shares the browser's storage with the first, but not the script that filled it at
  // the start, so it reads what the application itself saved. The blob address died with the first
  // page, and the photo has to come from the address that the service returned.
  const later = await page.context().newPage();
  await page.close();
  await later.goto(`${app.origin}/?gallery=FeedCourseCard`);
  await button(later, 'Ảnh con').locator(`img[src="${data.image}"]`).waitFor();
  assert.deepEqual(app.errors, []);
});
