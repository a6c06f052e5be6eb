// Pages of the web inside the application.
import {expect, Screens, test} from '../fixtures';
import {tapPush} from '../support/push';
import {seeHome, seeSignIn} from '../support/signIn';
import {inWebView, postFromPage, servePage} from '../support/webPages';

test('signs the user in on the web site, once', async ({app, page, service}) => {
  const person = await service.newUser();
  await app.openScreen(Screens.BaseWebView, {uri: `${service.origin}/ec/cart/show`}, {as: person});
  // The page can only greet her by name once the web site knows who she is, so this text stands
  // for a finished sign-in.
  await expect(inWebView(page).getByText(`Giỏ hàng của ${person.name}`)).toBeVisible();
});

test('signs the user in with a later page when the first one has broken off', async ({
  app,
  page,
  service,
}) => {
  const person = await service.newUser();
  const openCart = () =>
    tapPush(app, service, person.id, {
      url: '?action=push_notification&endPointType=15',
      webviewUrl: `${service.origin}/ec/cart/show`,
    });
  await app.open('/', {as: person});
  await seeHome(app);
  // The pattern takes every method on /sso and stays in force until restore is called, so both
  // openings below fail to sign in.
  const restore = await app.calls.cut(/^\w+ \/sso/);
  await openCart();
  await app.see('Chưa mở được trang này');
  await app.goBack();
  // The second failure matters: an attempt that broke off must not be remembered as a sign-in that
  // was done. After restore, trying again on the same screen is enough.
  await openCart();
  await app.see('Chưa mở được trang này');
  restore();
  await app.press('Thử lại');
  await expect(inWebView(page).getByText(`Giỏ hàng của ${person.name}`)).toBeVisible();
});

test('a page that a push opens lends its title to the top bar', async ({app, service}) => {
  const person = await service.newUser();
  await app.open('/', {as: person});
  await seeHome(app);
  await tapPush(app, service, person.id, {
    url: '?action=push_notification&endPointType=15',
    webviewUrl: `${service.origin}/edu/tool/bmi`,
  });
  await app.see('Tính chỉ số BMI');
});

test('keeps the user within the site, and its links out of the way back', async ({
  app,
  page,
  context,
  service,
}) => {
  const uri = `${service.origin}/bai-thu`;
  // One link for each case: a foreign site, the application's own home, a share dialog, a
  // messenger and a page meant for a new window.
  await servePage(
    page,
    uri,
    `<a href="https://example.com/">Trang lạ</a> <a href="/home">Trang chủ</a>
     <a href="/dialog/share?u=1">Chia sẻ bài</a> <a href="https://zalo.me/1">Nhắn tin</a>
     <a href="/edu/tool/bmi" target="_blank">Tính BMI</a>`,
  );
  // The route sits on the context because windows opened by a link are pages of their own, which a
  // route on this page would miss. Nothing here reaches the real sites.
  await context.route(/^https:/, route => route.fulfill({body: 'Trang khác'}));
  await app.openScreen(Screens.BaseWebView, {uri}, {as: 'guest'});
  await expect(inWebView(page).getByRole('link')).toHaveCount(5);
  // Recording starts after the page has finished loading, so that its own requests don't mix with
  // those the links cause.
  await expect(page.getByRole('progressbar')).toHaveCount(0);
  const requests: string[] = [];
  // Only requests of this page are heard. A foreign site in a new window leaves no trace here,
  // while one loaded into the frame would.
  page.on('request', request => requests.push(request.url()));
  const link = (name: string) => inWebView(page).getByRole('link', {name});
  await link('Trang chủ').click();
  for (const name of ['Trang lạ', 'Nhắn tin']) {
    // The wait for the window starts together with the click, since a window that opened before
    // anyone waited would be missed.
    const [window] = await Promise.all([context.waitForEvent('page'), link(name).click()]);
    await window.close();
  }
  await link('Chia sẻ bài').click();
  // The address to share is shown by the application itself, and the list of requests below proves
  // that the dialog page was not loaded.
  await expect(page.getByText(`${service.origin}/dialog/share?u=1`)).toBeVisible();
  await page.getByRole('button', {name: 'Đóng'}).click();
  expect(requests.filter(url => /example\.com|\/home$|dialog/.test(url))).toEqual([]);

  await link('Tính BMI').click();
  await expect(inWebView(page).getByRole('heading', {name: 'Tính chỉ số BMI'})).toBeVisible();
  // The tool page opened inside the frame, yet a single step back removes the frame altogether
  // instead of returning to the page with the links.
  await app.goBack();
  await expect(page.locator('iframe')).toHaveCount(0);
});

