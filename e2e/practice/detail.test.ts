// One practice: what it shows to whom, and when it counts as completed.
import {PRACTICE_TYPE} from '@/config/constants/practices';
import {atRest, expect, Screens, test} from '../fixtures';
import {tapPush} from '../support/push';
import {signInWithCode} from '../support/signIn';
import {holdVideos, playsAt, positionOf, runFor, runToEnd} from '../support/videos';
import {
  COMPLETE,
  changePractices,
  LECTURE,
  MUSIC,
  openCourse,
  rowOf,
  STORY,
  takePoints,
} from './practice';

const ASK = 'ĐẶT CÂU HỎI - CHUYÊN GIA TRẢ LỜI';
const SUBMIT_FAILED = 'Đã xảy ra lỗi khi nộp bài! Vui lòng thử lại sau';

test('asking an expert completes a video that was watched, once', async ({app, page}) => {
  await holdVideos(page);
  await page.clock.install();
  await changePractices(app, {isComplete: false});
  await openCourse(app);
  await rowOf(app, 'Bữa sáng đủ chất').click();
  await app.see('00:00 / 00:56');
  // With the clock stopped, the time watched grows by the jump alone and not by however long the
  // steps of the test take.
  await app.stopClock();
  await page.clock.fastForward(42_000);
  await app.press(ASK);
  await page.clock.resume();

  const {mark} = (await app.calls.sent(COMPLETE)).query;
  const {body} = await app.calls.sent('POST courseWatchingVideoTimes/update');
  expect(body).toMatchObject({practiceId: LECTURE, courseId: 31, videoDuration: 56});
  expect(body.duration).toBeGreaterThanOrEqual(42);
  // The mark is worked out from the duration that was sent, because a little time may pass before
  // the clock stops. Of 56 seconds, 42 give 75 and 43 give 77; a longer time is capped at 100.
  expect(Number(mark)).toBe(Math.min(100, Math.round((body.duration * 100) / 56)));
  await app.reached(Screens.Post);
  // The answer about the points is in by now, so their absence below means that they are not shown
  // here, not that they are late.
  await app.calls.answered('POST loyalty/complete');

  await app.pressBack();
  await app.see('Hỏi đáp cùng chuyên gia');
  await app.see('1.250');
  await expect(app.text('+10 điểm thưởng')).toHaveCount(0);
  await app.pressBack();
  await app.see('Bài thực hành hôm nay');
  // The practice was left a second time after the question, and that must not hand it in again.
  expect(app.calls.all(COMPLETE)).toHaveLength(1);
});

test('a video that is watched in two parts counts as a whole', async ({app, page}) => {
  await holdVideos(page);
  await page.clock.install();
  await changePractices(app, {isComplete: false});
  await openCourse(app);
  await rowOf(app, 'Bữa sáng đủ chất').click();
  await app.see('00:00 / 00:56');
  await app.stopClock();
  await page.clock.fastForward(30_000);
  await app.press(ASK);
  await page.clock.resume();
  await app.calls.sent('POST courseWatchingVideoTimes/update');
  await app.reached(Screens.Post);
  // About 30 of 56 seconds make 54 percent, which is too little to hand the video in when she goes
  // to ask.
  await app.calls.none(COMPLETE);

  await app.pressBack();
  await page.locator('video[src*="lesson"]').last().click();
  await app.press('Phát');
  await page.clock.fastForward(26_000);
  await app.pressBack();
  // The two parts add up to 30 + 26 = 56 seconds, the whole length. Counted alone, the second part
  // would give a mark of only 46.
  expect((await app.calls.sent(COMPLETE)).query.mark).toBe('100');
});

