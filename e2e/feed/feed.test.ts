// The home tab: its two feeds, and how they load.
import {type App, boxOf, expect, Screens, test} from '../fixtures';

const QUESTION = 'Bầu 20 tuần chưa thấy thai máy';

/** The calls that load the feed, in their order; pages as "tab:offset". */
const loadsOf = (app: App) =>
  app.calls
    .all(/courseV5|scrollbarItems|discoveryV2/)
    .map(({path, query}) =>
      path.endsWith('discoveryV2') ? `${query.tab}:${query.offset}` : path.split('/').at(-1),
    );

const firstPost = ({page}: App) => page.getByText('#Mang thai').first();
const isSelected = (app: App, name: string) =>
  expect(app.tab(name, {selected: true})).toBeVisible();

test('a feed that can not load waits, and comes when it is pulled', async ({app, page}) => {
  const toEnd = () => app.finger.scroll(60_000);
  const recover = await app.calls.fail('/feed/discoveryV2');
  await app.open('/', {as: 'new'});
  await app.see('Bạn đang nghĩ gì?');
  await app.calls.sent('/feed/discoveryV2');
  await expect(page.getByRole('status', {name: 'Đang tải'})).toHaveCount(0);
  await toEnd();
  const top = ['courseV5', 'scrollbarItems', '1:0'];
  expect(loadsOf(app)).toEqual(top);

  // A page that is not full is the last one.
  await app.calls.change(/discoveryV2.*offset=20/, (posts: {user: object}[]) => [
    ...posts.slice(0, 9),
    {...posts[9], user: {...posts[9]?.user, name: 'Người viết cuối'}},
  ]);
  recover();
  await app.finger.pullDown();
  await expect(firstPost(app)).toBeAttached();
  expect(loadsOf(app)).toEqual([...top, ...top]);

  app.calls.forget();
  await expect(async () => {
    await toEnd();
    await expect(page.getByText('Người viết cuối')).toBeVisible({timeout: 200});
  }).toPass({intervals: [0], timeout: 60_000});
  for (let times = 0; times < 5; times += 1) await toEnd();
  expect(loadsOf(app)).toEqual(['1:20']);
});

test('posts stay where they are when the course card above them gets its first day', async ({
  app,
}) => {
  const answer = await app.calls.hold('/practiceDailyV2');
  await app.open('/', {as: 'new'});
  const before = await boxOf(firstPost(app));
  answer();
  await expect(app.text('Bài giảng hôm nay')).toBeAttached();
  // A line more or less is not known beforehand.
  expect(Math.abs((await boxOf(firstPost(app))).y - before.y)).toBeLessThan(50);
});

test('the feed opens on what it knew, and a swipe leads to the experts', async ({app, page}) => {
  await app.open('/', {as: 'new'});
  await expect(firstPost(app)).toBeAttached();
  await expect.poll(app.kept).toContain('opening');

  await app.calls.hold('/courseV5');
  await page.reload();
  await expect(firstPost(app)).toBeAttached();

  await app.finger.swipe([330, 90], [60, 95]);
  await isSelected(app, 'Hỏi Chuyên gia');
  await expect(page.getByText(QUESTION)).toBeVisible();
  await app.finger.swipe([60, 300], [330, 305]);
  await isSelected(app, 'Cộng đồng');
  for (const _again of [1, 2]) {
    await app.finger.swipe([330, 90], [60, 95]);
    await isSelected(app, 'Hỏi Chuyên gia');
    await app.pressTab('Cộng đồng');
    await isSelected(app, 'Cộng đồng');
  }
});

test('questions that were in view can be gone after a refresh', async ({app, page}) => {
  await app.open('/', {as: 'new'});
  const question = page.getByText(QUESTION);
  await app.pressTab('Hỏi Chuyên gia');
  await expect(question).toBeVisible();
  // What is in view counts from the first scroll on.
  await app.finger.drag([195, 500], [195, 400]);
  await app.finger.drag([195, 300], [195, 600]);

  const recover = await app.calls.answer('/discoveryV2', []);
  await app.finger.pullDown();
  await expect(question).toHaveCount(0);
  recover();
  await app.finger.pullDown();
  await expect(question).toHaveCount(1);
});

test('a feed that could not be read says so, and keeps its posts through a failed refresh', async ({
  app,
  page,
}) => {
  const recover = await app.calls.fail('/discoveryV2');
  await app.open('/', {as: 'new'});
  await app.pressTab('Hỏi Chuyên gia');
  const retry = app.button('Thử lại');
  await expect(app.tab('Hỏi Chuyên gia', {selected: true})).toBeVisible();
  await expect(retry).toBeInViewport();
  recover();
  await retry.click();
  const question = page.getByText(QUESTION);
  await expect(question).toBeVisible();

  await app.calls.fail('/discoveryV2');
  await app.finger.pullDown();
  await expect(retry).toBeAttached();
  await expect(question).toBeVisible();
});

test('the search can be pressed however narrow the window is', async ({app, page}) => {
  await page.setViewportSize({width: 246, height: 437});
  await app.open('/', {as: 'new'});
  await app.press('Tìm kiếm');
  await expect(app.tab('Cộng đồng')).toBeHidden();
});

test('who has no course is offered one before she may ask the experts', async ({
  app,
  page,
  service,
}) => {
  const {data: banners} = await service.get('/api/feeds/ads/banner');
  const [banner, popupBanner] = banners.map(({image}: {image: string}) => image);
  const address = `${service.origin}/cham-soc-thai-ky`;
  const offer = {banner, ldpUrl: address, popupBanner, popupUrl: address};
  const reconnect = await app.calls.cut(new URL(popupBanner).pathname);

  await service.configure({configQuestionExpertBanner: offer});
  await app.open('/', {as: 'new'});
  await app.pressTab('Hỏi Chuyên gia');
  await expect(app.button('Tìm hiểu khoá học')).toBeVisible();
  const write = page.getByRole('button', {name: 'Viết bài'}).last();
  await write.click();
  const picture = app.button('Xem chi tiết').locator('img');
  await expect(app.button('Xem chi tiết')).toBeVisible();
  await expect(picture).toHaveCount(0);
  reconnect();
  await page.context().setOffline(true);
  await page.context().setOffline(false);
  await expect(picture).toHaveCount(1);
  // Beside the picture, once the sheet has slid in.
  await app.button('Đóng').click({position: {x: 10, y: 100}});
  await expect(app.button('Xem chi tiết')).toHaveCount(0);
  await write.click();
  await app.press('Xem chi tiết');
  const heading = page.frameLocator('iframe').getByRole('heading', {name: 'Chăm sóc thai kỳ'});
  await expect(heading).toBeVisible();

  await service.configure({configQuestionExpertBanner: null});
  await app.open();
  await app.pressTab('Hỏi Chuyên gia');
  await expect(page.getByText(QUESTION)).toBeVisible();
  await expect(app.button('Tìm hiểu khoá học')).toHaveCount(0);
  await write.click();
  await app.reached(Screens.Post);
});