test('does what a page asks for, and nothing that comes from elsewhere', async ({
  app,
  page,
  service,
}) => {
  const uri = `${service.origin}/bai-thu`;
  await servePage(page, uri, '<h1>Bài thử</h1>');
  await app.openScreen(Screens.WebViewScreen, {uri}, {as: 'guest'});
  await expect(inWebView(page).getByRole('heading')).toBeVisible();

  // This message comes from the application's own window and not from the frame. If it were
  // obeyed, the web view would close and a skip with an empty address would be logged.
  await page.evaluate(() =>
    window.postMessage(JSON.stringify({type: 'skipLandingPage', data: {url: ''}}), '*'),
  );
  await postFromPage(page, {type: 'openProfilePage'});
  await postFromPage(page, {type: 'registerTutorSchedule'});
  await app.reached(Screens.WebViewTutorSchedule);
  await app.see(/Tư vấn trực tuyến với bác sĩ/);
  await app.goBack();
  // The page must still be there, once and visible, after the schedule screen that it opened has
  // been left.
  await expect(page.locator('iframe')).toHaveCount(1);
  await expect(page.locator('iframe')).toBeVisible();
  // The same message type as above, now sent from within the page, does close the web view.
  await postFromPage(page, {type: 'skipLandingPage', data: {url: `${uri}?a=1`}});
  await expect(page.locator('iframe')).toHaveCount(0);

  await app.events.logged('landing_page_skip');
  // The array must match in length, so the message from elsewhere has left no event. The address
  // is logged without its scheme and without ?a=1.
  expect(app.events.all().filter(({name}) => name.startsWith('landing_page'))).toMatchObject([
    {name: 'landing_page_submit', params: {url_landing_page: ''}},
    {name: 'landing_page_skip', params: {url_landing_page: 'localhost/bai-thu'}},
  ]);
});

test('opens pages after a logout that the web site takes no notice of, but not as that user', async ({
  app,
  page,
  service,
}) => {
  const cart = {uri: `${service.origin}/ec/cart/show`};
  const first = await service.newUser();
  // The web site refuses each sign-out, so its session for the first user may live on after the
  // application has dropped hers.
  await app.calls.fail('DELETE /sso', {status: 404});
  await app.openScreen(Screens.BaseWebView, cart, {as: first});
  await expect(inWebView(page).getByText(`Giỏ hàng của ${first.name}`)).toBeVisible();
  await app.openGallery('Session');
  await app.press('ĐĂNG XUẤT');
  await seeSignIn(app);

  await app.openScreen(Screens.BaseWebView, cart);
  // The heading is awaited first, because a frame that is still empty would pass the check for a
  // missing name.
  await expect(inWebView(page).getByRole('heading')).toBeVisible();
  await expect(inWebView(page).getByText(first.name)).toHaveCount(0);

  const next = await service.newUser();
  await app.openScreen(Screens.BaseWebView, cart, {as: next});
  await expect(inWebView(page).getByText(`Giỏ hàng của ${next.name}`)).toBeVisible();
  // Opened without naming a user, the screen has to go on with the one who is signed in.
  await app.openScreen(Screens.BaseWebView, cart);
  await expect(inWebView(page).getByText(`Giỏ hàng của ${next.name}`)).toBeVisible();
});
