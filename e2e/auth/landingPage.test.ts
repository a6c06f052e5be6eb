// The page at the end of the onboarding, and what it may ask of the application.
import {expect, Screens, test} from '../fixtures';
import {seeHome} from '../support/signIn';
import {inWebView, postFromPage, servePage} from '../support/webPages';
import {beforeOnboarding} from './newcomer';

// Opens the onboarding's last page in a web view and sends the application the messages such a
// page can post: skipping, finishing, having a code sent or checked, and going on to a course. The
// outcome is read from the requests, the logged events and the text that callbacks write into the
// page.
test('leaves the onboarding when the page is skipped, but not without its data', async ({
  app,
  page,
  service,
}) => {
  const uri = `${service.origin}/cham-soc-thai-ky`;
  await app.openScreen(Screens.OnBoardingLandingPage, {uri}, beforeOnboarding());
  const later = inWebView(page).getByRole('button', {name: 'Để sau'});
  await expect(later).toBeVisible();
  await app.events.logged('landing_page_open');
  // This message carries no data and must do nothing. The event list below is compared in full, so
  // a skip counted here would make it one too long.
  await postFromPage(page, {type: 'skipOnBoarding'});

  await later.click();
  await app.calls.sent('finishOnboarding');
  await seeHome(app);
  await app.events.logged('onboarding_success');
  const params = {url_landing_page: 'localhost/cham-soc-thai-ky'};
  expect(
    app.events.all().filter(({name}) => /^landing_page|^onboarding_success/.test(name)),
  ).toMatchObject([
    {name: 'landing_page_open', params},
    {name: 'landing_page_skip', params},
    {name: 'onboarding_success', params},
  ]);
});

test('a page that only says its last word ends the onboarding too', async ({
  app,
  page,
  service,
}) => {
  const uri = `${service.origin}/cam-on`;
  await servePage(page, uri, '<h1>Cảm ơn mẹ</h1>');
  await app.openScreen(Screens.OnBoardingLandingPage, {uri}, beforeOnboarding());
  await expect(inWebView(page).getByRole('heading')).toBeVisible();
  await postFromPage(page, {type: 'pressNextThankYouPage'});
  await seeHome(app);
  // A fresh start must not bring the onboarding back.
  await app.open('/');
  await seeHome(app);
});

test('has a code sent and checked for the page, then opens the course', async ({
  app,
  page,
  service,
}) => {
  const person = await service.newUser();
  // Without a number of her own, the one given on the page has to be saved in her settings.
  const withoutPhone = {...person, user: {...person.user, phone: undefined}};
  const uri = `${service.origin}/khoa-hoc`;
  await servePage(page, uri, '<h1>Khoá học</h1><p></p>');
  await app.openScreen(
    Screens.OnBoardingLandingPage,
    {uri, courseId: 31, courseType: 2},
    beforeOnboarding(withoutPhone),
  );
  await expect(inWebView(page).getByRole('heading')).toBeVisible();

  // Builds the script that a callback runs in the page. The outcome lands in the empty paragraph:
  // 'Gửi' becomes 'Gửi: có' or 'Gửi: không'. The text stands between single quotes, so it can't
  // contain one.
  const say = (text: string) => `document.querySelector('p').textContent = '${text}'`;
  const askFor = (action: string, param1: string, outcome: string) =>
    postFromPage(page, {
      type: 'genericOnBoarding',
      data: {
        action,
        param1,
        url: uri,
        onSuccessCallback: say(`${outcome}: có`),
        onErrorCallback: say(`${outcome}: không`),
      },
    });
  const phone = '0912099999';
  await askFor('sendOtp', phone, 'Gửi');
  expect((await app.calls.sent('courses/31/requestTrial')).body).toEqual({
    name: person.name,
    phone,
    message: `url: ${uri}`,
    disableLead: true,
    ec_internal_source: 'onboarding_landing_page',
  });
  expect((await app.calls.sent(`users/${person.id}/settings`)).body.phone).toBe(phone);
  await expect(inWebView(page).getByText('Gửi: có')).toBeVisible();
  await askFor('verifyOtp', '000000', 'Mã');
  await expect(inWebView(page).getByText('Mã: không')).toBeVisible();

  // Even a refused trial must not keep her from the course.
  await app.calls.refuse('/requestTrial', {msg: 'Không được'});
  await postFromPage(page, {type: 'navigateToCourseDetail', data: {url: uri}});
  await app.see(/KHÓA HỌC THAI GIÁO/i);
  await expect(page.getByRole('progressbar', {name: 'Đang tải'})).toHaveCount(0);
});
