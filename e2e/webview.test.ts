// Pages of the web inside the application, and the page at the end of the onboarding.
import assert from 'node:assert/strict';
import {it} from 'node:test';
import type {Page, Request} from 'playwright-core';
import {startApplication} from './harness';
import {newUser, nextPhone} from './newUser';

const app = startApplication();

type Props = Record<string, unknown> & {uri: string};

const addressOf = (screen: string, props: Props) =>
  `/?screen=${screen}&props=${encodeURIComponent(JSON.stringify(props))}`;
const inPage = (page: Page) => page.frameLocator('iframe');
const isCallTo = (path: string) => (request: Request) => request.url().includes(path);
const called = (page: Page, path: string) => page.waitForRequest(isCallTo(path));

/** A page of the web site with this content, in which `send` posts a message. */
async function servePage(page: Page, path: string, body: string) {
  const script = '<script>const send = message => parent.postMessage(JSON.stringify(message), "*")';
  await page.route(`**${path}`, route =>
    route.fulfill({
      contentType: 'text/html; charset=utf-8',
      body: `<!doctype html><title>Bài thử</title>${script}</script>${body}`,
    }),
  );
  return app.origin + path;
}

/** Calls `send` in the shown page. */
const send = (page: Page, message: object) =>
  inPage(page)
    .locator('html')
    .evaluate((_, text) => parent.postMessage(text, '*'), JSON.stringify(message));

/** The landing-page events up to the named one, once the application has sent that. */
async function landingEvents(page: Page, last: string) {
  const events: {name: string; params: Record<string, string>}[] = [];
  await page.waitForRequest(request => {
    if (!isCallTo('vendor/events')(request)) return false;
    events.push(...request.postDataJSON());
    return events.some(({name}) => name === last);
  });
  const landing = events.filter(({name}) => /^landing_page|^onboarding_success/.test(name));
  return landing.map(({name, params}) => `${name} ${params.url_landing_page}`);
}

it('signs the user in on the web site, once', async () => {
  const {stored, user} = await newUser(app.origin, {status: 'success'});
  const uri = `${app.origin}/ec/cart/show`;
  const page = await app.open({stored, path: addressOf('web_view', {uri})});
  await inPage(page).getByText(`Giỏ hàng của ${user.name}`).waitFor();
});

it('keeps the user within the site, and its links out of the way back', async () => {
  const page = await app.open();
  const uri = await servePage(
    page,
    '/bai-thu',
    `<a href="https://example.com/">Trang lạ</a> <a href="/home">Trang chủ</a>
     <a href="/dialog/share?u=1">Chia sẻ bài</a> <a href="https://zalo.me/1">Nhắn tin</a>
     <a href="/edu/tool/bmi" target="_blank">Tính BMI</a>`,
  );
  await page.goto(app.origin + addressOf('web_view', {uri}));
  const requests: string[] = [];
  page.on('request', request => requests.push(request.url()));
  const link = (name: string) => inPage(page).getByRole('link', {name});
  await link('Trang lạ').click();
  await link('Trang chủ').click();
  await page.context().route('https://zalo.me/1', route => route.fulfill({body: 'Zalo'}));
  const chat = page.context().waitForEvent('page');
  await link('Nhắn tin').click();
  await (await chat).close();
  await link('Chia sẻ bài').click();
  await page.getByText(`${app.origin}/dialog/share?u=1`).waitFor();
  await page.getByRole('button', {name: 'Đóng'}).click();
  assert.deepEqual(
    requests.filter(url => /example\.com|\/home$|dialog/.test(url)),
    [],
  );

  await link('Tính BMI').click();
  await inPage(page).getByRole('heading', {name: 'Tính chỉ số BMI'}).waitFor();
  await page.goBack();
  await page.locator('iframe').waitFor({state: 'detached'});
});

