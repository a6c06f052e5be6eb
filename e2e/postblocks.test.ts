// The blocks of the post card, in the gallery: mentions, liking, and what a question was asked from.
import assert from 'node:assert/strict';
import {test} from 'node:test';
import type {Page} from 'playwright-core';
import {startApplication} from './harness';
import {newUser} from './newUser';

const app = startApplication();

/**
 * Each test gets a new user whose onboarding is done, so nothing stands between the start and the
 * gallery, and no likes or drafts are carried over.
 */
async function openSection(section: string) {
  const {stored} = await newUser(app.origin, {status: 'success'});
  const page = await app.open({path: `/?gallery=${section}`, stored});
  await page.getByRole('heading', {name: section}).waitFor();
  return page;
}

/** The first sample under this name. */
const sample = (page: Page, name: string) =>
  page.getByText(name, {exact: true}).locator('xpath=..');

test('a mention opens whom it names, and a text is written with mentions', async () => {
  const page = await openSection('PostTexts');
  // The name is matched in part, while the text is compared whole: the link runs on to the end,
  // and a mention inside it stays plain text.
  assert.equal(
    await page.getByRole('link', {name: 'https://a.vn'}).textContent(),
    'https://a.vn/an-dam rồi hỏi @[Hương]:user(5)',
  );
  await page.getByRole('link', {name: '@Z'}).click();
  await page.getByText('Không tìm được tag này!').waitFor();
  await page.keyboard.press('Escape');

  const field = page.getByRole('textbox', {name: 'Bình luận...'});
  await field.pressSequentially('Chào @la');
  // The sample shows the text, a bar, and the mention being typed. Once a name is chosen, nothing
  // may follow the bar.
  await page.getByText('Chào @la | @la').waitFor();
  await page.getByRole('button', {name: 'NHẮC ĐẾN LAN'}).click();
  await field.pressSequentially('nhé');
  assert.equal(await field.inputValue(), 'Chào @Ngọc Lan nhé');
  // The field shows only the name, while the text that is kept carries the id as well. Choosing
  // the name has also added the blank before the next word.
  await page.getByText('Chào @[Ngọc Lan]:user(2) nhé |').waitFor();
  // Four strokes remove the blank and the three letters of the last word; the fifth takes away the
  // whole mention, not just its last letter.
  for (let letter = 0; letter < 5; letter++) await field.press('Backspace');
  assert.equal(await field.inputValue(), 'Chào ');

  await page.getByRole('link', {name: '@Lan'}).press('Enter');
  await page.getByText('Trang cá nhân').waitFor();
});

test('a like shows at once, and is taken back when the service refuses it', async () => {
  const page = await openSection('PostAttachments');
  const bar = sample(page, 'Statistic');
  // The label changes with the state between Thích and Bỏ thích, and the pattern finds the button
  // in both.
  const heart = bar.getByRole('button', {name: /^(Bỏ t|T)hích$/});
  const sent: unknown[] = [];
  // The handler below reads this at every request, so it has to be set before the tap it is meant
  // for.
  let answer: 'taken' | 'refused' | 'lost' = 'taken';
  await page.route('**/v1/posts/3001/like*', async route => {
    if (route.request().method() === 'POST') sent.push(route.request().postDataJSON().isLike);
    if (answer === 'taken') return route.continue();
    if (answer === 'lost') return route.abort();
    // A refusal is an ordinary response with status 0, unlike the lost one, which never arrives.
    // The two take different paths in the application.
    return route.fulfill({json: {status: 0, data: null, msg: ''}});
  });

  await heart.click();
  await bar.getByText('10 thích').waitFor();
  await page.getByText('Đã thích').waitFor();
  for (const trouble of ['refused', 'lost'] as const) {
    answer = trouble;
    // Waiting for the request makes sure that the tap has been acted on; the count before it was
    // 10 too, and would satisfy the next check at once.
    const change = page.waitForRequest('**/v1/posts/3001/like*');
    await page.waitForTimeout(350); // A second tap within 300 ms counts as the first.
    await heart.click();
    await change;
    await bar.getByText('10 thích').waitFor();
  }
  // One like is taken, then two attempts to remove it fail. The last 0 shows that the first
  // failure had put the like back; otherwise the third tap would have sent 1.
  assert.deepEqual(sent, [1, 0, 0]);
});

test('a question leads to its lesson, to the product to buy, or says that it is gone', async () => {
  const page = await openSection('PostAttachments');
  const reads: string[] = [];
  page.on('request', request => {
    const path = new URL(request.url()).pathname;
    if (/lessons|practices/.test(path) && request.method() === 'GET') reads.push(path);
  });
  const box = (name: string) => sample(page, name).getByRole('button');
  const gallery = page.getByText('PostAttachments');
  // The gallery stays in the document below an opened screen, so being hidden is the sign that
  // something covers it.
  const isCovered = () => gallery.waitFor({state: 'hidden'});

  for (const _visit of ['first', 'second']) {
    await box('CommentaryContent, a lesson').click();
    await isCovered();
    await page.goBack();
    await gallery.waitFor();
  }
  // Two visits and a single read: the second visit must use the lesson that is already loaded.
  assert.deepEqual(reads, ['/api/lessons/5101']);

  await box('CommentaryContent, a practice that is gone').click();
  await page.getByText('Bạn không thể xem nội dung này!').waitFor();
  await box('CommentaryContent, a lesson for sale').click();
  await isCovered();
  assert.deepEqual(app.errors, []);
});