test('a practice that was only glanced at is still to be done', async ({app, page}) => {
  await page.clock.install();
  await openCourse(app);
  const story = rowOf(app, 'Truyện đọc cho con');
  await story.click();
  await app.see('Khoá học thai giáo');
  await app.pressBack();
  // A glance is handed in as well, with mark 0. Once its answer has come, the row must still offer
  // to start.
  await app.calls.answered('POST loyalty/complete');
  await expect(story).toContainText('Bắt đầu');

  await story.click();
  await app.see('Khoá học thai giáo');
  await page.clock.fastForward(30_000);
  await app.pressBack();
  await takePoints(app);
  await expect(story).toContainText('Hoàn thành');
  // Both visits were handed in, and only the one with 30 seconds of reading has the full mark.
  expect(app.calls.all(COMPLETE).map(({query}) => query.mark)).toEqual(['0', '100']);
});

test('a locked video is followed by an advertisement, and then by the offer', async ({
  app,
  page,
}) => {
  await holdVideos(page);
  await changePractices(app, {courseStatus: 0, trial: 0});
  await openCourse(app);
  await rowOf(app, 'Bữa sáng đủ chất').click();
  // The advertisement has to be known before the lesson ends, since it is what follows at that
  // moment.
  await app.calls.answered('courses/31/video-ads');
  // The two films are told apart by their source: first the lesson runs out, then the
  // advertisement that takes its place.
  await runToEnd(page.locator('video[src*="lesson"]'));
  await runToEnd(page.locator('video[src*="walk"]'));
  await expect(app.button('Nâng cấp khoá học')).toBeVisible();
});

test('a locked story shows its first half, until a trial is registered', async ({app, page}) => {
  // The text has 101 characters, and half of that rounded down is 50, so the cut falls just
  // between the letters. A single b in front of the dots would mean that too much is shown.
  const text = `${'a'.repeat(50)}${'b'.repeat(51)}`;
  await changePractices(app, {content: {text}});
  await app.calls.answer('requestTrial', {status: {status: 3}});
  await app.openScreen(Screens.DailyPracticeDetail, {practiceId: 630002});
  await app.see('Khoá học giảm cân');
  await app.see('Bản giới hạn • 168 bài học');
  await app.see(`${'a'.repeat(50)}...`);
  await expect(app.button('Nâng cấp khoá học')).toBeVisible();

  await app
    .button(/ĐĂNG KÝ NGAY/)
    .first()
    .click();
  const form = page.frameLocator('iframe');
  await form.getByLabel('Họ và tên').fill('Thu Hà');
  await form.getByLabel('Số điện thoại').fill('0900000001');
  await form.getByRole('button', {name: 'Học thử miễn phí'}).click();
  await app.calls.answered('requestTrial');
  await app.pressBack();
  await app.see('Bản học thử • 168 bài học');
  await app.see(text);
  // The practice was read only once, so its first answer already held the whole text, and the
  // trial merely lifts the limit on the screen.
  expect(app.calls.all(/^GET \/api\/practices\/630002\?/)).toHaveLength(1);
});

test('who does not have the course leaves without completing, and is offered it', async ({app}) => {
  await app.openScreen(Screens.DailyPracticeDetail, {practiceId: STORY}, {as: 'new'});
  await app.press(ASK);
  await expect(app.button('Xem chi tiết')).toBeVisible();
  await app.page.keyboard.press('Escape');
  await expect(app.button('Xem chi tiết')).toHaveCount(0);
  await app.see('Khoá học thai giáo');
  await app.openScreen(Screens.DailyPracticeDetail, {practiceId: STORY});
  await app.pressBack();
  // The screen has to be gone before the calls are looked at, as a completion would be sent on
  // leaving.
  await expect(app.text('Khoá học thai giáo')).toHaveCount(0);
  // Covers both visits: neither the wish to ask nor going back may hand in a practice of a course
  // she does not have.
  await app.calls.none(COMPLETE);
});