it('does what a page asks for, and nothing that comes from elsewhere', async () => {
  const page = await app.open();
  const uri = await servePage(page, '/bai-thu', '<h1>Bài thử</h1>');
  await page.goto(app.origin + addressOf('webview_screen', {uri}));
  await inPage(page).getByRole('heading').waitFor();

  const events = landingEvents(page, 'landing_page_skip');
  await page.evaluate(() =>
    window.postMessage(JSON.stringify({type: 'skipLandingPage', data: {url: ''}}), '*'),
  );
  await send(page, {type: 'openProfilePage'});
  await send(page, {type: 'registerTutorSchedule'});
  await page.getByText('Tư vấn trực tuyến với bác sĩ').first().waitFor();
  await page.goBack();
  await send(page, {type: 'skipLandingPage', data: {url: `${uri}?a=1`}});
  await page.locator('iframe').waitFor({state: 'detached'});
  assert.deepEqual(await events, ['landing_page_submit ', 'landing_page_skip localhost/bai-thu']);
});

it('leaves the onboarding when the page is skipped, but not without its data', async () => {
  const {stored} = await newUser(app.origin);
  const uri = `${app.origin}/cham-soc-thai-ky`;
  const page = await app.open({stored, path: addressOf('onboarding_landing_page', {uri})});
  const events = landingEvents(page, 'onboarding_success');
  await inPage(page).getByRole('button', {name: 'Để sau'}).waitFor();
  await send(page, {type: 'skipOnBoarding'});

  const finished = called(page, 'finishOnboarding');
  await inPage(page).getByRole('button', {name: 'Để sau'}).click();
  await finished;
  await page.getByRole('tab', {name: /Trang chủ/}).waitFor();
  assert.deepEqual(await events, [
    'landing_page_open localhost/cham-soc-thai-ky',
    'landing_page_skip localhost/cham-soc-thai-ky',
    'onboarding_success localhost/cham-soc-thai-ky',
  ]);
});

it('has a code sent and checked for the page, then opens the course', async () => {
  const {stored, user} = await newUser(app.origin);
  const slices = JSON.parse(stored.CENTRAL_STORE);
  delete slices.slices.app.user.phone;
  const page = await app.open({stored: {CENTRAL_STORE: JSON.stringify(slices)}});
  const uri = await servePage(page, '/khoa-hoc', '<h1>Khoá học</h1><p></p>');
  const props = {uri, courseId: 31, courseType: 2};
  await page.goto(app.origin + addressOf('onboarding_landing_page', props));
  await inPage(page).getByRole('heading').waitFor();

  const say = (text: string) => `document.querySelector('p').textContent = '${text}'`;
  const askFor = (action: string, param1: string, outcome: string) =>
    send(page, {
      type: 'genericOnBoarding',
      data: {
        action,
        param1,
        url: uri,
        onSuccessCallback: say(`${outcome}: có`),
        onErrorCallback: say(`${outcome}: không`),
      },
    });
  const phone = nextPhone();
  const trial = called(page, 'courses/31/requestTrial');
  const profile = called(page, `users/${user.id}/settings`);
  await askFor('sendOtp', phone, 'Gửi');
  assert.deepEqual((await trial).postDataJSON(), {
    name: user.name,
    phone,
    message: `url: ${uri}`,
    disableLead: true,
    ec_internal_source: 'onboarding_landing_page',
  });
  assert.equal((await profile).postDataJSON().phone, phone);
  await inPage(page).getByText('Gửi: có').waitFor();
  await askFor('verifyOtp', '000000', 'Mã');
  await inPage(page).getByText('Mã: không').waitFor();

  const refusal = {json: {status: 0, msg: 'Không được'}};
  await page.route('**/requestTrial*', route => route.fulfill(refusal));
  await send(page, {type: 'navigateToCourseDetail', data: {url: uri}});
  await page.getByText('KHÓA HỌC THAI GIÁO').first().waitFor();
  await page.getByRole('progressbar').waitFor({state: 'detached'});
});
