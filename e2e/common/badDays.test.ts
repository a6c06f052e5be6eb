// A service that is away or slow, a device that keeps nothing, and a saved state that can't be read:
// what can go on goes on.
import {atRest, expect, Screens, test, WHOLE_SERVICE} from '../fixtures';
import {phoneField, seeHome, seeSignIn, signInByHand} from '../support/signIn';

test('starts without the service, and says so when she wants something of it', async ({app}) => {
  // The line is cut before the application opens, so its very first request to the service fails
  // already.
  const reconnect = await app.calls.cut(WHOLE_SERVICE);
  await app.open('/', {as: 'guest'});
  await phoneField(app).fill('0912345678');
  await app.press('TIẾP TỤC');
  await app.see('Đã xảy ra lỗi khi gửi mã xác thực. Vui lòng thử lại sau!');
  reconnect();
  // The number is not typed again: the form has to keep it through the failure.
  await app.press('TIẾP TỤC');
  await app.see('Nhập mã gồm 6 chữ số');
});

test('offers to try again when the application itself did not arrive', async ({app}) => {
  // Only the main script is held back. The page itself arrives, so the message and the button
  // can't depend on that script.
  const reconnect = await app.calls.cut(/\/index-.*\.js/);
  await app.open('/', {as: 'guest'});
  await app.see(/Chưa mở được ứng dụng\./);
  reconnect();
  await app.press('Thử lại');
  await seeSignIn(app);
  await expect(app.button('Thử lại')).toBeHidden();
});

test('does not wait for a slow service to show the home tab', async ({app}) => {
  // The function that would release the requests is not used, so home must appear without any
  // answer at all.
  await app.calls.hold(WHOLE_SERVICE);
  await app.open('/', {as: 'new'});
  await seeHome(app);
});

test('keeps the busy box over the screen for as long as the service thinks', async ({
  app,
  page,
}) => {
  const answer = await app.calls.hold('/createOtp');
  // The clock has to be replaced before the application starts, so that the timers it sets can be
  // stopped later.
  await page.clock.install();
  await app.open('/', {as: 'guest'});
  await phoneField(app).fill('0912345678');
  // The second click of the pair comes while the first is being dealt with and must not disturb
  // the waiting.
  await app.button('TIẾP TỤC').dblclick();
  await app.calls.sent('/createOtp');
  const busyBox = page.getByRole('progressbar');
  await expect(busyBox).toBeVisible();
  // The screen has to have its own entry in the history first; otherwise going back could leave
  // the application altogether.
  await page.waitForFunction(() => history.state?.level);
  // After ten seconds it would let her go back.
  await app.stopClock();
  // Two ways back are tried, the key and the browser's own. One second of stopped time is then let
  // through: enough for a reaction to show, and far from the ten seconds after which going back is
  // allowed.
  await page.keyboard.press('Escape');
  await page.goBack();
  await page.clock.runFor(1000);
  await expect(busyBox).toBeVisible();
  // Time must run again before the answer is released, since what follows may depend on timers.
  await page.clock.resume();
  answer();
  await app.see('Nhập mã gồm 6 chữ số');
  await expect(busyBox).toHaveCount(0);
});

test('offers to try again when the code of a screen did not arrive', async ({app}) => {
  // One pattern names the code of two screens. The first half of the test needs VerifyPhoneNumber
  // and the second HtmlContent, whose text must be readable even though its code never arrives.
  const code = /(VerifyPhoneNumber|HtmlContent)-.*\.js/;
  const reconnect = await app.calls.cut(code);
  await app.openScreen(Screens.VerifyPhoneNumber, {}, {as: 'new'});
  await expect(app.button('Thử lại')).toBeVisible();
  reconnect();
  await app.press('Thử lại');
  await expect(app.button('Gửi mã')).toBeVisible();

  await app.calls.cut(code);
  await app.openGallery('Html');
  await app.see(/Dành cho mẹ mang thai và cho con bú\./);
});

test('has the code of a screen at its next opening, once the line is back', async ({app}) => {
  const author = app.button('Trang cá nhân của Trần Ngọc Lan');
  const reconnect = await app.calls.cut(/UserProfile-.*\.js/);
  await app.openScreen(Screens.PostDetail, {postId: 3001});
  await app.tap(author);
  await expect(app.button('Thử lại')).toBeVisible();
  await app.goBack();
  // The line comes back while the post is in front, and nobody presses the button to try again.
  // The next tap must therefore load the code afresh and not repeat the remembered failure.
  reconnect();
  await app.tap(author);
  await expect(app.button('Theo dõi')).toBeVisible();
});