test('music plays track by track, and stops when the practice is left', async ({app}) => {
  await openCourse(app);
  await rowOf(app, 'Ba bản nhạc nhẹ').click();
  await expect(rowOf(app, 'Khúc ru êm đềm')).toHaveAttribute('aria-pressed', 'true');
  // Paused first, so that the next track stands still at 00:00 and the jump of 15 seconds can be
  // read exactly.
  await app.press('Tạm dừng');
  await rowOf(app, 'Ngôi sao nhỏ').click();
  await expect(rowOf(app, 'Ngôi sao nhỏ')).toHaveAttribute('aria-pressed', 'true');
  await app.see('00:00/00:54');
  await app.press('Tới 15 giây');
  await app.see('00:15/00:54');
  await app.press('Phát');
  await expect(app.button('Tạm dừng')).toBeVisible();

  // Only the first attempt breaks off. The failure must keep her on the practice, so that going
  // back again sends it a second time.
  await app.calls.cut(COMPLETE, {times: 1});
  await app.pressBack();
  await app.see(SUBMIT_FAILED);
  await app.pressBack();
  expect((await app.calls.sent(COMPLETE, 2)).query.mark).toBe('100');
  await takePoints(app);

  // With a queue left over, the second track would go on.
  await rowOf(app, 'Ba bản nhạc nhẹ').click();
  // The length tells the tracks apart: 00:24 is the first, while the second has 00:54. The open
  // digit allows for the seconds that have played before the look.
  await app.see(/^00:0\d\/00:24$/);
});

test('a practice that a swipe from the edge leaves is handed in too', async ({app}) => {
  await changePractices(app, {isComplete: false});
  await app.open('/');
  await app.tab('Thông báo').click();
  await app.button(/Đến giờ thai giáo rồi/).click();
  await app.see('Hít thở chậm để mẹ ngủ ngon');
  // The drag starts 5 pixels from the left edge and crosses the screen at one height, which leaves
  // the practice without any press of a back button.
  await app.finger.drag([5, 600], [330, 600]);
  await app.calls.sent(COMPLETE);
  await takePoints(app);
  // The practice was opened from a notification, so leaving it leads back to that tab and not to a
  // course.
  await expect(app.tab('Thông báo', {selected: true})).toBeInViewport();
});

test('locked music lists its tracks, and plays none', async ({app}) => {
  await changePractices(app, {courseStatus: 1, trial: 0});
  await app.openScreen(Screens.DailyPracticeDetail, {practiceId: MUSIC});
  await expect(app.button('Nâng cấp khoá học')).toBeVisible();
  await expect(app.text(/để nhận ngay/)).toHaveCount(0);
  // The tracks can be read but not chosen, and with no button to play or pause there is no other
  // way to start them.
  await expect(rowOf(app, 'Ngôi sao nhỏ')).toBeDisabled();
  await expect(app.button(/^(Phát|Tạm dừng)$/)).toHaveCount(0);
});

test('the offer waits until the points are taken, and comes again on the next day', async ({
  app,
  page,
}) => {
  await page.clock.install();
  await changePractices(app, {courseStatus: 3});
  // Hidden dialogs are included so that a count of 0 means the offer does not exist yet, and not
  // merely that the points lie over it.
  const offer = page.getByRole('dialog', {name: 'Ưu đãi khoá học', includeHidden: true});
  // Two different practices, one for each day, since each has to be completed afresh to bring up
  // the offer.
  for (const practiceId of [MUSIC, MUSIC + 10]) {
    await app.openScreen(Screens.DailyPracticeDetail, {practiceId});
    await app.see('Bài nhạc hôm nay:');
    await app.pressBack();
    await app.see('+10 điểm thưởng');
    await expect(offer).toHaveCount(0);
    await app.press('OK');
    await app.press('ĐÓNG');
    await app.events.logged('course_ad_skip', {practice_id: String(practiceId)});
    // The day of the offer must be saved before the clock moves. Written after the jump, it would
    // carry the next day's date and could hold back the second offer.
    await expect
      .poll(async () => (await app.saved()).toolTip?.lastOpenPracticeSuccessPopupDate)
      .toBeTruthy();
    // `Date.now()` is read in the test's own process, whose clock does not move with the page's,
    // so the page is set to a day after the real time.
    await page.clock.setSystemTime(Date.now() + 24 * 60 * 60 * 1000);
  }
});

