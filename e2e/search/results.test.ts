// The four tabs of a search, and the filters of its posts.
import {expect, Screens, test} from '../fixtures';
import {scrollUntil} from '../support/scrollUntil';

const POSTS = 'POST /posts/search?';

test('asks for the filters after the posts, and for each tab once', async ({app}) => {
  const release = await app.calls.hold(POSTS);
  await app.openScreen(Screens.SearchResults, {searchText: 'sữa'});
  expect((await app.calls.sent(POSTS)).body).toEqual({});
  await app.calls.none('getFilter');
  release();
  await app.see('Giai đoạn');
  await app.events.logged('search', {
    search_type: 'post',
    search_term: 'sữa',
    search_count: 1,
    results_count: 20,
  });
  await app.calls.none(/search\/(clubs|users|products)/);

  await app.pressTab('Chủ đề');
  await expect(app.button(/^Nuôi con bằng sữa mẹ/)).toBeInViewport();
  await app.pressTab('Sản phẩm');
  await app.events.logged('search', {search_type: 'product', results_count: 20});
  await app.pressTab('Chủ đề');
  await expect(app.tab('Chủ đề', {selected: true})).toBeVisible();
  expect(app.calls.all('search/clubs')).toHaveLength(1);
});

test('finds a post that was just written, also without accents, and ends', async ({
  app,
  service,
}) => {
  const title = 'Bé mê quả mãng cầu';
  await service.post(
    '/api/posts',
    {title, desc: 'Ăn hết nửa quả.', topicId: [205]},
    await service.newUser(),
  );
  await app.openScreen(Screens.SearchResults, {searchText: 'qua mang cau'});
  await app.see(title);
  await app.events.logged('search', {search_count: 2});
  const [first, last] = app.events.named('search');
  expect(last?.results_count).toBe(first?.results_count);
  expect(app.calls.all(POSTS)).toHaveLength(2);
  await app.calls.sent(/posts\/search\?.*offset=20/);
});

test('narrows the posts with one request after a burst of taps', async ({app, page}) => {
  await page.clock.install();
  await app.openScreen(Screens.SearchResults, {searchText: 'ăn dặm'});
  await app.see('Giai đoạn');
  const found = app.text(/^Tìm thấy \d+ bài viết$/);
  const before = await found.innerText();
  await app.stopClock();
  app.calls.forget();
  for (const [role, name] of [
    ['checkbox', 'Ăn dặm'],
    ['checkbox', 'Sức khoẻ'],
    ['radio', 'Nuôi con'],
    ['checkbox', '0-6 tháng'],
    ['checkbox', '7-12 tháng'],
    ['radio', 'Tất cả'],
  ] as const) {
    await page.getByRole(role, {name, exact: true}).dispatchEvent('click');
    await page.clock.runFor(100);
  }
  await expect(found).toBeHidden();
  await page.clock.resume();
  await expect(found).not.toHaveText(before);
  expect(app.calls.all(/posts\/search\?.*offset=0/).map(({body}) => body)).toEqual([
    {topicIds: [208, 205], stage: 2, value: [21, 22], source: 0},
  ]);

  for (const name of ['Nuôi con', 'Tất cả']) {
    await app.tap(page.getByRole('radio', {name, exact: true, checked: true}));
  }
  await expect(page.getByRole('radio', {checked: true})).toHaveCount(0);
  await expect
    .poll(() => app.calls.all(/posts\/search\?.*offset=0/).at(-1)?.body)
    .toEqual({topicIds: [208, 205]});
});

test('pages through the experts, and takes a refused follow back', async ({app}) => {
  await app.openScreen(Screens.SearchResults, {searchText: 'bác sĩ'}, {as: 'new'});
  await app.pressTab('Chuyên gia');
  const doctor = 'Bác sĩ Đỗ Thanh Hương';
  await app.calls.refuse('/follow', {times: 1});
  const release = await app.calls.hold('/follow');
  await app.press(`Theo dõi ${doctor}`);
  await expect(app.button(`Bỏ theo dõi ${doctor}`)).toBeVisible();
  await app.press(`Bỏ theo dõi ${doctor}`);
  release();
  await expect(app.button(`Theo dõi ${doctor}`)).toBeVisible();
  expect(app.calls.all('POST /v1/users/5/follow').map(({body}) => body)).toMatchObject([
    {userId: 5, isFollow: 1},
  ]);

  await scrollUntil(app, app.text('Đã cuộn xuống cuối trang'));
  await app.events.logged('search', {search_type: 'user', search_count: '3'});
  const events = app.events.named('search').filter(event => event.search_type === 'user');
  expect(events.map(event => event.results_count)).toEqual([20, 40, 45]);
  expect(app.calls.all('search/users').map(({query}) => `${query.type} ${query.offset}`)).toEqual([
    'oa 0',
    'oa 20',
    'oa 40',
  ]);
});

test('says so in each tab when the service is away, and searches again', async ({app}) => {
  const mend = await app.calls.cut(/api\/(posts\/)?search/);
  await app.openScreen(Screens.SearchResults, {searchText: 'sữa'});
  for (const tab of ['Chủ đề', 'Chuyên gia', 'Bài viết']) {
    await app.pressTab(tab);
    await expect(app.button('Thử lại')).toBeInViewport();
    await expect(app.text(/^Không tìm thấy/)).toHaveCount(0);
  }
  await app.events.logged('search', {search_type: 'user', search_count: '0', results_count: 0});
  mend();
  await app.press('Thử lại');
  await app.see(/^Tìm thấy \d+ bài viết$/);
});