test('shows the pictures that did not arrive once the line is back', async ({app, page}) => {
  const reconnect = await app.calls.cut(/^GET \/pictures\//);
  await app.openScreen(Screens.PostDetail, {postId: 3001});
  // A picture that is missing shows either as a drawing inside the address or as the placeholder
  // file, so both are looked for.
  const missing = page
    .locator('img[src^="data:image/svg"], img[src*="image-placeholder"]')
    .filter({visible: true});
  // At least one placeholder must be seen first, or the count of 0 at the end would also hold on a
  // page that never missed a picture.
  await expect(missing.first()).toBeVisible();
  reconnect();
  // Lifting the cut tells the page nothing. Going offline and online again makes the browser
  // announce that the line is back.
  await page.context().setOffline(true);
  await page.context().setOffline(false);
  await expect(missing).toHaveCount(0);
});

test('starts anew when a new version has replaced the code of a screen, but not over a text', async ({
  app,
  page,
}) => {
  const author = app.button('Trang cá nhân của Trần Ngọc Lan');
  const comment = page.getByPlaceholder('Bình luận...');
  // The time origin belongs to the loaded document and changes with every restart, so an equal
  // value means that the page has gone on without one.
  const startedAt = () => page.evaluate(() => performance.timeOrigin);
  // A 404 stands for code that has been replaced on the server, unlike a cut line. The returned
  // function brings the file back.
  const publish = await app.calls.fail(/UserProfile-.*\.js/, {status: 404});
  await app.openScreen(Screens.PostDetail, {postId: 3001}, {as: 'new'});
  const first = await startedAt();
  const retry = async () => {
    await app.tap(author);
    await app.press('Thử lại');
    await expect(app.button('Thử lại')).toBeVisible();
    await app.goBack();
  };
  // A restart would bring the same version again.
  await retry();

  const html = await (await page.request.get('/')).text();
  const [script = ''] = /[^"]+\/index-.*?\.js/.exec(html) ?? [];
  // A name that differs from the running script makes the page look like a newer version.
  const newScript = `/index-${'0'.repeat(32)}.js`;
  const body = html.replace(script, newScript);
  await app.calls.intercept(/^GET \/\?/, route => route.fulfill({contentType: 'text/html', body}));
  // The code of the screen becomes available at the moment when the new script is asked for, so it
  // can be had only through a restart. The real script is delivered under the new name.
  await app.calls.intercept(newScript, route => {
    publish();
    return route.continue({url: new URL(script, page.url()).href});
  });
  // With text in the field a restart would lose what she wrote, so the screen must keep failing
  // instead.
  await comment.fill('Bé ngủ ngoan');
  await retry();
  await expect(comment).toHaveValue('Bé ngủ ngoan');
  expect(await startedAt()).toBe(first);

  await comment.fill('');
  await app.tap(author);
  await app.press('Thử lại');
  // The restart has interrupted the way to the profile, so the author is tapped once more.
  await app.tap(author);
  await app.reached(Screens.UserProfile);
});

test('starts anew from a damaged saved state, and keeps the next one', async ({app, page}) => {
  // Each slice is damaged in its own way: signed in without a user, a number, a text and null. The
  // version is left out as well.
  const slices = {app: {user: null, isLogin: true}, onBoarding: 5, courses: 'x', cart: null};
  // Storage belongs to an origin, so a page of the application must be open before anything can be
  // written there.
  await page.goto('/dev/codes');
  await page.evaluate(
    text => localStorage.setItem('CENTRAL_STORE', text),
    JSON.stringify({slices}),
  );
  await app.open('/', {as: 'guest'});
  await signInByHand(app);
  await app.backAtRoot();
  // The reload shows that the state saved after signing in can be read again, and that the damaged
  // one does not return.
  await page.reload();
  await seeHome(app);
});

test('works where the browser keeps nothing', async ({app, page}) => {
  // Installed before any script of the page runs. The mere access throws, as it does in a browser
  // that blocks storage, so guarding the calls to getItem and setItem would not be enough.
  await page.addInitScript(() =>
    Object.defineProperty(window, 'localStorage', {
      get() {
        throw new DOMException('', 'SecurityError');
      },
    }),
  );
  await app.open('/', {as: 'guest'});
  await app.press('Bỏ qua');
  await seeHome(app);
});

test('works where no room is left', async ({app, page}) => {
  await app.open('/dev/codes', {as: 'new'});
  await page.evaluate(() => {
    // The sizes halve from 4194304 characters down to 1, each tried once. A refusal is swallowed
    // and the next smaller size tried, so that hardly any room is left at the end.
    for (let size = 2 ** 22; size >= 1; size /= 2) {
      try {
        localStorage.setItem(`filler ${size}`, 'x'.repeat(size));
      } catch {}
    }
  });
  await app.open();
  await seeHome(app);
  await page.reload();
  await seeHome(app);
});

test('opens one screen for three taps, and takes a tap after a hasty way back', async ({
  app,
  page,
}) => {
  await app.openGallery('Html', {as: 'new'});
  const link = app.text('/question/show/123.html');
  await atRest(page, link);
  // In one go, so that the taps are a burst however slow the machine is.
  await link.evaluate((element: HTMLElement) => {
    for (const _tap of [1, 2, 3]) element.click();
  });
  await expect(link).toBeHidden();
  // The gallery is one level below, so a single opened screen gives 2. One step back must then
  // uncover the link again, which it would not do with three screens on top of each other.
  await page.waitForFunction(() => history.state?.level === 2);
  await page.goBack();

  await link.click();
  await page.waitForFunction(() => history.state?.level === 2);
  await page.keyboard.press('Escape');
  // Tapped right after Escape, without waiting for the screen to come to rest: a guard against
  // repeated taps must not swallow this one.
  await link.click();
  await expect(link).toBeHidden();
  await page.waitForFunction(() => history.state?.level === 2);
  await page.goBack();
  await expect(link).toBeVisible();
});