test('the course is advertised once a day, and the lead goes out without the token', async ({
  app,
}) => {
  await changePractices(app, {courseStatus: 3, registerAdvertise: {vemaloProductId: 131}});
  // With nothing to award, no points have to be taken before the offer appears.
  await app.calls.answer('POST loyalty/complete', null);
  // Leaving the music is what completes it, so each call of this helper makes one occasion for the
  // offer.
  async function completeMusic(practiceId: number) {
    await app.openScreen(Screens.DailyPracticeDetail, {practiceId});
    await app.see('Bản học thử • 1692 bài học');
    await app.pressBack();
  }

  await completeMusic(MUSIC);
  // The first order fails and the second goes through, so the offer must stay open and usable
  // after the error.
  await app.calls.refuse('order/add', {times: 1});
  await app.press('ĐĂNG KÝ NGAY');
  await app.see('Đăng ký thất bại! Vui lòng thử lại sau');
  await app.press('ĐĂNG KÝ NGAY');
  const {query, request} = await app.calls.sent('order/add', 2);
  // The order must not carry the user's token; its message names her by id instead.
  expect(request.headers().authorization).toBeUndefined();
  expect(query).toMatchObject({
    customer_day_type: '1',
    product_id: '131',
    message: 'userId: 1, tuần thai: 12, vị trí đăng ký: pop up khi học viên success',
  });
  await app.press('Đến khoá học của tôi');
  await expect(app.tab('Học tập', {selected: true})).toBeVisible();
  // This saved day is what keeps the offer away for the rest of the day, so it must be stored
  // before the next practice is completed.
  await expect
    .poll(async () => (await app.saved()).toolTip?.lastOpenPracticeSuccessPopupDate)
    .toBeTruthy();

  await completeMusic(MUSIC + 10);
  // The offer would come after this answer; looked for any earlier, its absence would prove
  // nothing.
  await app.calls.answered('POST loyalty/complete', 2);
  await expect(app.tab('Trang chủ')).toBeVisible();
  await expect(app.button('ĐĂNG KÝ NGAY')).toHaveCount(0);
});

test("the week's banner counts as seen once it is wholly in view", async ({app}) => {
  await app.openScreen(Screens.DailyPracticeDetail, {
    practiceId: STORY,
    currentWeek: 20,
    pregDate: {title: '20 tuần'},
  });
  const banner = app.button('Quảng cáo trong tuần');
  // Centring the banner brings it wholly into view, which is the condition for the event below.
  await banner.evaluate(element => element.scrollIntoView({block: 'center'}));
  await app.events.logged('practice_qna_banner_ad_impression', {
    preg_date: '20 tuần',
    practice_date: '',
  });
  await banner.click();
  await app.calls.sent('/khoa-hoc/45/dang-ky');
});

test('a configured page takes the place of the text of a lecture', async ({app, page, service}) => {
  const url = `${service.origin}/thuc-hanh/${STORY}`;
  await service.configure({configDovudeviPracticeLDP: [{practiceID: LECTURE, url}]});
  await openCourse(app);
  await rowOf(app, 'Bữa sáng đủ chất').click();
  await expect(page.frameLocator('iframe').getByText(/^Đêm ấy Gấu con/)).toBeVisible();
  // The gap between the height of the page and that of its frame. `contentDocument` is null for a
  // page of another origin; the height then counts as 0 and the gap is the whole frame, so the
  // check fails instead of passing by accident.
  const overflow = () =>
    page
      .locator('iframe')
      .evaluate((frame: HTMLIFrameElement) =>
        Math.abs((frame.contentDocument?.documentElement.offsetHeight ?? 0) - frame.offsetHeight),
      );
  // Polled because the frame takes its height only after the page has loaded; a gap of under 2
  // pixels is left for rounding.
  await expect.poll(overflow).toBeLessThan(2);
});

