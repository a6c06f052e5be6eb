// The rewards page: spinning the wheel, what its messages lead to, and the page with the rules.
import {expect, Screens, test} from '../fixtures';
import {inWebView, postFromPage} from '../support/webPages';

/**
 * The title finds the frame of the wheel; with two rewards pages stacked it matches twice, which
 * the last test makes use of.
 */
const WHEEL = 'iframe[title="Vòng quay may mắn"]';
const ACTIVE = 'communityCoupons/list?list=active';

/**
 * This is the message by which the wheel tells of a prize. Without a redirect the field is
 * undefined, and JSON.stringify leaves it out.
 */
const aPrize = (redirect?: object) => ({
  type: 'spinWheelSuccess',
  data: {id: 9, saleCouponId: 706, name: 'Quà thử', point: 40, redirect},
});

test('a spin costs points and brings what the wheel stops at', async ({app, page}) => {
  // The browser asks for reduced motion, so the final place of the icons can be measured without a
  // long turn of the wheel.
  await page.emulateMedia({reducedMotion: 'reduce'});
  await app.openScreen(Screens.ExchangeGifts);
  await app.see('1.240');
  await inWebView(page).getByRole('button', {name: 'QUAY'}).click();

  const {prize, field} = (await app.calls.answered('POST /wheel/spin')).data;
  await expect(page.getByRole('dialog')).toContainText(prize.name);
  await app.see('1.140');
  // Icons are compared by their upper edges, and the smallest value is the one at the top. With
  // edges of 120, 40 and 130 the index is 1, which must be the field the service has drawn.
  const heights = await inWebView(page)
    .locator('img')
    .evaluateAll(icons => icons.map(icon => icon.getBoundingClientRect().top));
  expect(heights.indexOf(Math.min(...heights)), 'the field under the pointer').toBe(field);
  expect((await app.calls.sent('GET /api/v1/wheel')).query).toEqual({});
});

test('a spin whose answer is lost shows what it has cost and brought', async ({app, page}) => {
  await app.openScreen(Screens.ExchangeGifts);
  await app.see('1.240');
  // The first list has to be there before the spin. The second call for it, awaited at the end,
  // can then only follow from the lost answer.
  await app.calls.answered(ACTIVE);
  // The service carries out the spin and takes 100 points, from 1240 to 1140, but the page never
  // learns the result and has to ask for the balance anew.
  await app.calls.intercept('POST /wheel/spin', route => route.fetch().then(() => route.abort()));
  await inWebView(page).getByRole('button', {name: 'QUAY'}).click();
  await app.see('Hệ thống đang bận bạn hãy thử lại sau.');
  await app.see('1.140');
  await app.calls.sent(ACTIVE, 2);
});

test('a refused spin shows what another device has spent and won', async ({app, page, service}) => {
  await app.openScreen(Screens.ExchangeGifts);
  await app.see('1.240');
  await app.calls.answered(ACTIVE);
  const user = await service.knownUser();
  // These spins go past the page, as from another device: twelve at 100 points leave 40 of 1240.
  // The page still shows the old balance and lets the next spin be tried, which the service
  // refuses.
  for (let spin = 0; spin < 12; spin++) await service.post('/api/v1/wheel/spin', {}, user);
  await inWebView(page).getByRole('button', {name: 'QUAY'}).click();
  await app.see(/^Bạn không đủ điểm để thực hiện lượt quay này/);
  await app.see('40');
  await app.calls.sent(ACTIVE, 2);
});

test('without enough points the wheel leads to the lessons', async ({app, page}) => {
  // A new user has neither coupons nor enough points for a spin, so both the empty wallet and the
  // refusal can be seen.
  await app.open('/', {as: 'new'});
  await app.pressTab('Học tập');
  await app.pressTab('Khóa học của tôi');
  await app.press('Săn điểm');
  await expect(app.tab('Danh mục khóa học', {selected: true})).toBeVisible();
  await app.pressTab('Khóa học của tôi');
  await app.press('Đổi quà');
  await app.see('Bạn chưa sở hữu ưu đãi nào!');
  await expect(app.button('XEM TẤT CẢ ƯU ĐÃI')).toBeHidden();
  const spin = inWebView(page).getByRole('button', {name: 'QUAY'});

  // A lost connection must give the general message. Only the second spin, which reaches the
  // service, may speak of missing points and offer the way to the lessons.
  await app.calls.cut('POST /wheel/spin', {times: 1});
  await spin.click();
  await app.see('Hệ thống đang bận bạn hãy thử lại sau.');
  await app.press('OK');

  await spin.click();
  await app.see(/^Bạn không đủ điểm để thực hiện lượt quay này/);
  await app.press('Săn điểm thưởng');
  await expect(app.tab('Học tập', {selected: true})).toBeVisible();
});

