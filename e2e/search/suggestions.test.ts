// Typing a search: suggestions, the history, and the way to the results and back.
import type {Page} from '@playwright/test';
import {expect, middleOf, Screens, test} from '../fixtures';
import {atRest} from '../support/rest';

const barOf = (page: Page) => page.getByRole('textbox', {name: 'Tìm kiếm...'});
const historyOf = (page: Page) =>
  page.evaluate(() => JSON.parse(localStorage.getItem('searchHistoryData') ?? 'null'));

test('suggests after a pause, searches, and comes back with or without the text', async ({
  app,
  page,
}) => {
  await page.clock.install();
  await app.openScreen(Screens.SearchSuggestion);
  await app.see('CHỦ ĐỀ GỢI Ý CHO BẠN');
  await app.calls.sent(/topicChildHot.*offset=20/);
  await barOf(page).press('Enter');
  await app.see('Hãy nhập ít nhất 1 kí tự để tìm kiếm!');
  await page.getByRole('alertdialog').getByRole('button').click();

  await app.stopClock();
  for (const text of ['ăn', 'ăn d', 'ăn dặm']) {
    await barOf(page).fill(text);
    await page.clock.runFor(400);
  }
  await app.calls.none('topicChildSuggest');
  await page.clock.resume();
  await app.see('GỢI Ý TÌM KIẾM');
  await expect(app.button(/^Ăn dặm/)).toBeInViewport();
  expect(app.calls.all(/topicChildSuggest.*offset=0/).map(({query}) => query.search)).toEqual([
    'ăn dặm',
  ]);
  await app.calls.sent(/topicChildSuggest.*offset=20/);

  await barOf(page).press('Enter');
  await app.see(/^Tìm thấy \d+ bài viết$/);
  await app.tap(app.textInFront('ăn dặm'));
  await expect(barOf(page)).toBeEditable();
  await expect(barOf(page)).toHaveValue('ăn dặm');

  await app.press(/^Ăn dặm/);
  await app.see(/^Tìm thấy \d+ bài viết$/);
  await app.press('Hủy');
  await app.press(/^Ăn dặm/);
  await app.see(/^Tìm thấy \d+ bài viết$/);
  await app.press('Xoá từ khoá');
  await app.see('LỊCH SỬ TÌM KIẾM');
  await expect(barOf(page)).toHaveValue('');
  expect(await historyOf(page)).toEqual([{name: 'Ăn dặm'}]);
});

test('leaves no spinner behind when the text is submitted before the pause', async ({
  app,
  page,
}) => {
  await page.clock.install();
  await app.openScreen(Screens.SearchSuggestion);
  await app.see('CHỦ ĐỀ GỢI Ý CHO BẠN');
  await app.stopClock();
  await barOf(page).fill('bỉm');
  await barOf(page).press('Enter');
  await page.clock.resume();
  await app.see(/^Tìm thấy \d+ bài viết$/);
  await app.press('Hủy');
  await expect(app.button('bỉm')).toBeInViewport();
  await app.calls.none('topicChildSuggest');
});

test('unfolds a long history, and forgets it at the logout', async ({app, page}) => {
  await app.open('/');
  await page.evaluate(() => {
    const entries = Array.from({length: 25}, (_, index) => ({name: `từ ${index}`}));
    localStorage.setItem('searchHistoryData', JSON.stringify(entries));
  });
  await app.openScreen(Screens.SearchSuggestion);
  for (const count of [3, 13, 23]) {
    await expect(app.button(/^từ \d+$/)).toHaveCount(count);
    await app.press('Hiển thị nhiều hơn');
  }
  await expect(app.button(/^từ \d+$/)).toHaveCount(25);
  await expect(app.button('Hiển thị nhiều hơn')).toBeHidden();

  await app.openScreen(Screens.UserSetting);
  await app.press('Đăng xuất');
  await expect.poll(() => historyOf(page)).toBeNull();
});

test('searches inside a child topic without suggestions or tabs', async ({app, page}) => {
  await app.openScreen(Screens.SearchSuggestion, {searchTopic: {id: 205, name: 'Ăn dặm'}});
  await barOf(page).fill('cháo');
  await barOf(page).press('Enter');
  await app.see('cháo trong Ăn dặm');
  expect((await app.calls.sent('POST /posts/search?')).body).toEqual({topicIds: [205]});
  await app.calls.sent('GET /topics/205/parent/filter');
  await expect(app.tab('Chủ đề')).toBeHidden();
  await app.calls.none('/search/topicChild');
});

test('a double tap on "Hủy" does not open the search again from the feed beneath', async ({
  app,
}) => {
  await app.open();
  const magnifier = await middleOf(app.button('Tìm kiếm'));
  await app.press('Tìm kiếm');
  await app.see('CHỦ ĐỀ GỢI Ý CHO BẠN');
  await app.finger.doubleTap(magnifier, () => expect(app.text('Hủy')).toHaveCount(0));
  await atRest(app.page);
  await expect(app.text('Hủy')).toHaveCount(0);
  await app.press('Tìm kiếm');
  await app.see('Hủy');
});