test('a link in the page of a lecture opens on its own screen', async ({app, page, service}) => {
  const url = `${service.origin}/bai-giang`;
  const body = '<a href="/khoa-hoc/45/dang-ky">Read on</a>';
  await page.route(url, route => route.fulfill({contentType: 'text/html', body}));
  await service.configure({configDovudeviPracticeLDP: [{practiceID: LECTURE, url}]});
  await openCourse(app);
  await rowOf(app, 'Bữa sáng đủ chất').click();
  const link = page.frameLocator('iframe').getByText('Read on');
  await link.click();
  await app.events.logged('webview_open');
  await app.calls.sent('/khoa-hoc/45/dang-ky');
  await app.pressBack();
  // One frame left means that the screen of the link is gone and the lecture's own page is still
  // there.
  await expect(page.locator('iframe')).toHaveCount(1);
  await expect(link).toBeVisible();
});

test('only the service can say that a practice is gone', async ({app}) => {
  // A connection that fails says nothing about the practice, so a retry has to be offered. Only
  // the answer that comes after the mending may declare it missing.
  const mend = await app.calls.cut('/api/practices/');
  await app.openScreen(Screens.DailyPracticeDetail, {practiceId: 99});
  await app.see('Thử lại');
  await mend();
  await app.button('Thử lại').last().click();
  await app.see('Bài học không tồn tại hoặc đã bị xoá!');
});

test("a page with audio is completed on the user's word", async ({app, page}) => {
  await openCourse(app);
  await rowOf(app, 'Nghe kể').click();
  await expect(page.frameLocator('iframe').getByText(/^Dưới lớp đất ấm/)).toBeVisible();
  await app.pressBack();
  await expect(page.locator('iframe')).toHaveCount(0);
  // Unlike a story or a piece of music, this practice sends nothing when it is left; the button
  // alone hands it in.
  expect(app.calls.all(COMPLETE)).toEqual([]);

  await rowOf(app, 'Nghe kể').click();
  await expect(page.frameLocator('iframe').getByText(/^Dưới lớp đất ấm/)).toBeVisible();
  // Refused once with the service's own words, which must be shown as they are. The practice stays
  // open for a second press.
  await app.calls.refuse(COMPLETE, {msg: 'Chưa đến giờ', times: 1});
  await app.press('Hoàn thành');
  await app.see('Chưa đến giờ');
  await app.press('Hoàn thành');
  await app.events.logged('practice_submit', {percent_complete: '100', practice_id: '310874'});
  // Nothing was pressed to go back, so the accepted completion must close the practice by itself.
  await expect(rowOf(app, 'Nghe kể')).toContainText('Hoàn thành');
});

test('a guest who signs in over a practice of her own course gets all of it', async ({
  app,
  service,
}) => {
  await app.openScreen(Screens.DailyPracticeDetail, {practiceId: STORY}, {as: 'guest'});
  const offers = [app.button(/^ĐĂNG KÝ NGAY/), app.button('Thai giáo 280 ngày')];
  // Both offers have to be seen first, or their absence after the sign-in would say nothing.
  for (const offer of offers) await expect(offer).toBeVisible();
  // A guest can not like a practice, so the tap brings up the sign-in on top of it.
  await app.tap(app.button('Thích').first());
  await signInWithCode(app, service, '0900000001');
  await app.see(/^Mẹ hãy đọc bài/);
  for (const offer of offers) await expect(offer).toHaveCount(0);
});