test('points are earned in the course that stands first', async ({app}) => {
  await app.open();
  await app.pressTab('Học tập');
  await app.press('Săn điểm');
  await app.reached(Screens.CourseShowcase);
});

test('a prize renews the page, and leads to where it is used', async ({app, page}) => {
  // Twelve coupons are answered while ten may be shown, so the limit of the page is tested
  // together with the list.
  const coupons = Array.from({length: 12}, (_, at) => ({id: at + 1, name: `Mã ${at + 1}`}));
  await app.calls.answer(ACTIVE, coupons);
  await app.openScreen(Screens.ExchangeGifts);
  await app.see('Mã 3');
  await expect(app.text(/^Mã \d+$/)).toHaveCount(10);
  await app.see(/vừa nhận được/);
  // An enabled button shows that the wheel has loaded, and with it the exchange of messages,
  // before the first one is posted.
  await expect(inWebView(page).getByRole('button')).toBeEnabled();

  // None of these is a prize.
  await inWebView(page)
    .locator('html')
    .evaluate(() => parent.postMessage('abc', '*'));
  // The type is right, but there is no prize in it.
  await postFromPage(page, {type: 'spinWheelSuccess'});
  // The text is that of a real prize, yet it comes from the application's own window instead of
  // the frame. The sender counts as well as the content.
  await page.evaluate(text => window.postMessage(text, '*'), JSON.stringify(aPrize()));

  await postFromPage(page, aPrize({type: 'landingPage', id: 3, name: 'Chơi mà học'}));
  await app.see('Chúc mừng bạn đã nhận được');
  await app.see('40');
  // Exactly the real prize has to cause the second call for the list; the 40 above it is the
  // balance carried in the message.
  await app.calls.sent(ACTIVE, 2);
  expect((await app.calls.sent('listUser', 2)).query.offset).toBe('5');
  await app.press(/^Quà thử/);
  await app.see('Điều kiện');
  await expect(page.getByRole('dialog')).toHaveCount(0);
  await app.pressBack();

  // The same prize is sent once more, because the first one was opened through its coupon, and now
  // its button has to follow the redirect.
  await postFromPage(page, aPrize({type: 'landingPage', id: 3, name: 'Chơi mà học'}));
  await app.press('SỬ DỤNG NGAY');
  // The use is logged under 9, the id of the won coupon, and not under 3, the id of the page it
  // leads to.
  await app.calls.sent('logCouponId?couponId=9');
  await app.reached(Screens.LandingPage);
  await app.see('Chơi mà học');
});

test('the winners pass by, and ask for more ten before their end', async ({app, page}) => {
  // Eleven winners are one more than the ten that must still be ahead when more are asked for, so
  // the next call is due after the first has passed. It starts at offset 11, behind all that were
  // received.
  const winners = Array.from({length: 11}, (_, at) => ({name: `Mẹ ${at}`, nameTicket: 'Quà'}));
  await app.calls.answer('listUser', winners, {times: 1});
  await app.openScreen(Screens.ExchangeGifts);
  await expect(page.locator(WHEEL)).toBeVisible();
  expect((await app.calls.sent('listUser', 2)).query).toMatchObject({offset: '11', limit: '5'});
});

test('the rules close by the back key, and by their top bar', async ({app, page}) => {
  // The page is opened afresh for each way of closing it, and the home tab must be in view after
  // both.
  for (const close of [() => page.keyboard.press('Escape'), () => app.press('Quay lại')]) {
    await app.openScreen(Screens.PointsPolicy, {uri: '{origin}/chinh-sach-tich-diem'});
    await expect(inWebView(page).getByRole('button', {name: 'Đổi quà ngay'})).toBeVisible();
    await close();
    await expect(app.tab('Trang chủ')).toBeVisible();
  }
});

test('of two stacked rewards pages, both hear of a prize', async ({app, page}) => {
  await app.openScreen(Screens.ExchangeGifts);
  await app.press('Chương trình');
  await page
    .frameLocator('iframe[title="Nội dung chương trình"]')
    .getByRole('button', {name: 'Đổi quà ngay'})
    .click();
  // Both pages must have their first list before the answer is changed below; a late one would
  // otherwise bring the new coupon without any message.
  await app.calls.answered(ACTIVE, 2);
  const upper = page.locator(WHEEL).last().contentFrame().getByRole('button');
  await expect(upper).toBeEnabled();

  await app.calls.answer(ACTIVE, [{id: 9, name: 'Mã vừa trúng'}]);
  // The message is posted from inside the upper frame, so only that wheel is its sender. The lower
  // page has to learn of the prize from the application.
  await upper.evaluate((_, text) => parent.postMessage(text, '*'), JSON.stringify(aPrize()));
  await expect(app.text('Mã vừa trúng')).toHaveCount(2);
});