test('a guest who signs in over a film goes on watching it in her own course', async ({
  app,
  page,
  service,
}) => {
  await holdVideos(page);
  const film = {video: `${service.origin}/clips/lesson.mp4`};
  // The address of the film comes with the practice itself, which lets a guest watch it before she
  // signs in.
  await changePractices(app, {type: PRACTICE_TYPE.light, trial: 1, content: film});
  await app.openScreen(Screens.DailyPracticeDetail, {practiceId: LECTURE}, {as: 'guest'});
  await app.see(/^Bản giới hạn/);
  const video = page.locator('video');
  await playsAt(video, 0);
  await runFor(video, 5);
  await app.tap(app.button('Thích').first());
  await signInWithCode(app, service, '0900000001');
  await expect(app.text(/^Bản giới hạn/)).toHaveCount(0);
  // Five seconds were watched as a guest. A player that was built anew for the owner would stand
  // at 0 again.
  expect(await positionOf(video)).toBeGreaterThanOrEqual(5);
});

test('a guest who signs in over a film that only owners get sees it there', async ({
  app,
  page,
  service,
}) => {
  await app.openScreen(Screens.DailyPracticeDetail, {practiceId: LECTURE}, {as: 'guest'});
  await app.see(/^Bản giới hạn/);
  await app.tap(app.button('Thích').first());
  // There is no player for the guest, so the one found after the sign-in is owed to her own
  // course.
  await expect(page.locator('video')).toHaveCount(0);
  await signInWithCode(app, service, '0900000001');
  await expect(page.locator('video')).toHaveCount(1);
});

test('a film that is found after she has gone on to ask waits for her return', async ({
  app,
  page,
}) => {
  // The address of the film is kept back until she is on the screen where questions are written.
  const answer = await app.calls.hold(/^POST .*\/play/, {times: 1});
  await app.openScreen(Screens.DailyPracticeDetail, {practiceId: LECTURE});
  await app.press(ASK);
  await app.reached(Screens.Post);
  answer();
  await app.calls.answered(/^POST .*\/play/);
  // The answer alone is not enough: the app needs time to act on it, and a look taken too early
  // would find no film in any case.
  await atRest(page);
  await expect(page.locator('video')).toHaveCount(0);
  await app.pressBack();
  // The film stands at its beginning, so it has not been running unseen under the other screen.
  await playsAt(page.locator('video'), 0);
});

test('a film whose practice is read under another screen waits for her return', async ({
  app,
  page,
  service,
}) => {
  // Here the practice itself is kept back, and not just its film, so the film is asked for only
  // once the other screen already lies on top.
  const answer = await app.calls.hold(/^GET \/api\/practices\/\d+\?/);
  await openCourse(app);
  await rowOf(app, 'Bữa sáng đủ chất').click();
  await tapPush(app, service, 1, {url: '?action=comment&post_id=3009'});
  await app.reached(Screens.PostDetail);
  answer();
  await app.calls.answered(/^POST .*\/play/);
  await atRest(page);
  await expect(page.locator('video')).toHaveCount(0);
  await app.pressBack();
  await playsAt(page.locator('video'), 0);
});

test('the offer in place of a locked film stays while the film is asked for again', async ({
  app,
  page,
}) => {
  await changePractices(app, {courseStatus: 0, trial: 0});
  // Refused once, which brings up the offer; the next request, made when she returns, can succeed.
  await app.calls.refuse(/^POST .*\/play/, {times: 1});
  await app.openScreen(Screens.DailyPracticeDetail, {practiceId: LECTURE});
  const offer = app.button('Nâng cấp khoá học');
  await app.tap(offer);
  await app.events.logged('webview_open');
  await atRest(page);
  // Held so that there is a moment between the new request and its answer in which the offer can
  // be seen to stay.
  const answer = await app.calls.hold(/^POST .*\/play/);
  await app.pressBack();
  await app.calls.sent(/^POST .*\/play/, 2);
  await expect(offer).toBeVisible();
  answer();
  // This time the film is granted, and only then may the offer go.
  await expect(offer).toHaveCount(0);
});
